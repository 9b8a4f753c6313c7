import type { UnknownAction } from '@reduxjs/toolkit';
import { RestApi } from '@/services/restApi';
import { getCountryResidence } from '@/state/rules/countrySettings';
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

export const loadPostDepartureQuestions = () =>
  keep(questionnaire.getPostDepartureQuestions(), ({ questions }) =>
    updatePostDepartureQuestions(questions),
  );

export const loadPandemicQuestions = () =>
  Promise.all([
    keep(questionnaire.getCovidSmokingQuestion(), updatePandemicUserSmokingQuestion),
    keep(questionnaire.getCovidSmokingQuestion(true), updatePandemicFamilySmokingQuestion),
    keep(questionnaire.getCovidQuestions(getCountryResidence()), updatePandemicHealthQuestions),
  ]);

/** The questions that later screens of a trip ask. */
export const loadTripQuestions = (country: 'CA' | 'US') =>
  Promise.all([
    loadPostDepartureQuestions(),
    loadPandemicQuestions(),
    country === 'CA' && loadMedicalQuestions(),
  ]);
