/*
 * Describes the smoking question and two health questions as data, which `questionScreens` turns
 * into screens. Each answer carries a step: `store` gives the state changes, `submit` does the
 * waiting work and `next` names the route. The price is requested at one of two points: after the
 * smoking answer if no health questions follow, otherwise after the accepted answer to `CovidQ2`.
 */
import { asksPandemicHealth } from '@/domain/travel/pandemic';
import {
  captionFor,
  questionHeading,
  questionText,
  type Answered,
  type Page,
  type Step,
  type TwoAnswerRow,
} from '@/presentation/components/flowPages/questionRows';
import { questionScreens } from '@/presentation/components/flowPages/questionScreens';
import { pricePandemicCover } from '@/services/travellers/tripPrices';
import { loadPandemicQuestions } from '@/services/travellers/tripQuestions';
import { saveHealthAnswer, saveSmokingAnswer, selectPandemicInsurer } from '@/state/rules/pandemic';

/**
 * Both `submit` and `next` of the smoking step ask this, so pricing is skipped on the same
 * condition that leads to `CovidQ1`.
 */
const asksHealth = ({ state }: Page) => asksPandemicHealth(state.newPolicy.travel.travellers);

/**
 * Gives undefined while there are no travellers. The flag passed to `captionFor` is true only for
 * the traveller with id 0.
 */
const firstTravellerName = (page: Page) => {
  const [first] = page.state.newPolicy.travel.travellers;
  return first && captionFor(page, first, first.id === 0);
};

/**
 * Spread first into each question, so that a property written after it wins, as the smoking
 * question's own `caption` does.
 */
const frame = {
  title: questionHeading,
  details: questionText,
  progress: { step: 1, of: 1, look: 'bars' },
  caption: firstTravellerName,
  load: loadPandemicQuestions,
} as const;

const smokingAnswer: Step<'CovidQ1' | 'CovidCoverage'> = {
  store: ({ state, codes }) => codes.map((code) => saveSmokingAnswer(state, code)),
  // With health questions to come, the price waits for their answers.
  submit: async (page) => asksHealth(page) || pricePandemicCover(),
  next: { if: asksHealth, to: 'CovidQ1', else: 'CovidCoverage' },
};

type HealthQuestion<Route> = {
  /** In the insurer's questionnaire, counted from 0. */
  position: number;
  /** The code of the only answer that isn't declined. */
  accepted: string;
  /** Runs after the accepted answer is stored. */
  submit?: () => Promise<boolean>;
  next: Route;
};

/**
 * `NoInfer` makes TypeScript take `Route` from `next` alone, not from the type expected where the
 * result is used.
 */
const healthQuestion = <Route extends string>({
  position,
  accepted,
  submit,
  next,
}: HealthQuestion<Route>): TwoAnswerRow<NoInfer<Route> | 'BindingStop'> => {
  // With `accepted` 'q2a2', the codes ['q2a2'] lead on to `CovidQ2`, and codes without it lead to
  // `BindingStop`.
  const isAccepted = ({ codes }: Answered) => codes.includes(accepted);
  const step: Step<Route | 'BindingStop'> = {
    // A declined answer stores nothing, and its `submit` gives true without asking for a price.
    store: (page) => (isAccepted(page) ? saveHealthAnswer(page.state, accepted) : []),
    submit: submit && (async (page) => !isAccepted(page) || submit()),
    next: { if: isAccepted, to: next, else: { decline: 'BindingStop' } },
  };
  return {
    ...frame,
    // Stays undefined while the list of questions is absent or shorter than `position`.
    question: ({ questionnaire }) => questionnaire.pandemic.healthQuestions.questions?.[position],
    reversesAnswers: true,
    answers: [
      { ...step, noHaptic: true },
      { ...step, outlined: true },
    ],
    furtherAnswers: { ...step, noHaptic: true },
  };
};

/** The questions between the start date and the pandemic plan, in both countries. The plan opens only with prices. */
export const pandemicQuestions = questionScreens<'CovidCoverage' | 'BindingStop'>()({
  PandemicSmokingQuestion: {
    ...frame,
    question: (state) => selectPandemicInsurer(state).smokingQuestion.questions?.[0],
    // Under a family plan the caption names the plan instead of the first traveller.
    caption: (page) =>
      page.state.newPolicy.travel.familyPlan
        ? page.strings('covid_insurance:questionnaires:p:family_plan')
        : firstTravellerName(page),
    answers: [
      { ...smokingAnswer, picture: 'smokerbutton' },
      { ...smokingAnswer, picture: 'nonsmokerbutton' },
    ],
    furtherAnswers: { ...smokingAnswer, picture: 'nonsmokerbutton' },
  },
  // The insurer's second question is asked first.
  CovidQ1: healthQuestion({ position: 1, accepted: 'q2a2', next: 'CovidQ2' }),
  CovidQ2: healthQuestion({
    position: 0,
    accepted: 'q1a2',
    submit: pricePandemicCover,
    next: 'CovidCoverage',
  }),
});
