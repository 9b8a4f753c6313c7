/** Draws pictures from the open icon sets, our colours and our typeface: `glyph` for signs, `emoji` for things. */
import { readFileSync } from 'node:fs';
import sharp from 'sharp';
import { colors } from '../src/presentation/theme/colors';

type Box = readonly [x: number, y: number, width: number, height: number];
/** Something that fits itself into a box. */
export type Art = (box: Box) => Promise<string>;
/** Boxes of layers are percentages of the picture, from back to front. */
export type Picture = {
  width: number;
  height: number;
  layers: readonly (readonly [art: Art, box?: Box])[];
  faded?: boolean;
};

type IconSet = { icons: Record<string, { body: string }> };
const iconSet = (name: string): IconSet =>
  JSON.parse(readFileSync(`node_modules/@iconify-json/${name}/icons.json`, 'utf8'));
const signs = iconSet('ph');
const things = iconSet('fluent-emoji-flat');

const MEASURED_AT = 256;
const SHARPNESS = 3;

const nested = ([x, y, width, height]: Box, viewBox: string, body: string, fit = 'xMidYMid meet') =>
  `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="${viewBox}" preserveAspectRatio="${fit}">${body}</svg>`;

/** Icons carry an empty rim of varying width; without it, a size means what is seen. */
const withoutRim = async (body: string, side: number) => {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${MEASURED_AT}" height="${MEASURED_AT}" viewBox="0 0 ${side} ${side}">${body}</svg>`;
  const { info } = await sharp(Buffer.from(svg)).trim({ threshold: 1 }).toBuffer({
    resolveWithObject: true,
  });
  const unit = side / MEASURED_AT;
  return [-(info.trimOffsetLeft ?? 0), -(info.trimOffsetTop ?? 0), info.width, info.height].map(
    (length) => length * unit,
  );
};

const icon = (set: IconSet, name: string, side: number, color = 'none'): Art => {
  const found = set.icons[name];
  if (!found) throw new Error(`There is no icon "${name}"`);
  const body = found.body.replaceAll('currentColor', color);
  return async (box) => nested(box, (await withoutRim(body, side)).join(' '), body);
};
export const glyph = (name: string, color: string) => icon(signs, name, 256, color);
export const emoji = (name: string) => icon(things, name, 32);

/** Free drawing on a field of the given size. */
export const shape =
  (width: number, height: number, body: string, fit?: 'none'): Art =>
  async (box) =>
    nested(box, `0 0 ${width} ${height}`, body, fit);

type Lettering = { color: string; weight?: 'Black' | 'Bold' | 'Medium'; slant?: number };
export const lettering =
  (text: string, { color, weight = 'Black', slant = 0 }: Lettering): Art =>
  async (box) => {
    const { data, info } = await sharp({
      text: {
        text: `<span foreground="${color}">${text}</span>`,
        font: `Inter ${weight}`,
        fontfile: `src/presentation/assets/fonts/${weight}.ttf`,
        rgba: true,
        dpi: 900,
      },
    })
      .png()
      .trim({ threshold: 1 })
      .toBuffer({ resolveWithObject: true });
    const lean = Math.tan((slant * Math.PI) / 180) * info.height;
    return nested(
      box,
      `0 0 ${info.width + lean} ${info.height}`,
      `<image transform="translate(${lean} 0) skewX(${-slant})" width="${info.width}" height="${info.height}" href="data:image/png;base64,${data.toString('base64')}"/>`,
    );
  };

export const turned =
  (art: Art, degrees: number): Art =>
  async (box) => {
    const [x, y, width, height] = box;
    return `<g transform="rotate(${degrees} ${x + width / 2} ${y + height / 2})">${await art(box)}</g>`;
  };

export const seeThrough =
  (art: Art, opacity: number): Art =>
  async (box) =>
    `<g opacity="${opacity}">${await art(box)}</g>`;

export const together =
  (...layers: Picture['layers']): Art =>
  async ([x, y, width, height]) => {
    const parts = await Promise.all(
      layers.map(([art, [left, top, across, down] = [0, 0, 100, 100]]) =>
        art([
          x + (left * width) / 100,
          y + (top * height) / 100,
          (across * width) / 100,
          (down * height) / 100,
        ]),
      ),
    );
    return parts.join('');
  };

const FADE = `<filter id="fade"><feColorMatrix type="saturate" values="0"/><feComponentTransfer><feFuncA type="linear" slope="0.5"/></feComponentTransfer></filter>`;

export const toSvg = async ({ width, height, layers, faded }: Picture) => {
  const drawing = await together(...layers)([0, 0, width, height]);
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width * SHARPNESS}" height="${height * SHARPNESS}" viewBox="0 0 ${width} ${height}">${
      faded ? `${FADE}<g filter="url(#fade)">${drawing}</g>` : drawing
    }</svg>`,
  );
};

const pebble = (color: string) =>
  shape(
    100,
    100,
    `<path fill="${color}" d="M45 5C68-2 91 10 97 36c6 25-4 50-28 58C44 102 12 94 4 68-4 42 20 13 45 5Z"/>`,
  );
const disc = (color: string) => shape(100, 100, `<circle cx="50" cy="50" r="50" fill="${color}"/>`);

/** A sign in one colour: screens may tint it. */
export const sign = (name: string, color: string, width = 28, height = width): Picture => ({
  width,
  height,
  layers: [[glyph(name, color)]],
});

const drawn = (thing: string | Art) => (typeof thing === 'string' ? emoji(thing) : thing);

/** A thing, with a small sign in its corner that says what happens to it. */
export const thing = (main: string | Art, mark?: Art): Picture => ({
  width: 60,
  height: 60,
  layers: mark
    ? [
        [drawn(main), [2, 0, 88, 88]],
        [mark, [58, 58, 42, 42]],
      ]
    : [[drawn(main)]],
});
export const mark = (name: string, color: string): Art =>
  together(
    [disc(colors.white)],
    [disc(color), [8, 8, 84, 84]],
    [glyph(`${name}-bold`, colors.white), [28, 28, 44, 44]],
  );

/** A sign on a round ground: something to press or to reach. */
export const button = (name: string, color: string, ground: string, size = 48): Picture => ({
  width: size,
  height: size,
  layers: [[disc(ground)], [glyph(name, color), [25, 25, 50, 50]]],
});

/** A thing on a soft ground. */
export const scene = (ground: string, main: string | Art, mark?: Art, size = 140): Picture => ({
  width: size,
  height: size,
  layers: [
    [pebble(ground), [3, 3, 94, 94]],
    ...(mark
      ? ([
          [drawn(main), [13, 12, 70, 70]],
          [mark, [61, 61, 36, 36]],
        ] as const)
      : ([[drawn(main), [15, 15, 70, 70]]] as const)),
  ],
});

export const wordMark = (
  text: string,
  look: Lettering,
  width: number,
  height: number,
): Picture => ({ width, height, layers: [[lettering(text, look)]] });
