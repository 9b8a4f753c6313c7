import { act } from '@testing-library/react-native';
import { listOf } from '../server/accounts';
import { openApp } from './support/app';
import { isClosed, presented } from './support/modals';
import { links } from '@/platform/links/fake';

test('Who follows links in the middle of a quote comes back to its summary, and quotes nothing twice', async () => {
  const { account, answerQuestions, begin, find, goOn, pay, pause, press, see } = await openApp({
    country: 'US',
  });
  const follow = (link: string) => act(async () => links.onLink.mock.lastCall![0](link));

  await begin('accident');
  await goOn();
  await answerQuestions('usAccident');
  await see('quote_summary:p:title');
  await follow('velko://product/LIFE_INSURANCE/AIG_USA-add');
  await press('button:go_back');
  await find('button', /^No$/);
  await follow(`velko://shopping-cart/${listOf(account, 'carts')[0]?.id}`);
  await pay();

  await act(async () => presented()[0]!.props.onRequestClose());
  await isClosed();
  for (let pauses = 0; pauses < 4; pauses += 1) await pause(400);
  expect(presented()).toHaveLength(0);
});
