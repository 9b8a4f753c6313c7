import axios from 'axios';
import { API } from '@/services/http/endpoints';
import { HttpClient } from '@/services/http/httpClient';
import type { FormattedTranslations, LocalizationMeta, TranslationTable } from '@/config/texts';
import { updateMetaData, updateTranslations } from '@/state/slices/internationalization';
import { store } from '@/state/store';
import {
  getCurrentLocale,
  servedLocale,
  setActiveTranslation,
  verifyHasInternationalizationInCache,
} from '@/state/translation';

type LocalizationSettings = {
  localization: { app_localizations_v3: { location: string; version: number } };
};

/** A file of texts as the agency publishes it. Its locales are written "en_CA". */
export type LocalizationFile = {
  languages: Record<string, { name: string; locale: string; translations: TranslationTable }>;
  meta: LocalizationMeta;
};

export const InternationalizationService = {
  retrieveSettingsLocalization: () => HttpClient.get<LocalizationSettings>(API.GET_LOCALIZATION),
  /** The file may be on any host, so the request carries no token or device details. */
  retrieveLocalizations: async (location: string) =>
    (await axios.get<Partial<LocalizationFile> | ''>(location, { timeout: 30_000 })).data || {},
};

export const formatInternationalization = (
  languages: LocalizationFile['languages'],
): FormattedTranslations =>
  Object.fromEntries(
    Object.values(languages).map(({ name, locale, translations }) => [
      locale.replace('_', '-'),
      { name, translations },
    ]),
  );

/** Downloads and stores the server's translations if their version differs from the stored one. A failure changes nothing. */
export const refreshTranslations = async () => {
  try {
    const { localization } = await InternationalizationService.retrieveSettingsLocalization();
    const { location, version } = localization.app_localizations_v3;
    if (version === store.getState().internationalization.meta.version) return;

    const { languages, meta } = await InternationalizationService.retrieveLocalizations(location);
    if (!languages || !meta) return;
    const formatted = formatInternationalization(languages);
    const locale = servedLocale(getCurrentLocale());
    if (verifyHasInternationalizationInCache(locale, formatted)) {
      setActiveTranslation(locale, formatted);
    }
    // Frozen here, so that Immer doesn't walk through thousands of texts.
    store.dispatch(updateTranslations(Object.freeze(formatted)));
    store.dispatch(updateMetaData(meta));
  } catch {
    // The next start tries again.
  }
};
