import { generateColoredMarkedDates, generateMarkedDates } from './markedDates';
import { colors } from '@/presentation/theme';

const ends = { color: colors.persianRose, textColor: colors.white };
const between = { color: colors.gallery, textColor: colors.black };

const day = (key: string) => ({
  [key]: { key, startingDay: true, endingDay: true, selected: true, ...ends },
});
const overMonthEnd = {
  '2026-02-28': { key: '2026-02-28', selected: false, ...ends },
  '2026-03-01': { key: '2026-03-01', selected: true, ...between },
  '2026-03-02': { key: '2026-03-02', selected: true, endingDay: true, ...ends },
};

test.each([
  ['no day yet', '', '', {}],
  ['only a start', '2026-03-01', '', day('2026-03-01')],
  ['one day', '2026-03-01', '2026-03-01', day('2026-03-01')],
  ['a period', '2026-02-28', '2026-03-02', overMonthEnd],
  ['an end before the start', '2026-03-02', '2026-03-01', {}],
])('a configured calendar marks %s', (_, start, end, marked) => {
  expect(generateColoredMarkedDates(start, end, ends.color, ends.textColor)).toEqual(marked);
});

test.each([
  ['a period', true, true, false, overMonthEnd],
  ['the start alone, also where the end will follow from it', true, false, true, day('2026-02-28')],
  ['nothing once an end followed from the start', true, true, true, undefined],
  ['nothing before a choice', false, false, false, {}],
])('the trip calendar marks %s', (_, hasStart, hasEnd, stopEarly, marked) => {
  expect(generateMarkedDates('2026-02-28', '2026-03-02', hasStart, hasEnd, stopEarly)).toEqual(
    marked,
  );
});

test('a period over the day when clocks change has every day once', () => {
  expect(Object.keys(generateMarkedDates('2026-03-07', '2026-03-10', true, true) ?? {})).toEqual([
    '2026-03-07',
    '2026-03-08',
    '2026-03-09',
    '2026-03-10',
  ]);
});
