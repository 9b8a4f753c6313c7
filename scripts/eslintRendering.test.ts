import { RuleTester } from 'eslint';

const { rules } = require('./eslintRendering').plugins.rendering;

const tester = new RuleTester({
  languageOptions: { parserOptions: { ecmaFeatures: { jsx: true } } },
});
const refused = (...cases: string[]) => cases.map((code) => ({ code, errors: 1 }));

tester.run('no-store-read', rules['no-store-read'], {
  valid: [
    'const Page = () => <Button onPress={() => buy(store.getState())} />',
    'const useTotal = () => useEffect(() => { store.getState(); })',
    'const total = () => store.getState().total',
    "import { isOverAge } from '@/state/rules/ages'; const useIsOld = (day) => useAppSelector(() => isOverAge(day))",
    "import { selectTotal } from '@/state/rules/lifePurchase'; const useTotal = () => useAppSelector(selectTotal('life'))",
  ],
  invalid: refused(
    'const Page = () => <Price value={store.getState().total} />',
    'function useTotal() { return people.map(() => store.getState()); }',
    "import { isOverAge } from '@/state/rules/ages'; const useIsOld = (day) => isOverAge(day)",
    "import { openLink } from '@/services/openLink'; const Page = () => <Page isOpen={openLink.page()} />",
    "import { convertToCurrency } from '@/state/rules/money'; const Page = () => convertToCurrency(1)",
  ),
});

tester.run('no-literal-text', rules['no-literal-text'], {
  valid: ['<Text>{strings("yes")}: $ {price}</Text>', '<Icon name="Star" label="button:close" />'],
  invalid: refused(
    '<Text>Buy now</Text>',
    '<Button text="Continue" />',
    '<Text>{isPaid ? `Paid by ${name}` : ""}</Text>',
  ),
});
