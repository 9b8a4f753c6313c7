import { fontFiles } from './fontFiles';

/** Browsers tell by themselves when a font is there; the phones' package would draw and measure samples to find out. */
export const installFonts = () =>
  Promise.all(
    Object.entries(fontFiles).map(([family, file]) => {
      const font = new FontFace(family, `url("${file}")`);
      document.fonts.add(font);
      return font.load();
    }),
  );
