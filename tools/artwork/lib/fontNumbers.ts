/** 16-bit numbers to write into a font, keyed by font table and by byte offset in the table. */
export type FontNumbers = Record<string, Record<number, number>>;

const HEADER = 12;
const ENTRY = 16;
/** Byte offset of the file's checksum in the `head` table. */
const CHECKSUM = 8;

/** Writes numbers into a font, and updates its checksums. */
export function withNumbers(font: Buffer, numbers: FontNumbers): Buffer {
  let head = 0;
  for (let i = 0; i < font.readUInt16BE(4); i++) {
    const entry = HEADER + i * ENTRY;
    const name = font.toString('latin1', entry, entry + 4);
    const start = font.readUInt32BE(entry + 8);
    const length = font.readUInt32BE(entry + 12);
    for (const [offset, value] of Object.entries(numbers[name] ?? {})) font.writeInt16BE(value, start + Number(offset));
    if (name === 'head') {
      head = start;
      font.writeUInt32BE(0, head + CHECKSUM);
    }
    font.writeUInt32BE(checksum(font.subarray(start, start + length)), entry + 4);
  }
  font.writeUInt32BE((0xb1b0afba - checksum(font)) >>> 0, head + CHECKSUM);
  return font;
}

/** Returns the em size, and the line height for each font table from which an OS may read it. */
export const emSizeAndLineHeight = (unitsPerEm: number, ascent: number, descent: number): FontNumbers => ({
  head: {18: unitsPerEm, 38: -descent, 42: ascent},
  hhea: {4: ascent, 6: -descent, 8: 0},
  'OS/2': {68: ascent, 70: -descent, 72: 0, 74: ascent, 76: descent},
});

function checksum(bytes: Buffer): number {
  const padded = Buffer.concat([bytes, Buffer.alloc((4 - (bytes.length % 4)) % 4)]);
  let sum = 0;
  for (let i = 0; i < padded.length; i += 4) sum = (sum + padded.readUInt32BE(i)) >>> 0;
  return sum;
}
