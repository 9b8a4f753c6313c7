import type { Store } from '@reduxjs/toolkit';
import { sleep } from '@/domain/sleep';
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

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/**
 * What was saved, where it has the shape that this version of the app expects; what it began with elsewhere. A field
 * that begins as null or absent may hold anything.
 */
const restore = (initial: unknown, saved: unknown): unknown => {
  if (saved === undefined) return initial;
  if (initial === null || initial === undefined) return saved;
  if (!isRecord(initial)) return kindOf(saved) === kindOf(initial) ? saved : initial;
  if (!isRecord(saved)) return initial;
  const fields = Object.entries(initial).map(([name, value]) => [
    name,
    // Ids are numbers or texts, as the server has them.
    name === 'id' ? (saved.id ?? value) : restore(value, saved[name]),
  ]);
  return { ...saved, ...Object.fromEntries(fields) };
};

const readEntry = (): Fields => {
  try {
    const saved: unknown = JSON.parse(storage.read(persistConfig.key) ?? '');
    return isRecord(saved) ? saved : {};
  } catch {
    return {};
  }
};

/** The state to start with. An entry that can't be read counts as a fresh install. */
export const readSavedState = <State extends object>(initial: State) => {
  const saved = readEntry();
  const slices = Object.entries(initial).map(([name, slice]) => [
    name,
    persistConfig.whitelist.includes(name) ? restore(slice, saved[name]) : slice,
  ]);
  return Object.fromEntries(slices) as State;
};

/** Texts of lists and deep records, so that one new field doesn't cost the whole entry. */
const texts = new WeakMap<object, string>();

const textOf = (value: unknown, levels: number): string | undefined => {
  if (levels > 0 && isRecord(value)) {
    let fields = '';
    for (const [name, field] of Object.entries(value)) {
      const text = textOf(field, levels - 1);
      if (text !== undefined) fields += `${fields && ','}${JSON.stringify(name)}:${text}`;
    }
    return `{${fields}}`;
  }
  if (typeof value !== 'object' || value === null) return JSON.stringify(value);
  const text = texts.get(value) ?? JSON.stringify(value);
  texts.set(value, text);
  return text;
};

const pauseBetweenWrites = 500;

/** Saves what changed, at most twice a second and never during a dispatch. */
export const createPersistor = (store: Pick<Store<object>, 'getState' | 'subscribe'>) => {
  const savedSlices = () => {
    const state: Fields = { ...store.getState() };
    return persistConfig.whitelist.map((name) => state[name]);
  };
  let written = savedSlices();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const flush = () => {
    clearTimeout(timer);
    timer = undefined;
    const slices = savedSlices();
    if (slices.every((slice, index) => slice === written[index])) return;
    written = slices;
    const entry: Fields = { version: persistConfig.version };
    persistConfig.whitelist.forEach((name, index) => {
      const secrets = (persistConfig.neverSaved[name] ?? []).map((field) => [field, undefined]);
      entry[name] = { ...(slices[index] as Fields), ...Object.fromEntries(secrets) };
    });
    storage.write(persistConfig.key, textOf(entry, 3) ?? '');
  };

  /** Large records are turned into text one slice at a time, so that nobody waits for all of them. */
  const save = async () => {
    for (const slice of savedSlices()) {
      textOf(slice, 2);
      await sleep(0);
    }
    flush();
  };

  store.subscribe(() => {
    timer ??= setTimeout(save, pauseBetweenWrites);
  });

  return { flush };
};
