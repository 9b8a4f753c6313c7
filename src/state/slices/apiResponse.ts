import { namedSlice } from '@/state/slice';

const slice = namedSlice('apiResponse', {
  /** Server replies that later screens of a flow read, by the id they were kept under. */
  code: null as Partial<Record<string, unknown>> | null,
});

export const insertApiResponse = slice.on(
  'insertApiResponse',
  (replies, { code, data }: { code: string; data: unknown }) => {
    replies.code = { ...replies.code, [code]: data };
  },
);
export const resetApiResponse = slice.reset('resetApiResponse', 'code');

export default slice.reducer;
