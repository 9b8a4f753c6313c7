declare module 'subset-font' {
  const subsetFont: (
    font: Buffer,
    letters: string,
    options: { targetFormat: 'truetype' | 'woff2' },
  ) => Promise<Buffer>;
  export default subsetFont;
}
