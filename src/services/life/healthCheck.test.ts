import { checkHealthCA, checkHealthUS, priceWithoutHealthCheck } from './healthCheck';
import { authorizeRecordsCheck, processedMibRxResultsWithFail } from './medicalRecords';
import { loadUSQuestionnaires } from './usQuestionnaires';
import type { FlowType } from '@/domain/flowTypes';
import type { ProviderQuestionnaire } from '@/domain/questionnaires';
import { server } from '@/services/http/fakeServer';
import { resetQuote } from '@/state/flowClosed';
import {
  addInsurerToPolicy,
  updateFlowType,
  updateInsuredPersonHealthCheckPassed,
  updateInsuredPersonIsIgnoreCampaignPeriod,
} from '@/state/slices/newPolicy';
import {
  updateCampaignPeriod,
  updateLifeQuestionanaries,
  updateUserHealthAnswers,
} from '@/state/slices/questionnaire';
import { updateCountryResidence } from '@/state/slices/settings';
import { closeToastStatus } from '@/state/slices/ui';
import { store } from '@/state/store';

type Replies = Record<string, Awaited<ReturnType<typeof server>>>;

/** Answers each request with the first entry whose key is part of its path. */
const reply = (replies: Replies) =>
  server.mockImplementation(
    ({ url = '' }) => Object.entries(replies).find(([path]) => url.includes(path))?.[1] ?? 'none',
  );
const prices = (...codes: string[]) => [
  {
    personId: null,
    pricing: codes.map((planCode) => ({ planCode, price: 9, coverageLimits: [{ limit: 50_000 }] })),
  },
];
const life = () => store.getState().newPolicy.life;
const hasToast = () => store.getState().ui.toastActive;
const sentTo = (path: string) =>
  server.mock.calls.flatMap(([{ url, body }]) => (url?.includes(path) ? [body] : []));

const start = (flowType: FlowType, id = 0) => {
  resetQuote();
  store.dispatch(updateFlowType(flowType));
  const person = { firstName: 'Ada', lastName: 'Roy', birthday: '1980-01-01', province: 'ON' };
  store.dispatch(addInsurerToPolicy({ ...person, id, isSpouse: id !== 0 }));
};

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(closeToastStatus());
});

describe('in the USA', () => {
  const weighing = (weight: number) => {
    const limits = { 'provider.min_weight': 110, 'provider.max_weight': 250 };
    return { body: { persons: [{ tags: { ...limits, 'person.health_info.weight': weight } }] } };
  };
  const healthy = {
    'health-info': { body: { bmi: 22 } },
    tags: weighing(150),
    pricing: {
      body: {
        applicationNumber: 7,
        pricing: prices('TERM_LIFE_US_30', 'TERM_LIFE_US_10', 'TERM_LIFE_US_20'),
      },
    },
  };
  beforeEach(() => start('life-insurance-usa'));

  test.each<[string, Replies, string | undefined]>([
    ['the lowest weight', { tags: weighing(110) }, 'passed'],
    ['the highest weight', { tags: weighing(250) }, 'passed'],
    ['a pound more', { tags: weighing(251) }, 'failed'],
    ['a reply without persons', { tags: { body: {} } }, 'failed'],
    ['health information that was not saved', { 'health-info': { status: 500 } }, undefined],
    ['no reply with the limits', { tags: 'none' }, undefined],
    ['an empty reply in their place', { tags: { status: 204 } }, undefined],
    ['an estimate without prices', { pricing: { body: { pricing: [] } } }, undefined],
  ])('the weight check with %s', async (_, replies, result) => {
    reply({ ...healthy, ...replies });
    expect(await checkHealthUS()).toBe(result);
    expect(hasToast()).toBe(result === undefined);
    expect(Object.keys(life().priceEstimate)).toEqual(
      result === 'passed' ? ['TERM_LIFE_US_10', 'TERM_LIFE_US_20', 'TERM_LIFE_US_30'] : [],
    );
  });

  const healthQuestions = (lastOne: object) => {
    const questions = Array.from({ length: 31 }, (_, place) => ({
      code: `OCCIDENTAL-HEALTH-2-Q${place + 1}`,
      headerContent: { en: 'Have you?' },
      answers: [{}, {}],
      ...(place === 30 && lastOne),
    }));
    return { body: { questions } };
  };
  test.each<[string, Replies[string], boolean]>([
    ['only the signature is missing', healthQuestions({}), true],
    ['the health questions are missing', 'none', false],
    ['the last of them is', healthQuestions({ code: 'OTHER' }), false],
    ['it has no answers', healthQuestions({ answers: null }), false],
    [
      'it has only a text',
      healthQuestions({ headerContent: null, content: { en: 'Have you?' } }),
      true,
    ],
    ['it has neither heading nor text', healthQuestions({ headerContent: null }), false],
  ])('whether the application can begin when %s', async (_, health_2, begins) => {
    reply({ health_2, signature_1: { body: { questions: [] } } });
    expect(await loadUSQuestionnaires(['health2'], ['signature1'])).toBe(begins);
    expect(hasToast()).toBe(!begins);
  });

  test('the records check is authorized until one request succeeds, with the personal answers only', async () => {
    store.dispatch(updateUserHealthAnswers({ health1: ['q1a1'], info: ['q9a0:123456789'] }));
    reply({});
    await authorizeRecordsCheck();
    reply({ authorization: { body: { transaction_id: 'T1' } } });
    await processedMibRxResultsWithFail({ decline: jest.fn() });
    await authorizeRecordsCheck();
    const questionnaires = [{ friendly_id: 'info', data: { answers: ['q9a0:123456789'] } }];
    const body = { insured_persons: [{ traveller_id: null, questionnaires }] };
    expect(sentTo('authorization')).toMatchObject([body, body]);
    expect(sentTo('results')).toMatchObject([{ transaction_id: 'T1' }]);
    expect(life().mibRXtransactionId).toBe('T1');
  });

  const numberQuestion = { code: 'OCCIDENTAL-INFO-SSN', answers: [{ code: 'q9a0' }] };
  const answer = (...info: string[]) => {
    const questionnaire = { questions: [numberQuestion] } as ProviderQuestionnaire;
    store.dispatch(updateLifeQuestionanaries({ info: questionnaire }));
    store.dispatch(updateUserHealthAnswers({ info }));
  };

  const second = { body: { transaction_id: 'T2' } };
  const refused = { status: 400 };
  const given = ['q1a0:Nurse', 'q9a0:123456789'];
  const otherWork = ['q1a0:Pilot', 'q9a0:123456789'];
  const otherNumber = ['q1a0:Nurse', 'q9a0:123456780'];
  test.each<[string, number, string[], Replies[string], number[], string | null]>([
    ['nothing new', 7, given, second, [7], 'T1'],
    ['a new application', 8, given, second, [7, 8], 'T2'],
    ['a corrected number', 7, otherNumber, second, [7, 7], 'T2'],
    ['a corrected number whose check is refused', 7, otherNumber, refused, [7, 7, 7], null],
    ['another correction whose check is refused', 7, otherWork, refused, [7, 7, 7], 'T1'],
    ['a new application whose check is refused', 8, given, refused, [7, 8, 8], null],
  ])(
    'going back to height and weight gives %s',
    async (_, applicationNumber, answers, authorization, authorized, transaction_id) => {
      answer(...given);
      reply({ ...healthy, authorization: { body: { transaction_id: 'T1' } } });
      await checkHealthUS();
      await authorizeRecordsCheck();
      answer(...answers);
      reply({
        ...healthy,
        pricing: { body: { ...healthy.pricing.body, applicationNumber } },
        authorization,
      });
      await checkHealthUS();
      await authorizeRecordsCheck();
      await processedMibRxResultsWithFail({ decline: jest.fn() });
      expect(sentTo('authorization')).toMatchObject(
        authorized.map((application_number) => ({ application_number })),
      );
      expect(sentTo('results')).toEqual([
        { application_number: applicationNumber, transaction_id },
      ]);
    },
  );

  test.each<[string, () => unknown, string | null]>([
    ['the next flow', () => start('life-insurance-usa'), null],
    [
      'a corrected number',
      () => {
        answer(...otherNumber);
        return authorizeRecordsCheck();
      },
      'T2',
    ],
  ])('a late authorization doesn’t stand for %s', async (_, happens, kept) => {
    reply({ authorization: { body: { transaction_id: 'T2' } } });
    let arrive = () => {};
    server.mockReturnValueOnce(
      new Promise((resolve) => {
        arrive = () => resolve({ body: { transaction_id: 'T1' } });
      }),
    );
    const late = authorizeRecordsCheck();
    await happens();
    arrive();
    await late;
    expect(life().mibRXtransactionId).toBe(kept);
  });

  test.each<[Replies[string], boolean]>([
    [{ body: { is_approved: false, is_completed: true } }, true],
    [{ body: { is_approved: false, is_completed: false } }, false],
    [{ body: { is_approved: true, is_completed: true } }, false],
    [{ body: { is_completed: true } }, false],
    ['none', false],
  ])('the records result %j declines: %s', async (results, declines) => {
    reply({ results });
    const decline = jest.fn();
    expect(await processedMibRxResultsWithFail({ decline })).toBe(declines);
    expect(decline.mock.calls).toEqual(declines ? [['BindingStop']] : []);
  });
});

describe('in Canada', () => {
  const withIndex = (bmi: number | null, replies: Replies = {}) =>
    reply({
      'health-info': { body: { bmi } },
      'ia/pricing': { body: prices('IA_LIFE') },
      'teachers-life': { body: prices('TERM_LIFE_CA_10') },
      ...replies,
    });
  beforeEach(() => {
    store.dispatch(updateCountryResidence('CA'));
    store.dispatch(updateCampaignPeriod(true));
  });

  test.each<[FlowType, number | null, string[], string | undefined]>([
    ['group-life-insurance', 18, ['q1a3', 'q2a5'], 'passed'],
    ['group-life-insurance', 33, [], 'passed'],
    ['group-life-insurance', 17.9, [], 'failed'],
    ['critical-illness-insurance', 33.1, [], 'failed'],
    ['group-life-insurance', 22, ['q1a3', 'q3a1'], 'failed'],
    ['group-life-insurance', null, [], undefined],
    ['term-life-insurance', 35, [], 'passed'],
    ['term-life-insurance', 35.1, [], 'failed'],
  ])('%s with an index of %s and %j: %s', async (flowType, bmi, answers, result) => {
    start(flowType);
    store.dispatch(updateUserHealthAnswers(answers));
    withIndex(bmi);
    expect(await checkHealthCA()).toBe(result);
  });

  test('coming back from the term questions neither declines nor sends their answers to the accident insurer', async () => {
    start('term-life-insurance');
    store.dispatch(updateUserHealthAnswers(['q1a5']));
    withIndex(22);
    expect(await checkHealthCA()).toBe('passed');
    expect(JSON.stringify(sentTo('ia/pricing'))).not.toContain('q1a5');
  });

  test('a campaign’s guaranteed amount has its own price, also for who passed the check before', async () => {
    const linesAfter = async (bmi: number, pricing: Replies[string]) => {
      withIndex(bmi, { 'ia/pricing': pricing });
      const result = await checkHealthCA();
      store.dispatch(updateInsuredPersonHealthCheckPassed(0, result === 'passed'));
      return [result, life().insurers[0]?.pricing?.map(({ coverage, price }) => [coverage, price])];
    };
    const priced = (limit: number, price: number) => ({
      body: [
        { personId: null, pricing: [{ planCode: 'IA_LIFE', price, coverageLimits: [{ limit }] }] },
      ],
    });
    start('group-life-insurance');
    store.dispatch(updateCampaignPeriod(false));
    store.dispatch(updateInsuredPersonIsIgnoreCampaignPeriod(0, true));
    store.dispatch(updateUserHealthAnswers(['q1a3']));
    expect(await linesAfter(22, priced(100_000, 14))).toEqual(['passed', [[100_000, 14]]]);
    expect(await linesAfter(40, priced(50_000, 9))).toEqual(['failed', [[50_000, 9]]]);
    expect(sentTo('ia/pricing').map((body) => JSON.stringify(body).includes('q1a3'))).toEqual([
      true,
      false,
    ]);
  });

  test.each<[Replies[string], boolean]>([
    [{ body: [{ ...prices('IA_LIFE')[0], personId: 12 }] }, true],
    [{ body: [] }, false],
    ['none', false],
  ])('a spouse without health questions goes on only with prices: %j', async (pricing, goesOn) => {
    start('group-life-insurance', 12);
    withIndex(null, { 'ia/pricing': pricing });
    expect(await priceWithoutHealthCheck()).toBe(goesOn);
    expect(sentTo('/travellers/12/health-info')).toEqual([{ gender: '', is_smoker: false }]);
  });
});
