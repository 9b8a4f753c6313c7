import { CrossSellService } from './crossSellService';
import { CustomService } from './customService';
import { InsuredSelectionService } from './insuredSelectionService';
import { PaymentService } from './paymentService';
import { PetService } from './petService';
import { PolicyService } from './policyService';
import { ProductService } from './productService';
import { QuestionnaireService } from './questionnaireService';
import { RewardsService } from './rewardsService';
import { TravellerService } from './travellerService';
import { UserService } from './userService';
import { server } from '@/services/http/fakeServer';
import type { UserProfile } from '@/domain/people';
import type { Pet } from '@/domain/pets';
import { store } from '@/state/store';

const { fullAddress, activeCoverages, eligibleProducts, ...nobody } = store.getState().user;
const marie: UserProfile = {
  ...nobody,
  id: 7,
  firstName: 'Marie',
  lastName: 'Roy',
  country: 'CA',
  language: 'fr-CA',
};
const home = {
  address: '1 Main St',
  address2: '',
  city: 'Austin',
  province: 'TX',
  postal: '78701',
  country: 'US',
  update_primary_address: false,
};
const offer = {
  travellerId: 3,
  provider: 'IA',
  planCode: 'IA_ADD',
  coverage: 100000,
  crossSell: { id: 1 },
};
const offerAtServer = {
  traveller_id: 3,
  provider: 'IA',
  plan_code: 'IA_ADD',
  coverage: 100000,
  cross_sell: { id: 1 },
};

test.each<[string, () => Promise<unknown>, string, unknown]>([
  [
    'a card with the holder’s address',
    () => PaymentService.addCreditCard('tok', { ...marie, address: '2 Rue A', postal: 'H2X 1Y4' }),
    'POST /card',
    {
      token: 'tok',
      name: 'Marie Roy',
      address_line1: '2 Rue A',
      address_city: '',
      address_state: '',
      address_zip: 'H2X 1Y4',
      address_country: 'CA',
    },
  ],
  [
    'a new cart',
    () => PaymentService.createShoppingCart([4, 2]),
    'POST /user/shopping-cart',
    { items: [{ policy_id: 4 }, { policy_id: 2 }] },
  ],
  [
    'an offer taken out of the cart',
    () => PaymentService.removeCrossSellFromShoppingCart(9, offer),
    'DELETE /user/shopping-cart/cross-sells/9',
    { cross_sells: [offerAtServer] },
  ],
  [
    'a traveller',
    () => TravellerService.register({ first_name: 'Bo', address2: null, postal: 'M5V 2 T6' }),
    'POST /travellers',
    { first_name: 'Bo', address2: '', postal: 'M5V2 T6' },
  ],
  [
    'a visitor, who has no address',
    () => TravellerService.register({ first_name: 'Ana', citizenship: 'BR' }),
    'POST /travellers',
    { first_name: 'Ana', citizenship: 'BR' },
  ],
  [
    'a customer who moved to the USA',
    () => UserService.update({ ...marie, language: 'en-CA', country: 'US' }),
    'PUT /users/profile',
    expect.objectContaining({ first_name: 'Marie', credit_balance: 0, language: 'en' }),
  ],
  [
    'only what a customer has told',
    () => UserService.update(marie),
    'PUT /users/profile',
    {
      id: 7,
      first_name: 'Marie',
      last_name: 'Roy',
      address2: '',
      country: 'CA',
      language: 'fr',
      is_phone_verified: false,
      credit_balance: 0,
      age: 0,
      is_subscribed: false,
    },
  ],
  [
    'policies',
    () => PolicyService.policies('APPROVED', false),
    'GET /policies?policy_status=APPROVED&expired=false',
    undefined,
  ],
  ['a document', () => PolicyService.policyPdf(42, 'fr'), 'GET /policies/pdf/fr/42', undefined],
  [
    'a home',
    () => PolicyService.updateMSI(8, home, [], ['q1a1'], '2040-01-01', { price_group: 'FAMILY' }),
    'PUT /policies/property/renter-msi/update/8',
    {
      effective_date: '2040-01-01',
      insured_persons: [],
      insured_property: [{ id: null, address: home }],
      questionnaires: [
        {
          code: 'MSI-RENTER-1',
          data: { provider: 'MSI', language: 'en', version: 1, answers: ['q1a1'] },
        },
      ],
      price_group: 'FAMILY',
    },
  ],
  [
    'a request from configuration',
    () => CustomService.execute({ uri: 'some/path', method: 'PUT', body: { a: 1 } }),
    'PUT some/path',
    { a: 1 },
  ],
  [
    'an id that tries to lead elsewhere',
    () => ProductService.productSettings('../user?a='),
    'GET /settings/products/..%2Fuser%3Fa%3D',
    undefined,
  ],
  [
    'an id that tries to lead upwards',
    () => ProductService.productSettings('..'),
    'GET /settings/products/%252E%252E',
    undefined,
  ],
])('%s', async (_, call, request, body) => {
  server.mockReturnValue({ body: { id: 1 } });
  await call().catch(() => undefined);
  const [sent] = server.mock.lastCall ?? [];
  expect(`${sent?.method} ${sent?.url?.replace(/[?&]device=.*/, '')}`).toEqual(request);
  expect(sent?.body).toEqual(body);
});

test.each([
  ['was lost', 'none' as const],
  ['doesn’t say who was added', { body: 'OK' }],
])('a traveller is found on the account where the reply %s', async (_, reply) => {
  const contact = { email: '', mobile: '', relationship: 'CHILD' } as const;
  const luc = { first_name: 'Luc', last_name: ' ', birthday: '2015-02-03', ...contact };
  // The server may drop a blank, and send a birthday as a date-time.
  const saved = { ...luc, id: 5, last_name: '', birthday: '2015-02-03T00:00:00Z' };
  server.mockImplementation(({ method }) => (method === 'POST' ? reply : { body: [saved] }));
  expect(await TravellerService.register(luc)).toEqual(saved);
});

test('what the reply to something new leaves out is as it was sent', async () => {
  server.mockReturnValue({ body: { id: 5 } });
  const bo = await TravellerService.register({ first_name: 'Bo', age: 0 });
  expect(bo).toMatchObject({ id: 5, first_name: 'Bo', age: undefined });
  const rex = await PetService.insert({
    name: 'Rex',
    pet: { breed: 'Beagle', birthday: '' },
  } as Pet);
  expect(rex).toMatchObject({ id: 5, name: 'Rex', pet: { breed: 'Beagle' } });
  const items = [{ policy_id: 4 }];
  expect(await PaymentService.createShoppingCart([4])).toEqual({ id: 5, items });
});

test('a pet is added once, although nothing came back at first', async () => {
  const rex: Pet = {
    name: 'Rex',
    pet: {
      species: 'DOG',
      gender: 'M',
      breed: 'Beagle',
      birthday: '2021-02-03',
      is_neutered: true,
      is_medical_service_pet: false,
    },
  };
  server.mockReturnValue('none');
  await expect(PetService.insert(rex)).rejects.toThrow('Network Error');

  const saved = { ...rex, id: 5, property_type: 'PET' };
  server.mockImplementation(({ method, body }) => ({ body: method === 'GET' ? [saved] : body }));
  const corrected = { ...saved, pet: { ...rex.pet, is_medical_service_pet: true } };
  expect(await PetService.insert({ name: 'Rex', pet: corrected.pet })).toEqual(corrected);
  expect(server.mock.lastCall?.[0].method).toBe('PUT');
});

test('a code is redeemed for the customer whose token is given', async () => {
  server.mockReturnValue({ body: { redeemed: 10 } });
  expect(await RewardsService.redeem('FRIEND', 'marie')).toEqual({ redeemed: 10 });
  expect(server.mock.lastCall?.[0].authorization).toBe('JWT marie');
});

const meta = { travellerId: 3, crossSell: { id: 1 } };
const source = {
  provider_friendly_id: 'IA',
  questionnaire_friendly_id: 'health',
  policy_id: 4,
  traveller_id: 3,
};

const untold = { last_name: '', email: '', mobile: '', birthday: '', relationship: 'OTHER' };

test.each<[string, () => Promise<unknown>, unknown, unknown]>([
  [
    'a customer',
    UserService.retrieve,
    [{ id: 7, credit_balance: 5, language: 'en', country: 'US', staff: true }],
    { id: 7, creditBalance: 5, language: 'en-US', country: 'US', hasAddress: false },
  ],
  [
    'a customer without a birthday',
    UserService.retrieve,
    [{ id: 7, birthday: null, mobile: 4165550123, credit_balance: '31.00', branch_id: null }],
    {
      id: 7,
      birthday: '',
      mobile: '4165550123',
      creditBalance: 31,
      branch_id: null,
      language: 'en',
      hasAddress: false,
    },
  ],
  ['no customer', UserService.retrieve, [], 'rejected'],
  [
    'a relative who has told little',
    TravellerService.retrive,
    [
      { id: 3, first_name: 'Luc', last_name: null, birthday: null, relationship: null },
      { id: 4, questionsIncomplete: false },
    ],
    [
      { id: 3, first_name: 'Luc', ...untold },
      { id: 4, first_name: '', ...untold },
    ],
  ],
  [
    'a pet without details',
    PetService.retrieve,
    [{ id: 4, name: null, pet: null }],
    [{ id: 4, name: '', pet: { breed: '', birthday: '' } }],
  ],
  [
    'a card that the payment service doesn’t know',
    PaymentService.retriveCreditCard,
    [{ id: 5, brand: 'Visa', last4: null }],
    [
      {
        id: 5,
        brand: 'Visa',
        last4: '****',
        stripe_obj: { exp_month: '**', exp_year: '****', tokenization_method: null },
      },
    ],
  ],
  [
    'a home without persons',
    () => InsuredSelectionService.userEligibility('MSI', 'renter'),
    { persons: null, properties: [{ is_eligible: true }] },
    { persons: [], properties: [{ is_eligible: true }] },
  ],
  [
    'neither home nor persons',
    () => InsuredSelectionService.userEligibility('MSI', 'renter'),
    {},
    { persons: [] },
  ],
  ['nobody', () => InsuredSelectionService.userEligibility('AIG_USA', 'add'), {}, 'rejected'],
  [
    'offers',
    () => CrossSellService.retrieveCrossSells(9),
    {
      available_cross_sells: [
        { friendly_id: 'A' },
        {
          options: [
            {
              insured_persons: [
                { pricing: [{ total: 4, meta: { traveller_id: 3, cross_sell: { id: 1 } } }] },
              ],
            },
          ],
        },
      ],
    },
    [
      { friendlyId: 'A', meta: {} },
      { meta: {}, options: [{ insuredPersons: [{ pricing: [{ total: 4, meta }] }] }] },
    ],
  ],
  ['no offers', () => CrossSellService.retrieveCrossSells(9), {}, []],
  [
    'nobody to make an offer to',
    () => CrossSellService.userEligibilityCrossSell('IA', 'add'),
    {},
    'rejected',
  ],
  [
    'questions, with where the answers go',
    () => QuestionnaireService.retreive(source),
    { code: 'Q', questions: [] },
    { code: 'Q', questions: [], requestSource: source },
  ],
  [
    'no questions',
    () => QuestionnaireService.retreive(source),
    { code: 'Q', questions: null },
    { code: 'Q', questions: [], requestSource: source },
  ],
  ['an empty questionnaire', () => QuestionnaireService.retreive(source), {}, 'rejected'],
  [
    'a request that configuration got wrong',
    () => CustomService.execute({ uri: '/a', method: 'constructor' }),
    {},
    'rejected',
  ],
])('%s comes back', async (_, call, body, result) => {
  server.mockReturnValue({ body });
  expect(await call().catch(() => 'rejected')).toEqual(result);
});
