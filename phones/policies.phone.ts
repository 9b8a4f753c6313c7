import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { openApp } from './support/app';
import { finishSliding, isClosed, presented } from './support/modals';
import { inDays } from '../journeys/support/texts';
import { listOf } from '../server/accounts';
import { addSamplePolicy } from '../server/samplePolicies';
import { alert } from '@/platform/alert/fake';
import { chat } from '@/platform/chat/fake';
import { links } from '@/platform/links/fake';

test('A policy’s document, card, cancellation and claim contacts; the emergency number, the chat and the help centre', async () => {
  const { account, press, see, pause, say, openTab, goOn, pickDay, tick } = await openApp({
    cards: ['4242', '4444'],
  });
  const trip = addSamplePolicy(account, 'singleTrip');
  const life = addSamplePolicy(account, 'life');
  // The agency sends null for what the insurer hasn't told yet.
  Object.assign(trip, { reference_number: null });
  Object.assign(life.insured_persons[0]!.plans[0]!, { coverage_limits: [{ limit: null }] });

  await openTab('bottomtab:p:my_policies');
  await press(new RegExp(life.reference_number));
  expect(screen.queryByText('$0')).toBeNull();
  await press('policy:button:view_pdf');
  await screen.findByText(/\.pdf$/);
  await press('button:close');
  await press('ca:my_policies:life:button:update_payment_info');
  await press(/4444/);
  await waitFor(() => expect(life.card?.last4).toBe('4444'));
  await press('policy:link:cancel_policy');
  await goOn();
  await pickDay(inDays(2));
  await goOn();
  await tick('cancel_life_reason:p:text_1');
  await press('cancel_reason:button:submit_request');
  await press('button:finish');
  await isClosed();
  expect(listOf(account, 'requests')).toMatchObject([
    { policy_id: life.id, effective: inDays(2).format('YYYY-MM-DD') },
  ]);

  await press(/Single Trip Medical/);
  expect(screen.queryByText(/^#/)).toBeNull();
  await press('policy:link:cancel_policy');
  await press('button:continue');
  await press('button:go_back');
  await see('cancel_policy:p:title');
  await press('button:close');
  await isClosed();

  await press(/Single Trip Medical/);
  await press('ca:my_policies:cancer_add:button:start_claim');
  if (Platform.OS === 'ios') {
    await pause(500);
    expect(presented().length).toBe(0);
    await finishSliding();
  }
  await see('report_claim:p:sub_title');
  await press('button:close');
  await isClosed();

  await press('help_and_claims:button:911');
  await press(/Police/);
  expect(links.dial).toHaveBeenCalledWith('911', expect.anything());
  links.dial.mockResolvedValueOnce(false);
  await press(/Fire/);
  expect(alert.show).toHaveBeenCalledWith(
    expect.objectContaining({ title: say('link_failed:dial'), message: '911' }),
  );

  // Loaded only now, as in `openApp`.
  const { store } = require('@/state/store') as typeof import('@/state/store');
  const { updateMissedMessageCount } =
    require('@/state/slices/ui') as typeof import('@/state/slices/ui');
  await openTab('bottomtab:p:contact');
  act(() => void store.dispatch(updateMissedMessageCount(12)));
  await screen.findAllByText('12');
  await press('binding_stop:p:live_chat');
  expect(chat.open).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('12')).toBeNull();

  await press('contact:view_faq');
  // A press tells the fake web view that its page has loaded.
  fireEvent.press(await screen.findByText(/\/hc\/en-us$/));
  await see('faq:short_title');
  await press('button:close');
  await isClosed();
});
