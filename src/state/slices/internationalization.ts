import { namedSlice } from '@/state/slice';
import type { FormattedTranslations, LocalizationMeta } from '@/config/texts';

const slice = namedSlice('internationalization', {
  languages: {
    activeLanguage: 'en-US',
    translations: {} as FormattedTranslations,
  },
  meta: { md5: '', version: 0, created: '' } as LocalizationMeta,
});
const languages = slice.at('languages');

export const updateActiveLanguage = languages.set('updateActiveLanguage', 'activeLanguage');
export const updateTranslations = languages.set('updateTranslations', 'translations');
export const updateMetaData = slice.set('updateMetaData', 'meta');

export default slice.reducer;
