import type { ProviderTags } from './eligibility';

export const convertFeetToInches = ({ feet, inches }: { feet: number; inches: number }) =>
  12 * feet + inches;

/** The US life insurer names the weights that it accepts for the applicant's height. */
export const isTermLifeValidBmi = (tags: ProviderTags | null | undefined, diabetic = false) => {
  const pounds = (tag: string) => Number(tags?.[tag] ?? NaN);
  const weight = pounds('person.health_info.weight');
  return (
    weight >= pounds('provider.min_weight') &&
    weight <= pounds(diabetic ? 'provider.max_weight_diabetes' : 'provider.max_weight')
  );
};
