import { act, renderHook } from '@testing-library/react-native';
import { useHomeModals } from './useHomeModals';

test('a second modal waits until the first has gone, and a second press is forgotten', async () => {
  const { result } = renderHook(useHomeModals);
  const openLink = jest.fn(() => 'quoteSummary' as const);
  await act(async () => result.current.inTurn(() => 'productFlow'));
  await act(async () => result.current.inTurn(openLink));
  await act(async () => result.current.unlessBusy(() => 'rewards'));
  expect(result.current.open?.name).toBe('productFlow');
  expect(openLink).not.toHaveBeenCalled();

  await act(async () => result.current.open?.close());
  expect(openLink).not.toHaveBeenCalled();
  expect(result.current.open).toBeUndefined();
  await act(async () => result.current.onDismiss());
  expect(result.current.open?.name).toBe('quoteSummary');

  await act(async () => result.current.open?.close());
  await act(async () => result.current.onDismiss());
  expect(result.current.open).toBeUndefined();
});
