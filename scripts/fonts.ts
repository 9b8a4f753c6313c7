/** Cuts the typeface down to the letters of our two languages: a fifth of the size on the phone and in the browser. */
import { readFileSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';

const weights = {
  Light: '300Light',
  Regular: '400Regular',
  Medium: '500Medium',
  Semibold: '600SemiBold',
  Bold: '700Bold',
  Black: '900Black',
};
const range = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, i) => String.fromCodePoint(from + i)).join('');
// Latin with accents, superscript digits, typographic marks, euro and trade mark signs
const letters =
  range(0x20, 0x7e) +
  range(0xa0, 0x17f) +
  range(0x2010, 0x2044) +
  range(0x2070, 0x2089) +
  '€™−≤≥•✓';

// What a text gets without asking. The alternative letter shapes are never switched on.
const keepFeatures = ['kern', 'mark', 'mkmk', 'ccmp', 'locl', 'calt'];

for (const [weight, folder] of Object.entries(weights)) {
  const source = `node_modules/@expo-google-fonts/inter/${folder}/Inter_${folder}.ttf`;
  void subsetFont(readFileSync(source), letters, { targetFormat: 'truetype', keepFeatures }).then(
    (font) => writeFileSync(`src/presentation/assets/fonts/${weight}.ttf`, font),
  );
}
