import { createAgency } from './agency';
import { addCustomer, login, type CustomerProfile } from './customers';

const family: CustomerProfile['family'] = [
  { first_name: 'Paul', age: 40, relationship: 'SPOUSE' },
  { first_name: 'Zoé', age: 8, relationship: 'CHILD' },
];

/** The accounts to try the app with, by country. Each has a family and a card. */
export const trialAccounts = {
  Canada: {
    user: { email: login.email },
    family: [...family, { first_name: 'Ana', last_name: 'Lima', age: 66, residence: 'BR' }],
  },
  USA: { country: 'US', user: { email: 'sam@velko.example', first_name: 'Sam' }, family },
} satisfies Record<string, CustomerProfile>;

/** The agency server as a program of its own. */
export const startAgency = async (port: number, web?: string) => {
  const agency = await createAgency({ web });
  for (const profile of Object.values(trialAccounts)) addCustomer(agency.accounts, profile);
  await agency.listen({ port, host: '0.0.0.0' });
  return agency;
};
