import { fireEvent, render, screen, within } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { FlatList } from 'react-native';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { PeriodCalendar } from '.';
import { MonthView } from './MonthView';
import { theme } from '@/presentation/theme';
import { store } from '@/state/store';
import { setActiveTranslation } from '@/state/translation';

const { DateTimeFormat } = Intl;

test.each([
  ['en-CA', 'January 2027', 'Friday, January 1, 2027'],
  ['fr-CA', 'janvier 2027', 'vendredi 1 janvier 2027'],
])(
  'After a flight west, a calendar in %s still names its months and days',
  (locale, month, day) => {
    // On a phone, `Date` keeps the time zone in which the app was started, and `Intl` has the new one.
    jest
      .spyOn(Intl, 'DateTimeFormat')
      .mockImplementation(
        (locales, options) =>
          new DateTimeFormat(locales, { timeZone: 'Pacific/Honolulu', ...options }),
      );
    jest.useFakeTimers({ now: new Date(2027, 0, 15) });
    setActiveTranslation(locale, {});
    const press = jest.fn();
    render(
      <Provider store={store}>
        <ThemeProvider theme={theme}>
          <PeriodCalendar isSingleDay onDayPress={press} />
        </ThemeProvider>
      </Provider>,
    );
    const current = within(screen.UNSAFE_getAllByType(MonthView)[0]!);
    expect(current.getByRole('heading', { name: month })).toBeTruthy();
    fireEvent.press(current.getByRole('button', { name: day }));
    expect(press.mock.calls).toEqual([['2027-01-01']]);
  },
);

test('Screen readers step only through the days that can be chosen, and no further than the chosen once that is done', () => {
  jest.useFakeTimers({ now: new Date(2027, 0, 15) });
  setActiveTranslation('en-CA', {});
  const calendar = (props: Partial<ComponentProps<typeof PeriodCalendar>>) => (
    <Provider store={store}>
      <ThemeProvider theme={theme}>
        <PeriodCalendar first="2027-01-30" last="2027-02-02" onDayPress={jest.fn()} {...props} />
      </ThemeProvider>
    </Provider>
  );
  const steps = () =>
    screen.getAllByRole('button').map((day) => String(day.props.accessibilityLabel).split(', ')[1]);
  render(calendar({}));
  expect(steps()).toEqual(['January 30', 'January 31', 'February 1', 'February 2']);
  expect(screen.UNSAFE_getByType(FlatList).props.data.at(-1).key).toBe('2027-02');

  // The days from which an end can be chosen begin after the start, which has the focus.
  const start = '2027-01-30';
  screen.rerender(calendar({ start, first: '2027-02-01' }));
  expect(steps()).toEqual(['January 30', 'February 1', 'February 2']);
  screen.rerender(calendar({ start, end: '2027-02-01', isDone: true }));
  expect(steps()).toEqual(['January 30', 'February 1']);
});
