import { InsurerConditions, loadTravelParty, TripTravellerUtils } from './persons';
import { canada } from '@/domain/travellers/fixtures';
import { holderOf, standingOf } from '@/domain/travellers/selection';
import { server } from '@/services/http/fakeServer';
import { HttpClientConfig } from '@/services/http/session';
import { isHolderServed } from '@/services/life/lifeFlowStart';
import { loadGlobalSettings } from '@/state/slices/appSettings';
import { updateCountryResidence } from '@/state/slices/settings';
import { updateAccountTravellers } from '@/state/slices/travellers';
import { resetUser, updateUserRecord } from '@/state/slices/user';
import { store } from '@/state/store';

const birthdayOf = (age: number) => `${new Date().getFullYear() - age}-01-01`;
const person = (id: number, age: number) => ({
  ...store.getState().travellers.inputTraveller,
  id,
  birthday: birthdayOf(age),
  questionsIncomplete: undefined,
});

const replies: Record<string, unknown> = {
  '/travellers': [person(1, 59), person(2, 60), person(3, 80)],
  '/user/active-coverages': { 0: ['A'], 2: ['B'] },
  '/user/product-eligibility': { 0: ['PAN'], 1: ['PAN'] },
  '/travellers/2/questionnaire-answers/TUGO/tugo_mhq': { data: { answers: ['q1a1'] } },
};

/** The agency, failing where a path is named; `changes` take the place of its replies. */
const answer = (failing?: string, changes: Record<string, unknown> = {}) =>
  server.mockImplementation(({ url = '' }) => {
    const path = url.split('?')[0] ?? '';
    const body = changes[path] ?? replies[path];
    return path === failing || !body ? { status: 500 } : { body };
  });

const former = [person(9, 30)];
const account = () => store.getState().travellers.travellersOnAccount;

beforeEach(() => {
  store.dispatch(updateCountryResidence('CA'));
  store.dispatch(updateAccountTravellers(former));
  store.dispatch(updateUserRecord({ ...store.getState().user, birthday: birthdayOf(70) }));
});

test('people come with what they may buy and whether they have told about their health', async () => {
  answer();
  await loadTravelParty();
  expect(account()).toMatchObject([
    { id: 1, eligibleProducts: ['PAN'] },
    { id: 2, eligibleProducts: undefined, activeCoverages: ['B'], questionsIncomplete: false },
    { id: 3, questionsIncomplete: true },
  ]);
  expect(account()[0]?.questionsIncomplete).toBeUndefined();
  expect(store.getState().user).toMatchObject({
    eligibleProducts: ['PAN'],
    activeCoverages: ['A'],
    questionsIncomplete: true,
  });
});

test('a holder who may buy nothing has pandemic cover, and one of whom nothing is known can buy it', async () => {
  const standing = () =>
    standingOf(holderOf(store.getState().user), {
      party: { country: canada, flowType: 'covid-insurance', travellers: [], isSold: () => true },
      pandemicCode: 'PAN',
      eligibility: [],
    });
  store.dispatch(resetUser());
  expect(standing()).toBe('selectable');
  answer(undefined, { '/user/product-eligibility': { 0: [] } });
  await loadTravelParty();
  expect(standing()).toBe('insured');
});

test.each([
  ['the people', '/travellers', [9]],
  ['what they may buy', '/user/product-eligibility', [9]],
  ['what they have', '/user/active-coverages', [1, 2, 3]],
])('without %s', async (_, failing, ids) => {
  answer(failing);
  await InsurerConditions.getInsurersWithConditions();
  expect(account().map(({ id }) => id)).toEqual(ids);
});

test('a family that was still loading at sign-out stays out of the next account', async () => {
  HttpClientConfig.setToken('first');
  server.mockImplementation(({ url = '' }) => {
    const path = url.split('?')[0] ?? '';
    if (path.startsWith('/travellers/')) HttpClientConfig.setToken('next');
    return { body: replies[path] };
  });
  await loadTravelParty();
  expect(account()).toEqual(former);
});

test('where nobody says which provinces are served, nobody is turned away for theirs', async () => {
  const settings = (regions_enabled: unknown) => ({
    TRAVEL_INSURANCE: { TUGO: { regions_enabled } },
  });
  store.dispatch(loadGlobalSettings({}));
  server.mockReturnValue({ body: settings(null) });
  expect(await isHolderServed()).toBeUndefined();
  server.mockReturnValue({ body: settings([]) });
  expect(await isHolderServed()).toBe(false);
});

test('only the first person’s province counts', () => {
  store.dispatch(loadGlobalSettings({ TRAVEL_INSURANCE: { TUGO: { regions_enabled: ['ON'] } } }));
  const check = (...provinces: string[]) =>
    TripTravellerUtils.checkTravellersProvinceStateValid(
      provinces.map((province) => ({ province })),
    );
  expect([check('ON', 'NU'), check('NU', 'ON'), check()]).toEqual([undefined, false, undefined]);
});
