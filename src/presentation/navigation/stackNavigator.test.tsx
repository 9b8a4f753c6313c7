import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Animated, Keyboard } from 'react-native';
import { createStackNavigator } from './stackNavigator.android';

test('on Android a new page closes the keyboard of the one below, and a replacement doesn’t slide in', () => {
  const dismissKeyboard = jest.spyOn(Keyboard, 'dismiss');
  const slide = jest.spyOn(Animated, 'timing');
  const container = createNavigationContainerRef();
  const Stack = createStackNavigator();
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        {['people', 'dates', 'plan'].map((name) => (
          <Stack.Screen key={name} name={name}>
            {() => name}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(dismissKeyboard).not.toHaveBeenCalled();

  slide.mockClear();
  act(() => container.dispatch(StackActions.push('dates')));
  expect(dismissKeyboard).toHaveBeenCalledTimes(1);
  expect(slide).toHaveBeenCalledTimes(1);

  act(() => container.dispatch(StackActions.replace('plan')));
  expect(screen.toJSON()).toMatchObject({
    children: [{ children: ['people'] }, { children: ['plan'] }],
  });
  expect(slide).toHaveBeenCalledTimes(1);
});
