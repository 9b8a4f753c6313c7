import type { UnknownAction } from '@reduxjs/toolkit';
import { RestApi } from '@/services/restApi';
import {
  updateMHQQuestions,
  updatePandemicFamilySmokingQuestion,
  updatePandemicHealthQuestions,
  updatePandemicUserSmokingQuestion,
  updatePostDepartureQuestions,
} from '@/state/slices/questionnaire';
import { store } from '@/state/store';
import type { ProviderQuestionnaire } from '@/domain/questionnaires';

const { questionnaire } = RestApi;

/** What fails to load leaves the questions as they were; the customer has been told. */
const keep = async (
  load: Promise<ProviderQuestionnaire | undefined>,
  update: (questionnaire: ProviderQuestionnaire) => UnknownAction,
) => {
  const reply = await load;
  if (Array.isArray(reply?.questions)) store.dispatch(update(reply));
};

export const loadMedicalQuestions = () =>
  keep(questionnaire.getCAMHQQuestions(), ({ questions }) => updateMHQQuestions(questions));

/** The questions that later screens of a trip ask. */
export const loadTripQuestions = (country: 'CA' | 'US') =>
  Promise.all([
    keep(questionnaire.getPostDepartureQuestions(), ({ questions }) =>
      updatePostDepartureQuestions(questions),
    ),
    keep(questionnaire.getCovidSmokingQuestion(), updatePandemicUserSmokingQuestion),
    keep(questionnaire.getCovidSmokingQuestion(true), updatePandemicFamilySmokingQuestion),
    keep(questionnaire.getCovidQuestions(country), updatePandemicHealthQuestions),
    country === 'CA' && loadMedicalQuestions(),
  ]);
