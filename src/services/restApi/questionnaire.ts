import { buildQuery, checkedQuery, command } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { readQuestionnaire } from '@/services/http/replies';
import type { QuestionnaireAnswerBlock, TravellerInfo } from '@/domain/questionnaires';
import { answerBlock } from '@/domain/quoteBodies/persons';
import { getCountryResidence } from '@/state/rules/countrySettings';

/** Absent or without answers: the person hasn't answered the medical questions yet. */
type SavedAnswers = { data?: Partial<QuestionnaireAnswerBlock['data']> };

const questions = (url: string) => checkedQuery(readQuestionnaire, url);

const medicalAnswers = (answers: string[], language: string) =>
  answerBlock('TU-TMQ-4', answers, { provider: 'TUGO', language, version: 1 });

const pandemicInsurer = (country: string) => (country === 'CA' ? 'MSH_CANADA' : 'MSH_USA');

export const QuestionnaireApi = {
  getCAMHQQuestions: () => questions(API.GET_CA_MHQ),
  getPostDepartureQuestions: () =>
    questions(getCountryResidence() === 'CA' ? API.GET_CA_PD_QUESTIONS : API.GET_US_PD_QUESTIONS),
  getCovidQuestions: (country: string) =>
    questions(
      API.GET_COVID_QUESTIONS(
        pandemicInsurer(country),
        country === 'US' ? 'health_us_2' : 'health_2',
      ),
    ),
  getCovidSmokingQuestion: (isFamily = false) => {
    const country = getCountryResidence();
    const name = isFamily ? 'family_smoking' : 'smoking';
    return questions(
      API.GET_COVID_QUESTIONS(pandemicInsurer(country), country === 'US' ? `${name}_us` : name),
    );
  },
  getIncomeProtectionQuestions: () => questions(API.GET_INCOME_PROTECTION_QUESTIONS),

  getAllUserAnswers: () => buildQuery<SavedAnswers>(API.GET_ALL_USER_ANSWERS),
  getAllTravelAnswers: (travellerId: TravellerInfo['id']) =>
    buildQuery<SavedAnswers>(API.GET_ALL_TRAVEL_ANSWERS(travellerId)),
  addAllUserAnswers: (answers: string[], language: string) =>
    command(API.ADD_CA_USER_MHQ_ANSWERS, 'POST', medicalAnswers(answers, language)),
  addAllTravellerAnswers: (travellerId: TravellerInfo['id'], answers: string[], language: string) =>
    command(
      API.ADD_CA_TRAVELLER_MHQ_ANSWERS(travellerId),
      'POST',
      medicalAnswers(answers, language),
    ),
  confirmAllUserAnswers: () => command(API.CONFIRM_ALL_USER_ANSWERS, 'PUT'),
  confirmAllTravellerAnswers: (travellerId: TravellerInfo['id']) =>
    command(API.CONFIRM_ALL_TRAVELLER_ANSWERS(travellerId), 'PUT'),
};
