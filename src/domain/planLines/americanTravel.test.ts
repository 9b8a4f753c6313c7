import { americanTravelLines } from './americanTravel';
import type { PolicyTraveller } from '@/domain/people';
import type { PersonPricing, PlanLine } from '@/domain/pricing';

const earlier: PlanLine = { name: 'Earlier', price: 1, enabled: true };
const traveller: PolicyTraveller = {
  id: 4,
  firstName: '',
  lastName: '',
  birthday: '',
  province: 'FL',
  pricing: [earlier],
};

/** One entry with several items, or several with one each. */
const together = (...items: [planCode: string, deductable: number, price: number][]) => [
  {
    personId: 4,
    pricing: items.map(([planCode, deductable, price]) => ({ planCode, deductable, price })),
  },
];
const apart = (...items: Parameters<typeof together>): PersonPricing[] =>
  items.flatMap((item) => together(item));

test.each<[string, string, PersonPricing[], string | undefined, [number?, (number | null)?][]]>([
  [
    'a state with a code of its own',
    'velko-usa-plus',
    together(['TCSEG', 0, 80], ['TCSG2', 250, 70], ['101', 0, 60], ['NEW', 0, 50]),
    '101',
    [
      [0, 80],
      [250, 70],
    ],
  ],
  [
    'trips abroad, lowest deductible first',
    'velko-international-post-departure',
    apart(['PPLIG', 500, 30], ['PPLIG', 100, 45], ['PPLIG', 0, 50]),
    'PPLIG',
    [
      [0, 50],
      [500, 30],
    ],
  ],
])('%s', (_, flowType, reply, planCode, prices) => {
  const priced = americanTravelLines([traveller], reply, flowType, (key) => key);
  expect(priced.planCode).toBe(planCode);
  const lines = priced.travellers[0]?.pricing ?? [];
  expect(lines.map(({ deductible, price }) => [deductible, price])).toEqual(prices);
  expect(lines.filter(({ enabled }) => enabled)).toEqual([lines[0]]);
});

test.each<[string, string, PersonPricing[]]>([
  ['no entry for the traveller', 'velko-usa-plus', []],
  ['no plan that is sold in the USA', 'trip-protection', together(['OTHER', 0, 9])],
  ['no plan that is sold abroad', 'velko-international', apart(['OTHER', 0, 9])],
  ['only plans with a deductible', 'velko-usa-plus', together(['TCSEG', 250, 9])],
  [
    'a plan without a price',
    'trip-protection',
    [{ personId: 4, pricing: [{ planCode: 'TCSEG' }] }],
  ],
])('a reply with %s is refused, and earlier prices don’t stand in', (_, flowType, reply) => {
  expect(() => americanTravelLines([traveller], reply, flowType, (key) => key)).toThrow(
    'The prices lack',
  );
});

test.each<[string, [deductible?: number, price?: number][][], string[][]]>([
  [
    'a plan without its deductible beside one that has none',
    [
      [
        [undefined, 60],
        [0, 80],
        [250, 70],
      ],
      [
        [0, 90],
        [0, 95],
        [250, 85],
      ],
    ],
    [
      ['0: 80 *', '250: 70'],
      ['0: 90 *', '250: 85'],
    ],
  ],
  [
    'no deductible, left out',
    [
      [
        [undefined, 80],
        [250, 70],
      ],
      [
        [0, 90],
        [250, 85],
      ],
    ],
    [
      ['0: 80 *', '250: 70'],
      ['0: 90 *', '250: 85'],
    ],
  ],
  [
    'amounts that only one of them has a price for',
    [
      [[0, 80], [250], [500, 65], [1000]],
      [[0], [250, 85], [500, 75], [1000, 50]],
    ],
    [['500: 65 *'], ['500: 75 *']],
  ],
])('everybody has one line for each deductible, of which one is on, with %s', (_, items, lines) => {
  const reply = items.flatMap((own, id) =>
    own.map(([deductable, price]) => ({
      personId: id,
      pricing: [{ planCode: 'PPLIG', deductable, price }],
    })),
  );
  const couple = [0, 1].map((id) => ({ ...traveller, id }));
  const priced = americanTravelLines(couple, reply, 'velko-international', (key) => key);
  const shown = priced.travellers.map(({ pricing = [] }) =>
    pricing.map((line) => `${line.deductible}: ${line.price}${line.enabled ? ' *' : ''}`),
  );
  expect(shown).toEqual(lines);
});
