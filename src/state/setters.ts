import type { Draft, PayloadAction } from '@reduxjs/toolkit';

/**
 * Most actions put their argument into one field. A slice lists those as `{ updateToken: 'token' }`; only the others
 * need a handler of their own.
 */
export const setters = <State extends object, const Fields extends Record<string, keyof State>>(
  _initial: State,
  fields: Fields,
) =>
  Object.fromEntries(
    Object.entries(fields).map(([creator, field]) => [
      creator,
      (state: Draft<State>, { payload }: PayloadAction<unknown>) => {
        Object.assign(state, { [field]: payload });
      },
    ]),
  ) as {
    [Creator in keyof Fields]: (
      state: Draft<State>,
      action: PayloadAction<State[Fields[Creator]]>,
    ) => void;
  };
