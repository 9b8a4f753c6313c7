/** Markup in texts: tags such as `<bold>`, a few entities, and footnote marks. */

export type MarkupElement = {
  tag: string;
  attributes: Record<string, string>;
  content: MarkupNode[];
};
export type MarkupNode = string | MarkupElement;

const tagPattern = /<(\/?)([a-z][a-z\d]*)((?:\s[^<>]*)?)>/gi;
const entities: Partial<Record<string, string>> = { bull: '•', nbsp: '\u00a0', amp: '&' };
const wordJoiner = '\u2060';

/**
 * Makes a value such as a name safe to put into a text. An invisible character breaks up whatever looks like a tag or
 * an entity, so the value reads the same in a plain text and in `Html`.
 */
export const escapeMarkup = (value: string) =>
  value.replace(/<|&(?=\w+;)/g, (character) => character + wordJoiner);

const decode = (text: string) =>
  text
    .replace(/&(\w+);/g, (entity, name: string) => entities[name.toLowerCase()] ?? entity)
    .replaceAll(wordJoiner, '');

/** Turns "<sup>12</sup>" into "¹²". Also works on upper-cased texts. */
const withFootnoteDigits = (text: string) =>
  text.replace(/<sup>(\d+)<\/sup>/gi, (_, digits: string) =>
    digits.replace(/\d/g, (digit) => '⁰¹²³⁴⁵⁶⁷⁸⁹'.charAt(Number(digit))),
  );

/** The text without its tags, for a plain `Text`, a title or an accessibility label. Footnote digits stay. */
export const toPlainText = (text: string) =>
  decode(withFootnoteDigits(text).replace(tagPattern, ''));

const parseAttributes = (text: string) =>
  Object.fromEntries(
    [...text.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]),
  ) as Record<string, string>;

/** Parses a text into a tree. A stray closing tag is ignored; an unclosed tag ends with the text. */
export const parseMarkup = (source: string): MarkupNode[] => {
  const text = withFootnoteDigits(source);
  const root: MarkupNode[] = [];
  const open = [{ tag: '', content: root }];
  let end = 0;
  const add = (node: MarkupNode) => node && open.at(-1)?.content.push(node);

  for (const match of text.matchAll(tagPattern)) {
    const [whole, closes, name = '', attributes = ''] = match;
    const tag = name.toLowerCase();
    add(decode(text.slice(end, match.index)));
    end = match.index + whole.length;
    if (closes) {
      const opened = open.findLastIndex((node) => node.tag === tag);
      if (opened > 0) open.length = opened;
    } else {
      const node = { tag, attributes: parseAttributes(attributes), content: [] };
      add(node);
      open.push(node);
    }
  }
  add(decode(text.slice(end)));
  return root;
};

/** A row of a marked-up text: running text, or a list item with a tick or a bullet. */
export type MarkupBlock = { kind: 'text' | 'line' | 'tick' | 'bullet'; nodes: MarkupNode[] };

const blockKinds: Partial<Record<string, MarkupBlock['kind']>> = {
  checkicon: 'tick',
  li: 'bullet',
  bulltext: 'bullet',
  subtitle: 'line',
};

const isTag = (node: MarkupNode, tag: string): node is MarkupElement =>
  typeof node !== 'string' && node.tag === tag;

/** A list row draws its own bullet. */
const withoutBullets = (nodes: MarkupNode[]): MarkupNode[] =>
  nodes.filter((node) => !isTag(node, 'bull'));

/** Drops the line break at either end of a block, since the block already starts a new row. */
const trimLineBreak = (nodes: MarkupNode[]) =>
  nodes.map((node, index) => {
    if (typeof node !== 'string') return node;
    const text = index === 0 ? node.replace(/^\n/, '') : node;
    return index === nodes.length - 1 ? text.replace(/\n$/, '') : text;
  });

/** Splits a text into rows. Every list item gets its own; the text between them stays together. */
export const parseBlocks = (text: string): MarkupBlock[] => {
  const blocks: MarkupBlock[] = [];
  const nodes = withoutBullets(parseMarkup(text.replace(/\r/g, ''))).flatMap((node) =>
    isTag(node, 'ul') ? withoutBullets(node.content) : [node],
  );
  for (const node of nodes) {
    const kind = typeof node === 'string' ? undefined : blockKinds[node.tag];
    const last = blocks.at(-1);
    if (kind && typeof node !== 'string') {
      blocks.push({ kind, nodes: withoutBullets(node.content) });
    } else if (last?.kind === 'text') {
      last.nodes.push(node);
    } else if (typeof node !== 'string' || node.trim()) {
      blocks.push({ kind: 'text', nodes: [node] });
    }
  }
  return blocks.map(({ kind, nodes }) => ({ kind, nodes: trimLineBreak(nodes) }));
};
