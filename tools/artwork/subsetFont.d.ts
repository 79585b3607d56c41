declare module 'subset-font' {
  interface Options {
    targetFormat?: 'sfnt';
    /** IDs of texts in the font's `name` table that are kept besides its names and copyright. */
    preserveNameIds?: number[];
  }
  export default function subsetFont(font: Buffer, text: string, options?: Options): Promise<Buffer>;
}
