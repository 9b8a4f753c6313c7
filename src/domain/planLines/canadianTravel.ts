/*
 * Turns the insurer's priced reply into the lines that each traveller can choose from, for single
 * trips, top-ups and multi-trip years. For each traveller, `pricesOf` splits the reply into
 * medical plans by deductible and the extras. Small builders then turn those into lines in the
 * order in which they are listed. At the end `withSharedLines` compares travellers by line name
 * alone, so the same cover must get the same name for everybody. Prices that are missing travel as
 * undefined until `lineIfPriced` drops the line.
 */
import { needed, withLines, withSharedLines } from './lines';
import { travelAmounts, type Deductible } from './travelAmounts';
import { TravelPlanCodes as codes, TravelPlanLineNames as names } from './travelNames';
import { cents } from '@/domain/money';
import type { PolicyTraveller } from '@/domain/people';
import type { CoverageLimit, PersonPricing, PlanLine, PriceItem } from '@/domain/pricing';

const { deductibles, interruptionAmounts, cancellationAmounts } = travelAmounts.CA;

/**
 * The keys are put together from the amounts in `travelAmounts`, so an amount added there also
 * needs its text.
 */
type TextKey = `pricing:p:${
  | 'emergency_medical_insurance'
  | 'preexisting_condition'
  | 'baggage'
  | `deductible_${Deductible<'CA'>}`
  | `trip_interruption_${(typeof interruptionAmounts)[number]}`
  | `trip_cancellation_${(typeof cancellationAmounts)[number]}`}`;
export type LineTexts = (key: TextKey) => string;

type Items = readonly PriceItem[];
type Premium = PriceItem & { totalPreTax: number };

/** Medical cover at a deductible: with and, in the words of the lines' names, "No" cover for conditions that somebody has. */
type MedicalPlan = { deductible: Deductible<'CA'>; No: Premium; With: Premium };

/**
 * Top-ups use these alone, so that a yearly plan can't supply their price.
 */
const singleTripPlans = [codes.medical.withoutUSA, codes.medical.withUSA];
const allPlans = [...singleTripPlans, ...codes.pricedYear];

/**
 * Zero passes: only a missing item or a missing total fails. After this check the totals can be
 * subtracted from each other.
 */
const hasPremium = (item?: PriceItem): item is Premium => item?.totalPreTax !== undefined;

/** The deductibles that have a price, and what is sold beside medical cover. */
const pricesOf = (
  { id }: PolicyTraveller,
  reply: readonly PersonPricing[],
  planCodes: readonly string[],
  longestTrip?: number,
) => {
  // The id is compared as a string and exactly. An entry with a null or numeric `personId` matches
  // nobody here, unlike in `entriesOf`.
  const entries = reply.filter(({ personId }) => personId === String(id));
  // An entry without `prex` counts as false, the prices without cover for conditions. If there is
  // no such entry the list is empty, and the lines that depend on it just don't appear.
  const find = (wanted: PersonPricing['prex']) =>
    entries.find(({ prex }) => (prex ?? false) === wanted)?.pricing ?? [];
  // The first match in the reply's order wins. Without `longestTrip` the trip length isn't
  // compared at all.
  const medicalAt = (deductible: number, hasCondition: boolean) =>
    find(hasCondition).find(
      ({ planCode, deductable, multi_trip_days }) =>
        planCodes.includes(planCode) &&
        deductable === deductible &&
        (longestTrip === undefined || multi_trip_days === longestTrip),
    );
  return {
    medical: deductibles.flatMap((deductible): MedicalPlan[] => {
      // Both prices are needed, because later lines subtract one from the other. A deductible that
      // has only one of them is left out altogether.
      const [No, With] = [medicalAt(deductible, false), medicalAt(deductible, true)];
      return hasPremium(No) && hasPremium(With) ? [{ deductible, No, With }] : [];
    }),
    extras: find('NA'),
  };
};

/**
 * 300 is the deductible that the others are measured against, and the one that begins enabled.
 */
const isBase = ({ deductible }: MedicalPlan) => deductible === 300;

/**
 * Gives two lines, or none if there is no plan at 300. The condition line's price is only the
 * surcharge from the modifiers, while its `totalPreTax` is the whole premium with conditions
 * covered. A zero becomes null in both.
 */
const medicalLines = (plans: MedicalPlan[], text: LineTexts) =>
  plans.filter(isBase).flatMap(({ No, With }): PlanLine[] => [
    {
      name: names.medical,
      displayText: text('pricing:p:emergency_medical_insurance'),
      price: No.price || null,
      totalPreTax: No.totalPreTax || null,
      enabled: true,
    },
    {
      name: names.condition,
      displayText: text('pricing:p:preexisting_condition'),
      price: With.modifiers?.preExistingCondition || null,
      totalPreTax: With.totalPreTax || null,
      enabled: false,
    },
  ]);

/**
 * The price is what cover for conditions adds at the same deductible: with totals of 130 and 100
 * it is 30, while `totalPreTax` stays 130.
 */
const conditionLines = (plans: MedicalPlan[], text: LineTexts) =>
  plans.map(({ deductible, No, With }): PlanLine => ({
    name: names.conditionAt(deductible),
    displayText: text('pricing:p:preexisting_condition'),
    deductible,
    price: cents(With.totalPreTax - No.totalPreTax),
    totalPreTax: With.totalPreTax || null,
    enabled: false,
  }));

/**
 * The price is the difference from the 300 deductible of the same kind. If the total is 130 at 300
 * and 110 at another deductible, that one's price is -20. The reply's own deductible modifier goes
 * first, even when it is 0.
 */
const deductibleLines = (kind: 'With' | 'No', plans: MedicalPlan[], text: LineTexts) => {
  // With no plan at 300 the base is 0, so the calculated price is then the whole premium.
  const base = plans.find(isBase)?.[kind].totalPreTax ?? 0;
  return plans.map(({ deductible, [kind]: item }): PlanLine => ({
    name: names.deductible(kind, deductible),
    displayText: text(`pricing:p:deductible_${deductible}`),
    deductible,
    price: item.modifiers?.deductible ?? cents(item.totalPreTax - base),
    totalPreTax: item.totalPreTax || null,
    enabled: kind === 'No' && deductible === 300,
  }));
};

/** Medical cover at every deductible, without and with pre-existing conditions. */
const allMedicalLines = (plans: MedicalPlan[], text: LineTexts): PlanLine[] => [
  ...medicalLines(plans, text),
  ...conditionLines(plans, text),
  ...deductibleLines('With', plans, text),
  ...deductibleLines('No', plans, text).map((line) => ({
    ...line,
    deductibleName: 'deductible-no-condition' as const,
  })),
];

/** The first item that insures this amount. */
const insuring = (
  items: Items,
  amount: number,
  isWanted: (limit: CoverageLimit) => boolean | undefined,
) => items.find(({ coverageLimits }) => coverageLimits?.find(isWanted)?.limit === amount);

/**
 * The price may be undefined but can't be left out, so each caller has to say where it comes from.
 * A price of 0 still gives a line.
 */
type AddOnLine = Omit<PlanLine, 'price'> & { price: number | undefined };

/** What is sold beside medical cover has no line if it has no price, so nobody can choose it. */
const lineIfPriced = ({ price, ...line }: AddOnLine): PlanLine[] =>
  price === undefined ? [] : [{ ...line, price }];

/**
 * `priceOf` is the only thing that differs between single trips and a year of trips. An amount for
 * which it finds nothing has no line.
 */
const interruptionLines = (text: LineTexts, priceOf: (amount: number) => number | undefined) =>
  interruptionAmounts.flatMap((amount) =>
    lineIfPriced({
      name: names.insuring(names.interruption, amount),
      displayText: text(`pricing:p:trip_interruption_${amount}`),
      price: priceOf(amount),
      enabled: false,
    }),
  );

/**
 * `insuring` compares only the first TRIPINT limit of an item with the amount.
 */
const interruptionPrices = (items: Items) => (amount: number) =>
  insuring(items, amount, ({ category }) => category === 'TRIPINT')?.totalPreTax;

type CancellationPrices = Pick<AddOnLine, 'price' | 'priceWithCFAR' | 'cancelForAnyReason'>;

/**
 * The result of `priceOf` is spread into the line, so any-reason fields reach it unchanged. Only
 * `price` decides whether there is a line: an any-reason price alone isn't enough.
 */
const cancellationLines = (text: LineTexts, priceOf: (amount: number) => CancellationPrices) =>
  cancellationAmounts.flatMap((amount) =>
    lineIfPriced({
      name: names.insuring(names.cancellation, amount),
      displayText: text(`pricing:p:trip_cancellation_${amount}`),
      enabled: false,
      ...priceOf(amount),
    }),
  );

const isCancellation = ({ category }: CoverageLimit) => category === 'TRIPCAN';

/**
 * The items are split once for each traveller, and the function returned is then called for every
 * amount.
 */
const cancellationPrices = (items: Items) => {
  const forAnyReason = items.filter(({ modifiers }) => modifiers?.cancelForAnyReason);
  // This is the exact remainder of the list above, so an any-reason item can't supply the ordinary
  // price.
  const forListedReasons = items.filter((item) => !forAnyReason.includes(item));
  // For an amount of 2000, `price` comes from an item that insures 2000 for listed reasons.
  // `priceWithCFAR` comes from an any-reason item whose PM-CFAR-3 limit is 1000, and the modifier
  // from an any-reason item whose first TRIPCAN limit is 2000. The last two fall back to 0, but a
  // missing `price` removes the line.
  return (amount: number) => ({
    price: insuring(forListedReasons, amount, isCancellation)?.price,
    // Someone who cancels without a listed reason gets half back.
    priceWithCFAR:
      insuring(
        forAnyReason,
        amount / 2,
        (limit) => isCancellation(limit) && limit.priceItemCode === 'PM-CFAR-3',
      )?.totalPreTax ?? 0,
    cancelForAnyReason:
      insuring(forAnyReason, amount, isCancellation)?.modifiers?.cancelForAnyReason ?? 0,
  });
};

const hasCode = (code: string) => (limit: CoverageLimit) => limit.priceItemCode === code;

/** The price of the first item whose limit with this code is the amount. */
const priceByLimit = (items: Items, code: string) => (amount: number) =>
  insuring(items, amount, hasCode(code))?.price;

const topUpCancellationPrices = (items: Items) => (amount: number) => ({
  price: priceByLimit(items, 'TU-COVERAGE-2000503')(amount),
});

/**
 * Unlike for single trips, the any-reason price is looked up at the full amount, under the same
 * code as the ordinary one.
 */
const multiTripCancellationPrices = (items: Items) => (amount: number) => {
  const code = 'TU-COVERAGE-1004711';
  const forAnyReason = items.filter(({ modifiers }) => modifiers?.cancelForAnyReason);
  return {
    price: priceByLimit(items, code)(amount),
    priceWithCFAR: insuring(forAnyReason, amount, hasCode(code))?.totalPreTax ?? 0,
  };
};

const ofPlan = (items: Items, code: string) => items.filter(({ planCode }) => planCode === code);

/** The products without medical cover, by what they insure. */
const soldAlone: Partial<Record<string, string>> = {
  tripcanint: names.cancellation,
  tripint: names.interruption,
};

/** What everybody has a price for. Throws if that leaves out what the product is about: usually medical cover. */
const offeredTo = (priced: PolicyTraveller[], cover = names.deductible('No', 300)) => {
  // This has to come before the check below, which would otherwise accept cover that only the
  // first traveller has.
  const offered = withSharedLines(priced);
  // Looking at the first traveller is enough, since by now all have the same names. The start of a
  // name suffices, so one remaining line of the product will do. With no travellers this throws.
  needed(
    offered[0]?.pricing?.find(({ name }) => name.startsWith(cover)),
    `${cover} for every traveller`,
  );
  return offered;
};

/**
 * A flow in `soldAlone` leaves out medical cover and baggage and changes which cover must be
 * there. Interruption and cancellation are offered in every flow.
 */
export const canadianTravelLines = (
  travellers: readonly PolicyTraveller[],
  reply: readonly PersonPricing[],
  flowType: string,
  text: LineTexts,
) => {
  // Undefined for other flows, which makes `offeredTo` fall back on its default, medical cover at
  // 300.
  const cover = soldAlone[flowType];
  const priced = withLines(travellers, (traveller) => {
    const { medical, extras } = pricesOf(traveller, reply, allPlans);
    const withMedical = [
      ...allMedicalLines(medical, text),
      ...lineIfPriced({
        name: names.baggage,
        displayText: text('pricing:p:baggage'),
        price: ofPlan(extras, codes.baggage.single)[0]?.price,
        enabled: false,
      }),
    ];
    return [
      ...(cover ? [] : withMedical),
      ...interruptionLines(text, interruptionPrices(ofPlan(extras, codes.interruption.single))),
      ...cancellationLines(text, cancellationPrices(ofPlan(extras, codes.cancellation.single))),
    ];
  });
  return offeredTo(priced, cover);
};

/** For days beyond what another insurer covers. */
export const topUpLines = (
  travellers: readonly PolicyTraveller[],
  reply: readonly PersonPricing[],
  text: LineTexts,
) => {
  const priced = withLines(travellers, (traveller) => {
    const { medical, extras } = pricesOf(traveller, reply, singleTripPlans);
    // There are no `conditionLines` here, and interruption is a single line without an amount,
    // priced by the first item of its plan.
    return [
      ...medicalLines(medical, text),
      ...deductibleLines('With', medical, text),
      ...deductibleLines('No', medical, text),
      ...lineIfPriced({
        name: names.interruption,
        price: ofPlan(extras, codes.interruption.single)[0]?.price,
        enabled: false,
      }),
      ...cancellationLines(
        text,
        topUpCancellationPrices(ofPlan(extras, codes.cancellation.single)),
      ),
    ];
  });
  return offeredTo(priced);
};

/** For a year of trips, none of them longer than `longestTrip` days. */
export const multiTripLines = (
  travellers: readonly PolicyTraveller[],
  reply: readonly PersonPricing[],
  longestTrip: number,
  text: LineTexts,
) => {
  const priced = withLines(travellers, (traveller) => {
    // `longestTrip` must equal the plan's `multi_trip_days`: a plan for longer trips doesn't
    // match.
    const { medical, extras } = pricesOf(traveller, reply, codes.pricedYear, longestTrip);
    const interruption = ofPlan(extras, codes.interruption.multi);
    const cancellation = ofPlan(extras, codes.cancellation.multi);
    return [
      ...allMedicalLines(medical, text),
      ...interruptionLines(text, priceByLimit(interruption, 'TU-COVERAGE-2000723')),
      ...cancellationLines(text, multiTripCancellationPrices(cancellation)),
    ];
  });
  // Nothing is required here, so this doesn't throw for want of medical cover. If the travellers
  // share no line, each gets an empty list.
  return withSharedLines(priced);
};
