import type { OfferRow } from '@/domain/offerRows';
import type { PersonId, PolicyTraveller } from '@/domain/people';
import { sumPrices } from '@/domain/shownPrices';

/** A row that switches a cover for one traveller, or for a whole family. */
export type TravellerRow = OfferRow & { travellerIds: PersonId[] };

export const travellerRows = (
  travellers: readonly PolicyTraveller[],
  describe: (traveller: PolicyTraveller) => Omit<OfferRow, 'id'>,
): TravellerRow[] =>
  travellers.map((traveller) => ({
    id: traveller.id,
    travellerIds: [traveller.id],
    ...describe(traveller),
  }));

/** Joins everybody's rows into one, since a family plan takes a cover for all or for nobody. */
export const familyRow = (rows: readonly TravellerRow[], label: string): TravellerRow => ({
  id: 'family',
  travellerIds: rows.flatMap((row) => row.travellerIds),
  label,
  price: sumPrices(rows.map((row) => row.price)),
  isTicked: rows.some((row) => row.isTicked),
  isDisabled: rows.every((row) => row.isDisabled),
});

/** Who has a cover after a press on a row: its travellers flip, and everybody else stays as `hasCover` says. */
export const afterPress =
  (row: TravellerRow, hasCover: (traveller: PolicyTraveller) => boolean) =>
  (traveller: PolicyTraveller) =>
    row.travellerIds.includes(traveller.id) ? !row.isTicked : hasCover(traveller);
