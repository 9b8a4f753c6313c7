import { saveQuote } from './saveQuote';
import { server } from '@/services/http/fakeServer';
import type { PolicyInsurer } from '@/domain/people';
import type { ProductPlanLine } from '@/domain/pricing';
import { answerBlock } from '@/domain/quoteBodies/persons';

// Still the 1st in Vancouver.
beforeAll(() => jest.useFakeTimers({ now: new Date('2031-05-02T05:00:00Z') }));
afterAll(() => jest.useRealTimers());
const effective_date = '2031-05-01';

const line = (code: string, coverage: number, enabled = true): ProductPlanLine => ({
  code,
  name: code,
  price: 10,
  tax: 0,
  coverage,
  enabled,
});
const insurer = (id: number, ...pricing: ProductPlanLine[]): PolicyInsurer => ({
  id,
  birthday: '1985-04-12',
  firstName: 'Marie',
  lastName: 'Roy',
  province: 'ON',
  isIgnoreCampaignPeriod: false,
  isHealthCheckPassed: true,
  pricing,
});
const marie = insurer(0, line('IA_LIFE', 50000), line('TEACHERS_LIFE', 9), line('IA_CI', 1, false));

const health = answerBlock('OCCIDENTAL-HEALTH-1', ['q1a1'], {
  friendly_id: 'health_1',
  version: 1,
});
const school = (friendly_id: string, code: string) => [
  { friendly_id, code, data: { language: 'en', answers: ['q1a1'] } },
];
const application = {
  insurer: marie,
  questionnaires: [health],
  applicationNumber: 12,
  transactionId: 'mib',
  planCode: 'TERM_LIFE_US_10',
};
const cash = insurer(5, line('HOSPITAL_CASH_1', 100));
const children = [insurer(3, line('MSHCA_KID_1', 1)), insurer(4, line('MSHCA_KID_1', 1))];

test.each<[string, () => Promise<unknown>, string, object]>([
  [
    'group life with health questions, but not the term life beside it',
    () =>
      saveQuote('life', {
        insurers: [marie],
        coverage: 75000,
        isHealthQuesionsRequired: true,
        answers: ['q1a2'],
      }),
    'POST /policies/life/ia/quote/',
    {
      effective_date,
      insured_persons: [
        {
          traveller_id: null,
          plans: [{ plan_code: 'IA_LIFE', coverage: 75000 }],
          questionnaires: [
            {
              code: 'IAHQ',
              data: { provider: 'IA', language: 'en', version: '1', answers: ['q1a2'] },
            },
          ],
        },
      ],
    },
  ],
  [
    'offers taken with it, each with its own amount',
    () => saveQuote('lifeUpsell', { insurers: [marie], isHealthQuesionsRequired: false }, 8),
    'PUT /policies/life/ia/update/8',
    {
      effective_date,
      insured_persons: [
        {
          traveller_id: null,
          plans: [
            { plan_code: 'IA_LIFE', coverage: 50000 },
            { plan_code: 'TEACHERS_LIFE', coverage: 9 },
          ],
        },
      ],
    },
  ],
  [
    'Canadian term life, where the holder is 0',
    () =>
      saveQuote('canadianTermLife', {
        insurer: marie,
        planCode: 'TERM_LIFE_CA_10',
        coverage: 250000,
        questionnaire: health,
      }),
    'POST /policies/life/teachers-life/quote',
    {
      effective_date,
      insured_persons: [
        {
          traveller_id: 0,
          plans: [{ plan_code: 'TERM_LIFE_CA_10', coverage: 250000 }],
          questionnaires: [health],
        },
      ],
    },
  ],
  [
    'US term life',
    () => saveQuote('americanTermLife', { ...application, coverage: 100000 }),
    'POST /policies/life/occidental-life/quote',
    {
      application_number: 12,
      mib_rx_transaction_id: 'mib',
      insured_persons: [
        {
          traveller_id: null,
          plans: [{ plan_code: 'TERM_LIFE_US_10', price_modifiers: { coverage: 100000 } }],
          questionnaires: [health],
        },
      ],
    },
  ],
  [
    'US term life with critical illness added',
    () =>
      saveQuote(
        'americanTermLife',
        { ...application, transactionId: null, coverage: 1000, criticalIllness: 500 },
        8,
      ),
    'PUT /policies/life/occidental-life/update/8',
    {
      application_number: 12,
      mib_rx_transaction_id: null,
      insured_persons: [
        {
          traveller_id: null,
          plans: [
            {
              plan_code: 'TERM_LIFE_US_10',
              price_modifiers: { coverage: 1000, ci_coverage: 500 },
            },
          ],
          questionnaires: [health],
        },
      ],
    },
  ],
  [
    'a family’s children',
    () => saveQuote('kids', { insurers: children, isFamily: true, answers: ['q1a1'] }),
    'POST /policies/life/kids/quote/',
    {
      effective_date,
      auto_renew: false,
      price_group: 'FAMILY',
      insured_persons: [
        { traveller_id: 3, plans: [{ plan_code: 'MSHCA_KID_1' }] },
        { traveller_id: 4, plans: [{ plan_code: 'MSHCA_KID_1' }] },
      ],
      questionnaires: school('school_family', 'MSH-KCAF-S1'),
    },
  ],
  [
    'one child',
    () => saveQuote('kids', { insurers: children.slice(1), isFamily: false, answers: ['q1a1'] }, 8),
    'PUT /policies/life/kids/update/8',
    {
      effective_date,
      auto_renew: false,
      insured_persons: [{ traveller_id: 4, plans: [{ plan_code: 'MSHCA_KID_1' }] }],
      questionnaires: school('school', 'MSH-KCA-S1'),
    },
  ],
  [
    'hospital cash beside income protection',
    () =>
      saveQuote(
        'hospitalCash',
        { insurers: [insurer(5, line('INCOME_PROTECTION_1', 375), line('HOSPITAL_CASH_1', 100))] },
        8,
      ),
    'PUT /policies/life/hospital-cash-ca/update/8',
    {
      effective_date,
      insured_persons: [
        { traveller_id: 5, plans: [{ plan_code: 'HOSPITAL_CASH_1', coverage: 100 }] },
      ],
    },
  ],
  [
    'income protection',
    () => saveQuote('incomeProtection', { insurers: [marie], answers: ['q2a1'] }),
    'POST /policies/life/income-protection-ca/quote/',
    {
      effective_date,
      insured_persons: [
        {
          traveller_id: null,
          plans: [{ plan_code: 'INCOME_PROTECTION_1', coverage: 375 }],
          questionnaires: [
            {
              code: 'INCOME-PROTECTION-1',
              data: { provider: 'AIG_CANADA', language: 'en', version: 1, answers: ['q2a1'] },
            },
          ],
        },
      ],
    },
  ],
  [
    'US accident insurance',
    () => saveQuote('americanAccident', { insurers: [marie], questionnaires: [health] }),
    'POST /policies/life/add-us/quote/',
    {
      effective_date,
      insured_persons: [
        { traveller_id: null, plans: [{ plan_code: 'AIG_US_ADD' }], questionnaires: [health] },
      ],
    },
  ],
  [
    'pandemic cover for a family',
    () =>
      saveQuote('pandemic', {
        travellers: [marie],
        startDate: '2031-05-03',
        familyPlan: true,
        questionnaires: [health],
      }),
    'POST /policies/travel/msh/quote/',
    {
      effective_date: '2031-05-03',
      price_group: 'FAMILY',
      pricing_type: 'FAMILY',
      auto_renew: true,
      insured_persons: [
        { traveller_id: null, plans: [{ plan_code: 'IA_LIFE' }, { plan_code: 'TEACHERS_LIFE' }] },
      ],
      questionnaires: [health],
    },
  ],
])('%s', async (_, save, request, body) => {
  server.mockReturnValueOnce({ body: { id: 8, reference_number: 'R8', insured_persons: [] } });
  expect(await save()).toMatchObject({ id: 8 });
  const sent = server.mock.lastCall?.[0];
  expect(`${sent?.method} ${sent?.url?.split('?')[0]}`).toBe(request);
  expect(sent?.body).toEqual(body);
});

test.each([
  ['says nothing more', { status: 204 }, {}],
  ['has only a new tax', { body: { reference_number: null, tax_amount: 5 } }, { tax_amount: 5 }],
])('what an update that %s leaves out is as it was sent', async (_, reply, told) => {
  const lasting = { id: 8, reference_number: 'R8', description: 'COVID-19' };
  const person = { id: 80, traveller_id: null };
  const insured_persons = [{ ...person, plans: [{ id: 800, plan_code: 'MSHCA_PAN_1' }] }];
  const body = { ...lasting, insured_persons, tax_amount: 3, effective_date: '2031-05-03' };
  server.mockReturnValueOnce({ body }).mockReturnValueOnce(reply);
  const save = (startDate: string, id?: number) =>
    saveQuote('pandemic', { travellers: [], startDate, familyPlan: false, questionnaires: [] }, id);
  await save('2031-05-03');
  expect(await save('2031-05-09', 8)).toEqual({
    ...lasting,
    insured_persons: [{ ...person, plans: [] }],
    effective_date: '2031-05-09',
    ...told,
  });
});

test.each([
  ['hospitalCash', { id: 9 }],
  ['incomeProtection', undefined],
] as const)('a new quote without a reference, for %s', async (product, expected) => {
  server.mockReturnValueOnce({ body: { id: 9 } });
  expect(await saveQuote(product, { insurers: [cash], answers: [] })).toEqual(expected);
});
