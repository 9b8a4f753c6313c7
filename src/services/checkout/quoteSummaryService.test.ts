import { QuoteSummaryService } from './quoteSummaryService';
import { server } from '@/services/http/fakeServer';

const read = (body: object) => {
  server.mockReturnValueOnce({ body });
  return QuoteSummaryService.retreive(1);
};

test('In a paid cart, a null list is an absent one and null entries are dropped', async () => {
  const policies = [{ policy_id: 1, insured_names: null }, null];
  expect(await read({ policies, recurring_payment_info: null })).toEqual({
    payment_sucessfull: true,
    policies: [{ policy_id: 1 }],
  });
});

test('An unpaid cart keeps only the nulls that mean something', async () => {
  const questionnaires = [{ traveller_id: null, meta: { people: [null, 3], plan: null } }];
  const summary = await read({
    policies: [{ policy_id: 1, auto_renew: { status: null } }],
    pricing_details: { total: null, custom_fields: null, policies: [{ product_groups: null }] },
    questionnaires,
  });
  expect(summary).toMatchObject({
    policies: [{ autoRenew: { status: undefined } }],
    pricingDetails: { total: null, customField: [], policies: [{ productGroup: undefined }] },
    questionnaires,
  });
});
