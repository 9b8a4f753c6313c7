import { wordingOf } from '@/domain/answers';
import type { ProviderQuestionnaire } from '@/domain/questionnaires';

const withPrefix = (prefix: string, answerCounts: Record<string, number>) =>
  Object.entries(answerCounts).map(([name, answers]) => ({ code: prefix + name, answers }));

/** The questions that the pages ask of each questionnaire, and how many answers each page needs at least. */
const askedQuestions = {
  health1: withPrefix('OCCIDENTAL-HEALTH-1-', { Q1: 2 }),
  info: withPrefix('OCCIDENTAL-INFO-', {
    OCCUPATION: 1,
    SALARY: 1,
    BORN: 2,
    STATE: 1,
    'VALID-DL': 2,
    'DL-STATE': 1,
    DL: 1,
    'DL-REASON': 1,
    SSN: 1,
    EXISTING: 2,
    REPLACEMENT: 2,
    POLICY: 3,
  }),
  health2: Array.from({ length: 31 }, (_, place) => ({
    code: `OCCIDENTAL-HEALTH-2-Q${place + 1}`,
    answers: 2,
  })),
  signature1: withPrefix('OCCIDENTAL-SIGNATURE-1-', { Q1: 1 }),
  usADDreplacement: withPrefix('AIG-USA-INFO-', { REPLACEMENT: 2, POLICY: 3 }),
};

/** The keys under which the US life flows keep the insurers' questionnaires and the answers to them. */
export type USQuestionnaire = keyof typeof askedQuestions;

/** Whether every page finds its question, with a text and its answers. Otherwise the customer would get stuck midway. */
export const hasEveryQuestion = (
  key: USQuestionnaire,
  questionnaire?: Pick<ProviderQuestionnaire, 'questions'>,
) =>
  askedQuestions[key].every(({ code, answers }) => {
    const question = questionnaire?.questions.find((each) => each.code === code);
    return question && wordingOf(question).heading?.en && question.answers.length >= answers;
  });
