const { readdirSync } = require('node:fs');
const expo = require('eslint-config-expo/flat');
const prettier = require('eslint-config-prettier');
const { defineConfig, globalIgnores } = require('eslint/config');
const hermes = require('./scripts/eslintHermes');
const rendering = require('./scripts/eslintRendering');

const areas = readdirSync('./src/presentation/screens');

/** Imports go one way: domain <- config <- state <- services <- presentation. `platform` stands on `domain` alone. */
const closedTo = (room, from) => ({
  target: `./src/${room}`,
  from: from.map((other) => `./src/${other}`),
  message: 'Imports go one way: domain <- config <- state <- services <- presentation.',
});

const inPresentation = (...folders) => folders.map((folder) => `./src/presentation/${folder}`);

const parentFolders = { regex: '^\\.\\.(/|$)', message: 'Import across folders with `@/`.' };

/** What the phone's makers and outside services give us; what only draws stays open to all. */
const kits = {
  group: [
    '@react-native-*/*',
    '@stripe/*',
    'clevertap-*',
    'expo-*',
    'react-native-*',
    '!@react-native-picker/picker',
    '!expo-blur',
    '!expo-font',
    '!expo-linear-gradient',
    '!expo-status-bar',
    '!react-native-safe-area-context',
  ],
  message:
    'The phone is reached through `@/platform/`, so that browsers and tests have their side.',
};

/** A colour written out, as a text or in a style. */
const rawColour = '/^#[0-9a-f]{3,8}$|: #[0-9a-f]{3,8}\\b|rgba?\\(/i';
const rawColours = [`Literal[value=${rawColour}]`, `TemplateElement[value.raw=${rawColour}]`].map(
  (selector) => ({ selector, message: 'Take the colour from the palette, `theme/colors.ts`.' }),
);

/** A call by its name, or the path that it is sent to. `\x2f` is a slash, which a selector can’t hold. */
const purchase = '/^(purchase[A-Z]|PURCHASE_|\\x2fpurchase)/';
const unguardedPurchase = {
  selector: `:matches(MemberExpression[property.name=${purchase}], ObjectPattern > Property[key.name=${purchase}], Literal[value=${purchase}], TemplateElement[value.raw=${purchase}])`,
  message:
    'Buy with `buyByCard` or `payByWallet` of `services/checkout/`, which never charge twice.',
};

module.exports = defineConfig([
  globalIgnores(['dist', 'android', 'ios', '.expo']),
  expo,
  prettier,
  hermes,
  rendering,
  {
    settings: {
      'import/resolver': { typescript: { project: './tsconfig.json' }, node: true },
      // The types of packages are long to read, and `tsc` checks what is imported from them.
      'import/ignore': ['node_modules'],
    },
    rules: {
      'import/no-cycle': 'error',
      'import/no-restricted-paths': [
        'error',
        {
          zones: [
            closedTo('domain', ['config', 'state', 'services', 'platform', 'presentation']),
            closedTo('config', ['state', 'services', 'platform', 'presentation']),
            closedTo('platform', ['config', 'state', 'services', 'presentation']),
            closedTo('state', ['services', 'presentation']),
            closedTo('services', ['presentation']),
            {
              target: ['./src/!(services)/**', './src/services/!(restApi)/**'],
              from: './src/services/restApi/uncalled',
              message: 'Move the operation to its group in `restApi/` first.',
            },
            {
              target: inPresentation('components', 'hooks', 'shared', 'theme'),
              from: inPresentation('screens', 'dev'),
              message: 'Only navigators import screens.',
            },
            {
              target: inPresentation('screens', 'shared'),
              from: inPresentation(
                'components/flowPages/ReadFirst.tsx',
                'components/flowPages/useFirstPress.ts',
                'hooks/usePressGuard.ts',
              ),
              message:
                'AnswerButtons and the pages in flowPages/ already guard against double taps.',
            },
            {
              target: inPresentation('components', 'hooks', 'theme'),
              from: inPresentation('shared'),
              message: 'Features in shared/ are built from components, not the other way round.',
            },
            ...areas.map((area) => ({
              target: `./src/presentation/screens/${area}`,
              from: './src/presentation/screens',
              except: [`./${area}`],
              message: 'What two areas need lives in components/ or shared/.',
            })),
            {
              target: './src',
              from: ['./server', './journeys', './phones', './scripts'],
              message: 'The app holds nothing of the tools around it.',
            },
          ],
        },
      ],
      'import/order': [
        'error',
        { groups: [['builtin', 'external'], ['parent', 'sibling', 'index'], 'internal'] },
      ],
      // Names that a package exports both ways mean the same thing in the packages we use.
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'no-console': 'error',
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { projectService: true } },
    rules: {
      // Looks into other files, as `import/no-cycle` does. With ESLint's `--cache` a lost `await` would go unseen.
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/consistent-type-imports': ['error', { disallowTypeAnnotations: false }],
      '@typescript-eslint/no-require-imports': 'off',
      '@typescript-eslint/no-empty-object-type': [
        'error',
        { allowInterfaces: 'with-single-extends' },
      ],
    },
  },
  {
    files: ['src/**'],
    ignores: ['src/platform/**'],
    rules: { 'no-restricted-imports': ['error', { patterns: [kits, parentFolders] }] },
  },
  {
    files: ['src/**'],
    ignores: [
      'src/services/{api,checkout,restApi}/**',
      'src/services/http/endpoints.ts',
      'src/**/*.test.*',
    ],
    rules: { 'no-restricted-syntax': ['error', unguardedPurchase] },
  },
  {
    files: ['src/presentation/**'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: 'MemberExpression > CallExpression.object[callee.name="require"]',
          message:
            'Write `(require(path) as typeof import(path)).Name`, so that the name is checked.',
        },
        ...rawColours,
        unguardedPurchase,
      ],
      'no-restricted-imports': [
        'error',
        {
          patterns: [kits, parentFolders],
          paths: [
            {
              name: '@/state/translation',
              importNames: ['strings', 'i18n'],
              message: 'Use `useTexts`, so that the component follows the language.',
            },
            {
              name: 'react-native',
              importNames: ['Dimensions'],
              message: 'Use `appWindow` from `@/presentation/theme/window`, which is upright.',
            },
            {
              name: 'react-native',
              importNames: ['Modal'],
              message: 'Use `FullScreenModal`, which opens no native modal inside another.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['src/presentation/theme/**', 'src/presentation/**/*.test.*'],
    rules: { 'no-restricted-syntax': 'off' },
  },
  {
    files: ['server/**', 'journeys/**', 'phones/**', 'scripts/**', '*.js', '*.ts'],
    rules: { 'no-console': 'off' },
  },
]);
