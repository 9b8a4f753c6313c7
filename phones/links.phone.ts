import { act, fireEvent } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { covers } from '../journeys/support/customer';
import { openApp } from './support/app';
import { isClosed, presented } from './support/modals';
import { analytics } from '@/platform/analytics/fake';
import { links } from '@/platform/links/fake';
import type { TranslationKey } from '@/config/texts';
import { updateShowLoadingChangeLanguage } from '@/state/slices/ui';

test('A link opens its page once, however often it comes, and again when it starts a new activity', async () => {
  const { cartId, press, see, find, pause, say, startNewActivity } = await openApp({
    cart: [covers.visitor],
  });
  const cart = `velko://shopping-cart/${cartId}`;
  const product = 'velko://product/TRAVEL_INSURANCE/TUGO-single_trip';
  links.getLaunchLink.mockImplementation(async () => cart);

  const follow = (link: string) => act(async () => links.onLink.mock.lastCall![0](link));
  const systemBack = () => act(async () => presented()[0]!.props.onRequestClose());
  /** React draws what came of one pause only at its end. */
  const countOpenedSoon = async () => {
    for (let pauses = 0; pauses < 4; pauses += 1) await pause(400);
    return presented().length;
  };
  const close = async () => {
    await systemBack();
    await isClosed();
    expect(await countOpenedSoon()).toBe(0);
  };

  // While the cart is open.
  await press('button:buy_now');
  await follow(cart);
  await press('button:accept_continue');
  await press(/4242/);
  await press('button:buy_now');
  await see('policy:link:my_policies');
  await follow(cart);
  await close();

  // While something else is open.
  await press('rewards:title');
  await follow(cart);
  await follow(cart);
  await systemBack();
  await isClosed();
  await see('policy:link:my_policies');
  await close();

  await follow(product);
  await find('button', new RegExp(say('home:button:get_quote')));
  await follow(product);
  await close();

  // While the customer already opens another tab. iOS shows no modal of a hidden one.
  const findTab = (name: TranslationKey) =>
    find(Platform.OS === 'ios' ? 'button' : 'tab', new RegExp(say(name)));
  const claims = await findTab('bottomtab:p:claims');
  await follow(cart);
  fireEvent.press(claims);
  await see('policy:link:my_policies');
  await close();
  expect(await findTab('bottomtab:p:home')).toBeSelected();
  const events = analytics.firebase.trackEvent.mock.calls.map(([name]) => name);
  expect(events.filter((name) => name === 'af_purchase')).toHaveLength(1);

  // Home is drawn anew in another language.
  const { store } = require('@/state/store') as typeof import('@/state/store');
  act(() => void store.dispatch(updateShowLoadingChangeLanguage(true)));
  act(() => void store.dispatch(updateShowLoadingChangeLanguage(false)));
  expect(await countOpenedSoon()).toBe(0);

  startNewActivity();
  expect(await countOpenedSoon()).toBe(Platform.OS === 'android' ? 1 : 0);
});
