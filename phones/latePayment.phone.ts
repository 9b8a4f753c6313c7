import { act, waitFor } from '@testing-library/react-native';
import { covers } from '../journeys/support/customer';
import { paymentsOf } from '../server/payments';
import { openApp } from './support/app';
import { isClosed, presented } from './support/modals';
import { attribution } from '@/platform/attribution';
import { links } from '@/platform/links/fake';
import { payments } from '@/platform/payments';

test('A customer pays with the phone’s wallet, and buys something else until the cart learns of it', async () => {
  jest.mocked(payments.wallet).isAvailable.mockResolvedValue(true);
  const { agency, account, cartId, press, see, find, say } = await openApp({
    cart: [covers.visitor, covers.superVisa],
  });
  const openCart = async () => {
    const follow = await waitFor(() => links.onLink.mock.lastCall![0]);
    await act(async () => follow(`velko://shopping-cart/${cartId}`));
  };
  const systemBack = () => act(async () => presented()[0]!.props.onRequestClose());
  let hear = () => {};
  const heard = new Promise<void>((done) => (hear = done));
  agency.faults.push({ path: '/purchase-intent/*', kind: 'hearLate', heard });

  await openCart();
  await press('button:buy_now');
  await press('button:accept_continue');
  await press(/Apple Pay|Google Pay/);
  await see('quote_summary:unconfirmed:title');
  await press('quote_summary:unconfirmed:check');
  await see('quote_summary:unconfirmed:title');
  await systemBack();
  await press('yes');
  await isClosed();

  await press(/Travel/, 'tab');
  await press('vtc:title');
  await find('button', new RegExp(say('home:button:get_quote')));
  await systemBack();
  await isClosed();

  hear();
  await openCart();
  await see('policy:link:my_policies');
  expect(paymentsOf(account)).toHaveLength(2);
  expect(attribution.trackEvent).toHaveBeenCalledWith('af_purchase', {
    af_revenue: '1010.88',
    af_currency: 'CAD',
  });
});
