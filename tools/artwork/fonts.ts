/**
 * Makes the app's font files, with the letters that Thailand reads. The screens' text sizes were chosen for a
 * Thai face with small letters; a larger em square makes the letters of this one as small.
 */
import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import {createRequire} from 'node:module';
import {join} from 'node:path';
import subsetFont from 'subset-font';

const UNITS_PER_EM = 1400;
const folder = join(__dirname, '../../src/resource/fonts');
const require = createRequire(__filename);

const faces = {
  'ThaiSansNeue-Light': '@expo-google-fonts/prompt/300Light/Prompt_300Light.ttf',
  'ThaiSansNeue-Regular': '@expo-google-fonts/prompt/400Regular/Prompt_400Regular.ttf',
  'ThaiSansNeue-SemiBold': '@expo-google-fonts/prompt/500Medium/Prompt_500Medium.ttf',
  'ThaiSansNeue-Bold': '@expo-google-fonts/prompt/600SemiBold/Prompt_600SemiBold.ttf',
  'ThaiSansNeue-Black': '@expo-google-fonts/prompt/700Bold/Prompt_700Bold.ttf',
};

const letters = (first: number, last: number) =>
  String.fromCodePoint(...Array.from({length: last - first + 1}, (_, i) => first + i));
const LETTERS = `${letters(0x20, 0xff)}${letters(0xe00, 0xe7f)}${letters(0x2010, 0x2044)}€™←→↑↓−≤≥`;
const read = (file: string) => subsetFont(readFileSync(require.resolve(file)), LETTERS, {targetFormat: 'sfnt'});

async function make() {
  mkdirSync(folder, {recursive: true});
  for (const [family, file] of Object.entries(faces))
    writeFileSync(join(folder, `${family}.ttf`), withEmSquare(await read(file), UNITS_PER_EM));
  const pacifico = '@expo-google-fonts/pacifico/400Regular/Pacifico_400Regular.ttf';
  writeFileSync(join(folder, 'Pacifico-Regular.ttf'), await read(pacifico));
}

void make();

/** The same font on another em square: one number of its `head` table, and the checksums that cover it. */
function withEmSquare(font: Buffer, unitsPerEm: number): Buffer {
  const HEADER = 12;
  const ENTRY = 16;
  for (let i = 0; i < font.readUInt16BE(4); i++) {
    const entry = HEADER + i * ENTRY;
    if (font.toString('latin1', entry, entry + 4) !== 'head') continue;
    const start = font.readUInt32BE(entry + 8);
    const length = font.readUInt32BE(entry + 12);
    font.writeUInt16BE(unitsPerEm, start + 18);
    font.writeUInt32BE(0, start + 8);
    font.writeUInt32BE(checksum(font.subarray(start, start + length)), entry + 4);
    font.writeUInt32BE((0xb1b0afba - checksum(font)) >>> 0, start + 8);
    return font;
  }
  throw new Error('This font has no head table.');
}

function checksum(bytes: Buffer): number {
  const padded = Buffer.concat([bytes, Buffer.alloc((4 - (bytes.length % 4)) % 4)]);
  let sum = 0;
  for (let i = 0; i < padded.length; i += 4) sum = (sum + padded.readUInt32BE(i)) >>> 0;
  return sum;
}
