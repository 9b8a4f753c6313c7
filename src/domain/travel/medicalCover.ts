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

export const lineNamed = ({ pricing = [] }: PolicyTraveller, name: string) =>
  pricing.find((line) => line.name === name);

const chosenDeductibleLine = ({ pricing = [] }: PolicyTraveller) =>
  pricing.find((line) => line.enabled && isDeductible(line));

const deductibleOf = (traveller?: PolicyTraveller) =>
  (traveller && chosenDeductibleLine(traveller)?.deductible) ?? BASE_DEDUCTIBLE;

/** All travellers share one deductible. */
export const chosenDeductible = (travellers: Travellers) => deductibleOf(travellers[0]);

const deductibleLineFor = (traveller: PolicyTraveller, amount: number) => {
  const kind = lineNamed(traveller, names.condition)?.enabled ? 'With' : 'No';
  return lineNamed(traveller, names.deductible(kind, amount));
};

/** What a deductible adds to the premium of all travellers; negative when it saves money. */
export const deductibleDifference = (travellers: Travellers, amount: number) =>
  sumPrices(travellers.map((traveller) => deductibleLineFor(traveller, amount)?.price));

export const withDeductible = (travellers: Travellers, amount: number) =>
  withOneLineOf(travellers, isDeductible, (traveller) => deductibleLineFor(traveller, amount));

/** A traveller's whole premium at the chosen deductible. */
export const medicalPremium = (traveller: PolicyTraveller) =>
  (chosenDeductibleLine(traveller) ?? lineNamed(traveller, names.medical))?.totalPreTax ?? 0;

/** The line that buys cover for unstable conditions, and what it adds to the premium. */
const conditionCover = (traveller: PolicyTraveller, familyPlan: boolean) => {
  const deductible = deductibleOf(traveller);
  const atBaseDeductible = lineNamed(traveller, names.condition);
  const line = familyPlan ? atBaseDeductible : lineNamed(traveller, names.conditionAt(deductible));
  if (line) return { line, price: line.price ?? 0 };

  // A top-up has no line for each deductible, so the price is worked out from the two premiums.
  const premium = (kind: 'With' | 'No') =>
    lineNamed(traveller, names.deductible(kind, deductible))?.totalPreTax ?? 0;
  return { line: atBaseDeductible, price: cents(premium('With') - premium('No')) };
};

export const conditionCoverPrice = (traveller: PolicyTraveller, familyPlan: boolean) =>
  conditionCover(traveller, familyPlan).price;

export const hasConditionCover = ({ pricing = [] }: PolicyTraveller) =>
  pricing.some((line) => line.enabled && isCondition(line));

/** Switches cover for unstable conditions on for exactly the travellers that `isCovered` picks. */
export const withConditionCover = (
  travellers: Travellers,
  familyPlan: boolean,
  isCovered: (traveller: PolicyTraveller) => boolean,
) =>
  withOneLineOf(
    travellers,
    isCondition,
    (traveller) => isCovered(traveller) && conditionCover(traveller, familyPlan).line,
  );

/** What a traveller pays for medical cover with every choice made; 0 in a product without it. */
export const medicalTotal = (traveller: PolicyTraveller, familyPlan: boolean) =>
  sumPrices([
    lineNamed(traveller, names.medical)?.totalPreTax,
    chosenDeductibleLine(traveller)?.price,
    hasConditionCover(traveller) ? conditionCoverPrice(traveller, familyPlan) : 0,
  ]);
