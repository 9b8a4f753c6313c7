import { classicSlice } from '@/state/slice';
import { isMainQuestion, questionSubTitle, questionTitle } from '@/domain/answers';
import type { HealthInfo } from '@/domain/people';
import type {
  AnsweredContentEntry,
  HealthAnswers,
  ProviderQuestion,
  ProviderQuestionnaire,
  TravellerInfo,
} from '@/domain/questionnaires';
import type { LocalizedText } from '@/domain/texts';
import type { QuizQuestion } from '@/domain/travel/quiz';

/** Empty until loaded. */
type Loaded<Fields extends keyof ProviderQuestionnaire = keyof ProviderQuestionnaire> = Partial<
  Pick<ProviderQuestionnaire, Fields>
>;
type QuizAnswer = { text: string; questionCode: string; answerCode: string };

const noHealthInfo: HealthInfo = { height: 0, weight: 0, gender: '', isSmoker: false };
/** Canadian flows keep a list, flows for the USA a list for each questionnaire. */
const lifeInsurer = { answers: [] as string[] | HealthAnswers, healthInfo: noHealthInfo };
const pandemicInsurer = {
  smokingQuestion: {} as Loaded,
  healthAnswers: [] as string[],
  smokingAnswer: '',
};
const questionsAndAnswers = { questions: {} as Loaded, answers: [] as string[] };

const initialState = {
  navigatedFrom: 'Profile',
  /** Whose travel health questions are being answered; empty for nobody's. */
  travellerId: '' as TravellerInfo['id'],
  postDepartureQuestions: [] as ProviderQuestion[],
  /** These three are a quiz's that no screen opens. The health answers of travellers are under `travel`. */
  questions: [] as QuizQuestion[],
  activeQuestion: 0,
  travellerAnswers: [] as QuizAnswer[],
  pet: questionsAndAnswers,
  renter: questionsAndAnswers,
  travel: {
    travellerInfo: [] as TravellerInfo[],
    healthQuestions: [] as ProviderQuestion[],
    travellerAnswers: [] as string[],
    userAnswers: undefined as string[] | undefined,
    answeredContent: [] as AnsweredContentEntry[],
  },
  pandemic: {
    healthQuestions: {} as Loaded<'code' | 'questions'>,
    userInsurer: pandemicInsurer,
    familyInsurer: pandemicInsurer,
  },
  life: {
    healthQuestions: [] as ProviderQuestion[],
    /** False while a campaign waives them. */
    isHealthQuesionsRequired: false,
    eligibilityQuestions: [] as ProviderQuestion[],
    termHealthQuestions: {} as Loaded,
    termEligibilityQuestion: {} as Loaded,
    /** By names such as "health1". */
    questionnaires: {} as Partial<Record<string, ProviderQuestionnaire>>,
    userInsurer: { ...lifeInsurer, healthInfo: { ...noHealthInfo, isCovid: false } as HealthInfo },
    spouseInsurer: lifeInsurer,
    replacementPolicy: {
      replacementPolicyQuestion: {} as Loaded,
      replacementPolicyAnswer: [] as string[],
    },
    incomeProtection: questionsAndAnswers,
  },
};

const slice = classicSlice('questionnaire', initialState);

export const updateNavigatedFrom = slice.set('UPDATE_NAVIGATED_FROM', 'navigatedFrom', 'from');
export const updateTravellerId = slice.set('UPDATE_TRAVELLER_ID', 'travellerId', 'id');
export const resetTravellerId = slice.reset('RESET_TRAVELLER_ID', 'travellerId');
export const updatePostDepartureQuestions = slice.set(
  'UPDATE_POST_DEPARTURE_QUESTIONS',
  'postDepartureQuestions',
);
export const resetQuestionnaire = slice.on(
  'RESET_QUESTIONNAIRE',
  [],
  ({ postDepartureQuestions }) => ({ ...initialState, postDepartureQuestions }),
);

export const populateQuestions = slice.set('POPULATE_QUESTIONS', 'questions');
export const updateActiveQuestion = slice.set('UPDATE_ACTIVE_QUESTION', 'activeQuestion', 'index');
const quizAnswer = ['text', 'questionCode', 'answerCode', 'value'];
export const addTravellerAnswer = slice.on(
  'ADD_TRAVELLER_ANSWER',
  quizAnswer,
  (
    { travellerAnswers },
    text: string,
    questionCode: string,
    answerCode: string,
    _value?: unknown,
  ) => {
    travellerAnswers.push({ text, questionCode, answerCode });
  },
);
export const updateTravellerAnswer = slice.on(
  'UPDATE_TRAVELLER_ANSWER',
  quizAnswer,
  (
    { travellerAnswers },
    text: string,
    questionCode: string,
    answerCode: string,
    _value?: unknown,
  ) => {
    const given = travellerAnswers.find((answer) => answer.questionCode === questionCode);
    if (given) Object.assign(given, { text, answerCode });
  },
);

const pet = slice.at('pet');
const renter = slice.at('renter');

export const updatePetsQuestions = pet.set('UPDATE_PETS_QUESTIONS ', 'questions');
export const updatePetAnswers = pet.set('UPDATE_PETS_ANSWERS', 'answers');
export const updateRenterQuestions = renter.set('UPDATE_RENTER_QUESTIONS', 'questions');
export const updateRenterAnswers = renter.set('UPDATE_RENTER_ANSWERS', 'answers');

const travel = slice.at('travel');

export const updateMHQQuestions = travel.set(
  'UPDATE_MHQ_QUESTIONS',
  'healthQuestions',
  'questions',
);
export const updateTravellerInfo = travel.on(
  'UPDATE_TRAVELLER_INFO',
  ['travellerInfo'],
  (part, person: TravellerInfo) => {
    part.travellerInfo.push(person);
  },
);
export const resetAndUpdateTravellerInfo = travel.set(
  'RESET_AND_UPDATE_TRAVELLER_INFO',
  'travellerInfo',
);
export const updateHealthAnswers = travel.set(
  'UPDATE_HEALTH_ANSWERS',
  'travellerAnswers',
  'answers',
);
export const updateAllTravellerAnswers = travel.set(
  'UPDATE_ALL_TRAVELLER_ANSWERS',
  'travellerAnswers',
  'answers',
);
export const updateAllUserAnswers = travel.set('UPDATE_ALL_USER_ANSWERS', 'userAnswers', 'answers');

/** One page of the travel health questions takes the place of what its questions said before. */
export const updateMHQAnsweredContent = travel.on(
  'UPDATE_ANSWERED_CONTENT',
  ['currentLang', 'questionCodes', 'answerCode'],
  (
    part,
    currentLang: keyof LocalizedText,
    questionCodes: readonly (string | [string])[],
    answerCode: string | readonly string[],
  ) => {
    const questions = questionCodes
      .flat()
      .flatMap((code) => part.healthQuestions.find((question) => question.code === code) ?? []);
    const offered = questions.flatMap(({ answers }) => answers.map(({ code }) => code));
    const otherPages = part.answeredContent.filter(
      ({ answers }) => !answers.some((answer) => offered.includes(answer.answerCode)),
    );

    const chosen = [answerCode].flat();
    const answers = questions.flatMap((question) => {
      const isFirstLevel = question.code.split('-').at(-1)?.startsWith('1');
      return chosen.flatMap((code) => {
        const answer = question.answers.find((candidate) => candidate.code === code);
        if (!answer) return [];
        return {
          answerText: answer.text[currentLang] ?? '',
          answerCode: code,
          ...(isFirstLevel && { questionSubText: questionSubTitle(question, currentLang) }),
        };
      });
    });
    const pages = questions
      .filter(({ code }) => isMainQuestion(code))
      .slice(-1)
      .map((question) => ({
        questionText: questionTitle(question, currentLang),
        questionSubText: questionSubTitle(question, currentLang),
        answers,
      }));
    part.answeredContent = [...otherPages, ...pages];
  },
);
export const resetTravelQuestionnaire = travel.reset(
  'RESET_TRAVEL_QUESTIONNAIRE',
  'travellerInfo',
  'travellerAnswers',
  'answeredContent',
);

const pandemic = slice.at('pandemic');
const pandemicUser = pandemic.at('userInsurer');
const pandemicFamily = pandemic.at('familyInsurer');

export const updatePandemicHealthQuestions = pandemic.on(
  'UPDATE_PANDEMIC_QUESTIONS',
  ['questionnaire'],
  (part, { code, questions }: ProviderQuestionnaire) => {
    part.healthQuestions = { code, questions };
  },
);
export const updatePandemicUserSmokingQuestion = pandemicUser.set(
  'UPDATE_PANDEMIC_USER_SMOKING_QUESTION',
  'smokingQuestion',
  'question',
);
export const updatePandemicFamilySmokingQuestion = pandemicFamily.set(
  'UPDATE_PANDEMIC_FAMILY_SMOKING_QUESTION',
  'smokingQuestion',
  'question',
);
export const updateCovidUserInfoSmoker = pandemicUser.set(
  'UPDATE_COVID_USER_INFO_SMOKER',
  'smokingAnswer',
  'answer',
);
export const updateCovidFamilyInfoSmoker = pandemicFamily.set(
  'UPDATE_COVID_FAMILY_INFO_SMOKER',
  'smokingAnswer',
  'answer',
);
export const updatePandemicUserHealthAnswers = pandemicUser.set(
  'UPDATE_PANDEMIC_USER_HEALTH_ANSWERS',
  'healthAnswers',
  'answers',
);
export const updatePandemicFamilyHealthAnswers = pandemicFamily.set(
  'UPDATE_PANDEMIC_FAMILY_HEALTH_ANSWERS',
  'healthAnswers',
  'answers',
);
export const resetPandemicQuestionnaire = pandemic.on(
  'RESET_PANDEMIC_QUESTIONNAIRE',
  [],
  ({ userInsurer, familyInsurer }) => {
    for (const insurer of [userInsurer, familyInsurer]) {
      insurer.healthAnswers = [];
      insurer.smokingAnswer = '';
    }
  },
);

const life = slice.at('life');

export const updateHealthQuestions = life.on(
  'UPDATE_LIFE_QUESTIONS',
  ['questionnaire'],
  (part, { questions }: Pick<ProviderQuestionnaire, 'questions'>) => {
    part.healthQuestions = questions;
  },
);
export const updateCampaignPeriod = life.set('UPDATE_CAMPAIGN_PERIOD', 'isHealthQuesionsRequired');
export const updateEligibilityQuestions = life.set(
  'UPDATE_LIFE_ELIGIBILITY_QUESTIONS',
  'eligibilityQuestions',
  'questions',
);
export const updateTermLifeQuestions = life.set(
  'UPDATE_TERM_LIFE_QUESTIONS',
  'termHealthQuestions',
  'questions',
);
export const updateTermEligibilityQuestion = life.set(
  'UPDATE_TERM_ELIGIBILITY_QUESTION',
  'termEligibilityQuestion',
  'question',
);
export const updateLifeQuestionanaries = life.set('UPDATE_LIFE_QUESTIONNARIES', 'questionnaires');

const user = life.at('userInsurer');
const userHealth = user.at('healthInfo');
const spouse = life.at('spouseInsurer');
const spouseHealth = spouse.at('healthInfo');

export const updateUserHealthAnswers = user.set('UPDATE_USER_HEALTH_ANSWERS', 'answers');
export const updateUserInfoHeight = userHealth.set('UPDATE_USER_INFO_HEIGHT', 'height');
export const updateUserInfoWeight = userHealth.set('UPDATE_USER_INFO_WEIGHT', 'weight');
export const updateUserInfoGender = userHealth.set('UPDATE_USER_INFO_GENDER', 'gender');
export const updateUserInfoSmoker = userHealth.set('UPDATE_USER_INFO_SMOKER', 'isSmoker');
export const updateUserInfoCovid = userHealth.set('UPDATE_USER_INFO_COVID', 'isCovid');
export const updateSpouseHealthAnswers = spouse.set('UPDATE_SPOUSE_HEALTH_ANSWERS', 'answers');
export const updateSpouseInfoHeight = spouseHealth.set('UPDATE_SPOUSE_INFO_HEIGHT', 'height');
export const updateSpouseInfoWeight = spouseHealth.set('UPDATE_SPOUSE_INFO_WEIGHT', 'weight');
export const updateSpouseInfoGender = spouseHealth.set('UPDATE_SPOUSE_INFO_GENDER', 'gender');
export const updateSpouseInfoSmoker = spouseHealth.set('UPDATE_SPOUSE_INFO_SMOKER', 'isSmoker');
export const resetLifeQuestionnaire = life.on('RESET_LIFE_QUESTIONS', [], (part) => {
  part.userInsurer = lifeInsurer;
  part.spouseInsurer = lifeInsurer;
});
export const resetSpouseInsurer = life.reset('RESET_SPOUSE_LIFE_QUESTIONS', 'spouseInsurer');

const replacement = life.at('replacementPolicy');
const incomeProtection = life.at('incomeProtection');

export const updateReplacementPolicyQuestion = replacement.set(
  'UPDATE_REPLACEMENT_POLICY_QUESTION',
  'replacementPolicyQuestion',
  'question',
);
export const updateReplacementPolicyAnswer = replacement.set(
  'UPDATE_REPLACEMENT_POLICY_ANSWER',
  'replacementPolicyAnswer',
  'answer',
);
export const updateIncomeProtectionQuestions = incomeProtection.set(
  'UPDATE_INCOME_PROTECTION_QUESTIONS',
  'questions',
);
export const updateIncomeProtectionAnswers = incomeProtection.set(
  'UPDATE_INCOME_PROTECTION_ANSWERS',
  'answers',
);
export const resetIncomeProtectionQuestionnaire = incomeProtection.reset(
  'RESET_INCOME_PROTECTION_QUESTIONNAIRE',
  'answers',
);

export const questionnaireReducers = slice.reducer;
