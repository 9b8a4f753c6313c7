import * as stacks from './stacks';

/** The stacks that home opens to sell something. Phones have them at once; a browser downloads them (`index.web.ts`). */
export const usePurchaseStacks = (_opening: number): typeof stacks | undefined => stacks;
