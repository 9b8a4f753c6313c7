import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp } from './support/app';
import { presented } from './support/modals';

test('Two quick presses of back go back one page', async () => {
  const { answerQuestions, tick, see, goOn, pause, openProduct, say } = await openApp();
  await openProduct('singleTrip');
  await tick('Marie');
  const backs = {
    arrow: () => fireEvent.press(screen.getAllByLabelText(say('button:go_back')).at(-1)!),
    system: () =>
      act(() => {
        presented()[0]!.props.onRequestClose();
      }),
  };
  for (const back of Object.values(backs)) {
    await goOn();
    const answered = await answerQuestions('singleTrip', { until: 'AttendUsa' });
    back();
    back();
    await pause(1000);
    expect(screen.queryAllByText(say('travelling_to_usa:p:title')).length).toBe(0);
    await see(answered.at(-1)!);
    for (let page = 0; page < answered.length; page++) {
      back();
      await pause(1000);
    }
    expect(screen.queryAllByText(say('travelling_left_canada:p:title')).length).toBe(0);
  }
});
