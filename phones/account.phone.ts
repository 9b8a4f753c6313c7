import { screen } from '@testing-library/react-native';
import { actionsIn } from './support/actions';
import { openApp } from './support/app';
import { listOf } from '../server/accounts';
import { makeToken } from '@/platform/payments/fake';

test('A Canadian adds a card, switches to French and asks to delete their account', async () => {
  const { agency, account, press, tick, find, openTab } = await openApp();

  const card = { number: '5555555555554444', exp_month: 4, exp_year: 2040, cvc: '123' };
  makeToken.mockImplementationOnce(async () =>
    (await agency.inject({ method: 'POST', url: '/api/test-cards', payload: card })).json(),
  );
  await openTab('bottomtab:p:profile');
  await press('profile:add_payment_method');
  await press('Complete the card');
  await press('quote_payment:button:add_card');
  await find('button', /4444/);

  await tick('p:french');
  await press('yes');
  const inFrench = actionsIn('fr-CA', account);
  await inFrench.see(/^Bonjour/);
  expect(account.user.language).toBe('fr');

  await inFrench.openTab('bottomtab:p:profile');
  await inFrench.press('profile:delete_my_account');
  await inFrench.press('profile:delete_account_button');
  await screen.findByText(inFrench.say('profile:p:request_sent_message'));
  await inFrench.isReady();
  expect(screen.queryByText(/4444/)).toBeNull();
  expect(listOf(account, 'requests')).toMatchObject([{ kind: 'deletion' }]);
});
