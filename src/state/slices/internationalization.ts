import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { setters } from '../setters';
import type { FormattedTranslations, LocalizationMeta } from '@/config/texts';

const initialState = {
  languages: {
    activeLanguage: 'en-US' as string,
    translations: {} as FormattedTranslations,
  },
  meta: { md5: '', version: 0, created: '' } as LocalizationMeta,
};

const slice = createSlice({
  name: 'internationalization',
  initialState,
  reducers: {
    ...setters(initialState, { updateMetaData: 'meta' }),
    updateActiveLanguage: (state, { payload }: PayloadAction<string>) => {
      state.languages.activeLanguage = payload;
    },
    updateTranslations: (state, { payload }: PayloadAction<FormattedTranslations>) => {
      state.languages.translations = payload;
    },
  },
});

export const { updateActiveLanguage, updateTranslations, updateMetaData } = slice.actions;
export default slice.reducer;
