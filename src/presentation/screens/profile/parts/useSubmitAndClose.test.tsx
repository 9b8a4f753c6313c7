import { act, renderHook } from '@testing-library/react-native';
import { AxiosError, CanceledError } from 'axios';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { useSubmitAndClose } from './useSubmitAndClose';
import { store } from '@/state/store';
import { setActiveTranslation } from '@/state/translation';

setActiveTranslation('en-CA', {});

test.each([
  ['was sent', 'closes', undefined],
  ['was refused', 'closes', new AxiosError('refused')],
  ['the customer stopped waiting for', 'stays open', new CanceledError()],
])('A form that %s %s', async (_, outcome, error) => {
  const close = jest.fn();
  const { result } = renderHook(
    () =>
      useSubmitAndClose(async () => {
        if (error) throw error;
      }, close),
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>{children}</Provider>
      ),
    },
  );
  await act(async () => result.current());
  expect(close).toHaveBeenCalledTimes(outcome === 'closes' ? 1 : 0);
});
