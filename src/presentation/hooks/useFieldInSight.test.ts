import { renderHook } from '@testing-library/react-native';
import { Keyboard, TextInput, type KeyboardEvent, type ScrollView, type View } from 'react-native';
import { useFieldInSight } from './useFieldInSight';

/** The page is seen from 100 points down; the keyboard begins at 500, and the button above it at 435. */
test.each([
  ['A field near the top', 20, 46, 335, 0],
  ['A field that the keyboard would cover', 600, 46, 335, 336],
  ['A field that a note above the button would cover', 600, 46, 300, 346],
  ['A field higher than the page', 600, 900, 335, 600],
])('%s comes into sight', (_, top, height, viewHeight, y) => {
  const addListener = jest.spyOn(Keyboard, 'addListener');
  const scrollTo = jest.fn();
  const scroll = {
    getNativeScrollRef: () => ({
      measureInWindow: (measured: (...frame: number[]) => void) =>
        measured(0, 100, 390, viewHeight),
    }),
    scrollTo,
  } as unknown as ScrollView;
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({
    measureLayout: (_page: unknown, measured: (...frame: number[]) => void) =>
      measured(0, top, 300, height),
  } as unknown as ReturnType<typeof TextInput.State.currentlyFocusedInput>);

  const { result } = renderHook(() => useFieldInSight({ current: scroll }, 90));
  result.current.current = {} as View;
  addListener.mock.lastCall?.[1]({ endCoordinates: { screenY: 500 } } as KeyboardEvent);
  expect(scrollTo).toHaveBeenCalledWith({ y });
});
