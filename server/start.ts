import { createAgency } from './agency';
import { addCustomer, homeOf, login, type CustomerProfile } from './customers';
import { addSamplePolicy } from './samplePolicies';

const family: CustomerProfile['family'] = [
  { first_name: 'Paul', age: 40, relationship: 'SPOUSE' },
  { first_name: 'Zoé', age: 8, relationship: 'CHILD' },
];

// A spouse can be insured only at the customer's address.
const canadianFamily = family.map((member) => ({ ...homeOf({}), ...member }));

/** The accounts to try the app with. Each has a family and a card; those named after a country also have policies that can't be bought in the app. */
export const trialAccounts = {
  Canada: {
    user: { email: login.email },
    family: [...canadianFamily, { first_name: 'Ana', last_name: 'Lima', age: 66, residence: 'BR' }],
  },
  'Canada, guaranteed life offer': {
    user: { email: 'lea@velko.example', first_name: 'Léa' },
    family: canadianFamily,
    isInCampaign: true,
  },
  USA: { country: 'US', user: { email: 'sam@velko.example', first_name: 'Sam' }, family },
} satisfies Record<string, CustomerProfile>;

/** The agency server as a program of its own. */
export const startAgency = async (port: number, web?: string) => {
  const agency = await createAgency({ web });
  const canadian = addCustomer(agency.accounts, trialAccounts.Canada);
  addSamplePolicy(canadian, 'topUp');
  addSamplePolicy(canadian, 'singleTrip', -30);
  addSamplePolicy(addCustomer(agency.accounts, trialAccounts.USA), 'pet');
  addCustomer(agency.accounts, trialAccounts['Canada, guaranteed life offer']);
  await agency.listen({ port, host: '0.0.0.0' });
  return agency;
};
