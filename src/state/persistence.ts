import type { Store } from '@reduxjs/toolkit';
import { storage } from '@/platform/storage';

/** The one entry that holds everything the app remembers between two starts. */
export const persistConfig = {
  key: 'primary',
  version: 0,
  whitelist: [
    'user',
    'internationalization',
    'settings',
    'userAppInfo',
    'products',
    'payment',
    'pet',
    'travellers',
    'provider',
    'policy',
    'policies',
    'appSettings',
  ],
  /** Card fields are never written anywhere. */
  neverSaved: { payment: ['inputCard', 'inputExpiry', 'inputCvc'] } as Record<string, string[]>,
};

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * What was saved, where it has the shape that this version of the app expects; what it began with elsewhere. A field
 * that begins as null, absent or an empty record may hold anything.
 */
const restore = (initial: unknown, saved: unknown): unknown => {
  if (initial === null || initial === undefined) return saved === undefined ? initial : saved;
  if (isRecord(initial)) {
    if (Object.keys(initial).length === 0) return saved ?? initial;
    if (!isRecord(saved)) return initial;
    const fields = Object.entries(initial).map(([key, value]) => [key, restore(value, saved[key])]);
    return { ...saved, ...Object.fromEntries(fields) };
  }
  return typeof saved === typeof initial && Array.isArray(saved) === Array.isArray(initial)
    ? saved
    : initial;
};

/** The state to start with. An entry that can't be read counts as a fresh install. */
export const readSavedState = <State extends object>(initial: State): State => {
  let saved: unknown;
  try {
    saved = JSON.parse(storage.read(persistConfig.key) ?? '{}');
  } catch {
    saved = {};
  }
  if (!isRecord(saved)) return initial;
  const state: Fields = { ...initial };
  for (const slice of persistConfig.whitelist) {
    if (slice in state && slice in saved) state[slice] = restore(state[slice], saved[slice]);
  }
  return state as State;
};

const pauseBetweenWrites = 500;

/**
 * Saves what changed, at most twice a second and never during a dispatch. Only a slice that changed is turned into text
 * again, so that one new field doesn't cost the whole entry.
 */
export const createPersistor = (store: Pick<Store, 'getState' | 'subscribe'>) => {
  const texts = new Map<string, { slice: unknown; text: string }>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let written = store.getState();

  const sliceText = (name: string, slice: unknown) => {
    const known = texts.get(name);
    if (known?.slice === slice) return known.text;
    const secret = persistConfig.neverSaved[name]?.map((field) => [field, undefined]);
    const text = JSON.stringify(
      secret ? { ...(slice as Fields), ...Object.fromEntries(secret) } : slice,
    );
    texts.set(name, { slice, text });
    return text;
  };

  const flush = () => {
    clearTimeout(timer);
    timer = undefined;
    const state = store.getState() as Fields;
    if (state === written) return;
    written = state;
    const slices = persistConfig.whitelist
      .filter((name) => state[name] !== undefined)
      .map((name) => `"${name}":${sliceText(name, state[name])}`);
    storage.write(persistConfig.key, `{"version":${persistConfig.version},${slices.join()}}`);
  };

  store.subscribe(() => {
    timer ??= setTimeout(flush, pauseBetweenWrites);
  });

  return { flush };
};
