import { isCancel } from 'axios';
import { useSubmit } from '@/presentation/hooks/useSubmit';

/**
 * `useSubmit` for a form that closes whatever the server answers; a toast tells the outcome. It stays open offline, and when
 * the customer stops waiting.
 */
export const useSubmitAndClose = (send: () => Promise<void>, close: () => void) => {
  const submit = useSubmit(() =>
    send().then(close, (error: unknown) => {
      if (!isCancel(error)) close();
      throw error;
    }),
  );
  return () => void submit();
};
