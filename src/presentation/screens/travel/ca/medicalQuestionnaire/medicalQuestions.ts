import { withPageAnswers } from '@/domain/checklist';
import {
  completeAnswers,
  currentTraveller,
  firstPageNoneCodes,
} from '@/domain/travel/medicalQuestionnaire';
import {
  captionFor,
  fromQuestion,
  type Answered,
  type ChecklistRow,
  type Page,
} from '@/presentation/components/flowPages/questionRows';
import { questionScreens } from '@/presentation/components/flowPages/questionScreens';
import { loadMedicalQuestions } from '@/services/travellers/tripQuestions';
import {
  resetNewPolicy,
  updateFlowType,
  updateProviderIdAndGroupId,
} from '@/state/slices/newPolicy';
import { resetCrossSellPurchaseList } from '@/state/slices/policy';
import {
  resetTravellerId,
  resetTravelQuestionnaire,
  updateHealthAnswers,
  updateMHQAnsweredContent,
} from '@/state/slices/questionnaire';
import type { RootState } from '@/state/store';
import { getCurrentLocaleAbbr } from '@/state/translation';

const pageCount = 8;

/** The insurer's questions are taken by position, counted from 1. */
const questionAt = ({ questionnaire }: RootState, position: number) =>
  questionnaire.travel.healthQuestions[position - 1];

const travellerName = (page: Page) => {
  const { questionnaire, user } = page.state;
  const traveller = currentTraveller(questionnaire.travel.travellerInfo);
  return traveller && captionFor(page, traveller, traveller.id === user.id);
};

const addToSummary = ({ state, codes }: Answered, positions: number[]) =>
  updateMHQAnsweredContent(
    getCurrentLocaleAbbr(),
    positions.flatMap((position) => questionAt(state, position)?.code ?? []),
    codes,
  );

/** Empties the purchase but keeps its product, so that a multi-trip plan doesn't go on as a single trip. */
const startOver = ({ state: { newPolicy } }: Page) => [
  resetNewPolicy(),
  resetCrossSellPurchaseList(),
  updateFlowType(newPolicy.flowType),
  updateProviderIdAndGroupId(newPolicy.providerId, newPolicy.groupId),
  resetTravellerId(),
  resetTravelQuestionnaire(),
];

type MedicalPage<Route> = {
  order: number;
  positions: number[];
  noneCodes: string[];
  previous?: Route;
  next: Route;
};

/** Pages replace each other in both directions, so each starts unticked and the stack doesn't grow. */
const checklist = <Route extends string>({
  order,
  positions,
  noneCodes,
  previous,
  next,
}: MedicalPage<Route>): ChecklistRow<NoInfer<Route> | 'TripTravellers'> => ({
  questions: (state) => positions.map((position) => questionAt(state, position)),
  load: loadMedicalQuestions,
  title: fromQuestion('headerContent'),
  progress: { step: order, of: pageCount },
  caption: travellerName,
  noneCodes,
  noneDisables: true,
  store: (page) => [
    updateHealthAnswers(
      withPageAnswers(page.state.questionnaire.travel.travellerAnswers, page.codes, noneCodes),
    ),
    addToSummary(page, positions),
  ],
  next: { replaceWith: next },
  back: previous ? { next: { replaceWith: previous } } : { hidden: true },
  leave: { store: startOver, next: 'TripTravellers' },
});

/** Pages 3 to 7 are five numbered parts under one heading. */
const conditions = <Route extends string>(
  order: number,
  none: string,
  previous: Route,
  next: Route,
) => ({
  ...checklist({ order, positions: [order + 1], noneCodes: [none], previous, next }),
  text: fromQuestion('content'),
  badge: () => order - 2,
});

/** Shown by `FirstMedicalPage`. */
export const firstPage = checklist({
  order: 1,
  positions: [1, 2],
  noneCodes: firstPageNoneCodes,
  next: 'Q2',
});

const smokingAnswer = {
  store: (page: Answered) => [
    updateHealthAnswers(
      completeAnswers(page.state.questionnaire.travel.travellerAnswers, page.codes),
    ),
    addToSummary(page, [9]),
  ],
  next: 'SummaryScreen',
} as const;
const nonSmoker = { ...smokingAnswer, picture: 'nonsmokerbutton' } as const;

/** The travel insurer's medical questionnaire after its first page. */
export const medicalQuestions = questionScreens<'Q1' | 'SummaryScreen' | 'TripTravellers'>()({
  Q2: {
    ...checklist({ order: 2, positions: [3], noneCodes: ['q3a1'], previous: 'Q1', next: 'Q3' }),
    title: fromQuestion('content'),
    choose: 'one',
  },
  Q3: conditions(3, 'q4a10', 'Q2', 'Q4'),
  Q4: conditions(4, 'q5a7', 'Q3', 'Q5'),
  Q5: conditions(5, 'q6a4', 'Q4', 'Q6'),
  Q6: conditions(6, 'q7a5', 'Q5', 'Q7'),
  Q7: conditions(7, 'q8a16', 'Q6', 'MHQSmoking'),
  MHQSmoking: {
    question: (state) => questionAt(state, 9),
    load: loadMedicalQuestions,
    title: fromQuestion('content'),
    semiboldTitle: true,
    progress: { step: pageCount, of: pageCount },
    caption: travellerName,
    answers: [{ ...smokingAnswer, picture: 'smokerbutton' }, nonSmoker],
    furtherAnswers: nonSmoker,
    back: { next: { replaceWith: 'Q7' } },
  },
});
