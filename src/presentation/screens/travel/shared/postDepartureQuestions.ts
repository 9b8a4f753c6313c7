/*
 * Builds the yes/no health screens for travellers who have already left, one set for Canada and
 * one for the US, from questions that are loaded and then found by code. `ask` turns a short
 * description into a screen row: the answer named in `goesOn` is recorded and opens the next
 * screen, the other leads to an agent. `recordAnswer` stores something only in the flow
 * 'multitrip-post-departure'. In other flows blank answers take the place of the insurer's.
 */
import { askAnAgent } from './AgentPanel';
import { getQuestionByCode } from '@/domain/answers';
import { medicalProduct } from '@/domain/travel/departure';
import type { ImageName } from '@/presentation/assets/images';
import {
  fromQuestion,
  type AnswerRow,
  type Answered,
  type Next,
  type Page,
  type TwoAnswerRow,
} from '@/presentation/components/flowPages/questionRows';
import { questionScreens } from '@/presentation/components/flowPages/questionScreens';
import { textOf } from '@/presentation/components/flowPages/useQuestionRow';
import { loadPostDepartureQuestions } from '@/services/travellers/tripQuestions';
import { updatePostDepartureData } from '@/state/slices/newPolicy';
import type { RootState } from '@/state/store';

/** A condition for `next`: which Canadian medical product is being bought. */
export const isBuying =
  (product: ReturnType<typeof medicalProduct>['base']) =>
  ({ state }: Page) =>
    medicalProduct(state.newPolicy.flowType).base === product;

/** Only the multi-trip quote carries these answers. */
const isRecorded = ({ newPolicy }: RootState) => newPolicy.flowType === 'multitrip-post-departure';

/**
 * An empty list means that there is nothing to store: another flow, a question that has not been
 * loaded, or no answer with one of the given codes. The answer's text is stored in lower case, so
 * "Yes" becomes "yes", while its code is kept as it came.
 */
const recordAnswer = ({ state, question, codes, strings }: Answered) => {
  const answer = question?.answers.find(({ code }) => codes.includes(code));
  if (!isRecorded(state) || !question || !answer) return [];
  const text = strings(question.content ?? {});
  return updatePostDepartureData(text, {
    [question.code]: {
      question_text: text,
      answer: answer.code,
      answer_text: strings(answer.text).toLowerCase(),
    },
  });
};

/**
 * Shared, because the US doctor question reads the same text and then changes a word in it.
 */
const content = fromQuestion('content');

/** The insurer lists "Yes" first. */
const yesNo = { yes: { label: 'yes', answer: 0 }, no: { label: 'no', answer: 1 } } as const;
/** Stand in for the insurer's answers where nobody reads them, so that a question can come without any. */
const unread = [0, 1].map(() => ({ code: '', text: {} }));

type Question<Route extends string> = {
  code: string;
  picture: ImageName;
  /** The answer that leads on; the other needs an agent. */
  goesOn: 'yes' | 'no';
  /**
   * Changes only the order on the page. No keeps index 1 in `yesNo`, so it still stands for the
   * insurer's second answer.
   */
  noFirst?: boolean;
  next: Next<Route>;
};

/**
 * `NoInfer` leaves `Route` to be inferred from `page` alone, not from the place where the row is
 * used.
 */
const ask = <Route extends string>(page: Question<Route>): TwoAnswerRow<NoInfer<Route>> => {
  // Only the answer that leads on has a `store`, so one that ends at the agent leaves no record.
  const rowOf = (word: 'yes' | 'no'): AnswerRow<Route> =>
    word === page.goesOn
      ? { ...yesNo[word], store: recordAnswer, next: page.next }
      : {
          ...yesNo[word],
          outlined: true,
          next: {
            if: isBuying('top-up'),
            to: askAnAgent('binding_stop:p:title'),
            else: askAnAgent(),
          },
        };
  return {
    question: (state) => {
      const { questionnaire } = state;
      const [question] = getQuestionByCode(questionnaire.postDepartureQuestions, page.code);
      // Stays undefined until the question is there. Outside the recorded flow the answers are
      // replaced by two blank ones, so that the indexes 0 and 1 of `yesNo` exist even if the
      // insurer sent none.
      return question && (isRecorded(state) ? question : { ...question, answers: unread });
    },
    load: loadPostDepartureQuestions,
    title: content,
    picture: { name: page.picture },
    answers: page.noFirst ? [rowOf('no'), rowOf('yes')] : [rowOf('yes'), rowOf('no')],
  };
};

/**
 * These three are spread into the questions of both countries, so a change of picture or of the
 * leading answer shows in both.
 */
const health = { picture: 'medicalattention', goesOn: 'yes' } as const;
const doctor = { picture: 'physician', goesOn: 'no' } as const;
const attention = { picture: 'receivedmedattn', goesOn: 'no' } as const;
/**
 * Shown as details under the last question of each country.
 */
const surcharge = 'travel_waiting_period:p:subtext';

/** The insurers' health questions for travellers who have already left, by country of residence. */
export const postDepartureQuestions = {
  CA: questionScreens<'AttendUsa' | 'TripDates'>()({
    GoodHealth: ask({ ...health, code: 'GPD-Q1', next: 'SeenDoctor' }),
    SeenDoctor: ask({ ...doctor, code: 'GPD-Q2', next: 'ClaimMade' }),
    ClaimMade: ask({
      picture: 'madeclaim',
      goesOn: 'no',
      code: 'GPD-Q3',
      next: 'MedicalAttention',
    }),
    MedicalAttention: ask({ ...attention, code: 'GPD-Q4', next: 'WaitingPeriod' }),
    WaitingPeriod: {
      ...ask({
        picture: 'waitingperiod',
        goesOn: 'yes',
        code: 'GPD-Q5',
        next: { if: isBuying('multi-trip'), to: 'TripDates', else: 'AttendUsa' },
      }),
      details: surcharge,
    },
  }),
  US: questionScreens<'TripDates'>()({
    GoodHealth: ask({ ...health, code: 'IMGPD-Q1', next: 'SeenDoctor' }),
    SeenDoctor: {
      ...ask({ ...doctor, code: 'IMGPD-Q2', noFirst: true, next: 'MedicalAttention' }),
      // Replaces the first "province" only, and only in lower case; a text without that word
      // passes unchanged.
      title: (page) => textOf(content, page).replace('province', 'state'),
    },
    MedicalAttention: {
      ...ask({ ...attention, code: 'IMGPD-Q3', noFirst: true, next: 'TripDates' }),
      picture: { name: attention.picture, above: true, gap: 30 },
      details: surcharge,
    },
  }),
};
