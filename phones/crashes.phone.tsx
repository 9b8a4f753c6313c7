import { openApp } from './support/app';
import { isClosed } from './support/modals';
import { storage } from '@/platform/storage';
import type { RootState } from '@/state/store';

// Home stands for any screen that can't render a damaged cache, which no load at start replaces.
jest.mock('@/presentation/screens/home/Products/Notifications', () => ({
  Notifications: () => {
    const { useAppSelector } = require('@/state/hooks') as typeof import('@/state/hooks');
    if (useAppSelector((state: RootState) => 'damaged' in state.policies)) throw new Error();
    return null;
  },
}));
jest.mock('../journeys/support/customer', () => {
  const actual = jest.requireActual('../journeys/support/customer');
  return {
    ...actual,
    savedStateOf: (...setting: unknown[]) => ({
      ...actual.savedStateOf(...setting),
      policies: { damaged: true },
    }),
  };
});
jest.mock('@/presentation/screens/home/Rewards', () => ({
  RewardsScreen: () => {
    throw new Error();
  },
}));

test('A crash shows a way on, and the second failed start drops the caches but not the sign-in', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const { press, see, find, say } = await openApp();
  await press('p:try_again');
  await press('p:try_again');
  await find('button', new RegExp(say('rewards:title')));
  expect(storage.read('primary')).not.toContain('damaged');

  await press('rewards:title');
  await see('error:modal:p:title');
  await press('button:close');
  await isClosed();
});
