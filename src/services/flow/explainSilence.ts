import { isAxiosError, isCancel } from 'axios';
import { showDanger } from '@/state/toast';

export const unreachable = 'Network request failed';

/** The client tells the customer what the server said. Where nothing came back, nobody has told them anything yet. */
export const explainSilence = (error: unknown) => {
  if (isAxiosError(error) && !error.response && !isCancel(error)) showDanger(unreachable);
};
