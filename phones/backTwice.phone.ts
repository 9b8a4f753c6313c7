import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp } from './support/app';
import { presented } from './support/modals';

test('Two quick presses of back go back one page', async () => {
  const { answerQuestions, tick, see, goOn, pause, openProduct, say } = await openApp();
  const gender = say('life:questionnaires:p:spouse_gender', { insurer: 'Marie' });
  const smoking = say('life:questionnaires:p:spouse_smoking_title', { insurer: 'Marie' });
  await openProduct('groupLife');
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
    await answerQuestions('groupLife', { until: 'SmokingQuestion' });
    back();
    back();
    await pause(1000);
    expect(screen.queryAllByText(smoking).length).toBe(0);
    await see(gender);
    back();
    await pause(1000);
    expect(screen.queryAllByText(gender).length).toBe(0);
  }
});
