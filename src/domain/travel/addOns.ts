/** Cover that is sold beside medical cover, or alone: trip cancellation, trip interruption and baggage. */
import { lineNamed } from './medicalCover';
import type { PolicyTraveller } from '@/domain/people';
import { withOneLineOf } from '@/domain/planLines/lines';
import { TravelPlanLineNames as names } from '@/domain/planLines/travelNames';
import type { PlanLine } from '@/domain/pricing';

type Travellers = readonly PolicyTraveller[];

export type AddOnKind = (typeof names)['cancellation' | 'interruption' | 'baggage'];

/** One add-on at one sum insured. Baggage has no amount to choose. */
export type AddOn = { kind: AddOnKind; amount?: number };

const isOfKind = ({ name }: PlanLine, kind: AddOnKind) => name.startsWith(kind);

export const addOnLine = (traveller: PolicyTraveller, { kind, amount }: AddOn) =>
  lineNamed(traveller, amount === undefined ? kind : names.insuring(kind, amount));

export const hasAddOn = (traveller: PolicyTraveller, addOn: AddOn) =>
  addOnLine(traveller, addOn)?.enabled ?? false;

/** `cfarActive`: with cancel for any reason, which changes the price of cancellation only. */
export const linePrice = (line: PlanLine, cfarActive: boolean) =>
  (cfarActive && isOfKind(line, names.cancellation) ? line.priceWithCFAR : line.price) ?? 0;

/** A traveller without the line pays 0. */
export const addOnPrice = (traveller: PolicyTraveller, addOn: AddOn, cfarActive: boolean) => {
  const line = addOnLine(traveller, addOn);
  return line ? linePrice(line, cfarActive) : 0;
};

/** Whether a traveller can have it. Cancel for any reason isn't sold with every amount: without a price it would look free. */
export const isSold = (traveller: PolicyTraveller, addOn: AddOn, cfarActive: boolean) => {
  const line = addOnLine(traveller, addOn);
  return Boolean(line && (!line.price || linePrice(line, cfarActive)));
};

export const isSoldToAll = (travellers: Travellers, addOn: AddOn, cfarActive: boolean) =>
  travellers.every((traveller) => isSold(traveller, addOn, cfarActive));

/** A traveller's row in an offer. Somebody without a price can't tick it: top-ups, for one, are priced without baggage. */
export const addOnRow = (traveller: PolicyTraveller, addOn: AddOn, cfarActive: boolean) => ({
  isTicked: hasAddOn(traveller, addOn),
  ...(isSold(traveller, addOn, cfarActive)
    ? { price: addOnPrice(traveller, addOn, cfarActive) }
    : { isDisabled: true }),
});

/** The sum insured that somebody has chosen, if anybody has. */
export const chosenAmount = (travellers: Travellers, kind: AddOnKind, amounts: readonly number[]) =>
  amounts.find((amount) => travellers.some((traveller) => hasAddOn(traveller, { kind, amount })));

/** Gives the add-on to exactly the travellers that `isCovered` picks. Nobody keeps it at another amount. */
export const withAddOn = (
  travellers: Travellers,
  addOn: AddOn,
  isCovered: (traveller: PolicyTraveller) => boolean,
) =>
  withOneLineOf(
    travellers,
    (line) => isOfKind(line, addOn.kind),
    (traveller) => isCovered(traveller) && addOnLine(traveller, addOn),
  );

export const withoutAddOn = (travellers: Travellers, kind: AddOnKind) =>
  withAddOn(travellers, { kind }, () => false);
