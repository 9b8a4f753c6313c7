import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
// eslint-disable-next-line no-restricted-imports -- to see what is native
import { Button, Modal, Text } from 'react-native';
import { Provider } from 'react-redux';
import { FullScreenModal } from '.';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import { store } from '@/state/store';

/** Has a back action of its own, which a form over it must not run. */
const People = () => {
  const [isOpen, setOpen] = useState(false);
  useBackAction(useFlowNavigation().goBack);
  return (
    <>
      <Button title="Add" onPress={() => setOpen(true)} />
      <FullScreenModal visible={isOpen} animationType="slide" onRequestClose={() => setOpen(false)}>
        <Text>Who is it?</Text>
      </FullScreenModal>
    </>
  );
};
const Flow = createFlowStack<Record<'introduction' | 'people', undefined>>({
  introduction: () => () => null,
  people: () => People,
});

test('A form over a flow is no native modal; back closes it first, and a swipe leaves the page below alone', () => {
  jest.useFakeTimers();
  const container = createNavigationContainerRef<ParamListBase>();
  const closeFlow = jest.fn();
  render(
    <Provider store={store}>
      <NavigationContainer ref={container}>
        <FullScreenModal visible onRequestClose={closeFlow}>
          <Flow />
        </FullScreenModal>
      </NavigationContainer>
    </Provider>,
  );
  const page = () => container.getCurrentRoute()!.name;
  const form = () => screen.queryByText('Who is it?');
  const goBack = () => {
    const { onRequestClose } = screen.UNSAFE_getByType(Modal).props as {
      onRequestClose: () => void;
    };
    act(onRequestClose);
    // A press right after this one would be taken for a double tap.
    act(() => void jest.advanceTimersByTime(1000));
  };

  act(() => container.dispatch(StackActions.push('people')));
  fireEvent.press(screen.getByRole('button', { name: 'Add' }));
  expect(form()).toBeOnTheScreen();

  const { key: target } = container.getRootState()!;
  act(() =>
    container.dispatch({ ...StackActions.pop(), target, source: container.getCurrentRoute()!.key }),
  );
  expect(form()).toBeOnTheScreen();

  goBack();
  expect(form()).toBeNull();
  expect(page()).toBe('people');
  goBack();
  expect(page()).toBe('introduction');
  goBack();
  expect(closeFlow).toHaveBeenCalledTimes(1);
});

test('A modal that iOS refuses to open is closed', () => {
  jest.useFakeTimers();
  const close = jest.fn();
  render(
    <Provider store={store}>
      <FullScreenModal visible onRequestClose={close}>
        <Text>Home can’t be pressed under it.</Text>
      </FullScreenModal>
    </Provider>,
  );
  act(() => void jest.advanceTimersByTime(5000));
  expect(close).toHaveBeenCalledTimes(1);
});
