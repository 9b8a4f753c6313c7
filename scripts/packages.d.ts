declare module 'subset-font' {
  const subsetFont: (
    font: Buffer,
    letters: string,
    options: { targetFormat: 'truetype' | 'woff2'; keepFeatures?: string[] },
  ) => Promise<Buffer>;
  export default subsetFont;
}
