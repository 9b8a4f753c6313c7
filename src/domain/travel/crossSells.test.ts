import {
  crossSellRows,
  crossSellsTotal,
  offersToShow,
  stillOffered,
  withChoice,
} from './crossSells';
import type { EligiblePerson } from '@/domain/eligibility';
import type { CrossSellItem } from '@/domain/payments';

const choice = (id: number, travellerId: number) => ({
  travellerId,
  provider: 'IA',
  planCode: 'IA_ADD',
  coverage: 100,
  crossSell: { id },
});
const offer = (friendlyId: string, id: number, travellerIds: number[]): CrossSellItem => ({
  friendlyId,
  order: id,
  provider: '',
  product: '',
  meta: {},
  options: travellerIds.map((travellerId) => ({
    insuredPersons: [
      {
        travellerId,
        pricing: [{ coverage: 100, total: id * 10 + travellerId, meta: choice(id, travellerId) }],
      },
    ],
  })),
});
const accident = offer('CROSS_SELL_IA_ADD', 1, [0, 5, 6, 7]);
const hospital = offer('CROSS_SELL_AIG_CANADA_HOSPITAL_CASH', 2, [0]);

test('offers keep the server’s order, without unknown kinds and repeats', () => {
  const offers = [hospital, offer('CROSS_SELL_BOATS', 3, [0]), accident, hospital];
  expect(offersToShow(offers)).toEqual([hospital, accident]);
});

test('only who is both eligible and priced gets a row, ticked by this offer’s choices', () => {
  const people = [5, 0, 6, 7, 9].map(
    (id) => ({ id, isEligible: id !== 6, isAlreadyCovered: id === 7 }) as EligiblePerson,
  );
  const chosen = [choice(1, 5), choice(2, 0), choice(1, 7)];
  expect(crossSellRows(accident, people, chosen)).toMatchObject([
    { id: 5, price: 15, isTicked: true },
    { id: 0, price: 10, isTicked: false },
    { id: 7, isCovered: true, isTicked: false },
  ]);
});

test('a choice is held and priced once, renewed with its offer, and dropped with it', () => {
  const earlier = { ...choice(1, 5), planCode: 'IA_OLD', coverage: 50 };
  const chosen = withChoice(withChoice([choice(2, 5), choice(2, 0)], earlier), choice(1, 5));
  expect(stillOffered([accident, hospital], chosen)).toEqual([choice(2, 0), choice(1, 5)]);
  expect(crossSellsTotal([accident, hospital], chosen)).toBe(35);
});

test.each([
  ['an amount', { total: undefined }],
  ['the offer’s id', { meta: { crossSell: {} } }],
])('a price without %s gets no row', (_, gap) => {
  const incomplete = offer('CROSS_SELL_IA_ADD', 1, [0, 5]);
  Object.assign(incomplete.options![0]!.insuredPersons![0]!.pricing![0]!, gap);
  const people = [0, 5].map((id) => ({ id, isEligible: true }) as EligiblePerson);
  expect(crossSellRows(incomplete, people, [])).toMatchObject([{ id: 5 }]);
});
