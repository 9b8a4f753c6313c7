import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, TextInput, type TextProps } from 'react-native';
import { Provider } from 'react-redux';
import { AppText } from './AppText';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { CustomModalProvider } from '@/presentation/components/overlays/customModal';
import { FullScreenModal } from '@/presentation/components/overlays/FullScreenModal';
import { WindowHost } from '@/presentation/components/overlays/FullScreenModal/WindowHost';
import { usePopup } from '@/presentation/hooks/usePopup';
import { createStackNavigator } from '@/presentation/navigation/stackNavigator.android';
import { store } from '@/state/store';

const Opened = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <>
    <AppText role="heading">{title}</AppText>
    <AppText role="heading">Details</AppText>
    <Touchable aria-label="Close" onPress={onClose} />
  </>
);

const Home = () => {
  const navigation = useNavigation<{ navigate: (route: string) => void }>();
  const popup = usePopup();
  const [isFormOpen, setFormOpen] = useState(false);
  const openPopup = () => popup.open(<Opened title="A popup" onClose={popup.close} />);
  return (
    <>
      <AppText role="heading">Home</AppText>
      <Touchable aria-label="Open a popup" onPress={openPopup} />
      <Touchable aria-label="Open a form" onPress={() => setFormOpen(true)} />
      <Touchable aria-label="Open a page" onPress={() => navigation.navigate('page')} />
      <FullScreenModal visible={isFormOpen} onRequestClose={() => setFormOpen(false)}>
        <Opened title="A form" onClose={() => setFormOpen(false)} />
      </FullScreenModal>
    </>
  );
};

const Page = () => <Opened title="A page" onClose={useNavigation().goBack} />;

const Stack = createStackNavigator();

const open = () => {
  jest.useFakeTimers();
  jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mockClear();
  render(
    <Provider store={store}>
      <NavigationContainer>
        <CustomModalProvider>
          <Stack.Navigator>
            <Stack.Screen name="home">
              {() => (
                <WindowHost>
                  <Home />
                </WindowHost>
              )}
            </Stack.Screen>
            <Stack.Screen name="page" component={Page} />
          </Stack.Navigator>
        </CustomModalProvider>
      </NavigationContainer>
    </Provider>,
  );
};

/** The names of what has had the screen reader's focus since the last press. */
const focusedBy = (button: string) => {
  const send = jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mockClear();
  fireEvent.press(screen.getByRole('button', { name: button }));
  act(() => jest.advanceTimersByTime(1000));
  return send.mock.calls.map(([target]) => {
    const { props } = target as unknown as { props: TextProps };
    return props.accessibilityLabel ?? props.children;
  });
};

test.each(['A popup', 'A form', 'A page'])(
  '%s speaks first its heading, and closing goes back to its button',
  (title) => {
    open();
    const opener = title.replace('A', 'Open a');
    expect(focusedBy(opener)).toEqual([title]);
    expect(focusedBy('Close')).toEqual([opener]);
  },
);

test('A field that opens focused keeps the focus', () => {
  open();
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({} as never);
  expect(focusedBy('Open a form')).toEqual([]);
});
