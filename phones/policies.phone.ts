import { act, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { openApp } from './support/app';
import { finishSliding, presented } from './support/modals';
import { addSamplePolicy } from '../server/samplePolicies';
import { alert } from '@/platform/alert/fake';
import { chat } from '@/platform/chat/fake';
import { links } from '@/platform/links/fake';

test('From a policy to its claim contacts, the emergency number and the chat', async () => {
  const { account, press, see, pause, say, openTab } = await openApp();
  addSamplePolicy(account, 'singleTrip');

  await openTab('bottomtab:p:my_policies');
  await press(/Single Trip Medical/);
  await press('policy:link:cancel_policy');
  await press('button:continue');
  await press('button:go_back');
  await see('cancel_policy:p:title');
  await press('button:close');
  if (Platform.OS === 'ios') await finishSliding();

  await press(/Single Trip Medical/);
  await press('ca:my_policies:cancer_add:button:start_claim');
  if (Platform.OS === 'ios') {
    await pause(500);
    expect(presented()).toHaveLength(0);
    await finishSliding();
  }
  await see('report_claim:p:sub_title');
  await press('button:close');
  if (Platform.OS === 'ios') await finishSliding();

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
});
