import type { PolicyInsurer } from '@/domain/people';

export const incomeProtectionPlan = 'INCOME_PROTECTION_1';
export const hospitalCashPlan = 'HOSPITAL_CASH_1';

/** Income protection is sold for this weekly amount alone. */
export const weeklyAmount = 375;

/** The daily amounts of hospital cash that are offered beside income protection. */
export const offeredDailyAmounts = [100, 75, 50];
export const recommendedDailyAmount = { alone: 75, besideIncomeProtection: 50 };

/** The "none of the above" answers of the two lists of dangerous work. */
export const safeWorkAnswers = ['q2a9', 'q3a6'] as const;

/** Any dangerous work rules income protection out. The salary decides nothing. */
export const hasSafeWork = (answers: readonly string[]) =>
  safeWorkAnswers.every((code) => answers.includes(code));

/** The person with only their income protection lines, and the weekly amount enabled. */
export const withIncomeProtectionAlone = (person: PolicyInsurer): PolicyInsurer => ({
  ...person,
  pricing: person.pricing
    ?.filter(({ code }) => code === incomeProtectionPlan)
    .map((line) => ({ ...line, enabled: line.coverage === weeklyAmount })),
});

/** The enabled line of a plan, if any. */
export const chosenLineOf = (person: PolicyInsurer | undefined, plan: string) =>
  person?.pricing?.find(({ code, enabled }) => enabled && code === plan);
