import { needed, withLines, withSharedLines } from './lines';
import { travelAmounts, type Deductible } from './travelAmounts';
import { TravelPlanCodes as codes, TravelPlanLineNames as names } from './travelNames';
import { cents } from '@/domain/money';
import type { PolicyTraveller } from '@/domain/people';
import type { CoverageLimit, PersonPricing, PlanLine, PriceItem } from '@/domain/pricing';

const { deductibles, interruptionAmounts, cancellationAmounts } = travelAmounts.CA;

type TextKey = `pricing:p:${
  | 'emergency_medical_insurance'
  | 'preexisting_condition'
  | 'baggage'
  | `deductible_${Deductible<'CA'>}`
  | `trip_interruption_${(typeof interruptionAmounts)[number]}`
  | `trip_cancellation_${(typeof cancellationAmounts)[number]}`}`;
export type LineTexts = (key: TextKey) => string;

type Items = readonly PriceItem[];
/** A medical plan at each deductible. */
type Medical = Record<Deductible<'CA'>, PriceItem & { totalPreTax: number }>;

const singleTripPlans = [codes.medical.withoutUSA, codes.medical.withUSA];
const allPlans = [...singleTripPlans, ...codes.pricedYear];

/** Undefined if a deductible has no price. */
const medicalPrices = (
  entry: PersonPricing | undefined,
  planCodes: readonly string[],
  longestTrip?: number,
) => {
  const prices = deductibles.map((deductible) => {
    const item = entry?.pricing.find(
      ({ planCode, deductable, multi_trip_days }) =>
        planCodes.includes(planCode) &&
        deductable === deductible &&
        (longestTrip === undefined || multi_trip_days === longestTrip),
    );
    return [deductible, item] as const;
  });
  const isComplete = prices.every(([, item]) => item?.totalPreTax !== undefined);
  return isComplete ? (Object.fromEntries(prices) as Medical) : undefined;
};

/** Medical cover without and with conditions that the traveller already has, and what is sold beside it. */
const pricesOf = (
  { id }: PolicyTraveller,
  reply: readonly PersonPricing[],
  planCodes: readonly string[],
  longestTrip?: number,
) => {
  const entries = reply.filter(({ personId }) => personId === String(id));
  const find = (wanted: PersonPricing['prex']) =>
    entries.find(({ prex }) => (prex ?? false) === wanted);
  const basic = medicalPrices(find(false), planCodes, longestTrip);
  const withCondition = medicalPrices(find(true), planCodes, longestTrip);
  return {
    medical: basic && withCondition && { basic, withCondition },
    extras: find('NA')?.pricing,
  };
};
type MedicalPrices = NonNullable<ReturnType<typeof pricesOf>['medical']>;

const medicalLines = ({ basic, withCondition }: MedicalPrices, text: LineTexts): PlanLine[] => [
  {
    name: names.medical,
    displayText: text('pricing:p:emergency_medical_insurance'),
    price: basic[300].price || null,
    totalPreTax: basic[300].totalPreTax || null,
    enabled: true,
  },
  {
    name: names.condition,
    displayText: text('pricing:p:preexisting_condition'),
    price: withCondition[300].modifiers?.preExistingCondition || null,
    totalPreTax: withCondition[300].totalPreTax || null,
    enabled: false,
  },
];

const conditionLines = ({ basic, withCondition }: MedicalPrices, text: LineTexts): PlanLine[] =>
  deductibles.map((deductible) => ({
    name: names.conditionAt(deductible),
    displayText: text('pricing:p:preexisting_condition'),
    deductible,
    price: cents(withCondition[deductible].totalPreTax - basic[deductible].totalPreTax),
    totalPreTax: withCondition[deductible].totalPreTax || null,
    enabled: false,
  }));

const deductibleLines = (kind: 'With' | 'No', medical: Medical, text: LineTexts): PlanLine[] =>
  deductibles.map((deductible) => ({
    name: names.deductible(kind, deductible),
    displayText: text(`pricing:p:deductible_${deductible}`),
    deductible,
    price:
      medical[deductible].modifiers?.deductible ??
      cents(medical[deductible].totalPreTax - medical[300].totalPreTax),
    totalPreTax: medical[deductible].totalPreTax || null,
    enabled: kind === 'No' && deductible === 300,
  }));

/** Medical cover at every deductible, without and with pre-existing conditions. */
const allMedicalLines = (prices: MedicalPrices, text: LineTexts): PlanLine[] => [
  ...medicalLines(prices, text),
  ...conditionLines(prices, text),
  ...deductibleLines('With', prices.withCondition, text),
  ...deductibleLines('No', prices.basic, text).map((line) => ({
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

type AddOnLine = Omit<PlanLine, 'price'> & { price: number | undefined };

/** What is sold beside medical cover has no line if it has no price, so nobody can choose it. */
const lineIfPriced = ({ price, ...line }: AddOnLine): PlanLine[] =>
  price === undefined ? [] : [{ ...line, price }];

const interruptionLines = (text: LineTexts, priceOf: (amount: number) => number | undefined) =>
  interruptionAmounts.flatMap((amount) =>
    lineIfPriced({
      name: names.insuring(names.interruption, amount),
      displayText: text(`pricing:p:trip_interruption_${amount}`),
      price: priceOf(amount),
      enabled: false,
    }),
  );

const interruptionPrices = (items: Items) => (amount: number) =>
  needed(
    insuring(items, amount, ({ category }) => category === 'TRIPINT'),
    `trip interruption for ${amount}`,
  ).totalPreTax;

type CancellationPrices = Pick<AddOnLine, 'price' | 'priceWithCFAR' | 'cancelForAnyReason'>;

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

const cancellationPrices = (items: Items) => {
  const forAnyReason = items.filter(({ modifiers }) => modifiers?.cancelForAnyReason);
  const forListedReasons = items.filter((item) => !forAnyReason.includes(item));
  return (amount: number) => ({
    price: needed(
      insuring(forListedReasons, amount, isCancellation),
      `trip cancellation for ${amount}`,
    ).price,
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
  needed(insuring(items, amount, hasCode(code)), `${code} for ${amount}`).price;

const topUpCancellationPrices = (items: Items) => (amount: number) => ({
  price: priceByLimit(items, 'TU-COVERAGE-2000503')(amount),
});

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

/** A product without medical cover offers the sums insured that everybody has a price for, and needs one. */
export const canadianTravelLines = (
  travellers: readonly PolicyTraveller[],
  reply: readonly PersonPricing[],
  flowType: string,
  text: LineTexts,
) => {
  const cover = soldAlone[flowType];
  const priced = withLines(travellers, (traveller) => {
    const { medical, extras } = pricesOf(traveller, reply, allPlans);
    const items = needed(extras, 'what is sold beside medical cover');
    const interruption = ofPlan(items, codes.interruption.single);
    const cancellation = ofPlan(items, codes.cancellation.single);
    return [
      ...(cover
        ? []
        : [
            ...allMedicalLines(needed(medical, 'medical cover'), text),
            ...lineIfPriced({
              name: names.baggage,
              displayText: text('pricing:p:baggage'),
              price: needed(ofPlan(items, codes.baggage.single)[0], 'baggage').price,
              enabled: false,
            }),
          ]),
      ...(interruption.length ? interruptionLines(text, interruptionPrices(interruption)) : []),
      ...(cancellation.length ? cancellationLines(text, cancellationPrices(cancellation)) : []),
    ];
  });
  if (!cover) return priced;
  const shared = withSharedLines(priced);
  needed(
    shared[0]?.pricing?.find(({ name }) => name.startsWith(cover)),
    'a sum insured for every traveller',
  );
  return shared;
};

/** For days beyond what another insurer covers. */
export const topUpLines = (
  travellers: readonly PolicyTraveller[],
  reply: readonly PersonPricing[],
  text: LineTexts,
) =>
  withLines(travellers, (traveller) => {
    const { medical, extras = [] } = pricesOf(traveller, reply, singleTripPlans);
    const prices = needed(medical, 'medical cover');
    const [interruption] = ofPlan(extras, codes.interruption.single);
    const cancellation = ofPlan(extras, codes.cancellation.single);
    return [
      ...medicalLines(prices, text),
      ...deductibleLines('With', prices.withCondition, text),
      ...deductibleLines('No', prices.basic, text),
      ...lineIfPriced({
        name: names.interruption,
        price: interruption?.price,
        enabled: false,
      }),
      ...(cancellation.length
        ? cancellationLines(text, topUpCancellationPrices(cancellation))
        : []),
    ];
  });

/** A traveller's lines for a year of trips, none of them longer than `longestTrip` days. Undefined without a price. */
export const multiTripLines = (
  traveller: PolicyTraveller,
  reply: readonly PersonPricing[],
  longestTrip: number,
  text: LineTexts,
): PlanLine[] | undefined => {
  const { medical, extras = [] } = pricesOf(traveller, reply, codes.pricedYear, longestTrip);
  if (!medical) return undefined;
  const interruption = ofPlan(extras, codes.interruption.multi);
  const cancellation = ofPlan(extras, codes.cancellation.multi);
  return [
    ...allMedicalLines(medical, text),
    ...(interruption.length
      ? interruptionLines(text, priceByLimit(interruption, 'TU-COVERAGE-2000723'))
      : []),
    ...(cancellation.length
      ? cancellationLines(text, multiTripCancellationPrices(cancellation))
      : []),
  ];
};
