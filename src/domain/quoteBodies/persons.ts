import type { PersonId } from '@/domain/people';
import { needed } from '@/domain/planLines/lines';
import type { PlanLine } from '@/domain/pricing';
import type { QuestionnaireAnswerBlock } from '@/domain/questionnaires';
import type { InsuredPersonEntry, PriceGroup } from '@/domain/quotes';

/** The people of a pricing or quote call. The server knows the account holder as null. */
export const insuredPersons = <Person extends { id: PersonId }>(
  persons: readonly Person[],
  entryOf: (person: Person) => Partial<InsuredPersonEntry> = () => ({}),
): InsuredPersonEntry[] =>
  persons.map((person) => ({ traveller_id: person.id || null, ...entryOf(person) }));

/** What a person buys. Somebody without prices can't be quoted. */
export const chosenLines = <Line extends PlanLine>({ pricing }: { pricing?: readonly Line[] }) =>
  needed(pricing, 'the plans of a person').filter(({ enabled }) => enabled);

export const answerBlock = (
  code: string,
  answers: string[],
  {
    friendly_id,
    ...about
  }: { friendly_id?: string } & Omit<QuestionnaireAnswerBlock['data'], 'answers'> = {},
): QuestionnaireAnswerBlock => ({
  friendly_id,
  code,
  data: { language: 'en', ...about, answers },
});

export const priceGroup = (isFamily?: boolean): PriceGroup => (isFamily ? 'FAMILY' : 'INDIVIDUAL');
