import type { ProviderQuestion, ProviderQuestionnaire } from '../../src/domain/questionnaires';
import { words } from '../words';

export type Questionnaire = Omit<ProviderQuestionnaire, 'friendly_id'>;

/** A question as it is written here; texts are "English | French". */
type Draft = Pick<ProviderQuestion, 'knockout' | 'condition' | 'appData' | 'attachments'> & {
  /** Where the insurer has a name for the question instead of its number. */
  code?: string;
  type?: ProviderQuestion['type'];
  title?: string;
  text?: string;
  note?: string;
  answers: readonly string[];
  /** The customer types the answers, which then name the fields. */
  typed?: { maxLength: number; type?: 'default' | 'numeric' };
  /** "dataSecure" also tells that the answer is kept safe. */
  footer?: { type?: 'dataSecure'; text: string };
};

export const yesNo = ['Yes | Oui', 'No | Non'];
/** For questions whose first answer goes on. */
export const noYes = ['No | Non', 'Yes | Oui'];

const none = 'None of the above | Aucune de ces réponses';
export const orNone = (answers: readonly string[]) => [...answers, none];

/** A question that "no" answers best. */
export const no = (title: string, text?: string) => ({ title, text, answers: noYes });

export const anyOf = (title: string, text: string, answers: readonly string[]) => ({
  title,
  text,
  answers: orNone(answers),
});
export const treatedFor = (text: string, answers: readonly string[]) =>
  anyOf('Have you ever been treated for: | Avez-vous déjà été traité pour :', text, answers);

const typeOf = (answers: readonly string[]): ProviderQuestion['type'] => {
  if (answers === yesNo || answers === noYes) return 'yesNo';
  return answers.at(-1) === none ? 'checkbox' : 'radio';
};

export const questionnaire = (
  code: string,
  drafts: readonly Draft[],
  more: Pick<ProviderQuestionnaire, 'validation' | 'is_required'> = {},
): Questionnaire => ({
  code,
  version: 1,
  ...more,
  questions: drafts.map(
    ({ title, text: content, note, answers, typed, footer, ...rest }, place) => ({
      code: `${code}-Q${place + 1}`,
      type: typeOf(answers),
      ...rest,
      ...(title && { headerContent: words(title) }),
      ...(content && { content: words(content) }),
      ...(note && { subContent: words(note) }),
      ...(typed && { options: typed }),
      ...(footer && { footer: { type: footer.type, content: words(footer.text) } }),
      answers: answers.map((answer, index) => ({
        code: `q${place + 1}a${typed ? index : index + 1}`,
        text: words(answer),
      })),
    }),
  ),
});
