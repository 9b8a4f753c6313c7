import { CanceledError, type AxiosRequestConfig } from 'axios';
import { API } from './endpoints';
import { abortReading, getReadingSignal } from './session';
import { updateLoadingStep } from '@/state/slices/ui';
import { store } from '@/state/store';

/** Requests that aren't a GET and still save nothing of the customer's. */
const harmlessPaths = [
  /\/pricing\//,
  /\/needs-calculator$/,
  /\/mib-rx-results$/,
  /^\/provider\/tags\//,
  /^\/auth\/jwt/,
  /^\/device\/info/,
  /^\/users\/attribution/,
];

/** GETs that save something all the same. */
const savingGets = [API.DELETE_ACCOUNT];

const onlyReads = ({ method = 'GET', url = '' }: AxiosRequestConfig) =>
  !savingGets.includes(url) &&
  (method.toUpperCase() === 'GET' || harmlessPaths.some((path) => path.test(url)));

/** True from when the customer leaves a step until it has ended. */
export const isStepLeft = () => store.getState().ui.loadingStep === 'left';

/**
 * Every request passes here. One that is sent under the loading overlay belongs to the step that the customer waits for:
 * while that only reads, they can leave it. From its first quote, purchase or other save on, they can't. Returns the abort
 * signal of a request that can be left, and throws once the step has been left.
 */
export const joinLoadingStep = (request: AxiosRequestConfig) => {
  const { isLoading, loadingStep } = store.getState().ui;
  if (!isLoading) return undefined;
  if (isStepLeft()) throw new CanceledError();
  const canBeLeft = onlyReads(request);
  if (loadingStep !== 'saves') store.dispatch(updateLoadingStep(canBeLeft ? 'reads' : 'saves'));
  return canBeLeft ? getReadingSignal() : undefined;
};

/** Ends the step as a lost connection would, but without a toast: the page and its answers stay, and its button works again. */
export const leaveLoadingStep = () => {
  if (store.getState().ui.loadingStep !== 'reads') return;
  store.dispatch(updateLoadingStep('left'));
  abortReading();
};
