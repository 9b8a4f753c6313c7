/** The choices within Canadian emergency medical cover: the deductible, and cover for unstable conditions. */
import { cents } from '@/domain/money';
import type { PolicyTraveller } from '@/domain/people';
import { withOneLineOf } from '@/domain/planLines/lines';
import { TravelPlanLineNames as names } from '@/domain/planLines/travelNames';
import type { PlanLine } from '@/domain/pricing';
import { sumPrices } from '@/domain/shownPrices';

type Travellers = readonly PolicyTraveller[];

/** Every other deductible is priced as a difference from this one. */
export const BASE_DEDUCTIBLE = 300;

const isDeductible = ({ name }: PlanLine) => name.startsWith('Deductible');
const isCondition = ({ name }: PlanLine) => name.startsWith(names.condition);

/** Whether a line is a part of the one premium that `medicalPremium` gives. */
export const isInPremium = (line: PlanLine) =>
  line.name === names.medical || isDeductible(line) || isCondition(line);

export const lineNamed = ({ pricing = [] }: PolicyTraveller, name: string) =>
  pricing.find((line) => line.name === name);

const deductibleOf = (traveller?: PolicyTraveller) =>
  traveller?.pricing?.find((line) => line.enabled && isDeductible(line))?.deductible ??
  BASE_DEDUCTIBLE;

/** All travellers share one deductible. */
export const chosenDeductible = (travellers: Travellers) => deductibleOf(travellers[0]);

export const hasConditionCover = ({ pricing = [] }: PolicyTraveller) =>
  pricing.some((line) => line.enabled && isCondition(line));

/** A traveller's medical plan at a deductible. Unless told otherwise, with the cover for conditions that they have. */
const planLine = (
  traveller: PolicyTraveller,
  deductible: number,
  isCovered = hasConditionCover(traveller),
) => lineNamed(traveller, names.deductible(isCovered ? 'With' : 'No', deductible));

export const hasDeductible = (travellers: Travellers, amount: number) =>
  travellers.every((traveller) => planLine(traveller, amount));

/** What a deductible adds to the premium of all travellers; negative when it saves money. */
export const deductibleDifference = (travellers: Travellers, amount: number) =>
  sumPrices(travellers.map((traveller) => planLine(traveller, amount)?.price));

export const withDeductible = (travellers: Travellers, amount: number) =>
  withOneLineOf(travellers, isDeductible, (traveller) => planLine(traveller, amount));

const premium = (traveller: PolicyTraveller, isCovered?: boolean) =>
  planLine(traveller, deductibleOf(traveller), isCovered)?.totalPreTax ?? 0;

/** What a traveller pays for medical cover with every choice made; 0 in a product without it. */
export const medicalPremium = (traveller: PolicyTraveller) => premium(traveller);

/** What cover for unstable conditions adds to a traveller's premium. */
export const conditionCoverPrice = (traveller: PolicyTraveller) =>
  cents(premium(traveller, true) - premium(traveller, false));

/** Switches cover for unstable conditions on for exactly the travellers that `isCovered` picks. */
export const withConditionCover = (
  travellers: Travellers,
  isCovered: (traveller: PolicyTraveller) => boolean,
) =>
  withOneLineOf(
    travellers,
    isCondition,
    (traveller) =>
      isCovered(traveller) &&
      // A top-up has one line for all deductibles.
      (lineNamed(traveller, names.conditionAt(deductibleOf(traveller))) ??
        lineNamed(traveller, names.condition)),
  );
