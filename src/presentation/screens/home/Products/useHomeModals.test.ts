import { act, renderHook } from '@testing-library/react-native';
import { useHomeModals } from './useHomeModals';
import { useDismissal } from '@/presentation/components/overlays/FullScreenModal/useDismissal';
import { chat } from '@/platform/chat/fake';

const renderHome = () =>
  renderHook(() => {
    const modals = useHomeModals();
    const close = () => modals.open?.close();
    return { ...modals, ...useDismissal(modals.open !== undefined, close) };
  });

test('a modal closes once it has opened, a second one waits until it has gone, and a second press is forgotten', async () => {
  jest.useFakeTimers();
  const { result } = renderHome();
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
  await act(async () => result.current.onShow());
  await act(async () => result.current.onDismiss());
  expect(result.current.open).toBeUndefined();
});

test('a modal opens once the chat has closed, and if iOS refuses it all the same, home takes the next press', async () => {
  jest.useFakeTimers();
  const { result } = renderHome();
  let closeChat = () => {};
  chat.close.mockReturnValueOnce(new Promise<void>((closed) => (closeChat = closed)));
  await act(async () => result.current.inTurn(() => 'quoteSummary'));
  expect(result.current.open).toBeUndefined();
  await act(async () => closeChat());
  expect(result.current.open?.name).toBe('quoteSummary');

  await act(() => jest.advanceTimersByTimeAsync(5000));
  await act(async () => result.current.unlessBusy(() => 'rewards'));
  expect(result.current.open?.name).toBe('rewards');
});

test('a modal that a slow phone opens late stays open', async () => {
  jest.useFakeTimers();
  const { result } = renderHome();
  await act(async () => result.current.inTurn(() => 'productFlow'));
  // Our code is busy for so long: every timer that has ended meanwhile runs once, before iOS opens the modal.
  const { clock } = setTimeout as unknown as { clock: { jump: (time: number) => void } };
  act(() => clock.jump(10_000));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await act(async () => result.current.onShow());
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current.open?.name).toBe('productFlow');
});
