import type { UnknownAction } from '@reduxjs/toolkit';
import * as answers from './answers';
import * as appSettings from './appSettings';
import * as policy from './newPolicy';
import * as payment from './payment';
import * as pet from './pet';
import * as policies from './policies';
import * as crossSells from './policy';
import * as provider from './provider';
import * as questionnaire from './questionnaire';
import * as renter from './renter';
import * as signUp from './signUp';
import * as travellers from './travellers';
import * as ui from './ui';
import * as user from './user';
import { classicSlice } from '@/state/slice';
import { reducers, type RootState } from '@/state/store';
import type { CrossSellMeta } from '@/domain/payments';
import type { Traveller, UserProfile } from '@/domain/people';
import type { Pet } from '@/domain/pets';
import type { ProviderQuestion } from '@/domain/questionnaires';

const initial = reducers(undefined, { type: 'start' });
const after = (actions: UnknownAction[]) => actions.reduce(reducers, initial);

const profile: UserProfile = {
  ...initial.user,
  address: '12 King St',
  address2: '4',
  city: 'Toronto',
  province: 'ON',
  postal: 'M5V2T6',
  country: 'CA',
};
const traveller = (id: number, first_name = ''): Traveller => ({
  ...initial.travellers.inputTraveller,
  id,
  first_name,
});
const animal = (id: number): Pet => ({
  id,
  name: 'Rex',
  pet: {
    species: 'DOG',
    gender: 'M',
    breed: 'Pug',
    birthday: '2020-01-01',
    is_neutered: false,
    is_medical_service_pet: false,
  },
});
const offer = (travellerId: number, id: number): CrossSellMeta => ({
  travellerId,
  provider: 'IA',
  planCode: 'IA_ADD',
  coverage: 1000,
  crossSell: { id },
});
const person = (id: number) => ({
  id,
  birthday: '1980-02-03',
  firstName: 'Ana',
  lastName: 'Roy',
  province: 'ON',
});
const line = <Price extends number | null>(name: string, price: Price, enabled = true) => ({
  name,
  code: name,
  price,
  enabled,
  tax: 0,
  coverage: 0,
});
const question = (code: string, answerCodes: string[], headed = true): ProviderQuestion => ({
  code,
  type: 'checkbox',
  ...(headed && { headerContent: { en: `Heading ${code}? More` } }),
  content: { en: `Content ${code}? More` },
  answers: answerCodes.map((answer) => ({ code: answer, text: { en: `Text ${answer}` } })),
});
const healthQuestions = questionnaire.updateMHQQuestions([
  question('TQ-1', ['q1a1', 'q1a2']),
  question('TQ-2', ['q2a1'], false),
  question('TQ-2b', ['q2a2']),
  question('TQ-10', ['q10a1']),
]);
const confirmed = (code: string, answer: string | string[]) =>
  questionnaire.updateMHQAnsweredContent('en', [code], answer);
const address = {
  address: '1 Main',
  city: 'Laval',
  province: 'QC',
  postalCode: 'H7A1A1',
  country: 'CA',
};

const cases: [
  name: string,
  actions: UnknownAction[],
  pick: (state: RootState) => unknown,
  expected: unknown,
][] = [
  [
    'a checkout step that was never stored stays absent',
    [
      ui.updateStackNavigatorMainButtonPositionOrNameSelectedModal({
        stackNavigatorName: 'quote-summary',
        positionOrNameSelectedModal: 1,
      }),
    ],
    (state) => state.ui.stackNavigator,
    {},
  ],
  [
    'the holder has a one-line address',
    [user.updateUserRecord(profile)],
    (state) => state.user.fullAddress,
    '4 - 12 King St Toronto, ON M5V 2T6 Canada',
  ],
  [
    'nothing of a customer is left for the next one',
    [
      user.updateUserRecord({ ...profile, questionsIncomplete: true }),
      user.updateUserShoppingCart({ id: 5, items: [] }),
      user.resetUser(),
    ],
    (state) => state.user,
    initial.user,
  ],
  [
    'a Canadian postal code gets its blank at sign-up',
    [signUp.updateSelectedAddress({ ...address, aptNumber: '', fullAddress: '' })],
    (state) => state.signUp.postalCode,
    'H7A 1A1',
  ],
  [
    'a changed traveller goes to the end',
    [
      travellers.updateAccountTravellers([traveller(1), traveller(2)]),
      travellers.updateTraveller(traveller(1, 'Eve')),
    ],
    (state) => state.travellers.travellersOnAccount,
    [traveller(2), traveller(1, 'Eve')],
  ],
  [
    'a traveller is removed by record, a pet by id',
    [
      travellers.updateAccountTravellers([traveller(1), traveller(2)]),
      travellers.deleteTravellersOnAccount(traveller(1)),
      pet.updatePetsOnAccount([animal(1), animal(2)]),
      pet.deletePetsOnAccount(1),
    ],
    (state) => [state.travellers.travellersOnAccount, state.pet.petsOnAccount],
    [[traveller(2)], [animal(2)]],
  ],
  [
    'a pet that is added again is listed once',
    [pet.insertPetsOnAccount(animal(1)), pet.insertPetsOnAccount(animal(1))],
    (state) => state.pet.petsOnAccount,
    [animal(1)],
  ],
  [
    'the price never rests at 0',
    [payment.updateTotalPrice(12), payment.resetTotalPrice()],
    (state) => state.payment.totalPrice,
    0.001,
  ],
  [
    'provider settings that come before the configuration are dropped',
    [provider.updateProviderDataByProviderName({ providerName: 'IA', data: {} })],
    (state) => state.provider,
    initial.provider,
  ],
  [
    'an offer is taken back for one person only',
    [
      crossSells.updateCrossSellPurchaseList([offer(0, 7), offer(1, 7), offer(0, 8)]),
      crossSells.removeCrossSellPurchase(offer(0, 7)),
    ],
    (state) => state.policy.crossSellPurchase,
    [offer(1, 7), offer(0, 8)],
  ],
  [
    'a single answer takes the place of its question’s earlier one',
    [
      answers.insertAnswer({ code: 'health', answer: 'q1a1', isSingleAnswer: true }),
      answers.insertAnswer({ code: 'health', answer: 'q2a5' }),
      answers.insertAnswer({ code: 'health', answer: 'q2a5' }),
      answers.insertAnswer({ code: 'health', answer: 'q1a2', isSingleAnswer: true }),
    ],
    answers.selectAnswerByCode('health'),
    ['q2a5', 'q1a2'],
  ],
  [
    'taking back an answer that was never given changes nothing',
    [
      answers.removeAnswer({ code: 'health', answer: 'q1a1' }),
      answers.resetAnswerbyCode({ code: 'x' }),
    ],
    (state) => state.answers.code,
    null,
  ],
  [
    'the questionnaire starts again with its post-departure questions',
    [
      healthQuestions,
      questionnaire.updatePostDepartureQuestions([question('PD', [])]),
      questionnaire.resetQuestionnaire(),
    ],
    (state) => state.questionnaire,
    { ...initial.questionnaire, postDepartureQuestions: [question('PD', [])] },
  ],
  [
    'life answers go, life questions stay',
    [
      questionnaire.updateHealthQuestions({ questions: [question('L', [])] }),
      questionnaire.updateUserInfoHeight(70),
      questionnaire.updateSpouseHealthAnswers(['q1a1']),
      questionnaire.resetLifeQuestionnaire(),
    ],
    ({ questionnaire: { life } }) => [
      life.healthQuestions.length,
      life.userInsurer,
      life.spouseInsurer,
    ],
    [
      1,
      { answers: [], healthInfo: { height: 0, weight: 0, gender: '', isSmoker: false } },
      { answers: [], healthInfo: { height: 0, weight: 0, gender: '', isSmoker: false } },
    ],
  ],
  [
    'a new answer replaces its own entry of the summary',
    [
      healthQuestions,
      confirmed('TQ-1', 'q1a1'),
      confirmed('TQ-2', 'q2a1'),
      confirmed('TQ-1', ['q1a2']),
    ],
    (state) => state.questionnaire.travel.answeredContent,
    [
      {
        questionText: 'Content TQ-2',
        questionSubText: '',
        answers: [{ answerText: 'Text q2a1', answerCode: 'q2a1' }],
      },
      {
        questionText: 'Heading TQ-1',
        questionSubText: 'Content TQ-1? More',
        answers: [
          { answerText: 'Text q1a2', answerCode: 'q1a2', questionSubText: 'Content TQ-1? More' },
        ],
      },
    ],
  ],
  [
    'a page that is answered again keeps nothing of its other question',
    [
      healthQuestions,
      questionnaire.updateMHQAnsweredContent('en', ['TQ-1', 'TQ-2'], ['q1a1']),
      questionnaire.updateMHQAnsweredContent('en', ['TQ-1', 'TQ-2'], ['q2a1']),
    ],
    (state) =>
      state.questionnaire.travel.answeredContent.map(({ answers: given }) =>
        given.map(({ answerCode }) => answerCode),
      ),
    [['q2a1']],
  ],
  [
    'question 10 leaves the entry of question 1 alone',
    [healthQuestions, confirmed('TQ-1', 'q1a1'), confirmed('TQ-10', 'q10a1')],
    (state) => state.questionnaire.travel.answeredContent.length,
    2,
  ],
  [
    'two questions of a page share an entry',
    [
      healthQuestions,
      questionnaire.updateMHQAnsweredContent('en', [['TQ-2'], 'TQ-2b'], ['q2a1', 'q2a2']),
    ],
    (state) =>
      state.questionnaire.travel.answeredContent.map(({ questionText, answers: given }) => [
        questionText,
        given.length,
      ]),
    [['Heading TQ-2b', 2]],
  ],
  [
    'a travel purchase costs 4 dollars at least',
    [
      policy.updateTravellerList([
        { ...person(0), pricing: [line('A', 3.99), line('B', 9, false)] },
      ]),
      policy.calcPolicyTotalCost(),
    ],
    (state) => state.newPolicy.travel.totalPrice,
    4,
  ],
  [
    'totals are whole cents, over everybody',
    [
      policy.updateTravellerList([
        { ...person(0), pricing: [line('A', 10.1), line('B', null)] },
        { ...person(3), pricing: [line('A', 0.2)] },
        person(4),
      ]),
      policy.calcPolicyTotalCost(),
    ],
    (state) => state.newPolicy.travel.totalPrice,
    10.3,
  ],
  [
    'a plan is switched for a person named by the text of the id',
    [
      policy.updateTravellerList([{ ...person(3), pricing: [line('A', 1), line('B', 2)] }]),
      policy.updatePolicyPlan('3', 'B', false, 77),
      policy.updatePolicyPlan('3', 'C', false),
    ],
    (state) => state.newPolicy.travel.travellers[0]?.pricing,
    [line('A', 1), { ...line('B', 2, false), id: 77 }],
  ],
  [
    'the account holder can be taken off the trip',
    [
      policy.addTravellerToPolicy({ ...person(0), questionsIncomplete: true }),
      policy.addTravellerToPolicy(person(2)),
      policy.removeTravellerFromPolicy(0),
    ],
    (state) => state.newPolicy.travel.travellers,
    [person(2)],
  ],
  [
    'post-departure answers add up, the last one for a question counts',
    [
      policy.updatePostDepartureData('', {
        Q1: { question_text: '', answer: 'y', answer_text: '' },
      }),
      policy.updatePostDepartureData('', {
        Q2: { question_text: '', answer: 'y', answer_text: '' },
      }),
      policy.updatePostDepartureData('', {
        Q1: { question_text: '', answer: 'n', answer_text: '' },
      }),
    ],
    (state) => state.newPolicy.travel.multiTrip.postDepartureData,
    {
      provider: 'TUGO',
      friendly_id: 'post_departure_questions',
      language: 'en',
      code: 'G-PD',
      answers: {
        Q1: { question_text: '', answer: 'n', answer_text: '' },
        Q2: { question_text: '', answer: 'y', answer_text: '' },
      },
    },
  ],
  [
    'amounts can come as texts or not at all',
    [policy.updateTaxAmount('12.50'), policy.updateUSTotalCost(null)],
    ({ newPolicy: { travel } }) => [travel.taxAmount, travel.usFlow.totalCost],
    [12.5, 0],
  ],
  [
    'life totals have no minimum and follow the switched plan',
    [
      policy.addInsurerToPolicy(person(2)),
      policy.updateInsurerList([
        {
          ...person(2),
          isIgnoreCampaignPeriod: false,
          isHealthCheckPassed: false,
          pricing: [line('A', 3.25), line('B', 12.5)],
        },
      ]),
      policy.updateLifePolicyPlan(2, 'B', false),
      policy.calcLifePolicyTotalCost(),
    ],
    (state) => state.newPolicy.life.totalPrice,
    3.25,
  ],
  [
    'a beneficiary without share or id is stored complete, and the form is emptied',
    [
      policy.addBeneficiariesToPolicy({
        appId: 'x',
        name: 'Eve',
        email: 'e@x.ca',
        relationship: 'CHILD',
      }),
      policy.updateNewBeneficiary({
        appId: 'x',
        name: 'Eve',
        email: 'e@x.ca',
        relationship: 'CHILD',
      }),
      policy.resetNewBeneficiary(),
    ],
    ({ newPolicy: { life } }) => [life.beneficiaries, life.newBeneficiary],
    [
      [
        {
          id: '',
          appId: 'x',
          name: 'Eve',
          email: 'e@x.ca',
          relationship: 'CHILD',
          disbursement: 0,
          isSelected: false,
        },
      ],
      { id: '', fullName: '', email: '', relationship: '' },
    ],
  ],
  [
    'a new purchase starts from nothing',
    [
      policy.updateFlowType('single-trip'),
      policy.addInsurerToPolicy(person(0)),
      policy.addInsurerBmi(0, 22),
      policy.addPetOnPolicy(1, 'Rex'),
      policy.updateTopupCoverage('TuGo', 10),
      policy.resetNewPolicy(),
    ],
    (state) => state.newPolicy,
    initial.newPolicy,
  ],
  [
    'only the insured person who was asked about gets a name',
    [
      policies.updatePolicyDetails({ id: 9, insured_persons: [{ id: 1 }, { id: 2 }] }),
      policies.updatePolicyDetailsInsuredName('Ana Roy', 2),
      policies.updatePolicyDetailsInsuredName('Nobody', 3),
    ],
    (state) => state.policies.policyDetails,
    { id: 9, insured_persons: [{ id: 1 }, { id: 2, name: 'Ana Roy' }] },
  ],
  [
    'the country of residence is upper case, and stays when none comes',
    [
      appSettings.updateAppSettingsCountryResidence('ca'),
      appSettings.updateAppSettingsCountryResidence(undefined),
    ],
    (state) => state.appSettings.countryResidence,
    'CA',
  ],
  [
    'a Canadian home',
    [renter.updateNewRenterAddress(address)],
    (state) => state.renter.newProperty,
    {
      ...address,
      aptNumber: '',
      postalCode: 'H7A 1A1',
      fullAddress: '1 Main Laval, QC H7A 1A1 Canada',
    },
  ],
  [
    'an American home, emptied but for its country',
    [
      renter.updateNewRenterAddress({ ...address, aptNumber: '4', country: 'US' }),
      renter.resetAddress(),
    ],
    (state) => state.renter.newProperty,
    { ...initial.renter.newProperty, country: 'US' },
  ],
  [
    'an American home on one line',
    [renter.updateNewRenterAddress({ ...address, aptNumber: '4', country: 'US' })],
    (state) => state.renter.newProperty.fullAddress,
    '4 - 1 Main, Laval, QC, H7A1A1, United States',
  ],
];

test.each(cases)('%s', (_, actions, pick, expected) => {
  expect(pick(after(actions))).toEqual(expected);
});

test.each([
  [travellers.updateInputBirthday('1'), { type: 'travellers/updateBirthday', payload: '1' }],
  [user.resetUserShoppingCart(), { type: 'user/resetShoppingCart' }],
  [questionnaire.updatePetAnswers([]), { type: 'UPDATE_PETS_ANSWERS', answers: [] }],
  [questionnaire.updatePetsQuestions({}), { type: 'UPDATE_PETS_QUESTIONS ', questions: {} }],
  [policy.resetPolicyTotalPrice(), { type: 'RESET_POLICY_TOTAL_PRICE', totalPrice: 0 }],
])('actions keep the names that others know: %j', (action, expected) => {
  expect(action).toEqual(expected);
});

test('two actions can’t have one name, in the same slice or in two', () => {
  const travel = classicSlice('travel', { answer: '' });
  travel.set('UPDATE_THIS_ANSWER', 'answer');
  for (const slice of [travel, classicSlice('life', { answer: '' })]) {
    expect(() => slice.set('UPDATE_THIS_ANSWER', 'answer')).toThrow('exists in "travel"');
  }
});
