import type {
  HealthAnswers,
  ProviderQuestion,
  ProviderQuestionnaire,
  QuestionnaireAnswerBlock,
} from './questionnaires';
import type { LocalizedText } from './texts';

/** What all answers to a question begin with, such as "q3a". */
const prefixOf = (answer: string) => answer.slice(0, answer.indexOf('a') + 1);

/**
 * A question's new answers in place of its earlier ones; without any the earlier ones stay. Codes say which question they
 * answer: "q3a2" is answer 2 of question 3, and a typed answer follows its code, as in "q1a0:Nurse".
 */
export const replaceAnswers = (earlier: readonly string[], answers: readonly string[]) => {
  const [first] = answers;
  if (!first) return [...earlier, ...answers];
  const question = prefixOf(first);
  return [...earlier.filter((answer) => !answer.startsWith(question)), ...answers];
};

/**
 * The same where each answer leads to the next page. Answering again after going back also drops the answers that came
 * later: their questions are asked again, or are no longer on the customer's way.
 */
export const answerOnTheWay = (earlier: readonly string[], answers: readonly string[]) => {
  const [first] = answers;
  const place = first ? earlier.findIndex((answer) => answer.startsWith(prefixOf(first))) : -1;
  return [...(place < 0 ? earlier : earlier.slice(0, place)), ...answers];
};

export const getQuestionByCode = <Question extends { code: string }>(
  questions: readonly Question[],
  code: string,
) => questions.filter((question) => question.code === code);

export const retriveQuestionnaire = (
  questionnaires: Partial<Record<string, Pick<ProviderQuestionnaire, 'questions'>>> | undefined,
  group: string,
  code: string,
) => questionnaires?.[group]?.questions.find((question) => question.code === code);

/** Whether the customer gave the one answer that lets a purchase go on. */
export const isValidAnswers = (chosen: readonly string[], accepted: readonly string[]) =>
  chosen.length > 0 && chosen[0] === accepted[0];

const termLifeBlocks = {
  health1: { friendly_id: 'health_1', code: 'OCCIDENTAL-HEALTH-1' },
  info: { friendly_id: 'info', code: 'OCCIDENTAL-INFO-1' },
  health2: { friendly_id: 'health_2', code: 'OCCIDENTAL-HEALTH-2' },
};

/** The answers of an applicant for US term life, as requests carry them: of every questionnaire, or of those named. */
export const processQuestionnaires = (
  answers: HealthAnswers,
  keys: readonly (keyof typeof termLifeBlocks)[] = ['health1', 'info', 'health2'],
): QuestionnaireAnswerBlock[] =>
  keys.map((key) => ({
    ...termLifeBlocks[key],
    data: { version: 1, answers: answers[key] ?? [], language: 'en' },
  }));

type Language = keyof LocalizedText;

/** A question's heading and the text under it. The text moves up if there is no heading. */
export const wordingOf = ({ headerContent, content }: ProviderQuestion) =>
  headerContent?.en ? { heading: headerContent, text: content } : { heading: content };

/** What a summary calls a travel health question: its heading where it has one, up to the question mark. */
export const questionTitle = (question: ProviderQuestion, language: Language) =>
  (question.headerContent ?? question.content)?.[language]?.split('?')[0] ?? '';

/** What the question itself says under a heading. */
export const questionSubTitle = (question: ProviderQuestion, language: Language) =>
  (question.headerContent && question.content?.[language]) ?? '';

/** "TU-TMQ-4" is one of the five main questions, "TU-TMQ-6" isn't. */
export const isMainQuestion = (code: string) => /^[1-5]/.test(code.split('-').at(-1) ?? '');

export type AnsweredQuestion = {
  questionText: string;
  answers: { answerSubTitle: string; answerCode: string; answerText: string }[];
};

/**
 * The travel health questions with the answers that the server has. Questions that follow up on one under the same
 * heading add their answers to it.
 */
export const parseMhqAnswers = (
  questions: readonly ProviderQuestion[],
  saved: { data?: { answers?: string[] } } | null | undefined,
  language: Language,
) => {
  const chosen = saved?.data?.answers ?? [];
  const summary: AnsweredQuestion[] = [];
  for (const question of questions) {
    const questionText = questionTitle(question, language);
    const answers = question.answers
      .filter(({ code }) => chosen.includes(code))
      .map(({ code, text }) => ({
        answerSubTitle: questionSubTitle(question, language),
        answerCode: code,
        answerText: text[language] ?? '',
      }));
    const known = summary.find((entry) => entry.questionText === questionText);
    if (known) known.answers.push(...answers);
    else if (isMainQuestion(question.code)) summary.push({ questionText, answers });
  }
  return summary;
};
