import { logout } from './account/signOut';
import {
  Analytics,
  AnalyticsHelper,
  CleverTapService,
  CleverTapTracker,
  EventName,
  trackPurchaseStep,
} from './analytics';
import { analytics } from '@/platform/analytics/fake';
import { attribution } from '@/platform/attribution/fake';
import { storage } from '@/platform/storage';
import { updateProductLineFlowSelected, updateProductSelected } from '@/state/slices/products';
import { updateCountryResidence } from '@/state/slices/settings';
import { resetUser, updateUserRecord } from '@/state/slices/user';
import { store } from '@/state/store';

const { firebase, cleverTap } = analytics;
const history = () =>
  AnalyticsHelper.retrieveLogEventOrScreenInApp().map(({ description }) => description);

beforeEach(() => {
  jest.clearAllMocks();
  storage.remove('@HISTORY_EVENT_OR_SCREEN');
  store.dispatch(resetUser());
  store.dispatch(updateProductSelected(null));
  store.dispatch(updateProductLineFlowSelected(null));
});

test('the phone keeps the last 70 screens and events, whatever it held before', () => {
  storage.write('@HISTORY_EVENT_OR_SCREEN', '[{"id":');
  for (let index = 1; index <= 70; index += 1) Analytics.trackScreen(`screen ${index}`);
  Analytics.trackEvent('close_modal');
  expect(history()).toHaveLength(70);
  expect(history().slice(0, 2)).toEqual(['close_modal', 'screen 70']);
  expect(history().at(-1)).toBe('screen 2');
});

test('analytics knows customers by their id only', () => {
  Analytics.init();
  expect(firebase.setUser).not.toHaveBeenCalled();

  const { user } = store.getState();
  const marie = { id: 7, firstName: 'Marie', lastName: 'Roy', email: 'm@roy.example' };
  store.dispatch(updateUserRecord({ ...user, ...marie, country: 'CA' }));
  Analytics.init();
  expect(firebase.setUser.mock.calls).toEqual([['7', { country: 'CA' }]]);
});

test('who signs in again finds their history, and the next customer neither that nor the campaigns', () => {
  const found = [7, 7, 8].map((id) => {
    store.dispatch(updateUserRecord({ ...store.getState().user, id, country: 'CA' }));
    Analytics.init();
    CleverTapTracker.init();
    const before = history();
    Analytics.trackScreen(`${id}`);
    logout();
    return before;
  });
  expect(found).toEqual([[], ['7'], []]);
  expect(firebase.setUser.mock.calls.map(([id]) => id)).toEqual(['7', null, '7', null, '8', null]);
  expect(cleverTap.identify.mock.calls).toEqual([['7'], ['7'], ['8']]);
});

test('only events meant for it reach CleverTap', () => {
  Analytics.trackEvent('close_modal');
  Analytics.trackEvent('show_live_chat', undefined, true);
  CleverTapService(EventName.START_FLOW);
  expect(firebase.trackEvent).toHaveBeenCalledTimes(2);
  expect(cleverTap.trackEvent.mock.calls).toEqual([
    ['show_live_chat', undefined],
    ['Start Flow', { Provider: null, ProductLine: null }],
  ]);
});

test('screens and purchases are named after what is being bought', () => {
  const total = { af_revenue: '54.3', af_currency: 'CAD' };
  store.dispatch(updateCountryResidence('CA'));
  expect(AnalyticsHelper.formatName('products')).toBe('CA_products');
  trackPurchaseStep('af_got_pricing');

  const flow = { productLineID: 'TUGO-single_trip', productLineFlowID: 'TRAVEL_INSURANCE' };
  store.dispatch(updateProductLineFlowSelected(flow));
  store.dispatch(updateProductSelected({ providerId: 'LLOYDS_VTC', productGroupId: 'VISITORS' }));
  expect(AnalyticsHelper.formatName('quote')).toBe('CA_TUGO-single_trip_quote');
  trackPurchaseStep('af_purchase', total, { eventNameWithProvider: '54.3' });

  const sent = [
    ['af_got_pricing', undefined],
    ['af_purchase', total],
    ['af_purchase_lloyds_vtc', { eventNameWithProvider: '54.3' }],
  ];
  expect(firebase.trackEvent.mock.calls).toEqual(sent);
  expect(attribution.trackEvent.mock.calls).toEqual(sent);
});
