/** Draws the pictures by which a phone shows the app: its icon, the splash screen and the mark beside a notification. */
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { colors } from '../src/presentation/theme/colors';

const folder = 'native/pictures';
const size = 1024;

/** Our initial, drawn as a tick: covered. `width` is its share of the picture. */
const mark = (colour: string, width: number) => {
  const scale = width / 0.6;
  return `<path d="M-307 -70 L-90 245 Q-70 275 -50 245 L307 -290" transform="translate(512 535) scale(${scale})"
    fill="none" stroke="${colour}" stroke-width="130" stroke-linecap="round" stroke-linejoin="round"/>`;
};

const ground = `<defs><linearGradient id="ground" x2="1" y2="1">
  <stop stop-color="${colors.persianRose}"/><stop offset="1" stop-color="${colors.darkPink}"/>
</linearGradient></defs><rect width="${size}" height="${size}" fill="url(#ground)"/>`;

/** Android cuts its icon to a shape of the phone's choice: only the middle two thirds are sure to be seen. */
const pictures = {
  icon: { drawing: ground + mark(colors.white, 0.6), pixels: 1024 },
  androidGround: { drawing: ground, pixels: 1024 },
  androidMark: { drawing: mark(colors.white, 0.38), pixels: 1024 },
  splash: { drawing: mark(colors.persianRose, 0.6), pixels: 1024 },
  notification: { drawing: mark(colors.white, 0.75), pixels: 96 },
  browserTab: { drawing: ground + mark(colors.white, 0.65), pixels: 48 },
};

mkdirSync(folder, { recursive: true });
for (const [name, { drawing, pixels }] of Object.entries(pictures)) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}" width="${pixels}">${drawing}</svg>`;
  const picture = sharp(Buffer.from(svg)).png();
  // The App Store takes no icon that could be seen through.
  void (drawing.startsWith(ground) ? picture.removeAlpha() : picture).toFile(
    `${folder}/${name}.png`,
  );
}
