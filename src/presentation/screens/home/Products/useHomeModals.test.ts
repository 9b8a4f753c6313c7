import { act, renderHook } from '@testing-library/react-native';
import { useHomeModals } from './useHomeModals';
import { useDismissal } from '@/presentation/components/overlays/FullScreenModal/useDismissal';

test('a modal closes once it has opened, a second one waits until it has gone, and a second press is forgotten', async () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => {
    const modals = useHomeModals();
    return { ...modals, ...useDismissal(modals.open !== undefined) };
  });
  const openLink = jest.fn(() => 'quoteSummary' as const);
  await act(async () => result.current.inTurn(() => 'productFlow'));
  await act(async () => result.current.inTurn(openLink));
  await act(async () => result.current.unlessBusy(() => 'rewards'));
  expect(result.current.open?.name).toBe('productFlow');
  expect(openLink).not.toHaveBeenCalled();

  await act(async () => result.current.open?.close());
  expect(openLink).not.toHaveBeenCalled();
  expect(result.current.open).toBeUndefined();
  expect(result.current.visible).toBe(true);
  await act(async () => result.current.onShow());
  expect(result.current.visible).toBe(false);
  await act(async () => result.current.onDismiss());
  expect(result.current.open?.name).toBe('quoteSummary');

  await act(async () => result.current.open?.close());
  // iOS doesn't say that this one has opened.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(result.current.visible).toBe(false);
  await act(async () => result.current.onDismiss());
  expect(result.current.open).toBeUndefined();
});
