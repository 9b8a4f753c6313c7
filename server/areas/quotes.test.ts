/*
 * Tests the travel quote routes from outside, by sending requests to an agency that is created
 * anew for each test. A customer opens an account and returns a function for calls in its name,
 * and trip builds the body those calls send. The tests compare prices with each other instead of
 * with fixed amounts, then check that ids survive a change and that bad requests are refused with
 * a reason.
 */
import { dayjs } from '../../src/domain/dates';
import type { PersonPricing } from '../../src/domain/pricing';
import { openAccount, signIn } from '../accounts';
import { createAgency, type Agency } from '../agency';

// Jest can't read this module, and no call here has cookies.
jest.mock('cookie', () => ({}));

let agency: Agency;
beforeEach(async () => (agency = await createAgency()));
afterEach(() => agency.close());

const day = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

/**
 * The account's address is made from the age, so customers of different ages are different
 * accounts within one test.
 */
const customer = (age: number) => {
  const birthday = dayjs().subtract(age, 'years').format('YYYY-MM-DD');
  const about = { first_name: 'Marie', country: 'CA', province: 'BC', birthday };
  const authorization = `JWT ${signIn(openAccount(agency.accounts, `${age}@x.ca`, 'x', about))}`;
  // Returns the parsed body whatever the status, so a refusal shows up as velko_errors instead of
  // throwing.
  return async (method: 'POST' | 'PUT', path: string, payload: object) => {
    const url = `/api/policies/travel${path}`;
    return (await agency.inject({ method, url, headers: { authorization }, payload })).json();
  };
};

/**
 * Both ends count as days of the trip: starting on day 2, 10 days end on day 11. What plan
 * contains replaces the defaults before it.
 */
const trip = (plan: object, { first = 2, days = 10 } = {}) => ({
  effective_date: day(first),
  expiry_date: day(first + days - 1),
  insured_persons: [
    {
      traveller_id: null,
      plans: [
        { plan_code: 'PL-SMED-4', deductable_buyout: 300, pre_existing_condition: false, ...plan },
      ],
    },
  ],
});

test('the price follows age, days and cover, and a quote costs what was shown', async () => {
  const price = async (age: number, days: number, deductable: number, condition: boolean) => {
    const call = customer(age);
    const plan = { deductable_buyout: deductable, pre_existing_condition: condition };
    const shown: PersonPricing[] = await call('POST', '/pricing/quote', {
      start_date: day(2),
      end_date: day(days + 1),
      destination_type: 'DESTWWUSA',
      insured_persons: [{ traveller_id: null }],
    });
    const item = shown
      .find(({ prex }) => prex === condition)
      ?.pricing.find((each) => each.deductable === deductable);
    const quote = await call('POST', '/quote/', trip(plan, { days }));
    expect(quote.insured_persons[0].plans[0].price).toBe(item?.price);
    // If no item was found, NaN makes the comparisons below fail instead of passing by accident.
    return item?.price ?? NaN;
  };
  const usual = await price(40, 20, 300, false);
  expect(await price(70, 20, 300, false)).toBeGreaterThan(usual);
  // 30 days against 20 is 1.5 times the price, provided that 40 and 41 share a rate. toBeCloseTo
  // leaves room for rounding.
  expect(await price(41, 30, 300, false)).toBeCloseTo(usual * 1.5);
  expect(await price(42, 20, 5000, false)).toBeLessThan(usual);
  expect(await price(43, 20, 300, true)).toBeGreaterThan(usual);
});

test('a changed quote keeps its ids', async () => {
  const call = customer(40);
  const quote = await call('POST', '/quote/', trip({}));
  const changed = await call('PUT', `/update/${quote.id}`, trip({}, { days: 30 }));
  const [before, after] = [quote, changed].map(({ insured_persons: [person] }) => person);
  expect(changed.reference_number).toBe(quote.reference_number);
  expect([after.id, after.plans[0].id]).toEqual([before.id, before.plans[0].id]);
  // The longer trip must cost more, which shows that the update was priced again and not just
  // stored.
  expect(after.plans[0].price).toBeGreaterThan(before.plans[0].price);
});

// The dates in this table are worked out when the tests are collected, before any of them runs.
test.each([
  ['a day that has passed', trip({}, { first: -3 }), 'This date has passed.'],
  ['an unknown plan', trip({ plan_code: 'PL-OLD' }), 'We don’t sell this plan.'],
  ['somebody else', { ...trip({}), insured_persons: [{ traveller_id: 7 }] }, 'We can’t find this'],
  ['nobody', { ...trip({}), insured_persons: [] }, 'Please choose who'],
])('refuses %s', async (_, asked, reason) => {
  const { velko_errors } = await customer(40)('POST', '/quote/', asked);
  expect(velko_errors).toEqual([expect.stringContaining(reason)]);
});
