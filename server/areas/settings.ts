/*
 * Serves what the app loads to set itself up: its texts, the settings of each insurer, the
 * products with their documents, and the PDFs themselves. The texts are read once and kept, and
 * their address and version are handed out first so that the app can tell whether to fetch them.
 * Insurer settings are built anew for each request from the providers table, because publishing a
 * document needs the request.
 */
import { createHash } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { builtInTranslations } from '../../src/config/texts';
import { addressOf, publish, publishInBothLanguages, readDocument } from '../documents';
import { countriesIn, isServed, provinces, states, unserved } from '../places';
import { allowsLessCover, limitsInside } from '../pricing/americanTravel';
import { providers } from '../products';
import { Refusal } from '../refusal';

/**
 * The keys name the blocks in the file, the values the built-in translations to read. The locale
 * is sent with an underscore, so en-CA becomes en_CA.
 */
const blocks = { en: 'en-CA', fr: 'fr-CA', us: 'en-US' };

/** The version follows the texts, so that an app which remembers older ones fetches these. */
const readTexts = () => {
  const languages = Object.fromEntries(
    Object.entries(blocks).map(([block, locale]) => {
      // A locale without translations gives an empty block instead of an error.
      const { name = '', translations = {} } = builtInTranslations[locale] ?? {};
      return [block, { name, locale: locale.replace('-', '_'), translations }];
    }),
  );
  // Only the languages are hashed, because meta contains the sum itself.
  const md5sum = createHash('md5').update(JSON.stringify(languages)).digest('hex');
  // Six hexadecimal digits keep the version between 1,000 and 16,778,215: a sum that starts with
  // 00000a gives 1010.
  const version = 1000 + parseInt(md5sum.slice(0, 6), 16);
  const meta = { version, md5sum, created: '2026-02-01 09:00:00' };
  return { version, file: JSON.stringify({ languages, meta }) };
};
let textsFile: ReturnType<typeof readTexts> | undefined;
/**
 * Built on first use and kept while the process runs, so the version announced and the file sent
 * come from the same reading.
 */
const texts = () => (textsFile ??= readTexts());

const regionsOf = { CA: provinces, US: Object.keys(states) };

/** What a trip inside the USA is insured for depends on the state. */
const usCoverages = [false, true].map((isLess) => {
  // Runs once for full and once for lesser cover. Each run lists the states for which
  // allowsLessCover equals its isLess, so the limits and the states have to come from the same
  // flag.
  const { medical, interruption } = limitsInside(isLess);
  const medical_coverage = medical.toLocaleString('en');
  return {
    states: regionsOf.US.filter((state) => allowsLessCover(state) === isLess),
    medical_coverage,
    coverage_amounts: [
      ['Emergency accident and sickness medical', `$${medical_coverage}`],
      ['Emergency evacuation and repatriation', '$250,000'],
      ['Trip cancellation', '100% of the trip cost'],
      ['Trip interruption', `${interruption}% of the trip cost`],
      ['Baggage', '$750'],
    ],
  };
});

const wordingOf = (request: FastifyRequest, provider: string) =>
  publishInBothLanguages(
    request,
    `${provider}: policy wording`,
    `${provider} : libellé de la police`,
  );

const globalSettings = (request: FastifyRequest) => {
  const lines: Record<string, Record<string, unknown>> = {};
  for (const [id, { line, country, products }] of Object.entries(providers)) {
    const plans = Object.values(products).flatMap(({ codes }) => codes);
    // The first provider of a line creates its group and later ones join it, so the result is read
    // by line and then by provider.
    (lines[line] ??= {})[id] = {
      regions_enabled: regionsOf[country].filter(isServed),
      policy: { coverages: id === 'IMG' ? usCoverages : [], show_renewal_credit_days: 30 },
      docs:
        id === 'IMG'
          ? plans.map((plan) => ({
              product: plan,
              lang: { en: publish(request, `${id} ${plan}: policy wording`) },
            }))
          : { policy_wording: wordingOf(request, id) },
    };
  }
  return lines;
};

/**
 * Each name is both the key in the reply and, with spaces for underscores, part of the title:
 * funeral_benefits is published as "funeral benefits".
 */
const extraDocuments = [
  'policy_wordings',
  'benefits_summary',
  'funeral_benefits',
  'general_exclusions',
  'insurance_fraud_warnings',
  'california_insurer_disclosure',
];

/**
 * The products route splits these at a comma and a space, so new breeds need exactly that between
 * them.
 */
const breeds = {
  cat_breeds:
    'Abyssinian, Bengal, Birman, British Shorthair, Domestic Longhair, Domestic Shorthair, Maine Coon, Mixed Breed, Persian, Ragdoll, Russian Blue, Siamese, Siberian, Sphynx',
  dog_breeds:
    'Australian Shepherd, Beagle, Border Collie, Boxer, Bulldog, Chihuahua, Cocker Spaniel, Dachshund, French Bulldog, German Shepherd, Golden Retriever, Labrador Retriever, Mixed Breed, Poodle, Pug, Rottweiler, Shih Tzu, Siberian Husky, Yorkshire Terrier',
};

export const settings = (api: FastifyInstance) => {
  // For routes that must answer without an account. The products route can't use it, since it
  // reads the user's language.
  const open = { config: { open: true } };

  api.get('/settings/localization', open, async (request) => ({
    localization: {
      app_localizations_v3: {
        location: addressOf(request, '/settings/texts.json'),
        version: texts().version,
      },
    },
  }));
  api.get('/settings/texts.json', open, async (_, reply) =>
    reply.type('application/json').send(texts().file),
  );

  api.get('/settings/app', open, async () => ({ app: { support_hours: 'Mon-Fri 9-17' } }));

  api.get('/settings/global', async (request) => globalSettings(request));

  api.get<{ Params: { provider: string } }>('/settings/products/:provider', async (request) => {
    const { provider } = request.params;
    const known = providers[provider];
    if (!known) throw new Refusal(404, 'We don’t sell products of this insurer.');
    // A wording is published for each pair of code and region: 3 codes in 10 regions make 30 calls
    // to wordingOf.
    return {
      products: Object.values(known.products)
        .flatMap(({ codes }) => codes)
        .map((code) => ({
          code,
          regions: regionsOf[known.country]
            .filter((region) => !unserved.includes(region))
            .map((region) => ({ region, documents: wordingOf(request, `${code} ${region}`) })),
        })),
      extra: {
        docs: Object.fromEntries(
          extraDocuments.map((name) => [
            name,
            publish(request, `${provider}: ${name.replace(/_/g, ' ')}`),
          ]),
        ),
        countries: countriesIn(request.account.user.language),
        max_pet_age: 14,
        breeds: {
          cat_breeds: breeds.cat_breeds.split(', '),
          dog_breeds: breeds.dog_breeds.split(', '),
        },
      },
    };
  });

  // Open, so the address alone is enough to read a document. The .pdf belongs to the route, and
  // key holds only what stands before it.
  api.get<{ Params: { key: string } }>('/documents/:key.pdf', open, async ({ params }, reply) => {
    reply.type('application/pdf');
    return readDocument(params.key);
  });
};
