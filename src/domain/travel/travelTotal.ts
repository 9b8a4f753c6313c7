import { linePrice } from './addOns';
import { isInPremium, medicalPremium } from './medicalCover';
import type { PolicyTraveller } from '@/domain/people';
import { sumPrices } from '@/domain/shownPrices';

export type ChosenCover = {
  travellers: readonly PolicyTraveller[];
  /** Cancel for any reason. */
  cfarActive: boolean;
};

/** What a trip or pandemic cover costs before tax in either country, worked out from the lines that are switched on. */
export const travelTotal = ({ travellers, cfarActive }: ChosenCover) =>
  sumPrices(
    travellers.flatMap((traveller) => [
      medicalPremium(traveller),
      ...(traveller.pricing ?? [])
        .filter((line) => line.enabled && !isInPremium(line))
        .map((line) => linePrice(line, cfarActive)),
    ]),
  );
