import { declined, lifeQuestionFrame, noneOnly, questionIn, saveUnder } from './questionParts';
import { isInsurableWithDiabetes } from '@/domain/life/usApplication';
import {
  fromQuestion,
  questionHeading,
  questionText,
  type AnswerRow,
  type ChecklistRow,
  type TwoAnswerRow,
} from '@/presentation/components/flowPages/questionRows';
import { questionScreens } from '@/presentation/components/flowPages/questionScreens';
import { insuredName } from '@/presentation/screens/life/shared/insuredName';
import { updateUserInfoCovid } from '@/state/slices/questionnaire';

const store = saveUnder('health2');

const frame = (number: number) => lifeQuestionFrame(11 + number);
const question = (number: number) => questionIn('health2', `OCCIDENTAL-HEALTH-2-Q${number}`);

const checklist = <Route extends string>(
  number: number,
  next: Route,
): ChecklistRow<NoInfer<Route>> => ({
  ...frame(number),
  questions: (state) => [question(number)(state)],
  store,
  next,
});

const noneOfThese = <Route extends string>(number: number, noneCode: string, next: Route) => ({
  ...checklist(number, next),
  ...noneOnly(noneCode),
  text: questionText,
  subText: fromQuestion('subContent'),
});

const twoAnswers = <Route extends string>(
  number: number,
  first: AnswerRow<Route>,
  second: AnswerRow<Route>,
): TwoAnswerRow<NoInfer<Route>> => ({
  ...frame(number),
  question: question(number),
  answers: [first, { ...second, outlined: true }],
});

/** The usual question: its second answer declines, and isn't stored. */
const firstGoesOn = <Route extends string>(number: number, next: Route) =>
  twoAnswers<Route | 'BindingStop'>(number, { store, next }, { next: declined });

/** Shows the question's explanation under its heading. */
const withContent = { subText: questionText, mediumSubText: true };

/** The US insurer's health questions: one before the estimate, and thirty-one that end the application. */
export const healthQuestions = questionScreens<
  'GenderQuestion' | 'TermLifeCoverage' | 'BindingStop'
>()({
  Covid19Question: {
    title: questionHeading,
    subText: questionText,
    caption: insuredName,
    progress: { step: 1, of: 4 },
    question: questionIn('health1', 'OCCIDENTAL-HEALTH-1-Q1'),
    answers: [
      {
        label: 'no',
        store: (page) => [saveUnder('health1')(page), updateUserInfoCovid(false)],
        next: 'GenderQuestion',
      },
      { label: 'yes', outlined: true, next: declined },
    ],
  },

  Q1_health_02: noneOfThese(1, 'q1a8', 'Q2_health_02'),
  Q2_health_02: noneOfThese(2, 'q2a4', 'Q3_health_02'),
  Q3_health_02: noneOfThese(3, 'q3a3', 'Q4_health_02'),
  Q4_health_02: noneOfThese(4, 'q4a6', 'Q5_health_02'),
  Q5_health_02: noneOfThese(5, 'q5a5', 'Q6_health_02'),
  Q6_health_02: noneOfThese(6, 'q6a6', 'Q7_health_02'),

  // The first answer skips the follow-up questions.
  Q7_health_02: {
    ...twoAnswers(7, { store, next: 'Q13_health_02' }, { store, next: 'Q8_health_02' }),
    ...withContent,
  },
  Q8_health_02: firstGoesOn(8, 'Q9_health_02'),
  Q9_health_02: firstGoesOn(9, 'Q10_health_02'),
  Q10_health_02: firstGoesOn(10, 'Q11_health_02'),
  Q11_health_02: firstGoesOn(11, 'Q12_health_02'),
  Q12_health_02: firstGoesOn(12, 'Q13_health_02'),

  // Diabetes, with follow-up questions too.
  Q13_health_02: {
    ...twoAnswers(
      13,
      { store, next: 'Q21_health_02' },
      {
        store,
        next: {
          if: ({ state }) => isInsurableWithDiabetes(state.newPolicy.life.provider),
          to: 'Q14_health_02',
          else: declined,
        },
      },
    ),
    ...withContent,
  },
  Q14_health_02: firstGoesOn(14, 'Q15_health_02'),
  Q15_health_02: {
    ...checklist(15, 'Q16_health_02'),
    subText: fromQuestion('subContent'),
    knockOut: { if: ({ codes }) => codes.includes('q15a3'), to: declined },
  },
  Q16_health_02: {
    ...checklist(16, 'Q17_health_02'),
    choose: 'oneOrNothing',
    knockOut: { if: ({ codes }) => !codes.includes('q16a1'), to: declined },
  },
  Q17_health_02: firstGoesOn(17, 'Q18_health_02'),
  Q18_health_02: firstGoesOn(18, 'Q19_health_02'),
  Q19_health_02: firstGoesOn(19, 'Q20_health_02'),
  Q20_health_02: twoAnswers(
    20,
    { store, next: 'Q21_health_02' },
    { next: declined, noHaptic: true },
  ),

  Q21_health_02: { ...firstGoesOn(21, 'Q22_health_02'), ...withContent },
  Q22_health_02: { ...firstGoesOn(22, 'Q23_health_02'), ...withContent },
  Q23_health_02: noneOfThese(23, 'q23a7', 'Q24_health_02'),
  Q24_health_02: { ...firstGoesOn(24, 'Q25_health_02'), ...withContent },
  Q25_health_02: { ...firstGoesOn(25, 'Q26_health_02'), ...withContent },
  Q26_health_02: { ...firstGoesOn(26, 'Q27_health_02'), ...withContent },
  Q27_health_02: { ...firstGoesOn(27, 'Q28_health_02'), ...withContent },
  Q28_health_02: { ...firstGoesOn(28, 'Q29_health_02'), ...withContent },
  Q29_health_02: { ...firstGoesOn(29, 'Q30_health_02'), ...withContent },
  Q30_health_02: { ...firstGoesOn(30, 'Q31_health_02'), ...withContent },
  Q31_health_02: {
    ...twoAnswers(31, { store, next: 'TermLifeCoverage' }, { store, next: 'TermLifeCoverage' }),
    ...withContent,
  },
});
