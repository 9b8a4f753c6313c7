import { withPageAnswers } from '@/domain/checklist';
import {
  fromQuestion,
  headingWithoutProperty,
  type AnswerRow,
  type Answered,
  type ChecklistRow,
  type Page,
  type Target,
  type TwoAnswerRow,
} from '@/presentation/components/flowPages/questionRows';
import { questionScreens } from '@/presentation/components/flowPages/questionScreens';
import { upcomingOffer } from '@/presentation/screens/life/ca/useNextOffer';
import { insuredName } from '@/presentation/screens/life/shared/insuredName';
import { sendReplacementAnswer } from '@/services/life/canadianTerm';
import { QuoteSummaryInterceptor } from '@/services/quotes/quoteSummaryInterceptor';
import { selectInsuredAnswers, updateInsuredAnswers } from '@/state/rules/lifePurchase';
import { updateReplacementPolicyAnswer } from '@/state/slices/questionnaire';
import type { RootState } from '@/state/store';

type Stop = 'TermLifeBindingStop';
const declined: Target<Stop> = { decline: 'TermLifeBindingStop' };

const loaded = (state: RootState) => state.questionnaire.life.termHealthQuestions.questions;

const store = ({ state, codes }: Answered) =>
  updateInsuredAnswers(state, withPageAnswers(selectInsuredAnswers(state), codes));

const heading = { title: headingWithoutProperty, semiboldTitle: true, caption: insuredName };
const progress = (step: number) => ({ step, of: 23, look: 'slider' }) as const;

/** The texts of a question that is answered with buttons. One with bullets has no sub-text. */
const bulletHeader = {
  ...heading,
  plainButtons: true,
  details: fromQuestion('content'),
  mediumDetails: true,
  subText: ({ question, strings }: Page) =>
    strings(question?.content ?? {}).includes('*') ? undefined : question?.subContent,
  mediumSubText: true,
};

/** Goes on only with "none of the above". */
const checklist = <Route extends string>(
  number: number,
  none: string,
  next: Route,
): ChecklistRow<NoInfer<Route> | Stop> => ({
  ...heading,
  progress: progress(number),
  questions: (state) => [
    loaded(state)?.find(({ code }) => code === `TEACHERS-HEALTH-1-Q${number}`),
  ],
  text: fromQuestion('content'),
  subText: fromQuestion('subContent'),
  noneCodes: [none],
  knockOut: { if: ({ codes }) => !codes.includes(none), to: declined },
  store,
  next,
});

/** The second answer declines. */
const yesNo = <Route extends string>(
  number: number,
  next: Route,
): TwoAnswerRow<NoInfer<Route> | Stop> => ({
  ...bulletHeader,
  progress: progress(number),
  question: (state) => loaded(state)?.[number - 1],
  answers: [
    { store, next },
    { outlined: true, next: declined },
  ],
  furtherAnswers: { store, next },
});

/** Whatever the answer, it is recorded; then comes the accident offer or the summary. */
const replacementAnswer: AnswerRow<'ADDUpsell' | 'quote-summary'> = {
  store: ({ codes }) => updateReplacementPolicyAnswer([...codes]),
  submit: ({ codes }) => sendReplacementAnswer([...codes]),
  next: {
    if: () => upcomingOffer() === 'ADDUpsell',
    to: 'ADDUpsell',
    else: {
      run: ({ goTo }) =>
        QuoteSummaryInterceptor.executeLifeCanada({ navigate: () => goTo('quote-summary') }),
    },
  },
};

/** Canadian term life: the insurer's 23 health questions, and the question that follows the beneficiaries. */
export const termQuestions = questionScreens<
  Stop | 'TermLifeCoverage' | 'ADDUpsell' | 'quote-summary'
>()({
  TermQ1: checklist(1, 'q1a5', 'TermQ2'),
  TermQ2: checklist(2, 'q2a5', 'TermQ3'),
  TermQ3: checklist(3, 'q3a7', 'TermQ4'),
  TermQ4: checklist(4, 'q4a8', 'TermQ5'),
  TermQ5: checklist(5, 'q5a3', 'TermQ6'),
  TermQ6: checklist(6, 'q6a6', 'TermQ7'),
  TermQ7: checklist(7, 'q7a7', 'TermQ8'),
  TermQ8: checklist(8, 'q8a4', 'TermQ9'),
  TermQ9: checklist(9, 'q9a3', 'TermQ10'),
  TermQ10: checklist(10, 'q10a4', 'TermQ11'),
  TermQ11: checklist(11, 'q11a4', 'TermQ12'),
  TermQ12: yesNo(12, 'TermQ13'),
  TermQ13: yesNo(13, 'TermQ14'),
  TermQ14: yesNo(14, 'TermQ15'),
  TermQ15: yesNo(15, 'TermQ16'),
  TermQ16: {
    ...checklist(16, 'q16a6', 'TermQ17'),
    choose: 'one',
    knockOut: { if: ({ codes }) => codes.includes('q16a5'), to: declined },
  },
  TermQ17: yesNo(17, 'TermQ18'),
  TermQ18: yesNo(18, 'TermQ19'),
  TermQ19: yesNo(19, 'TermQ20'),
  TermQ20: yesNo(20, 'TermQ21'),
  TermQ21: yesNo(21, 'TermQ22'),
  TermQ22: yesNo(22, 'TermQ23'),
  TermQ23: yesNo(23, 'TermLifeCoverage'),

  ReplacementPolicy: {
    ...bulletHeader,
    question: ({ questionnaire }) =>
      questionnaire.life.replacementPolicy.replacementPolicyQuestion.questions?.[0],
    picture: { name: 'policyreplacement', width: 112, height: 93 },
    answers: [replacementAnswer, replacementAnswer],
    furtherAnswers: replacementAnswer,
  },
});
