import { addEventListener, fetch, type NetInfoState } from '@react-native-community/netinfo';
import { connectivity } from './index';

jest.mock('@react-native-community/netinfo', () => ({
  configure: () => {},
  fetch: jest.fn(),
  addEventListener: jest.fn(),
}));

test.each([
  // Android's answer until it has looked.
  [{ type: 'unknown', isConnected: false }, true],
  [{ type: 'wifi', isConnected: true }, true],
  [{ type: 'none', isConnected: false }, false],
])('%j counts as connected: %s', async (state, expected) => {
  jest.mocked(fetch).mockResolvedValue(state as NetInfoState);
  expect(await connectivity.isConnected()).toBe(expected);
  const listener = jest.fn();
  connectivity.subscribe(listener);
  jest.mocked(addEventListener).mock.lastCall?.[0](state as NetInfoState);
  expect(listener).toHaveBeenCalledWith(expected);
});
