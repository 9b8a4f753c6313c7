import { render } from '@testing-library/react-native';
import { createAgency } from '../../server/agency';
import { addCustomer, homeOf, type CustomerProfile } from '../../server/customers';
import { signIn } from '../../server/accounts';
import { actionsIn } from './actions';
import { storage } from '@/platform/storage';
import { server } from '@/services/http/fakeServer';

type Options = CustomerProfile & { signedIn?: boolean };

/**
 * Renders the whole app against an agency server of its own, for a customer who is signed in unless told otherwise.
 * The store and the start-up run when their modules load, so a test file can open the app only once.
 */
export const openApp = async ({ signedIn = true, ...profile }: Options = {}) => {
  const agency = await createAgency();
  const account = addCustomer(agency.accounts, profile);
  server.mockImplementation(async ({ method, url = '', authorization, body }) => {
    const reply = await agency.inject({
      method: method as 'GET',
      url: `/api/${url.replace(/^\//, '')}`,
      headers: authorization ? { authorization: String(authorization) } : {},
      payload: body as object,
    });
    return { status: reply.statusCode, body: reply.body };
  });

  const home = homeOf(profile);
  const locale = `en-${home.country}` as const;
  storage.write(
    'primary',
    JSON.stringify({
      settings: { countryResidence: home.country, showModalEnablePush: false },
      internationalization: { languages: { activeLanguage: locale } },
      ...(signedIn && { userAppInfo: { token: signIn(account) }, user: home }),
    }),
  );
  const { AppRoot } = require('@/presentation/AppRoot') as typeof import('@/presentation/AppRoot');
  render(<AppRoot />);
  return { agency, account, ...actionsIn(locale, account) };
};
