const isComponentOrHook = (name = '') => /^([A-Z]|use[A-Z])/.test(name);

/** Callbacks of these run at once, so inside a render they are part of it. */
const runsAtOnce = /^(map|flatMap|filter|find|findLast|findIndex|some|every|reduce|forEach|sort)$/;

const isFunction = ({ type }) => /Function/.test(type);

/** Whether a node runs while a component or hook renders, rather than in an effect or a handler. */
const isInRender = (node) => {
  let owner = node.parent;
  while (owner && !isFunction(owner)) owner = owner.parent;
  if (!owner) return false;
  const { id, parent } = owner;
  if (runsAtOnce.test(parent.callee?.property?.name ?? '')) return isInRender(parent);
  return isComponentOrHook(id?.name ?? parent.id?.name);
};

/** Whether a function may read the store by itself. Pure ones belong in `domain/`, or are selectors. */
const readsStore = (room, name) =>
  /^@\/(state|services)\//.test(room) && !/^(use|select)[A-Z]/.test(name);

const noStoreRead = {
  create: (context) => {
    const readers = new Set();
    const check = (node) => {
      if (!isInRender(node)) return;
      context.report({
        node,
        message:
          'The React Compiler caches this value, so it goes stale. Read the store with `useAppSelector`.',
      });
    };
    return {
      ImportSpecifier: ({ imported, local, parent }) => {
        if (readsStore(parent.source.value, imported.name)) readers.add(local.name);
      },
      CallExpression: (node) => {
        const { name, object, property } = node.callee;
        if (property?.name === 'getState' || readers.has(name ?? object?.name)) check(node);
      },
    };
  },
};

/** Props whose value the customer reads or hears. */
const textProps =
  /^(text|title|subtitle|label|placeholder|aria-label|accessibility(Label|Hint)|\w+(Text|Title))$/;

/** Text keys, such as "button:close" and "yes", have no spaces and no capital first letter. */
const isWords = (text) => /\p{L}{2}/u.test(text) && /\S\s+\S|^\s*\p{Lu}/u.test(text);

const noLiteralText = {
  create: (context) => {
    const report = (node) =>
      context.report({ node, message: 'Texts come from keys: use `strings` from `useTexts`.' });
    const checkString = (node, text) => {
      let place = node.parent;
      while (/^(Conditional|Logical)Expression$|^TemplateLiteral$/.test(place.type))
        place = place.parent;
      if (place.type === 'JSXExpressionContainer') place = place.parent;
      const isShown =
        place.type === 'JSXAttribute'
          ? textProps.test(place.name.name)
          : /^JSX(Element|Fragment)$/.test(place.type);
      if (isShown && isWords(text)) report(node);
    };
    return {
      JSXText: (node) => /\p{L}{2}/u.test(node.value) && report(node),
      Literal: (node) => typeof node.value === 'string' && checkString(node, node.value),
      TemplateElement: (node) => checkString(node, node.value.cooked),
    };
  },
};

/** Rules for what components do while they render. The developers' pages and tests may hold plain texts. */
module.exports = {
  files: ['src/presentation/**'],
  ignores: ['src/presentation/dev/**', '**/*.test.*'],
  plugins: {
    rendering: { rules: { 'no-store-read': noStoreRead, 'no-literal-text': noLiteralText } },
  },
  rules: { 'rendering/no-store-read': 'error', 'rendering/no-literal-text': 'error' },
};
