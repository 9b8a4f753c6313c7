import * as look from './policyDocuments';
import { loadGlobalSettings, loadProductSettings } from '@/state/slices/appSettings';
import { updateActiveLanguage } from '@/state/slices/internationalization';
import { updateCountryResidence } from '@/state/slices/settings';
import { store } from '@/state/store';

const inBoth = (name: string) => ({ en: `${name}-en`, fr: `${name}-fr` });
const wording = (name: string) => ({ docs: { policy_wording: inBoth(name) } });
const perRegion = (code: string, region: string) => ({
  products: [{ code, regions: [{ region, documents: inBoth(`${code}-${region}`) }] }],
});

const load = () => {
  store.dispatch(
    loadGlobalSettings({
      TRAVEL_INSURANCE: {
        TUGO: wording('travel'),
        MSH_USA: wording('pandemic'),
        IMG: {
          docs: [
            { product: 'TCSEG', lang: { en: 'old' } },
            { product: 'TCSEG', lang: { en: 'new' } },
          ],
        },
      },
      LIFE_INSURANCE: {
        IA: wording('life'),
        TEACHERS_LIFE: wording('term'),
        MSH_KIDS_CANADA: wording('kids'),
      },
      PROPERTY_INSURANCE: { MSI: wording('renters') },
    }),
  );
  store.dispatch(
    loadProductSettings({
      AIG_CANADA: perRegion('HOSPITAL_CASH_1', 'ON'),
      AIG_USA: {
        products: [{ code: 'HOSPITAL_CASH_1' }],
        extra: { docs: { benefits_summary: 'summary' } },
      },
      OCCIDENTAL_LIFE: perRegion('TERM_LIFE_US_10', 'FL'),
    }),
  );
};

const hospitalCash = (region: string, insurer?: string) => () =>
  look.getAIGolicyPdfSource('HOSPITAL_CASH_1', region, insurer);
const accident = (name: string) => () =>
  look.getLifePolicyPdfSource('', false, '', 'AIG_USA', name);

test.each([
  ['travel', 'CA', look.getPolicyPdfSource, { uri: 'travel-fr', cache: true }],
  ['travel', 'US', () => look.getPolicyPdfSource('TCSEG'), { uri: 'new', cache: true }],
  ['an unknown travel plan', 'US', look.getPolicyPdfSource, { uri: '', cache: true }],
  ['life', 'CA', look.getLifePolicyPdfSource, { uri: 'life-fr', cache: false }],
  ['life', 'US', look.getLifePolicyPdfSource, undefined],
  [
    'term life',
    'CA',
    () => look.getLifePolicyPdfSource('', true),
    { uri: 'term-fr', cache: false },
  ],
  [
    'term life in a state that has none',
    'US',
    () => look.getLifePolicyPdfSource('', true, 'TERM_LIFE_US_10'),
    { uri: '', cache: false },
  ],
  ['accident', 'US', accident('benefits_summary'), { uri: 'summary', cache: false }],
  ['pandemic', 'US', look.getCovidPolicyPdfSource, { uri: 'pandemic-fr', cache: true }],
  ['pandemic, not configured', 'CA', look.getCovidPolicyPdfSource, undefined],
  ['kids', 'CA', look.getKidsPolicyPdfSource, { uri: 'kids-fr', cache: true }],
  ['kids', 'US', look.getKidsPolicyPdfSource, { uri: '', cache: true }],
  [
    'hospital cash',
    'CA',
    hospitalCash('ON', 'AIG_CANADA'),
    { uri: 'HOSPITAL_CASH_1-ON-fr', cache: true },
  ],
  ['hospital cash elsewhere', 'CA', hospitalCash('QC', 'AIG_CANADA'), { uri: '', cache: true }],
  ['hospital cash of no region', 'CA', hospitalCash('ON', 'AIG_USA'), { uri: '', cache: true }],
  ['hospital cash of nobody', 'CA', hospitalCash('ON'), {}],
  ['renters', 'US', look.getRenterPolicyPdfSource, { uri: 'renters-en', cache: true }],
  ['a provider’s own', 'CA', () => look.getPdfUrlByProviderIdAndPdfName('x'), undefined],
])('the document for %s in %s', (_, country, find, expected) => {
  load();
  store.dispatch(updateCountryResidence(country));
  store.dispatch(updateActiveLanguage('fr-CA'));
  expect(find()).toEqual(expected);
});

test('nothing before the settings are loaded', () => {
  store.dispatch(loadGlobalSettings({}));
  store.dispatch(updateCountryResidence('CA'));
  expect(look.getPolicyPdfSource()).toBeUndefined();
});
