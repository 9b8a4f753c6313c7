import { addOnsTotal } from './addOns';
import { medicalPremium } from './medicalCover';
import type { PolicyTraveller } from '@/domain/people';
import { sumPrices } from '@/domain/shownPrices';

export type ChosenCover = {
  travellers: readonly PolicyTraveller[];
  /** Cancel for any reason. */
  cfarActive: boolean;
};

/** What a Canadian travel purchase costs before tax, worked out from the lines that are switched on. */
export const travelTotal = ({ travellers, cfarActive }: ChosenCover) =>
  sumPrices(
    travellers.flatMap((traveller) => [
      medicalPremium(traveller),
      addOnsTotal(traveller, cfarActive),
    ]),
  );
