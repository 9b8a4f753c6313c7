import { AppRegistry } from 'react-native';
import { connectivity } from '@/platform/connectivity';
import '@/presentation/registerApp';

test('a message that comes while the app is closed doesn’t start it', () => {
  expect(AppRegistry.getAppKeys()).toContain('main');
  expect(connectivity.isConnected).not.toHaveBeenCalled();
});
