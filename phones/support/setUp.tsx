import { Dimensions, LogBox, Platform } from 'react-native';
import type * as SafeArea from 'react-native-safe-area-context';
import { insetsOf, windowSizes } from '../../journeys/support/devices';

// The stock mock unmounts a modal at once; iOS keeps it mounted until it has slid away.
jest.unmock('react-native/Libraries/Modal/Modal');
jest.mock('react-native/Libraries/Modal/RCTModalHostViewNativeComponent', () => {
  const { slidingIn } = require('./modals') as typeof import('./modals');
  const { default: HostView } = jest.requireActual(
    'react-native/Libraries/Modal/RCTModalHostViewNativeComponent',
  );
  return { __esModule: true, default: slidingIn(HostView) };
});

const size = { ...windowSizes.regular, scale: 3, fontScale: 1 };
Dimensions.set({ window: size, screen: size });

const mockMetrics = {
  frame: { x: 0, y: 0, ...windowSizes.regular },
  insets: insetsOf[Platform.OS === 'ios' ? 'ios' : 'android'],
};

// The provider renders nothing until the native side has reported the insets.
jest.mock('react-native-safe-area-context', () => {
  const actual = jest.requireActual<typeof SafeArea>('react-native-safe-area-context');
  return {
    ...actual,
    SafeAreaProvider: (props: object) => (
      <actual.SafeAreaProvider initialMetrics={mockMetrics} {...props} />
    ),
  };
});

// The first render compiles the whole app.
jest.setTimeout(240_000);

// What the app hides from LogBox stays out of the test output too.
const { warn } = console;
jest.spyOn(LogBox, 'ignoreLogs').mockImplementation((ignored) => {
  jest.spyOn(console, 'warn').mockImplementation((message, ...rest) => {
    if (!ignored.some((text) => String(message).match(text))) warn(message, ...rest);
  });
});
