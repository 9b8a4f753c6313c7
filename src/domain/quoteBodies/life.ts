/*
 * Builds the pricing and quote requests for life, health, accident, kids, hospital cash and income
 * protection cover. Builders turn the insurers and their answers into insured persons, and most
 * put the insurers' current date on the request. Some quotes take their plans from the lines the
 * customer chose, others send a fixed plan or one handed in. Pricing and quote of a product share
 * their helpers for answers or price group, so a change there reaches both. US term life differs:
 * it is tied to an application number and sets no effective date.
 */
import { insurersToday, insurersTomorrow } from './days';
import { answerBlock, chosenLines, insuredPersons, priceGroup } from './persons';
import {
  hospitalCashPlan,
  incomeProtectionPlan,
  weeklyAmount,
} from '@/domain/life/incomeProtection';
import type { FlowType } from '@/domain/flowTypes';
import type { PolicyInsurer } from '@/domain/people';
import { needed } from '@/domain/planLines/lines';
import type { ProductPlanLine } from '@/domain/pricing';
import type { QuestionnaireAnswerBlock } from '@/domain/questionnaires';
import type { PlanChoice, PricingRequest, QuoteRequest } from '@/domain/quotes';

type Insurers = readonly PolicyInsurer[];
type Insurer = Pick<PolicyInsurer, 'id'>;

/** These products insure one person. */
const firstOf = (insurers: Insurers) => insurers.slice(0, 1);

/**
 * The date is read in the insurers' time zone at the moment of the call. At one in the morning on
 * 2 May in Toronto, the request still says 1 May.
 */
const fromToday = (insured_persons: QuoteRequest['insured_persons']) => ({
  effective_date: insurersToday(),
  insured_persons,
});

// Group life, critical illness, cancer and accident

type HealthQuestions = {
  /** False while a campaign waives them. */
  isHealthQuesionsRequired: boolean;
  answers?: string[];
};

/**
 * Gives nothing when the questions are waived or no answers were passed. An empty list counts as
 * answers and still makes a block.
 */
const healthAnswers = ({ isHealthQuesionsRequired, answers }: HealthQuestions) =>
  isHealthQuesionsRequired && answers
    ? [answerBlock('IAHQ', answers, { provider: 'IA', version: '1' })]
    : undefined;

export type LifePricing = HealthQuestions & { flowType?: FlowType | ''; insurers: Insurers };

/**
 * Only the two flows named below narrow the pricing by product type; for others the key is left
 * out. Waived questions become an empty list here, while a quote leaves them undefined.
 */
export const lifePricing = ({ flowType, insurers, ...health }: LifePricing): PricingRequest => ({
  ...fromToday(insuredPersons(insurers, () => ({ questionnaires: healthAnswers(health) ?? [] }))),
  ...((flowType === 'accident-insurance' || flowType === 'term-life-insurance') && {
    product_types: ['ADD'],
  }),
});

/**
 * The callback turns each person's chosen lines into plans, which is the only difference between
 * the two life quotes. Everybody gets the same health answers.
 */
const lifeQuoteOf = (
  insurers: Insurers,
  health: HealthQuestions,
  plansOf: (chosen: ProductPlanLine[]) => PlanChoice[],
): QuoteRequest =>
  fromToday(
    insuredPersons(insurers, (insurer) => ({
      plans: plansOf(chosenLines(insurer)),
      questionnaires: healthAnswers(health),
    })),
  );

/** `coverage` is the amount for every plan. Term life has another insurer and a quote of its own. */
export type LifeQuoteInput = HealthQuestions & { insurers: Insurers; coverage?: number };

/**
 * The line's own amount isn't read. With coverage 50000, chosen lines A and TEACHERS_LIFE give a
 * single plan, A at 50000.
 */
export const lifeQuote = ({ insurers, coverage, ...health }: LifeQuoteInput) =>
  lifeQuoteOf(insurers, health, (chosen) =>
    chosen
      .filter(({ code }) => code !== 'TEACHERS_LIFE')
      .map(({ code }) => ({ plan_code: code, coverage })),
  );

/** The same quote with what was offered beside it: every plan has its own amount. */
export const lifeUpsellQuote = ({ insurers, ...health }: Omit<LifeQuoteInput, 'coverage'>) =>
  lifeQuoteOf(insurers, health, (chosen) =>
    chosen.map(({ code, coverage }) => ({ plan_code: code, coverage })),
  );

// Term life

type TermPlan = { planCode: string; coverage: number };

export const termLifePricing = (
  insurer: Insurer,
  questionnaires?: QuestionnaireAnswerBlock[],
): PricingRequest => fromToday(insuredPersons([insurer], () => ({ questionnaires })));

export type TermLifeQuoteInput = TermPlan & {
  insurer: Insurer;
  questionnaire: QuestionnaireAnswerBlock;
};

/**
 * Doesn't go through insuredPersons as the pricing does, so that the id is sent exactly as it
 * stands.
 */
export const termLifeQuote = ({ insurer, planCode, coverage, questionnaire }: TermLifeQuoteInput) =>
  fromToday([
    {
      // This insurer knows the account holder as 0.
      traveller_id: insurer.id,
      plans: [{ plan_code: planCode, coverage }],
      questionnaires: [questionnaire],
    },
  ]);

/** An application for US term life: its number comes with the estimate. */
export type Application = {
  insurer: Insurer;
  questionnaires: QuestionnaireAnswerBlock[];
  applicationNumber: number | string;
};

/**
 * Plans may be left out, so the same request can be made before one is chosen.
 */
export const application = (
  { insurer, questionnaires, applicationNumber }: Application,
  plans?: PlanChoice[],
): QuoteRequest => ({
  application_number: applicationNumber,
  insured_persons: insuredPersons([insurer], () => ({ plans, questionnaires })),
});

export type AmericanTermLifeQuoteInput = Application &
  TermPlan & {
    /** The amount for critical illness, where it is bought too. */
    criticalIllness?: number;
    /** Of the medical and prescription records check; null until it has answered. */
    transactionId: string | null;
  };

/**
 * The insurer, questionnaires and number are gathered in `about` and handed on. Amounts go into
 * price_modifiers, not beside the plan code: 250000 with 25000 for critical illness gives coverage
 * 250000 and ci_coverage 25000. Only undefined drops the second key; a 0 would be sent.
 */
export const americanTermLifeQuote = ({
  planCode,
  coverage,
  criticalIllness,
  transactionId,
  ...about
}: AmericanTermLifeQuoteInput): QuoteRequest => ({
  ...application(about, [
    {
      plan_code: planCode,
      price_modifiers: {
        coverage,
        ...(criticalIllness !== undefined && { ci_coverage: criticalIllness }),
      },
    },
  ]),
  mib_rx_transaction_id: transactionId,
});

// Kids

type Kids = { isFamily: boolean; insurers: Insurers };

/**
 * Spread into both the pricing and the quote, which keeps them in the same price group. Without
 * the family price the key is absent.
 */
const family = ({ isFamily }: Kids) => (isFamily ? { price_group: priceGroup(true) } : {});

export const kidsPricing = (kids: Kids): PricingRequest => ({
  ...fromToday(insuredPersons(kids.insurers)),
  ...family(kids),
});

export type KidsQuoteInput = Kids & { answers: string[] };

export const kidsQuote = ({ answers, ...kids }: KidsQuoteInput): QuoteRequest => {
  // The number of children picks the questionnaire, not isFamily: one child gets the single form,
  // two or more the family form.
  const [code, friendly_id] =
    kids.insurers.length === 1 ? ['MSH-KCA-S1', 'school'] : ['MSH-KCAF-S1', 'school_family'];
  // Plans carry a code and no amount. The answers belong to the request as a whole, not to a
  // child, and are left out when there are none.
  return {
    ...fromToday(
      insuredPersons(kids.insurers, (child) => ({
        plans: chosenLines(child).map((line) => ({ plan_code: line.code })),
      })),
    ),
    ...family(kids),
    auto_renew: false,
    ...(answers.length > 0 && { questionnaires: [answerBlock(code, answers, { friendly_id })] }),
  };
};

// Hospital cash, income protection and accident insurance in the USA

export const hospitalCashPricing = (insurers: Insurers): PricingRequest => ({
  effective_date: insurersTomorrow(),
  insured_persons: insuredPersons(firstOf(insurers)),
});

/**
 * The amount comes from the chosen hospital cash line, so one must be enabled before this is
 * called. Other chosen lines are ignored.
 */
export const hospitalCashQuote = ({ insurers }: { insurers: Insurers }) =>
  fromToday(
    insuredPersons(firstOf(insurers), (insurer) => {
      const line = chosenLines(insurer).find(({ code }) => code === hospitalCashPlan);
      const { coverage } = needed(line, 'a daily amount');
      return { plans: [{ plan_code: hospitalCashPlan, coverage }] };
    }),
  );

/**
 * Used for the price and for the quote, so the same answers always go out under the same code and
 * version.
 */
const workAnswers = (answers: string[]) => [
  answerBlock('INCOME-PROTECTION-1', answers, { provider: 'AIG_CANADA', version: 1 }),
];

export type IncomeProtectionInput = { insurers: Insurers; answers: string[] };

export const incomeProtectionPricing = ({
  insurers,
  answers,
}: IncomeProtectionInput): PricingRequest => ({
  effective_date: insurersTomorrow(),
  insured_persons: insuredPersons(firstOf(insurers), () => ({
    questionnaires: workAnswers(answers),
  })),
});

/**
 * Plan and weekly amount are constants, so the chosen lines play no part. Only the first insurer
 * is sent.
 */
export const incomeProtectionQuote = ({ insurers, answers }: IncomeProtectionInput) =>
  fromToday(
    insuredPersons(firstOf(insurers), () => ({
      plans: [{ plan_code: incomeProtectionPlan, coverage: weeklyAmount }],
      questionnaires: workAnswers(answers),
    })),
  );

export const americanAccidentPricing = (insurers: Insurers): PricingRequest => ({
  ...fromToday(insuredPersons(firstOf(insurers))),
  price_group: priceGroup(),
});

export type AmericanAccidentQuoteInput = {
  insurers: Insurers;
  questionnaires: QuestionnaireAnswerBlock[];
};

/**
 * The plan has a fixed code and no amount, and the questionnaires are passed on as they were
 * given.
 */
export const americanAccidentQuote = ({ insurers, questionnaires }: AmericanAccidentQuoteInput) =>
  fromToday(
    insuredPersons(firstOf(insurers), () => ({
      plans: [{ plan_code: 'AIG_US_ADD' }],
      questionnaires,
    })),
  );
