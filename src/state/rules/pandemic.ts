/** Reads and stores the answers of pandemic cover. A family plan has its own, given once for everybody. */
import type { PandemicInput } from '@/domain/quoteBodies/pandemic';
import { pandemicQuestionnaires, withHealthAnswer } from '@/domain/travel/pandemic';
import {
  updateCovidFamilyInfoSmoker,
  updateCovidUserInfoSmoker,
  updatePandemicFamilyHealthAnswers,
  updatePandemicUserHealthAnswers,
} from '@/state/slices/questionnaire';
import type { RootState } from '@/state/store';

const isFamily = (state: RootState) => state.newPolicy.travel.familyPlan;

/** The smoking questionnaire and the answers of the plan that is being bought. */
export const selectPandemicInsurer = (state: RootState) =>
  state.questionnaire.pandemic[isFamily(state) ? 'familyInsurer' : 'userInsurer'];

export const saveSmokingAnswer = (state: RootState, code: string) =>
  (isFamily(state) ? updateCovidFamilyInfoSmoker : updateCovidUserInfoSmoker)(code);

export const saveHealthAnswer = (state: RootState, code: string) =>
  (isFamily(state) ? updatePandemicFamilyHealthAnswers : updatePandemicUserHealthAnswers)(
    withHealthAnswer(selectPandemicInsurer(state).healthAnswers, code),
  );

/** What a pricing request is made from; with a `language`, a quote. */
export const pandemicInput = (state: RootState, language?: string): PandemicInput => {
  const { travellers, departureStartDate, familyPlan } = state.newPolicy.travel;
  const { smokingQuestion, smokingAnswer, healthAnswers } = selectPandemicInsurer(state);
  return {
    travellers,
    familyPlan,
    startDate: departureStartDate,
    questionnaires: pandemicQuestionnaires({
      country: state.settings.countryResidence === 'US' ? 'US' : 'CA',
      travellers,
      smoking: { code: smokingQuestion.code, answer: smokingAnswer },
      health: { code: state.questionnaire.pandemic.healthQuestions.code, answers: healthAnswers },
      language,
    }),
  };
};
