import { refreshTranslations } from './internationalizationService';
import { server } from '@/services/http/fakeServer';
import {
  updateActiveLanguage,
  updateMetaData,
  updateTranslations,
} from '@/state/slices/internationalization';
import { store } from '@/state/store';
import { setActiveTranslation, strings } from '@/state/translation';

const block = (locale: string, text: unknown) => ({
  name: 'English',
  locale,
  translations: { 'button:continue': text },
});
const meta = { version: 8, created: '' };
const newer = { body: { languages: { en: block('en_CA', 'Newest') }, meta } };
const stored = { 'en-CA': { name: 'English', translations: { 'button:continue': 'Stored' } } };

test.each([
  ['newer texts', 8, newer, 'Newest', 8],
  ['the same version', 7, newer, 'Stored', 7],
  [
    'texts in another language only',
    8,
    { body: { languages: { fr: block('fr_CA', 'Suite') }, meta } },
    'Stored',
    8,
  ],
  ['no version record', 8, { body: { languages: newer.body.languages } }, 'Stored', 7],
  [
    'a text that is none, so the one that comes with the app',
    8,
    { body: { languages: { en: block('en_CA', 5) }, meta } },
    'Continue',
    8,
  ],
  ['a page instead of texts', 8, { body: '<html>' }, 'Stored', 7],
  ['no file', 8, { status: 404 }, 'Stored', 7],
  ['no reply', 8, 'none', 'Stored', 7],
] as const)('%s', async (_, version, file, text, keptVersion) => {
  store.dispatch(updateActiveLanguage('en-CA'));
  store.dispatch(updateTranslations(stored));
  store.dispatch(updateMetaData({ version: 7, created: '' }));
  setActiveTranslation('en-CA', stored);
  const location = 'https://texts.example/newest.json';
  server
    .mockReturnValueOnce({
      body: { localization: { app_localizations_v3: { location, version } } },
    })
    .mockReturnValueOnce(file);

  await refreshTranslations();
  expect(strings('button:continue')).toBe(text);
  expect(store.getState().internationalization.meta.version).toBe(keptVersion);
  server.mockReset();
});
