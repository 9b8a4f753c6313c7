/*
 * Holds the product lines, the provider documents and the built-in texts against each other. They
 * refer to one another by plain strings, so a renamed flow, product group or text key would
 * otherwise show up only in the running app. Most checks collect the entries that break a rule and
 * expect an empty list, so that a failure prints the culprits. The last ones cover minimum builds
 * and the parsing of provider documents.
 */
import { productLineConfigCanada, productLineConfigUsa } from './productLines';
import { providerConfigCanada, providerConfigUsa } from './providers';
import { builtInTranslations } from './texts';
import { meetsMinimumBuild } from '@/domain/minimumBuild';
import type { ProductLineDocument } from '@/domain/productLines';
import { parseProviderDTOtoProvider } from '@/domain/providerRecords';

/**
 * Keeps the line beside each flow because a route is made of both ids. Hidden and planned flows
 * are included, so callers filter them out.
 */
const flowsOf = ({ product_line }: ProductLineDocument) =>
  product_line.flatMap((line) => line.product_line_flows.map((flow) => ({ line, flow })));

/** Where buying goes on for each product of the home screen: to screens of its own, or to configured ones. */
const waysOn = (document: ProductLineDocument) =>
  flowsOf(document)
    .filter(({ flow }) => !flow.is_hidden)
    .flatMap(({ flow: { screens, legacy_v2 } }) => {
      // Planned flows have no screens, but they are hidden and were filtered out above, which is
      // why the assertion holds.
      const { buttom } = screens!.product_introduction_screen;
      // Where customers choose between products, the introduction button only leads to the choice
      // and carries no ids, so the cards are checked in its place.
      const choices = screens!.multi_providers_screen?.components ?? [
        { actions: buttom.actions, legacy_v2 },
      ];
      return choices.map((choice) => ({
        ...choice.actions[0]?.next_screen,
        stack: choice.legacy_v2?.stackScreenName,
      }));
    });

test.each([
  ['Canada', productLineConfigCanada, providerConfigCanada],
  ['USA', productLineConfigUsa, providerConfigUsa],
])('every product on sale in %s has a way on, terms and a banner', (_, lines, { provider }) => {
  const incomplete = waysOn(lines).filter(({ screen_name, stack, params }) => {
    const { 'provider-id': id = '', 'product-group-id': group = '' } = params ?? {};
    const screens = provider[id]?.product_group[group]?.screen;
    // An empty list of terms counts as missing, since its length is 0.
    return (
      !(stack ?? screen_name) ||
      !screens?.quote_summary?.terms_and_conditions.components?.length ||
      !screens.finished_purchase
    );
  });
  expect(incomplete).toEqual([]);
});

test.each([
  ['en-CA', productLineConfigCanada, providerConfigCanada],
  ['fr-CA', productLineConfigCanada, providerConfigCanada],
  ['en-US', productLineConfigUsa, providerConfigUsa],
])('products in %s have all their texts', (locale, ...documents) => {
  const texts = builtInTranslations[locale]!.translations;
  // Takes each string value that begins with the i18n prefix, up to its closing quote:
  // "i18n:vtc:title" yields vtc:title.
  const keys = JSON.stringify(documents).match(/(?<="i18n:)[^"]+/g);
  // A text that is present but empty fails as well.
  expect(keys!.filter((key) => !texts[key])).toEqual([]);
});

test('"buy it again" opens a flow that is on sale', () => {
  // Products without a route add nothing here.
  const routes = Object.values(providerConfigCanada.provider).flatMap(({ product_group }) =>
    Object.values(product_group).flatMap(({ route_name }) => route_name ?? []),
  );
  // Rebuilds the form of a route, for example LIFE_INSURANCE#IA-ci.
  const onSale = flowsOf(productLineConfigCanada)
    .filter(({ flow }) => flow.is_eligible)
    .map(({ line, flow }) => `${line.id}#${flow.id}`);
  expect(routes.filter((route) => !onSale.includes(route))).toEqual([]);
});

// The rows sit on both sides of each threshold, 1660 on iOS and 1394 on Android, so a shift by one
// build fails.
test.each([
  ['ios', '1659', false],
  ['ios', '1660', true],
  ['android', '1393', false],
  ['android', '1394', true],
] as const)('visitors to Canada on %s build %s', (platform, build, isOpen) => {
  const visitors = flowsOf(productLineConfigCanada).find(
    ({ flow }) => flow.icon === 'vtcinsurance',
  );
  expect(meetsMinimumBuild(visitors?.flow.min_build_version, platform, build)).toBe(isOpen);
});

test('what names no build is not open yet', () => {
  // Planned and hidden flows carry no minimum build, so even a very high build must not open them.
  expect(meetsMinimumBuild(undefined, 'ios', '9999')).toBe(false);
});

test('configured screens reach the app as they are written', () => {
  const { provider } = parseProviderDTOtoProvider(providerConfigCanada);
  const { screen, routeName } = provider!.LLOYDS_VTC!.productGroup.visitors_to_canada!;
  // `toBe` compares identity: parsing renames the keys around the screen, such as product_group,
  // but must hand on the screen object itself.
  expect(screen).toBe(
    providerConfigCanada.provider.LLOYDS_VTC!.product_group.visitors_to_canada!.screen,
  );
  expect(routeName).toContain('LLOYDS_VTC-visitors_to_canada');
});

test('a broken provider configuration leaves none', () => {
  expect(parseProviderDTOtoProvider({ version: 2, provider: null })).toEqual({
    version: 2,
    provider: null,
  });
});
