/** A year of trips, priced for each length of its longest trip. */
import { medicalPremium } from './medicalCover';
import type { PolicyTraveller } from '@/domain/people';
import { multiTripLines, type LineTexts } from '@/domain/planLines/canadianTravel';
import { needed, withLines } from '@/domain/planLines/lines';
import type { PersonPricing } from '@/domain/pricing';
import { sumPrices } from '@/domain/shownPrices';

type Travellers = readonly PolicyTraveller[];

/** A longest trip as the store keeps it, such as "20-days". */
export type TripLengthKey = string;

const tripLengthKey = (days: number): TripLengthKey => `${days}-days`;
export const daysOfTripLength = (key: TripLengthKey) => parseInt(key, 10);

/** Makes one length's lines the ones being bought, dropping every choice made on the old ones. */
export const withTripLength = (travellers: Travellers, length: TripLengthKey) =>
  withLines(travellers, ({ multiTripPricing }) => multiTripPricing?.[length]);

/** What each length costs for everybody together. One that somebody has no price for is left out. */
export const tripLengthPrices = (travellers: Travellers, lengths: readonly number[]) =>
  lengths
    .map(tripLengthKey)
    .map((tripLength) => ({
      tripLength,
      price: sumPrices(withTripLength(travellers, tripLength).map(medicalPremium)),
    }))
    .filter(({ price }) => price > 0);

/** Gives each traveller a list of lines for every length. Throws if no length has a price for everybody. */
export const withMultiTripPricing = (
  travellers: Travellers,
  reply: readonly PersonPricing[],
  lengths: readonly number[],
  text: LineTexts,
) => {
  const pricedFor = lengths.map((days) => multiTripLines(travellers, reply, days, text));
  const priced = travellers.map((traveller, place): PolicyTraveller => ({
    ...traveller,
    multiTripPricing: Object.fromEntries(
      lengths.map((days, index) => [tripLengthKey(days), pricedFor[index]?.[place]?.pricing]),
    ),
  }));
  needed(tripLengthPrices(priced, lengths)[0], 'a trip length for every traveller');
  return priced;
};

/** Remembers the single trip's lines, once, for a customer who compares it with a year of trips. */
export const keepingSingleTrip = (travellers: Travellers): PolicyTraveller[] =>
  travellers.map((traveller) => ({ singleTripPricing: traveller.pricing, ...traveller }));
