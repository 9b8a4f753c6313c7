/**
 * A path on the agency's server. Whatever is inserted stays one segment or one value: an id that came in with a link or
 * a reply can't lead anywhere else.
 */
export const path = (texts: TemplateStringsArray, ...inserted: (string | number)[]) =>
  texts.reduce((sofar, text, i) => sofar + encodeURIComponent(inserted[i - 1] ?? '') + text);
