import { applicant, firstHealth, secondHealth } from '../../server/questionnaires/american';
import type { Actions } from './actions';
import { pickHeightAndWeight, type Body } from './heightAndWeight';
import type { Name } from './texts';

/** The health questions that somebody without asthma or diabetes is asked. */
export const shortestHealthRoad = [
  1, 2, 3, 4, 5, 6, 7, 13, 21, 22, 23, 24, 25, 26, 27, 28, 29, 30, 31,
];

type Applicant = Body & {
  smokes?: boolean;
  /** The agency's records check declines numbers that begin with 000, 666 or 9. */
  socialSecurityNumber?: string;
  /** Answer codes, such as "q31a2", in place of the healthy answers. */
  health?: readonly string[];
};

export const american = { locale: 'en-US', customer: {} } as const;

/** An American's way through the term-life application. */
export const usLifeSteps = (customer: Actions) => {
  const { openProduct, local, see, press, tick, type, goOn } = customer;

  /** Waits for a question about the applicant, such as "SALARY", and returns its answers' texts. */
  const seeInfo = async (name: string) => {
    const question = applicant.questions.find(({ code }) => code === `OCCIDENTAL-INFO-${name}`)!;
    await see(local(question.headerContent));
    return question.answers.map(({ text }) => local(text));
  };
  const answerInfo = async (name: string, label: Name) => {
    await seeInfo(name);
    await press(label);
  };
  const typeInfo = async (name: string, ...texts: string[]) => {
    const labels = await seeInfo(name);
    for (const [place, text] of texts.entries()) await type(labels[place]!.toUpperCase(), text);
    await goOn();
  };

  /** Gives the answers among `codes` that belong to this question, or else the healthy one. */
  const answerHealth = async (number: number, codes: readonly string[] = []) => {
    const { headerContent, answers } = secondHealth.questions[number - 1]!;
    const isChecklist = answers.length > 2;
    const healthy = isChecklist && ![15, 16].includes(number) ? answers.at(-1)! : answers[0]!;
    const given = answers.filter(({ code }) => codes.includes(code));
    const texts = (given.length ? given : [healthy]).map(({ text }) => local(text));
    await see(local(headerContent));
    if (!isChecklist) return press(texts[0]!);
    await tick(...texts);
    return goOn();
  };

  /** From home to the page after "Who is this coverage for?". */
  const open = async (tile: Name = 'life_insurance:p:title') => {
    await openProduct('toptab:p:life', tile);
    await tick('Marie');
    await goOn();
  };

  /** From the first health question to a filled-in height and weight. */
  const answerFirstQuestions = async ({ smokes, ...body }: Applicant = {}) => {
    await see(local(firstHealth.questions[0]!.headerContent));
    await press('no');
    await press('p:female', 'radio');
    await see('life:questionnaires:p:smoking_title');
    await press(smokes ? 'yes' : 'no', 'radio');
    await pickHeightAndWeight(customer, body);
  };

  /** From the estimate to the first question of the application. */
  const begin = async () => {
    await see('termlife_insurance:quote_estimate:p:title');
    await goOn();
    await press('life:button:begin');
    await press('button:confirm');
  };

  /** From the occupation to the question about existing insurance: born abroad, without a driving licence. */
  const identify = async ({ socialSecurityNumber = '123456789' }: Applicant = {}) => {
    await typeInfo('OCCUPATION', 'Beekeeper');
    await tick((await seeInfo('SALARY'))[2]!);
    await goOn();
    await answerInfo('BORN', 'no');
    await answerInfo('VALID-DL', 'no');
    await tick((await seeInfo('DL-REASON')).at(-1)!);
    await goOn();
    await typeInfo('SSN', socialSecurityNumber);
  };

  /** From home to the first of the thirty-one health questions. */
  const reachHealthQuestions = async (person: Applicant = {}) => {
    await open();
    await answerFirstQuestions(person);
    await goOn();
    await begin();
    await identify(person);
    await answerInfo('EXISTING', 'no');
  };

  return {
    seeInfo,
    answerInfo,
    typeInfo,
    answerHealth,
    open,
    answerFirstQuestions,
    begin,
    identify,
    reachHealthQuestions,

    /** The whole shortest road, from home to the coverage screen. */
    apply: async (person: Applicant = {}) => {
      await reachHealthQuestions(person);
      for (const number of shortestHealthRoad) await answerHealth(number, person.health);
    },
  };
};
