import type { Actions } from './actions';

/** In inches and pounds. */
export type Body = { height?: number; weight?: number };

/** Fills in the height-and-weight page of either country, without pressing Continue. By default a healthy build. */
export const pickHeightAndWeight = async (
  { find, tap, press }: Actions,
  { height = 67, weight = 140 }: Body = {},
) => {
  for (const [label, value] of [
    ['p:height', height],
    ['p:weight', weight],
  ] as const) {
    await tap(find('button', label));
    await find('combobox', label).selectOption(String(value));
    await press('button:confirm');
  }
};
