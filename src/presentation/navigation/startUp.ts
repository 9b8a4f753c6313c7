import { installFonts } from '../theme/installFonts';
import { HttpClientConfig } from '@/services/session';
import { setActiveTranslation } from '@/state/translation';
import { store } from '@/state/store';

/** What must be there before the first text is drawn. */
export const startUp = async () => {
  const { internationalization, userAppInfo } = store.getState();
  const { activeLanguage, translations } = internationalization.languages;
  setActiveTranslation(activeLanguage, translations);
  if (userAppInfo.token) HttpClientConfig.setToken(userAppInfo.token);
  await installFonts();
};
