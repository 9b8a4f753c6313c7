import { render, screen } from '@testing-library/react-native';
import { createAgency } from '../../server/agency';
import {
  prepareCustomer,
  savedStateOf,
  type CustomerSetting,
} from '../../journeys/support/customer';
import { actionsIn } from './actions';
import { payments } from '@/platform/payments';
import { storage } from '@/platform/storage';

/**
 * Renders the whole app against an agency server of its own, for a customer who is signed in unless told otherwise.
 * The store and the start-up run when their modules load, so a test file can open the app only once.
 */
export const openApp = async (customer: CustomerSetting = {}) => {
  const locale = customer.country === 'US' ? 'en-US' : 'en-CA';
  const agency = await createAgency();
  const { account, cartId } = await prepareCustomer(agency, locale, customer);
  storage.write('primary', JSON.stringify(savedStateOf(locale, customer)));

  // Loaded only now: these modules load the store, which reads the saved state at once.
  const { server } =
    require('@/services/http/fakeServer') as typeof import('@/services/http/fakeServer');
  server.mockImplementation(async ({ method, url = '', authorization, body }) => {
    const reply = await agency.inject({
      method: method as 'GET',
      url: `/api/${url.replace(/^\//, '')}`,
      headers: authorization ? { authorization: String(authorization) } : {},
      payload: body as object,
    });
    return { status: reply.statusCode, body: reply.body };
  });

  jest.mocked(payments.wallet).confirm.mockImplementation(async (secret) => {
    const reply = await agency.inject({ method: 'POST', url: `/api/test-payments/${secret}` });
    return reply.json().isPaid;
  });

  const { AppRoot } = require('@/presentation/AppRoot') as typeof import('@/presentation/AppRoot');
  const draw = () => void render(<AppRoot />);
  draw();
  return {
    agency,
    account,
    cartId,
    /** What Android does after it has ended the activity, but not the app's code. */
    startNewActivity: () => {
      screen.unmount();
      draw();
    },
    ...actionsIn(locale, account),
  };
};
