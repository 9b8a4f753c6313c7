const iteratorHelpers = '/^(map|filter|flatMap|forEach|reduce|some|every|find|take|drop|toArray)$/';

/** What works in Node and browsers but not on Hermes, the phones' JavaScript engine: selector and advice. */
const missing = {
  'Literal[value=/^dayjs.plugin.timezone/], CallExpression > MemberExpression.callee[property.name="tz"]':
    'The time zone plugin of dayjs gives "Invalid Date" on Hermes. Use `dayIn` from `@/domain/dates`.',
  'MemberExpression[property.name="toSorted"]': 'Hermes has no `toSorted`. Use `[...list].sort()`.',
  'MemberExpression[object.name=/^(Object|Map)$/][property.name="groupBy"]':
    'Hermes has no built-in `groupBy`. Use the one from `@/domain/lists`.',
  'MemberExpression[object.name="Promise"][property.name=/^(allSettled|any)$/]':
    'The `Promise` of some Hermes versions has only `all` and `race`. Use `waitForAll` from `@/domain/lists`.',
  'MemberExpression[object.name="Array"][property.name="fromAsync"]':
    'Hermes has no `Array.fromAsync`. Use `Promise.all` or a loop.',
  [`MemberExpression[object.name="Iterator"], MemberExpression[object.callee.property.name=/^(keys|values|entries|matchAll)$/][object.callee.object.name!="Object"][property.name=${iteratorHelpers}]`]:
    'Hermes has no iterator helpers. Spread the iterator into an array first.',
  'MemberExpression[object.name="Intl"][property.name!=/^(Collator|DateTimeFormat|NumberFormat|getCanonicalLocales)$/]':
    'Of the classes in `Intl`, Hermes has only `Collator`, `DateTimeFormat` and `NumberFormat`.',
  'MemberExpression[property.name="formatToParts"]':
    'Hermes has no `formatToParts` on iPhones. Format each part by itself.',
  'NewExpression[callee.name="FinalizationRegistry"]':
    'Hermes has no `FinalizationRegistry`. Clean up in an effect.',
  'Literal[regex.flags=/v/], Literal[regex.pattern=/\\(\\?[ims-]+:/]':
    'In regular expressions Hermes has no `v` flag and no modifiers such as `(?i:…)`. Use `u` and `i`.',
  'MemberExpression[object.name="crypto"]':
    'The phones have no global `crypto`. Use `expo-crypto` in `@/platform/`.',
  'MemberExpression[property.name="throwIfAborted"]':
    'The phones’ `AbortSignal` has no `throwIfAborted`. Look at `aborted`.',
};

const supported = {
  create: (context) =>
    Object.fromEntries(
      Object.entries(missing).map(([selector, message]) => [
        selector,
        (node) => context.report({ node, message }),
      ]),
    ),
};

module.exports = {
  files: ['src/**'],
  ignores: ['**/*.web.*'],
  plugins: { hermes: { rules: { supported } } },
  rules: { 'hermes/supported': 'error' },
};
