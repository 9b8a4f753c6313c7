export type MarkedNode =
  string | { tag: string; attributes: Record<string, string>; content: MarkedNode[] };

const tag = /<(\/?)([a-z][a-z\d]*)((?:\s[^<>]*)?)>/gi;

const attributesOf = (text: string) =>
  Object.fromEntries(
    [...text.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]),
  ) as Record<string, string>;

/** Reads the marks inside a text. A mark that is never opened counts for nothing, one that is never closed ends with the text. */
export const parseMarks = (text: string): MarkedNode[] => {
  const top: MarkedNode[] = [];
  const open = [{ tag: '', content: top }];
  let end = 0;
  const add = (node: MarkedNode) => node && open.at(-1)?.content.push(node);

  for (const { 0: mark, 1: closes, 2: name = '', 3: attributes = '', index } of text.matchAll(
    tag,
  )) {
    add(text.slice(end, index));
    end = index + mark.length;
    if (!closes) {
      const node = { tag: name.toLowerCase(), attributes: attributesOf(attributes), content: [] };
      add(node);
      open.push(node);
      continue;
    }
    const opened = open.findLastIndex((node) => node.tag === name.toLowerCase());
    if (opened > 0) open.length = opened;
  }
  add(text.slice(end));
  return top;
};

/** What is left for those who don't see the marks. */
export const withoutMarks = (text: string) => text.replace(tag, '');
