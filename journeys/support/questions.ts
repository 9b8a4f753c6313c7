import * as american from '../../server/questionnaires/american';
import {
  groupHealth,
  incomeProtection,
  termHealth,
} from '../../server/questionnaires/canadianLife';
import type { Questionnaire } from '../../server/questionnaires/questions';
import * as travel from '../../server/questionnaires/travel';
import type { BodyMeasure } from '../../src/domain/fitness';
import type { ProviderQuestion } from '../../src/domain/questionnaires';
import type { LifeCARoutes } from '../../src/presentation/navigation/lifeCARoutes';
import type { LifeUSRoutes } from '../../src/presentation/navigation/lifeUSRoutes';
import type { Name } from './texts';

/** Its tab at home, its tile and, where the tile has several products, its card. */
export type Place = readonly [tab: Name, tile: Name, card?: Name];

/** Where home offers each product. */
export const products = {
  singleTrip: ['toptab:p:travel', 'home:button:single_trip'],
  multiTrip: ['toptab:p:travel', 'home:button:multi_trip'],
  topUp: ['toptab:p:travel', 'home:button:top_up'],
  cancellation: ['toptab:p:travel', 'home:button:trip_can_int', 'ca:travel_trip_can_int:p:title'],
  interruption: [
    'toptab:p:travel',
    'home:button:trip_can_int',
    'ca:travel_trip_can_int:p:title_int',
  ],
  usTrip: ['toptab:p:travel', 'home:button:single_trip'],
  tripProtection: ['toptab:p:travel', 'home:button:trip_can_int'],
  pandemic: ['toptab:p:travel', 'covid_coverage:p:title'],
  visitors: ['toptab:p:travel', 'vtc:title', 'visitors_insurance:title'],
  superVisa: ['toptab:p:travel', 'vtc:title', 'super_visa:title'],
  groupLife: [
    'toptab:p:life',
    'life_insurance:p:title',
    'ca:grouplife_insurance:sub_introduction:p:sub_title',
  ],
  termLife: [
    'toptab:p:life',
    'life_insurance:p:title',
    'ca:termlife_insurance:sub_introduction:p:sub_title',
  ],
  usTermLife: ['toptab:p:life', 'life_insurance:p:title'],
  illness: ['toptab:p:life', 'ca:life_home:button:critical_illness_insurance'],
  accident: ['toptab:p:life', 'accident_insurance:p:title'],
  kids: ['toptab:p:life', 'ca:life_home:button:kids_insurance'],
  incomeProtection: ['toptab:p:life', 'ca:life_home:button:income_protection_insurance'],
  hospitalCash: ['toptab:p:life', 'ca:life_home:button:hospital_cash_insurance'],
  renters: ['toptab:p:property', 'Renters Insurance'],
} as const satisfies Record<string, Place>;

/** A page that asks something, and its usual answer. */
export type Page = {
  /** Its heading. */
  asks: Name;
  /** A button, or with `choose` a radio button, that goes on by itself. */
  press?: Name;
  choose?: Name;
  /** What needs Continue: a box, texts by the label of their field, or a build in inches and pounds. */
  tick?: Name;
  type?: Record<string, string>;
  pick?: Partial<Record<BodyMeasure, number>>;
  /** The page comes only when this was pressed or ticked on that earlier page. */
  after?: readonly [page: string, answer: Name];
};

const isList = ({ answers }: ProviderQuestion) => answers.length > 2;

/** The answer that leads on: the last of a list, which is "none of these", or else the first. */
export const usualAnswer = (question: ProviderQuestion) =>
  question.answers.at(isList(question) ? -1 : 0)!;

/** An insurer's question, by its number or the name in its code. */
const asked = (
  { questions }: Questionnaire,
  name: number | string,
  answer?: Omit<Page, 'asks'>,
): Page => {
  const question = questions.find(
    ({ code }, place) => place + 1 === name || code.endsWith(`INFO-${name}`),
  )!;
  return {
    asks: question.headerContent ?? question.content!,
    ...(answer ?? { [isList(question) ? 'tick' : 'press']: usualAnswer(question).text }),
  };
};

/** An insurer's questions, all or a part of them, each on a page named by its number. */
const numbered = <Route extends string>(
  questionnaire: Questionnaire,
  routeOf: (number: number) => Route,
  first = 1,
  last = questionnaire.questions.length,
) =>
  Object.fromEntries(
    Array.from({ length: last - first + 1 }, (_, place) => [
      routeOf(first + place),
      asked(questionnaire, first + place),
    ]),
  ) as Record<Route, Page>;

/** Pages that come only after one answer. */
const onlyAfter = <Pages extends Record<string, Page>>(after: Page['after'], pages: Pages) =>
  Object.fromEntries(
    Object.entries(pages).map(([route, page]) => [route, { ...page, after }]),
  ) as Pages;

const { canadianPostDeparture, americanPostDeparture, pandemicHealth, visitorHealth } = travel;
const { accidentReplacement, applicant, firstHealth, renter, secondHealth } = american;

const termRoute = (number: number) => `TermQ${number}` as keyof LifeCARoutes & `TermQ${number}`;
const usHealthRoute = (number: number) =>
  `Q${number}_health_02` as keyof LifeUSRoutes & `Q${number}_health_02`;

const departure = {
  LeftCanada: { asks: 'travelling_left_canada:p:title', press: 'no' },
  ...onlyAfter(['LeftCanada', 'yes'], {
    DepartureDuration: { asks: 'travel_departure:p:duration_title', press: 'no' },
    GoodHealth: asked(canadianPostDeparture, 1, { press: 'yes' }),
    SeenDoctor: asked(canadianPostDeparture, 2, { press: 'no' }),
    ClaimMade: asked(canadianPostDeparture, 3, { press: 'no' }),
    MedicalAttention: asked(canadianPostDeparture, 4, { press: 'no' }),
    WaitingPeriod: asked(canadianPostDeparture, 5, { press: 'yes' }),
  }),
} as const;

const canadianTrip = {
  ...departure,
  AttendUsa: { asks: 'travelling_to_usa:p:title', press: 'no' },
} as const;

const pandemic = {
  PandemicSmokingQuestion: { asks: /smoke|fume/i, choose: /^(I don’t|Je ne) / },
} as const;

const habits = {
  GenderQuestion: { asks: 'life:questionnaires:p:spouse_gender', choose: 'p:female' },
  SmokingQuestion: { asks: 'life:questionnaires:p:spouse_smoking_title', choose: 'no' },
} as const;

/** The first pages show several questions, or their own heading above one. */
const noneOf = (asks: Name) => ({ asks, tick: usualAnswer(groupHealth.questions[0]!).text });

const FitnessQuestion = {
  asks: 'life:questionnaires:p:fitness_title',
  pick: { height: 67, weight: 140 },
} as const;

/**
 * Every page between the choice of who is insured and the price, in their order, with the usual answer. The names are
 * the pages' routes. A new question is one line here: the journeys, the phone runs, the bench and the screenshots all go
 * this way.
 */
export const questions = {
  singleTrip: canadianTrip,
  topUp: canadianTrip,
  multiTrip: departure,
  usTrip: {
    OutsideUsa: { asks: 'outside_usa:p:title', press: 'yes' },
    ...onlyAfter(['OutsideUsa', 'yes'], {
      LeftState: { asks: 'travelling_left_state:p:title', press: 'no' },
    }),
    ...onlyAfter(['LeftState', 'yes'], {
      GoodHealth: asked(americanPostDeparture, 1, { press: 'yes' }),
      SeenDoctor: asked(americanPostDeparture, 2, { press: 'no' }),
      MedicalAttention: asked(americanPostDeparture, 3, { press: 'no' }),
    }),
  },
  pandemic,
  pandemicOver59: {
    ...pandemic,
    CovidQ1: asked(pandemicHealth(''), 2, { press: 'no' }),
    CovidQ2: asked(pandemicHealth(''), 1, { press: 'no' }),
  },
  visitors: numbered(visitorHealth(''), (number) => `Question${number as 1 | 2 | 3}` as const),

  groupLife: habits,
  illness: habits,
  /** For group life and critical illness, where the insurer wants it or the customer wants more cover. */
  groupHealth: {
    Q12: noneOf('life:questionnaires:p:health_q12_title'),
    Q3: noneOf('life:questionnaires:p:health_q3_title'),
    Q4: noneOf('life:questionnaires:p:health_q4_title'),
    Q5: asked(groupHealth, 5),
    Q6: asked(groupHealth, 6),
    FitnessQuestion,
  },
  termLife: {
    ...habits,
    FitnessQuestion,
    TermLifeEstimate: {
      asks: 'ca:termlife_insurance:quote_estimate:p:title',
      press: 'button:continue',
    },
    GetStartedTerm: {
      asks: 'ca:termlife_insurance:get_started:p:title',
      press: 'button:get_started',
    },
    ...numbered(termHealth, termRoute),
  },
  kids: {
    SchoolQuestion: {
      asks: 'ca:kids_insurance:school_question_plural:p:school_question',
      press: 'yes',
    },
    SiblingsPlanModal: {
      asks: 'ca:kids_insurance:family_modal:modal:siblings_question',
      press: 'yes',
    },
  },
  incomeProtection: {
    EmployedQuestion: asked(incomeProtection, 1),
    OccupationQ1: asked(incomeProtection, 2),
    OccupationQ2: asked(incomeProtection, 3),
    SalaryRange: asked(incomeProtection, 4, { tick: '$30,000 to' }),
  },

  usTermLife: {
    Covid19Question: asked(firstHealth, 1),
    GenderQuestion: { asks: 'life:questionnaires:p:gender', choose: 'p:female' },
    SmokingQuestion: { asks: 'life:questionnaires:p:smoking_title', choose: 'no' },
    FitnessQuestion,
    TermLifeEstimate: {
      asks: 'termlife_insurance:quote_estimate:p:title',
      press: 'button:continue',
    },
    LetsGetStarted: { asks: 'life:letsgetstared:p:title', press: 'life:button:begin' },
    HealthInfo: { asks: 'life:healthinfo:p:title', press: 'button:confirm' },
    Occupation: asked(applicant, 'OCCUPATION', { type: { Occupation: 'Beekeeper' } }),
    SalaryRange: asked(applicant, 'SALARY'),
    WereBorn: asked(applicant, 'BORN', { press: 'no' }),
    ...onlyAfter(['WereBorn', 'yes'], {
      WhichState: asked(applicant, 'STATE', { type: { 'p:type_to_search': 'Texas' } }),
    }),
    DoYouDrivesLicense: asked(applicant, 'VALID-DL', { press: 'no' }),
    ...onlyAfter(['DoYouDrivesLicense', 'yes'], {
      DrivesLicenseNumberWhichState: asked(applicant, 'DL-STATE', {
        type: { 'p:type_to_search': 'Ohio' },
      }),
      DrivesLicenseNumber: asked(applicant, 'DL', { type: { 'License number': 'D1234567' } }),
    }),
    ...onlyAfter(['DoYouDrivesLicense', 'no'], {
      ReasonNotHavingDrivesLicense: asked(applicant, 'DL-REASON'),
    }),
    // The agency's records check declines numbers that begin with 000, 666 or 9.
    SocialSecurityNumber: asked(applicant, 'SSN', {
      type: { 'Social security number': '123456789' },
    }),
    HaveTermLifeInsurance: asked(applicant, 'EXISTING', { press: 'no' }),
    ...onlyAfter(['HaveTermLifeInsurance', 'yes'], {
      ReplaceTermLifeInsurance: asked(applicant, 'REPLACEMENT', { press: 'no' }),
      ShareDetailsYourPolicy: asked(applicant, 'POLICY', {
        type: {
          'Insurance company': 'Acme',
          'Policy number': 'P-1',
          'Amount of coverage': '50000',
        },
      }),
    }),
    ...numbered(secondHealth, usHealthRoute),
    // Asthma and diabetes have follow-up questions.
    ...onlyAfter(['Q7_health_02', 'yes'], numbered(secondHealth, usHealthRoute, 8, 12)),
    ...onlyAfter(['Q13_health_02', 'yes'], {
      ...numbered(secondHealth, usHealthRoute, 14, 20),
      Q15_health_02: asked(secondHealth, 15, { tick: 'Pills' }),
      Q16_health_02: asked(secondHealth, 16, { tick: 'Below 8%' }),
    }),
  },
  usAccident: {
    InfoReplacement: asked(accidentReplacement, 'REPLACEMENT', { press: 'no' }),
    ...onlyAfter(['InfoReplacement', 'yes'], {
      InfoPolicy: asked(accidentReplacement, 'POLICY', {
        type: { 'Insurance company': 'Old Mutual Aid' },
      }),
    }),
  },
  renters: {
    'share-residence-screen': asked(renter, 1),
    ...onlyAfter(['share-residence-screen', 'My partner'], {
      'select-partner': { asks: 'us:renter_insurance:partner:p:title', press: 'no' },
    }),
    ...onlyAfter(['select-partner', 'yes'], {
      'select-insured-screen': { asks: 'renters:select_insurers:title' },
    }),
  },
  /** After the price. */
  rentersLandlord: {
    landlord: { asks: 'us:renter_insurance:landlord:p:title', press: 'no' },
  },
} as const satisfies Record<string, Record<string, Page>>;
