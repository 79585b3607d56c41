/**
 * Generates the app's text fonts, which only contain Thai and Latin characters and common symbols. The Thai fonts get a
 * larger em square, so that their text is smaller: the app's font sizes were chosen for a smaller font.
 */
import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import {createRequire} from 'node:module';
import {join} from 'node:path';
import subsetFont from 'subset-font';
import {emSizeAndLineHeight, withNumbers} from './lib/fontNumbers';

/** A line height that leaves room for two stacked Thai diacritics, even in bold. */
const MEASURES = emSizeAndLineHeight(1250, 1125, 300);
const folder = join(__dirname, '../../src/resource/fonts');
const require = createRequire(__filename);

const faces = {
  'ThaiSansNeue-Light': '@expo-google-fonts/anuphan/300Light/Anuphan_300Light.ttf',
  'ThaiSansNeue-Regular': '@expo-google-fonts/anuphan/400Regular/Anuphan_400Regular.ttf',
  'ThaiSansNeue-SemiBold': '@expo-google-fonts/anuphan/500Medium/Anuphan_500Medium.ttf',
  'ThaiSansNeue-Bold': '@expo-google-fonts/anuphan/600SemiBold/Anuphan_600SemiBold.ttf',
  'ThaiSansNeue-Black': '@expo-google-fonts/anuphan/700Bold/Anuphan_700Bold.ttf',
};

const letters = (first: number, last: number) =>
  String.fromCodePoint(...Array.from({length: last - first + 1}, (_, i) => first + i));
const LETTERS = `${letters(0x20, 0xff)}${letters(0xe00, 0xe7f)}${letters(0x2010, 0x2044)}€™←→↑↓−≤≥`;
/** IDs of the licence and its URL in a font's `name` table. The licence requires both in all copies. */
const LICENCE_IDS = [13, 14];
const read = (file: string) =>
  subsetFont(readFileSync(require.resolve(file)), LETTERS, {targetFormat: 'sfnt', preserveNameIds: LICENCE_IDS});

async function make() {
  mkdirSync(folder, {recursive: true});
  for (const [family, file] of Object.entries(faces))
    writeFileSync(join(folder, `${family}.ttf`), withNumbers(await read(file), MEASURES));
  const pacifico = '@expo-google-fonts/pacifico/400Regular/Pacifico_400Regular.ttf';
  writeFileSync(join(folder, 'Pacifico-Regular.ttf'), await read(pacifico));
}

void make();
