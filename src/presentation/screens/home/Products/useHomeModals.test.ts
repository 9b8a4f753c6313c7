import { act, renderHook } from '@testing-library/react-native';
import { useHomeModals } from './useHomeModals';
import { useDismissal } from '@/presentation/components/overlays/FullScreenModal/useDismissal';

test('a second modal waits until the first has gone, and a second press is forgotten', async () => {
  const { result } = renderHook(() => {
    const modals = useHomeModals();
    return { ...modals, slideAway: useDismissal(modals.open !== undefined) };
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
  await act(async () => result.current.slideAway());
  expect(result.current.open?.name).toBe('quoteSummary');

  await act(async () => result.current.open?.close());
  await act(async () => result.current.slideAway());
  expect(result.current.open).toBeUndefined();
});
