import type { Store } from '@reduxjs/toolkit';
import { dropNullEntries, isRecord } from '@/domain/records';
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
  /**
   * Card fields are never written anywhere. The providers' settings name documents, which have new addresses by then. What an
   * older version has saved isn't read either.
   */
  neverSaved: {
    payment: ['inputCard', 'inputExpiry', 'inputCvc'],
    appSettings: ['products'],
  } as Record<string, string[]>,
};

type Fields = Record<string, unknown>;

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** Ids, and what is in a `meta`, are the server's own: a number, a text or null, which the app never changes. */
const isServersOwn = (name: string) => /(^|_)id$|^meta$/.test(name);

/**
 * What was saved, where it has the shape that this version of the app expects; what it began with elsewhere. A field
 * that begins as null or absent may hold anything, and so may one that is the server's own.
 */
const restore = (initial: unknown, saved: unknown, isOwn = false): unknown => {
  if (saved === undefined) return initial;
  if (initial === null || initial === undefined) return saved;
  if (!isRecord(initial)) return isOwn || kindOf(saved) === kindOf(initial) ? saved : initial;
  if (!isRecord(saved)) return initial;
  const fields = Object.entries(initial).map(([name, value]) => [
    name,
    restore(value, saved[name], isOwn || isServersOwn(name)),
  ]);
  return { ...saved, ...Object.fromEntries(fields) };
};

/**
 * A slice longer than this has an entry of its own beside the main one: texts and settings are large and rarely change,
 * and a new field elsewhere shouldn't write them again.
 */
const longestInMainEntry = 50_000;
const ownEntry = (slice: string) => `${persistConfig.key}:${slice}`;
const withOwnEntry = new Set<string>();

const parse = (text: string | undefined): unknown => {
  try {
    return text && dropNullEntries(JSON.parse(text));
  } catch {
    return undefined;
  }
};

/** Undefined in place of what is never saved. */
const withoutSecrets = (name: string, slice: Fields) => ({
  ...slice,
  ...Object.fromEntries((persistConfig.neverSaved[name] ?? []).map((field) => [field, undefined])),
});

const readSlice = (name: string, mainEntry: unknown) => {
  if (isRecord(mainEntry) && name in mainEntry) return mainEntry[name];
  const text = storage.read(ownEntry(name));
  if (text) withOwnEntry.add(name);
  return parse(text);
};

/** The state to start with. What can't be read counts as never saved. */
export const readSavedState = <State extends object>(initial: State) => {
  withOwnEntry.clear();
  const mainEntry = parse(storage.read(persistConfig.key));
  const slices = Object.entries(initial).map(([name, slice]) => {
    if (!persistConfig.whitelist.includes(name)) return [name, slice];
    const saved = readSlice(name, mainEntry);
    return [name, restore(slice, isRecord(saved) ? withoutSecrets(name, saved) : saved)];
  });
  return Object.fromEntries(slices) as State;
};

const pauseBetweenWrites = 500;

/** Saves what changed, at most twice a second and never during a dispatch. */
export const createPersistor = (store: Pick<Store<object>, 'getState' | 'subscribe'>) => {
  const texts = new Map<string, string>();
  let written: Fields = { ...store.getState() };
  let timer: ReturnType<typeof setTimeout> | undefined;

  const flush = () => {
    clearTimeout(timer);
    timer = undefined;
    const state: Fields = { ...store.getState() };
    const changed = persistConfig.whitelist.filter((name) => state[name] !== written[name]);
    if (changed.length === 0) return;
    written = state;

    for (const name of persistConfig.whitelist) {
      const isSaved = texts.has(name) || withOwnEntry.has(name);
      if (isSaved && !changed.includes(name)) continue;
      const text = JSON.stringify(withoutSecrets(name, state[name] as Fields));
      if (text.length > longestInMainEntry) {
        storage.write(ownEntry(name), text);
        withOwnEntry.add(name);
        texts.delete(name);
      } else {
        texts.set(name, text);
      }
    }
    const slices = Array.from(texts, ([name, text]) => `"${name}":${text}`);
    storage.write(persistConfig.key, `{${[`"version":${persistConfig.version}`, ...slices]}}`);
    for (const name of texts.keys()) {
      if (withOwnEntry.delete(name)) storage.remove(ownEntry(name));
    }
  };

  let isHeld = false;
  const flushSoon = () => {
    if (!isHeld) timer ??= setTimeout(flush, pauseBetweenWrites);
  };
  store.subscribe(flushSoon);

  /** Saves only on `flush` until the returned function is called. */
  const hold = () => {
    isHeld = true;
    return () => {
      isHeld = false;
      flushSoon();
    };
  };

  return { flush, hold };
};
