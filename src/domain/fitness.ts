import type { ProviderTags } from './eligibility';

export const convertFeetToInches = ({ feet, inches }: { feet: number; inches: number }) =>
  12 * feet + inches;

/** Whether the applicant's weight is within the US life insurer's limits for their height. */
export const isTermLifeValidBmi = (tags: ProviderTags | null | undefined, diabetic = false) => {
  const pounds = (tag: string) => Number(tags?.[tag] ?? NaN);
  const weight = pounds('person.health_info.weight');
  return (
    weight >= pounds('provider.min_weight') &&
    weight <= pounds(diabetic ? 'provider.max_weight_diabetes' : 'provider.max_weight')
  );
};

const range = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, place) => first + place);

/** What can be picked, in inches and pounds, and where each picker starts. */
export const bodyMeasures = {
  height: {
    values: range(
      convertFeetToInches({ feet: 4, inches: 0 }),
      convertFeetToInches({ feet: 8, inches: 11 }),
    ),
    initial: convertFeetToInches({ feet: 5, inches: 5 }),
  },
  weight: { values: range(80, 400), initial: 150 },
};

export type BodyMeasure = keyof typeof bodyMeasures;

type HealthLimits = {
  minBMI?: number;
  maxBMI?: number;
  maxTermLifeBMI?: number;
  allNoneAboveAnswerCodes?: readonly string[];
};

/** The Canadian health check. Term life asks its own questions later, so there only the index counts. */
export const passesHealthCheck = (
  { bmi, answers, isTerm }: { bmi: number; answers: readonly string[]; isTerm: boolean },
  { minBMI = 0, maxBMI = 0, maxTermLifeBMI = 0, allNoneAboveAnswerCodes = [] }: HealthLimits = {},
) =>
  bmi >= minBMI &&
  bmi <= (isTerm ? maxTermLifeBMI : maxBMI) &&
  (isTerm || answers.every((code) => allNoneAboveAnswerCodes.includes(code)));
