import { withNoneAnswers, withPageAnswers } from '@/domain/checklist';
import {
  fromQuestion,
  type ChecklistRow,
  type Page,
} from '@/presentation/components/flowPages/questionRows';
import { questionScreens } from '@/presentation/components/flowPages/questionScreens';
import { insuredName } from '@/presentation/screens/life/shared/insuredName';
import { loadLifeQuestions } from '@/services/life/lifeFlowStart';
import {
  selectInsuredAnswers,
  selectInsuredPerson,
  updateInsuredAnswers,
} from '@/state/rules/lifePurchase';
import {
  updateInsuredPersonHealthCheckPassed,
  updateInsuredPersonIsIgnoreCampaignPeriod,
} from '@/state/slices/newPolicy';

type Checklist = Omit<ChecklistRow<never>, 'title' | 'next'>;

/** A page of the insurer's questions, given by their "none of these" codes: "q3a5" stands for question "IAHQ-Q3". */
const checklist = (step: number, noneCodes: string[]) =>
  ({
    progress: { step, of: 6 },
    caption: insuredName,
    questions: ({ questionnaire }) =>
      noneCodes.map((none) =>
        questionnaire.life.healthQuestions.find(({ code }) => code === `IAHQ-Q${none[1]}`),
      ),
    load: loadLifeQuestions,
    noneCodes,
    store: ({ state, codes }) =>
      updateInsuredAnswers(
        state,
        withPageAnswers(selectInsuredAnswers(state), withNoneAnswers(codes, noneCodes)),
      ),
  }) satisfies Checklist;

const numbered = {
  text: fromQuestion('content'),
  badge: ({ code }) => code.slice(-1),
} satisfies Partial<Checklist>;

/** Leaving the questions backwards returns to the guaranteed offer. */
const forgetHealthCheck = ({ state }: Page) => {
  const id = selectInsuredPerson(state)?.id ?? 0;
  return [
    updateInsuredPersonIsIgnoreCampaignPeriod(id, false),
    updateInsuredPersonHealthCheckPassed(id, false),
  ];
};

/**
 * The health questions of group life and critical illness. They only collect answers: the fitness question judges them.
 * Each names its way back, since the coverage screen can return to the fitness question without them in the stack.
 */
export const healthQuestions = questionScreens<'SmokingQuestion' | 'FitnessQuestion'>()({
  Q12: {
    ...checklist(3, ['q1a3', 'q2a5']),
    ...numbered,
    title: 'life:questionnaires:p:health_q12_title',
    back: { store: forgetHealthCheck, next: 'SmokingQuestion' },
    next: 'Q3',
  },
  Q3: {
    ...checklist(3, ['q3a5']),
    ...numbered,
    title: 'life:questionnaires:p:health_q3_title',
    back: { next: 'Q12' },
    next: 'Q4',
  },
  Q4: {
    ...checklist(3, ['q4a9']),
    ...numbered,
    title: 'life:questionnaires:p:health_q4_title',
    back: { next: 'Q3' },
    next: 'Q5',
  },
  Q5: {
    ...checklist(4, ['q5a4']),
    title: fromQuestion('content'),
    back: { next: 'Q4' },
    next: 'Q6',
  },
  Q6: {
    ...checklist(5, ['q6a5']),
    title: fromQuestion('content'),
    back: { next: 'Q5' },
    next: 'FitnessQuestion',
  },
});
