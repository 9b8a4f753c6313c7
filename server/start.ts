import { createAgency } from './agency';
import { openAccount } from './accounts';

/** The agency server as a program of its own, with an account to try it with. */
export const tryingAccount = { email: 'marie@velko.example', password: 'velko-2027' };

export const startAgency = async (port: number, web?: string) => {
  const agency = await createAgency({ web });
  openAccount(agency.accounts, tryingAccount.email, tryingAccount.password, {
    first_name: 'Marie',
    last_name: 'Tremblay',
    address: '123 Main Street',
    city: 'Toronto',
    province: 'ON',
    country: 'CA',
    postal: 'M5V 2T6',
    birthday: '1985-04-12',
    mobile: '4165550123',
  });
  await agency.listen({ port, host: '0.0.0.0' });
  return agency;
};
