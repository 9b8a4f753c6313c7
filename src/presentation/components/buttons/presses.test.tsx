import { act, renderHook } from '@testing-library/react-native';
import { AxiosError, CanceledError } from 'axios';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { usePressGuard } from '@/presentation/hooks/usePressGuard';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { sleep } from '@/domain/sleep';
import { connectivity } from '@/platform/connectivity';
import { closeToastStatus } from '@/state/slices/ui';
import { store } from '@/state/store';
import { setActiveTranslation } from '@/state/translation';

setActiveTranslation('en-CA', {});

test('one press acts in two seconds, and a new handler starts afresh', () => {
  jest.useFakeTimers();
  const [first, second] = [jest.fn(), jest.fn()];
  const { result, rerender } = renderHook(usePressGuard, { initialProps: first });
  const pressAfter = (milliseconds: number) => {
    jest.advanceTimersByTime(milliseconds);
    result.current();
  };
  pressAfter(0);
  pressAfter(500);
  pressAfter(1400);
  expect(first).toHaveBeenCalledTimes(1);
  pressAfter(100);
  expect(first).toHaveBeenCalledTimes(2);
  rerender(second);
  pressAfter(0);
  expect(second).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

describe('a submission', () => {
  const submitter = (send: () => Promise<unknown>) =>
    renderHook(() => useSubmit(send), {
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>{children}</Provider>
      ),
    }).result;
  beforeEach(() => store.dispatch(closeToastStatus()));

  test('runs once at a time, under the overlay, and can be repeated', async () => {
    let answer = () => {};
    const send = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)));
    const submit = submitter(send);
    await act(async () => {
      const first = submit.current();
      await submit.current();
      await Promise.resolve();
      expect(store.getState().ui.isLoading).toBe(true);
      answer();
      await first;
    });
    expect(send).toHaveBeenCalledTimes(1);
    expect(store.getState().ui.isLoading).toBe(false);
    await act(async () => {
      const again = submit.current();
      await Promise.resolve();
      answer();
      await again;
    });
    expect(send).toHaveBeenCalledTimes(2);
  });

  test('that ends leaves the overlay on while the next screen loads', async () => {
    let answer = () => {};
    const nextScreen = submitter(() => new Promise<void>((resolve) => (answer = resolve)));
    let loading = Promise.resolve();
    const submit = submitter(async () => {
      loading = nextScreen.current();
      await sleep(0);
    });
    await act(async () => {
      await submit.current();
      expect(store.getState().ui.isLoading).toBe(true);
      answer();
      await loading;
    });
    expect(store.getState().ui.isLoading).toBe(false);
  });

  const refusal = new AxiosError('refused');
  refusal.response = { status: 400 } as AxiosError['response'];
  test.each([
    ['a lost reply', new AxiosError('Network Error'), 'Network request failed'],
    ['a refusal, which the client has explained', refusal, ''],
    ['a request dropped by signing out', new CanceledError(), ''],
  ])('that fails by %s says so and frees the screen', async (_, error, message) => {
    const submit = submitter(() => Promise.reject(error));
    await act(() => submit.current());
    expect(store.getState().ui).toMatchObject({ isLoading: false, toastMessage: message });
  });

  test('without a connection sends nothing', async () => {
    jest.mocked(connectivity.isConnected).mockResolvedValueOnce(false);
    const send = jest.fn(async () => {});
    const submit = submitter(send);
    await act(() => submit.current());
    expect(send).not.toHaveBeenCalled();
    expect(store.getState().ui.toastMessage).toBe('Network request failed');
  });
});
