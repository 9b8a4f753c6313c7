import { slice } from './slice';

export * from './common';
export * from './life';
export * from './property';
export * from './travel';

export const newPolicyReducers = slice.reducer;
