import { withPageAnswers } from '@/domain/checklist';
import { hasSafeWork, safeWorkAnswers } from '@/domain/life/incomeProtection';
import {
  fromQuestion,
  headingWithoutProperty,
  type Answered,
  type ChecklistRow,
} from '@/presentation/components/flowPages/questionRows';
import { questionScreens } from '@/presentation/components/flowPages/questionScreens';
import { insuredName } from '@/presentation/screens/life/shared/insuredName';
import { priceIncomeProtection } from '@/services/life/incomeProtection';
import { updateIncomeProtectionAnswers } from '@/state/slices/questionnaire';
import type { RootState } from '@/state/store';

const selectQuestions = (state: RootState) =>
  state.questionnaire.life.incomeProtection.questions.questions ?? [];
const selectAnswers = (state: RootState) => state.questionnaire.life.incomeProtection.answers;

/** A new answer replaces the earlier one, so the insurer never gets two that contradict each other. */
const store = ({ state, codes }: Answered) =>
  updateIncomeProtectionAnswers(withPageAnswers(selectAnswers(state), codes));

const checklist = (step: number) =>
  ({
    progress: { step, of: 4 },
    caption: insuredName,
    title: fromQuestion('headerContent'),
    semiboldTitle: true,
    questions: (state) => [
      selectQuestions(state).find(({ code }) => code === `INCOME-PROTECTION-1-Q${step}`),
    ],
    store,
  }) satisfies Omit<ChecklistRow<never>, 'next'>;

const employed = { store, next: 'OccupationQ1' } as const;

/** The insurer's four questions before income protection is priced. Dangerous work is judged only after the last. */
export const workQuestions = questionScreens<
  'IncomeProtectionCoverage' | 'BindingStopIncomeProtection'
>()({
  EmployedQuestion: {
    progress: { step: 1, of: 4 },
    caption: insuredName,
    question: (state) => selectQuestions(state)[0],
    title: headingWithoutProperty,
    semiboldTitle: true,
    details: fromQuestion('content'),
    picture: { name: 'currentlyemployed' },
    plainButtons: true,
    answers: [employed, { outlined: true, next: { decline: 'BindingStopIncomeProtection' } }],
    furtherAnswers: employed,
  },
  OccupationQ1: {
    ...checklist(2),
    subText: fromQuestion('content'),
    noneCodes: safeWorkAnswers,
    next: 'OccupationQ2',
  },
  OccupationQ2: {
    ...checklist(3),
    subText: fromQuestion('content'),
    noneCodes: safeWorkAnswers,
    next: 'SalaryRange',
  },
  SalaryRange: {
    ...checklist(4),
    text: fromQuestion('content'),
    choose: 'one',
    cards: true,
    largeText: true,
    knockOut: {
      if: ({ state }) => !hasSafeWork(selectAnswers(state)),
      to: { decline: 'BindingStopIncomeProtection' },
    },
    submit: priceIncomeProtection,
    next: 'IncomeProtectionCoverage',
  },
});
