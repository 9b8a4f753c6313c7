import { getCountryResidence, getCurrentCountrySettings } from './countrySettings';
import { store } from '@/state/store';
import { getActiveLanguage } from '@/state/translation';
import { documents } from '@/config/documents';
import { pickDocument, regionalDocuments, type DocumentSource } from '@/domain/policyDocuments';
import type { InsuranceLine, ProductSettings } from '@/domain/serverSettings';

/** No source at all while the settings that name the document aren't loaded. */
const sourceOf = (uri: string | undefined, cache = true): DocumentSource | undefined =>
  uri === undefined ? undefined : { uri, cache };

/** Who lives in a country without such a document gets an empty address. */
const sourceIn = (
  countries: Partial<Record<string, () => string | undefined>>,
  cache?: boolean,
) => {
  const find = countries[getCountryResidence()];
  return sourceOf(find ? find() : '', cache);
};

const documentsOf = (line: InsuranceLine, insurer = '') =>
  store.getState().appSettings.global[line]?.[insurer]?.docs;

const wordingOf = (line: InsuranceLine, insurer?: string) => {
  const docs = documentsOf(line, insurer);
  return Array.isArray(docs) ? undefined : docs?.policy_wording;
};

const productSettings = (insurer = ''): ProductSettings | undefined =>
  store.getState().appSettings.products[insurer];

const extraDocument = (settings: ProductSettings | undefined, name: string) => {
  const docs = settings?.extra?.docs;
  return docs && (docs[name] ?? '');
};

export const getPolicyPdfSource = (product?: string) => {
  const insurer = getCurrentCountrySettings()?.provider;
  return sourceIn({
    CA: () => pickDocument(wordingOf('TRAVEL_INSURANCE', insurer), getActiveLanguage()),
    US: () => {
      const plans = documentsOf('TRAVEL_INSURANCE', insurer);
      return Array.isArray(plans) ? pickDocument(plans, 'en', product) : undefined;
    },
  });
};

/** Never kept by the viewer. */
export const getLifePolicyPdfSource = (
  product?: string,
  isTermLife = false,
  planCode = '',
  insurerKey?: string,
  documentKey?: string,
) => {
  const country = getCurrentCountrySettings();
  const insurer = insurerKey || (isTermLife ? country?.termLifeProvider : country?.lifeProvider);
  const wording = () =>
    pickDocument(wordingOf('LIFE_INSURANCE', insurer), getActiveLanguage(), product);
  const american = () => {
    const settings = productSettings(insurer);
    if (insurer === 'OCCIDENTAL_LIFE') {
      const { province } = store.getState().user;
      return pickDocument(settings && regionalDocuments(settings, planCode, province), 'en');
    }
    return insurer && documentKey ? extraDocument(settings, documentKey) : wording();
  };
  return sourceIn({ CA: wording, US: american }, false);
};

export const getCovidPolicyPdfSource = () => {
  const wording = (insurer: string) => () =>
    pickDocument(wordingOf('TRAVEL_INSURANCE', insurer), getActiveLanguage());
  return sourceIn({ CA: wording('MSH_CANADA'), US: wording('MSH_USA') });
};

export const getKidsPolicyPdfSource = () =>
  sourceIn({
    CA: () =>
      pickDocument(
        wordingOf('LIFE_INSURANCE', getCurrentCountrySettings()?.kidsProvider),
        getActiveLanguage(),
      ),
  });

/** Income protection and hospital cash: callers name the insurer, "AIG_CANADA". */
export const getAIGolicyPdfSource = (
  planCode = '',
  region?: string,
  insurerKey?: string,
): DocumentSource | undefined => {
  const settings = productSettings(insurerKey);
  if (!settings) return {};
  return sourceIn({
    CA: () => pickDocument(regionalDocuments(settings, planCode, region), getActiveLanguage()),
  });
};

const propertyWording = (insurer: string) => () =>
  sourceIn({ US: () => pickDocument(wordingOf('PROPERTY_INSURANCE', insurer), 'en') });

export const getRenterPolicyPdfSource = propertyWording('MSI');
export const getPetPolicyPdfSource = propertyWording('BOOST_PET');

const petDocument = (name: string) => () =>
  sourceIn({ US: () => extraDocument(store.getState().pet.petSettings, name) });

export const getPetCaliforniaStateTermPdfSource = petDocument('california_insurer_disclosure');
export const getPetAllStatesTermPdfSource = petDocument('insurance_fraud_warnings');
export const getLifeAllStatesTermPdfSource = getPetAllStatesTermPdfSource;

export const getLifeFraudWarningsPdfSource = (insurerKey: string) =>
  sourceOf(extraDocument(productSettings(insurerKey), 'insurance_fraud_warnings'));

export const getRenterAllStatesTermPdfSource = () => sourceOf(documents.rentersFraudWarnings);

/** A document of a provider, by default of the one whose product is being bought. */
export const getPdfUrlByProviderIdAndPdfName = (
  name: string,
  providerId = store.getState().products.productSelected?.providerId,
) => store.getState().provider.provider?.[providerId ?? '']?.data?.extra?.docs?.[name];
