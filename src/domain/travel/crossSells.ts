/** Other products that the server offers with a travel cart. */
import type { EligiblePerson } from '@/domain/eligibility';
import type { CrossSellItem, CrossSellMeta } from '@/domain/payments';
import { sumPrices } from '@/domain/shownPrices';

const knownKinds = ['CROSS_SELL_IA_ADD', 'CROSS_SELL_AIG_CANADA_HOSPITAL_CASH'] as const;
export type CrossSellKind = (typeof knownKinds)[number];
export type KnownCrossSell = CrossSellItem & { friendlyId: CrossSellKind };

const isKnown = (offer: CrossSellItem): offer is KnownCrossSell =>
  knownKinds.some((kind) => kind === offer.friendlyId);

/** The offers that the app has a screen for, in the server's order, each kind once. */
export const offersToShow = (offers: readonly CrossSellItem[]) =>
  offers
    .filter(isKnown)
    .filter(
      (offer, index, known) =>
        known.findIndex(({ friendlyId }) => friendlyId === offer.friendlyId) === index,
    );

/** The offers with those before `index` marked as passed. */
export const withPassed = (offers: readonly CrossSellItem[], index: number): CrossSellItem[] =>
  offers.map((offer, place) => (place < index ? { ...offer, friendlyId: null } : offer));

/** Each person's first price of an offer. One without an amount, or that doesn't say how to buy it, is left out. */
export const pricesOf = ({ options = [] }: CrossSellItem) =>
  options
    .flatMap(({ insuredPersons = [] }) => insuredPersons)
    .flatMap(({ travellerId, pricing: [price] = [] }) =>
      price?.meta.crossSell?.id !== undefined && !Number.isNaN(parseFloat(String(price.total)))
        ? { ...price, travellerId, total: Number(price.total), meta: price.meta as CrossSellMeta }
        : [],
    );

/** The account holder's id can be 0 or null. */
const isSamePerson = (one: CrossSellMeta['travellerId'], other: CrossSellMeta['travellerId']) =>
  String(one ?? 0) === String(other ?? 0);

export const isAmong = (
  choices: readonly CrossSellMeta[],
  { travellerId, crossSell }: CrossSellMeta,
) =>
  choices.some(
    (choice) =>
      isSamePerson(choice.travellerId, travellerId) && choice.crossSell.id === crossSell.id,
  );

/** One row for each person who is both eligible and priced. Who has the product already can't choose it. */
export const crossSellRows = (
  offer: CrossSellItem,
  people: readonly EligiblePerson[],
  chosen: readonly CrossSellMeta[],
) => {
  const prices = pricesOf(offer);
  const eligible = people.filter((one) => one.isEligible);
  const shown = new Map(eligible.map((one) => [one.id, one]));
  return [...shown.values()].flatMap(({ id, displayName }) => {
    const price = prices.find(({ travellerId }) => isSamePerson(travellerId, id));
    if (!price) return [];
    const { total, meta } = price;
    const row = { id, label: displayName, meta };
    return eligible.every((one) => one.id !== id || one.isAlreadyCovered)
      ? { ...row, isCovered: true, isTicked: false }
      : { ...row, price: total, isTicked: isAmong(chosen, meta) };
  });
};

/** Adds a choice, once: the cart would sell a second entry a second time. */
export const withChoice = (chosen: readonly CrossSellMeta[], choice: CrossSellMeta) =>
  isAmong(chosen, choice) ? [...chosen] : [...chosen, choice];

/**
 * The earlier choices as these offers now have them. One that they no longer price is left out, so nothing is bought for
 * somebody who left the trip.
 */
export const stillOffered = (
  offers: readonly CrossSellItem[],
  chosen: readonly CrossSellMeta[],
) => {
  const offered = offers.flatMap(pricesOf).map(({ meta }) => meta);
  return chosen.flatMap((choice) => offered.find((offer) => isAmong([choice], offer)) ?? []);
};

/** The monthly prices of everything that is ticked. */
export const crossSellsTotal = (
  offers: readonly CrossSellItem[],
  chosen: readonly CrossSellMeta[],
) =>
  sumPrices(offers.flatMap(pricesOf).map(({ meta, total }) => (isAmong(chosen, meta) ? total : 0)));
