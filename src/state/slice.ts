import { createReducer, type UnknownAction } from '@reduxjs/toolkit';

type Creator<Args extends unknown[]> = (...args: Args) => UnknownAction;

/** A case reducer: mutates the Immer draft or returns its replacement. */
type Change<Part, Args extends unknown[]> = (part: Part, ...args: Args) => Part | void;

/** Each method registers a case reducer for one record of the state and returns its action creator. */
type Rows<Part> = {
  /** Puts the argument into a field. The action carries it under the field's name, or under the one given. */
  set: <Field extends keyof Part & string>(
    type: string,
    field: Field,
    argument?: string,
  ) => Creator<[value: Part[Field]]>;
  /** Resets the named fields, or all of them, to their initial values. */
  reset: (type: string, ...fields: (keyof Part)[]) => Creator<[]>;
  /** Any other change. The action carries the arguments under these names. */
  on: <Args extends unknown[]>(
    type: string,
    argumentNames: string[],
    change: Change<Part, Args>,
  ) => Creator<Args>;
  /** The same methods for a nested record. */
  at: <Key extends keyof Part>(key: Key) => Rows<Part[Key]>;
};

const rowsOf = <Part>(
  initial: Part,
  register: (type: string, change: Change<Part, [UnknownAction]>) => void,
): Rows<Part> => {
  const on: Rows<Part>['on'] = <Args extends unknown[]>(
    type: string,
    argumentNames: string[],
    change: Change<Part, Args>,
  ) => {
    register(type, (part, action) =>
      change(part, ...(argumentNames.map((name) => action[name]) as Args)),
    );
    return (...args: Args) => ({
      ...Object.fromEntries(argumentNames.map((name, index) => [name, args[index]])),
      type,
    });
  };
  return {
    on,
    set: (type, field, argument = field) =>
      on(type, [argument], (part, value: Part[typeof field]) => {
        part[field] = value;
      }),
    reset: (type, ...fields) =>
      on(type, [], (part) => {
        if (fields.length === 0) return initial;
        for (const field of fields) part[field] = initial[field];
      }),
    at: (key) =>
      rowsOf(initial[key], (type, change) =>
        register(type, (part, action) => {
          part[key] = change(part[key], action) ?? part[key];
        }),
      ),
  };
};

/** The slice of each action. */
const sliceOf = new Map<string, string>();

/** A slice whose actions have an upper-case type and carry each argument under a name of its own. */
export const classicSlice = <State extends object>(name: string, initialState: State) => {
  const changes = new Map<string, Change<State, [UnknownAction]>>();
  return {
    ...rowsOf(initialState, (type, change) => {
      const owner = sliceOf.get(type) ?? name;
      // The store would run only one of them, or both for either.
      if (changes.has(type) || owner !== name) {
        throw new Error(
          `The action "${type}" of the slice "${name}" exists in "${owner}" already.`,
        );
      }
      sliceOf.set(type, name);
      changes.set(type, change);
    }),
    reducer: createReducer(initialState, (slice) =>
      slice.addMatcher(
        (action: UnknownAction) => changes.has(action.type),
        (state, action) => changes.get(action.type)?.(state as State, action) as typeof state,
      ),
    ),
  };
};

type NamedRows<Part> = {
  set: <Field extends keyof Part & string>(
    creator: string,
    field: Field,
  ) => Creator<[value: Part[Field]]>;
  reset: Rows<Part>['reset'];
  on: <Args extends [payload?: unknown]>(
    creator: string,
    change: Change<Part, Args>,
  ) => Creator<Args>;
  at: <Key extends keyof Part>(key: Key) => NamedRows<Part[Key]>;
};

const named = <Part>(name: string, rows: Rows<Part>): NamedRows<Part> => ({
  set: (creator, field) => rows.set(`${name}/${creator}`, field, 'payload'),
  reset: (creator, ...fields) => rows.reset(`${name}/${creator}`, ...fields),
  on: (creator, change) => rows.on(`${name}/${creator}`, ['payload'], change),
  at: (key) => named(name, rows.at(key)),
});

/** A slice whose actions are typed by its name and the creator's, with the argument in `payload`. */
export const namedSlice = <State extends object>(name: string, initialState: State) => {
  const slice = classicSlice(name, initialState);
  return { ...named(name, slice), reducer: slice.reducer };
};
