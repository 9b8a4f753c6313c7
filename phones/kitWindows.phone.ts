import { act, waitFor } from '@testing-library/react-native';
import { covers } from '../journeys/support/customer';
import { keep, listOf, newId } from '../server/accounts';
import { openApp } from './support/app';
import { countDeadPictures, kitWindow } from './support/modals';
import type { CreditCard } from '@/domain/payments';
import { chat } from '@/platform/chat/fake';
import { links } from '@/platform/links/fake';
import { payments } from '@/platform/payments';

test('A link to a cart closes the chat and brings what the agent has added there, and a session that ends under Apple’s payment sheet waits until that has gone', async () => {
  jest.mocked(payments.wallet).isAvailable.mockResolvedValue(true);
  const { account, cartId, press, find } = await openApp({ cart: [covers.visitor] });
  kitWindow.isOpen = true;
  chat.close.mockImplementation(async () => void (kitWindow.isOpen = false));
  const follow = await waitFor(() => links.onLink.mock.lastCall![0]);
  const [card] = listOf<CreditCard>(account, 'cards');
  keep(account, 'cards', { ...card!, id: newId(), last4: '1881' });
  await act(async () => follow(`velko://shopping-cart/${cartId}`));
  await press('button:buy_now');
  await press('button:accept_continue');

  await find('button', /1881/);

  jest.mocked(payments.wallet).pay.mockImplementation(async () => {
    kitWindow.isOpen = true;
    setTimeout(() => (kitWindow.isOpen = false), 2500);
    return { paymentMethodId: 'wallet-payment' };
  });
  account.tokens.clear();
  await press(/Apple Pay|Google Pay/);
  await find('button', /Log in/);
  expect(countDeadPictures()).toBe(0);
});
