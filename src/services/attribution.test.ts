import { Platform } from 'react-native';
import { watchInstallReports } from './attribution';
import { server } from './http/fakeServer';
import { attribution } from '@/platform/attribution';
import type { Attribution } from '@/platform/attribution/types';

test.each([
  ['ios', {}],
  ['android', { android_id: 'device-1' }],
] as const)('the agency hears where an installation on %s came from', async (system, device) => {
  jest.replaceProperty(Platform, 'OS', system);
  server.mockClear();
  watchInstallReports();
  const [, report] = jest.mocked<Attribution['start']>(attribution.start).mock.lastCall!;
  const data = { campaign: 'spring' };
  await report({ installationId: 'flyer-1', data });
  expect(server.mock.lastCall?.[0]).toMatchObject({
    method: 'PUT',
    body: { attribution_data: { ...device, appsflyer_data: data, appsflyer_uid: 'flyer-1' } },
  });
});
