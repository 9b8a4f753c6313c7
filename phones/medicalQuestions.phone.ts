import { waitFor } from '@testing-library/react-native';
import { listOf } from '../server/accounts';
import { travelHealth } from '../server/questionnaires/travel';
import { openApp } from './support/app';
import { contacts } from '@/config/contacts';
import { chat } from '@/platform/chat/fake';
import { links } from '@/platform/links/fake';

test('A Canadian over 59 answers the medical questions, and is sent to an agent for being away too long', async () => {
  const { answerQuestions, begin, press, tick, see, goOn, account } = await openApp({ age: 63 });
  await begin('singleTrip');
  await press('button:get_started');

  await tick('For a heart condition');
  await tick('1 to 3 years ago');
  await goOn();
  await tick('1 or 2');
  await goOn();
  for (const { answers } of travelHealth.questions.slice(3, 8)) {
    await tick(answers[0]!.text.en!);
    await goOn();
  }
  await press('no', 'radio');
  await press('traveller_mhq:button:yes_correct');
  await press('button:accept_continue');
  await see('travelling_left_canada:p:title');
  const answers = 'q1a2 q2a4 q3a2 q4a1 q5a1 q6a1 q7a1 q8a1 q9a2'.split(' ');
  expect(listOf(account, 'answers')).toMatchObject([{ data: { answers } }]);

  await answerQuestions('singleTrip', {
    LeftCanada: { press: 'yes' },
    until: 'DepartureDuration',
  });
  await press('yes');
  await press('binding_stop:p:toll_north_america');
  await waitFor(() => expect(links.dial).toHaveBeenLastCalledWith(contacts.supportPhoneTollFree));
  await press('binding_stop:p:international_call');
  await waitFor(() =>
    expect(links.dial).toHaveBeenLastCalledWith(contacts.supportPhoneInternational),
  );
  await press('binding_stop:p:live_chat');
  await waitFor(() => expect(chat.open).toHaveBeenCalledTimes(1));
});
