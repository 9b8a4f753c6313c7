import type { InjectOptions } from 'fastify';
import { dayjs } from '../src/domain/dates';
import { travelTotal } from '../src/domain/travel/travelTotal';
import { AuthService } from '../src/services/api/authService';
import { server } from '../src/services/http/fakeServer';
import { HttpClient } from '../src/services/http/httpClient';
import { QuoteSummaryInterceptor } from '../src/services/quotes/quoteSummaryInterceptor';
import { RestApi } from '../src/services/restApi';
import { HttpClientConfig } from '../src/services/http/session';
import { UserService } from '../src/services/api/userService';
import { generateCAPolicies } from '../src/state/rules/planLines';
import {
  addTravellerToPolicy,
  updateDepartureEndDate,
  updateDepartureStartDate,
  updateFlowType,
  updatePolicyPlan,
  updateTravellerList,
} from '../src/state/slices/newPolicy';
import { updateCountryResidence } from '../src/state/slices/settings';
import { updateUserRecord } from '../src/state/slices/user';
import { store } from '../src/state/store';
import { openAccount } from './accounts';
import { createAgency, type Agency } from './agency';

// Jest can't read this module, and no call here has cookies.
jest.mock('cookie', () => ({}));

let agency: Agency;
beforeAll(async () => {
  agency = await createAgency();
  server.mockImplementation(async ({ method, url, authorization, body }) => {
    const reply = await agency.inject({
      method: method as InjectOptions['method'],
      url: `/api${url}`,
      headers: { authorization: String(authorization ?? '') },
      payload: body as object | undefined,
    });
    return { status: reply.statusCode, body: reply.body };
  });
});
afterAll(() => agency.close());

const login = ['marie@velko.example', 'a long password'] as const;
const dispatch = store.dispatch;
const newPolicy = () => store.getState().newPolicy;

test('A customer signs in, prices a trip, quotes it, puts it into the cart and changes it', async () => {
  openAccount(agency.accounts, ...login, {
    first_name: 'Marie',
    last_name: 'Roy',
    birthday: '1985-04-12',
    province: 'ON',
    country: 'CA',
  });
  const { key } = await AuthService.authenticateByEmailPassword(...login);
  HttpClientConfig.setToken(key);
  const user = await UserService.retrieve();
  dispatch(updateUserRecord(user));
  dispatch(updateCountryResidence('CA'));

  const startDate = dayjs().add(5, 'day').format('YYYY-MM-DD');
  const endDate = dayjs().add(24, 'day').format('YYYY-MM-DD');
  dispatch(updateFlowType('pre-departure'));
  dispatch(addTravellerToPolicy({ ...user, id: 0 }));
  dispatch(updateDepartureStartDate(startDate));
  dispatch(updateDepartureEndDate(endDate));
  const { flowType, travel } = newPolicy();
  const { travellers } = travel;
  const prices = await RestApi.policy.getPricing({ travellers, startDate, endDate, flowType });
  dispatch(updateTravellerList(await generateCAPolicies(travellers, prices ?? [])));

  /** Goes on from the coverage screen; gives what the quote summary then reads. */
  const goOn = async () => {
    const navigate = jest.fn();
    await QuoteSummaryInterceptor.executeTravellCanada({ navigate });
    expect(navigate).toHaveBeenCalledWith('CrossSell');
    const { id } = store.getState().payment.shoppingCart;
    const summary = await HttpClient.get(`/user/shopping-cart/quote-summary/${id}`);
    const { travel } = newPolicy();
    const { taxAmount, quoteId } = travel;
    const total = travelTotal(travel);
    expect(summary).toMatchObject({
      policies: [{ policy_id: quoteId }],
      pricing_details: { premium: { value: total }, sales_tax: { value: taxAmount } },
    });
    return { cart: id, quoteId, total };
  };
  const medical = await goOn();
  dispatch(updatePolicyPlan(0, 'Baggage', true));
  const withBaggage = await goOn();

  expect(withBaggage).toMatchObject({ cart: medical.cart, quoteId: medical.quoteId });
  expect(withBaggage.total).toBeGreaterThan(medical.total);
});
