/**
 * Generates a small icon font with the icons that are listed below, and `glyphs.json` with their character codes. To
 * add an icon, add its name to the list and run `node tools/run.mjs tsx tools/artwork/glyphs.ts`.
 */
import {readFileSync, writeFileSync} from 'node:fs';
import {createRequire} from 'node:module';
import {join} from 'node:path';
import {createFont, type TTF} from 'fonteditor-core';
import {emSizeAndLineHeight, withNumbers} from './lib/fontNumbers';

const names = {
  AntDesign:
    'calendar check check-circle close close-circle close-square delete download edit exclamation-circle export left ' +
    'question-circle share-alt sync tag zoom-in zoom-out',
  Entypo:
    'calendar camera chevron-down chevron-left chevron-right chevron-thin-left chevron-thin-right chevron-up ' +
    'magnifying-glass',
  EvilIcons: 'arrow-left',
  Feather:
    'alert-circle arrow-left arrow-right bell bell-off check check-circle chevron-down chevron-left chevron-right ' +
    'chevron-up cloud-off copy filter home inbox mail phone refresh-cw search settings user',
  FontAwesome: 'caret-down caret-up pencil phone tag thumb-tack',
  Ionicons:
    'alert-circle alert-circle-outline attach brush card-outline cart-outline chatbubble-ellipses-outline ' +
    'checkmark-circle chevron-forward close close-circle close-outline document-attach-outline document-text-outline ' +
    'download-outline ellipse-outline eye eye-outline finger-print globe happy-outline image-outline ' +
    'information-circle-outline list person radio-button-off refresh school send-sharp share-social ' +
    'share-social-outline time-outline',
  MaterialCommunityIcons:
    'application-import chat-plus content-copy cube-send email-open-outline file-document-edit-outline file-pdf-box ' +
    'file-send shield-check',
  MaterialIcons: 'add edit',
};

const EM = 1024;
/** How far the em square of the icon font extends below the baseline. */
const BELOW = EM / 8;
const FIRST_CODE = 0xe000;
const require = createRequire(__filename);
const vendor = '@expo/vector-icons/build/vendor/react-native-vector-icons';
const resource = join(__dirname, '../../src/resource');

const font = createFont();
const {glyf} = font.get();

/** Copies a glyph from the font of an icon set, scaled to the new font's em square. Returns its new character code. */
function take({glyf: [, glyph], head, 'OS/2': os2}: TTF.TTFObject, name: string): number {
  const scale = EM / head.unitsPerEm;
  const across = (x: number) => Math.round(x * scale);
  const up = (y: number) => Math.round((y - os2.sTypoDescender) * scale) - BELOW;
  const code = FIRST_CODE + glyf.length;
  glyf.push({
    name,
    unicode: [code],
    contours: glyph.contours.map((points) => points.map(({x, y, onCurve}) => ({x: across(x), y: up(y), onCurve}))),
    xMin: across(glyph.xMin),
    xMax: across(glyph.xMax),
    yMin: up(glyph.yMin),
    yMax: up(glyph.yMax),
    advanceWidth: across(glyph.advanceWidth),
    leftSideBearing: across(glyph.leftSideBearing),
  });
  return code;
}

const codes = Object.fromEntries(
  Object.entries(names).map(([set, list]) => {
    const file = readFileSync(require.resolve(`${vendor}/Fonts/${set}.ttf`));
    const known: Record<string, number> = require(`${vendor}/glyphmaps/${set}.json`);
    const entries = list.split(' ').map((name) => {
      if (!known[name]) throw new Error(`${set} has no "${name}".`);
      const glyph = createFont(file, {type: 'ttf', subset: [known[name]]}).get();
      return [name, take(glyph, `${set}-${name}`)];
    });
    return [set, Object.fromEntries(entries)];
  }),
);

Object.assign(font.get().name, {
  fontFamily: 'Glyphs',
  fontSubFamily: 'Regular',
  fullName: 'Glyphs',
  postScriptName: 'Glyphs',
  // The licences of the icon sets require naming them. The app's images also contain Phosphor icons (see
  // `public/licences.txt`).
  copyright:
    'Icons from Ant Design, Evil Icons, Feather and Ionicons (MIT License), Material Icons and Material Design Icons ' +
    '(Apache License 2.0), Entypo by Daniel Bruce (CC BY-SA 4.0), Font Awesome by Dave Gandy (SIL Open Font License ' +
    '1.1) and Phosphor Icons (MIT License)',
});
// Fixed dates, so that the same glyphs always produce the same file.
const dates = {20: 0, 22: 0, 24: 0, 26: 0, 28: 0, 30: 0, 32: 0, 34: 0};
const measures = emSizeAndLineHeight(EM, EM - BELOW, BELOW);
writeFileSync(
  join(resource, 'fonts/Glyphs.ttf'),
  withNumbers(font.write({type: 'ttf'}) as Buffer, {...measures, head: {...measures.head, ...dates}}),
);
writeFileSync(join(resource, 'glyphs.json'), `${JSON.stringify(codes, null, 2)}\n`);
