import { useSubmit } from '@/presentation/hooks/useSubmit';

/** `useSubmit` for a form that closes whatever the server answers; a toast tells the outcome. Offline it stays open. */
export const useSubmitAndClose = (send: () => Promise<void>, close: () => void) => {
  const submit = useSubmit(() => send().finally(close));
  return () => void submit();
};
