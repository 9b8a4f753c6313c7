import { dayjs } from '../src/domain/dates';
import type { FlowType } from '../src/domain/flowTypes';
import type { PolicyTraveller } from '../src/domain/people';
import { americanTravelLines } from '../src/domain/planLines/americanTravel';
import { canadianTravelLines, topUpLines } from '../src/domain/planLines/canadianTravel';
import { travelAmounts } from '../src/domain/planLines/travelAmounts';
import type { PersonPricing } from '../src/domain/pricing';
import { americanTravelQuote } from '../src/domain/quoteBodies/americanTravel';
import { canadianTravelQuote } from '../src/domain/quoteBodies/canadianTravel';
import { tripPricing } from '../src/domain/quoteBodies/trips';
import { sumPrices } from '../src/domain/shownPrices';
import { isSoldToAll, withAddOn, type AddOn } from '../src/domain/travel/addOns';
import { hasDeductible, withDeductible } from '../src/domain/travel/medicalCover';
import { withMultiTripPricing, withTripLength } from '../src/domain/travel/multiTrip';
import { travelTotal } from '../src/domain/travel/travelTotal';
import { deductibleOptions, withUsDeductible } from '../src/domain/travel/usPlans';
import { readTripPrices } from '../src/services/http/replies';
import { americanTravel } from './pricing/americanTravel';
import { canadianTravel } from './pricing/canadianTravel';
import { chosenItem } from './pricing/choice';
import type { Asked } from './pricing/people';

/** Copies of a value, each with one field null, one value an empty text or one entry left out, at any depth. */
const damagedCopies = (value: unknown): unknown[] => {
  if (Array.isArray(value)) {
    return value.flatMap((entry, place) => [
      value.toSpliced(place, 1),
      ...damagedCopies(entry).map((damaged) => value.with(place, damaged)),
    ]);
  }
  if (typeof value !== 'object' || value === null) return [''];
  return Object.entries(value).flatMap(([name, field]) =>
    [null, ...damagedCopies(field)].map((damaged) => ({ ...value, [name]: damaged })),
  );
};

const people = [44, 35].map((age, place) => ({
  id: place || null,
  age,
  province: 'BC',
  smokes: false,
  share: 1,
  surcharge: 0,
}));
const couple = people.map(({ id, province }): PolicyTraveller => ({
  id: id ?? 0,
  birthday: '1985-04-12',
  firstName: '',
  lastName: '',
  province,
}));
const trip = {
  departureStartDate: dayjs().add(5, 'day').format('YYYY-MM-DD'),
  departureEndDate: dayjs().add(24, 'day').format('YYYY-MM-DD'),
  familyPlan: false,
  cfarActive: false,
  attendUSA: false,
  topUp: { existingProvider: 'Blue', topupDays: 5 },
  multiTrip: { activeTrip: '20-days', postDepartureData: [] },
};

type Reply = PersonPricing[];
/** A choice that the app offers, and how it is quoted. */
type Choice = { travellers: PolicyTraveller[]; cfarActive?: boolean; quote: object };

const american =
  (flowType: FlowType, outsideUSA: boolean) =>
  (reply: Reply): Choice[] => {
    const priced = americanTravelLines(couple, reply, flowType, String);
    const usFlow = { planCode: priced.planCode, outsideUSA };
    return deductibleOptions(priced.travellers).map(({ amount }) => {
      const travellers = withUsDeductible(priced.travellers, amount);
      return { travellers, quote: americanTravelQuote({ ...trip, flowType, usFlow, travellers }) };
    });
  };

const canadian =
  (flowType: FlowType, choicesIn: (reply: Reply) => PolicyTraveller[][], cfarActive = false) =>
  (reply: Reply): Choice[] =>
    choicesIn(reply).map((travellers) => ({
      travellers,
      cfarActive,
      quote: canadianTravelQuote({ ...trip, flowType, travellers, cfarActive }),
    }));

const atEachDeductible = (travellers: PolicyTraveller[]) =>
  travelAmounts.CA.deductibles
    .filter((amount) => hasDeductible(travellers, amount))
    .map((amount) => withDeductible(travellers, amount));

const forEachSum = (travellers: PolicyTraveller[], cfarActive: boolean) =>
  travelAmounts.CA.cancellationAmounts
    .map((amount): AddOn => ({ kind: 'Trip Cancellation', amount }))
    .filter((addOn) => isSoldToAll(travellers, addOn, cfarActive))
    .map((addOn) => withAddOn(travellers, addOn, () => true));

test.each<[FlowType, (reply: Reply) => Choice[]]>([
  ['velko-international', american('velko-international', true)],
  ['velko-usa-plus', american('velko-usa-plus', false)],
  [
    'pre-departure',
    canadian('pre-departure', (reply) =>
      atEachDeductible(canadianTravelLines(couple, reply, 'pre-departure', String)),
    ),
  ],
  [
    'topup-pre-departure',
    canadian('topup-pre-departure', (reply) => atEachDeductible(topUpLines(couple, reply, String))),
  ],
  [
    'multitrip-pre-departure',
    canadian('multitrip-pre-departure', (reply) =>
      atEachDeductible(
        withTripLength(withMultiTripPricing(couple, reply, [20], String), '20-days'),
      ),
    ),
  ],
  [
    'tripcanint',
    (reply) =>
      [false, true].flatMap((cfarActive) =>
        canadian(
          'tripcanint',
          () => forEachSum(canadianTravelLines(couple, reply, 'tripcanint', String), cfarActive),
          cfarActive,
        )(reply),
      ),
  ],
])('whatever the prices of %s lack, what is offered costs what it shows', (flowType, choicesIn) => {
  const country = flowType.startsWith('velko') ? 'US' : 'CA';
  const prices = country === 'US' ? americanTravel : canadianTravel;
  const asked = tripPricing(
    {
      travellers: couple,
      startDate: trip.departureStartDate,
      endDate: trip.departureEndDate,
      flowType,
      outsideUSA: flowType === 'velko-international',
      others: { ...trip.topUp, longestTrip: [20] },
    },
    {
      country,
      province: 'BC',
      ...travelAmounts[country],
    },
  );
  const whole = prices(people, asked as Asked, country);
  /** What the agency charges for a quote. Everybody must have a plan in it. */
  const chargeFor = (quote: Asked) => {
    const sold = prices(people, quote, country);
    return sumPrices(
      quote.insured_persons.flatMap((person) => {
        expect(person.plans).not.toEqual([]);
        return person.plans!.map((plan) => chosenItem(sold, person, plan)!.price);
      }),
    );
  };
  const check = (reply: unknown) => {
    const choices = choicesIn(readTripPrices(reply)!);
    expect(choices).not.toEqual([]);
    for (const { quote, ...choice } of choices) {
      expect(travelTotal({ ...trip, ...choice })).toBe(chargeFor(quote as Asked));
    }
  };

  check(whole);
  const refusals = damagedCopies(whole).flatMap((reply) => {
    try {
      check(reply);
      return [];
    } catch (error) {
      return [String(error)];
    }
  });
  expect(refusals.filter((refusal) => !refusal.startsWith('Error: The prices lack'))).toEqual([]);
});
