import {mkdirSync, writeFileSync} from 'node:fs';
import {createRequire} from 'node:module';
import {dirname} from 'node:path';
import {Resvg} from '@resvg/resvg-js';
import sharp from 'sharp';

const require = createRequire(__filename);
const fontFiles = [
  '@expo-google-fonts/prompt/500Medium/Prompt_500Medium.ttf',
  '@expo-google-fonts/prompt/600SemiBold/Prompt_600SemiBold.ttf',
  '@expo-google-fonts/prompt/700Bold/Prompt_700Bold.ttf',
  '@expo-google-fonts/prompt/800ExtraBold/Prompt_800ExtraBold.ttf',
].map((file) => require.resolve(file));

export interface PictureOptions {
  /** Whether to keep all colours, for soft gradients. By default, the colours are reduced to a palette. */
  fullColour?: boolean;
}

/** Renders an SVG document as an image that is `width` points wide: NAME.png, NAME@2x.png and NAME@3x.png. */
export async function writePicture(path: string, svg: string, width: number, options: PictureOptions = {}) {
  mkdirSync(dirname(path), {recursive: true});
  for (const density of [1, 2, 3])
    writeFileSync(
      `${path}${density === 1 ? '' : `@${density}x`}.png`,
      await renderPicture(svg, Math.round(width * density), options),
    );
}

/** Renders an SVG document as a PNG image that is `width` pixels wide. */
export async function renderPicture(svg: string, width: number, {fullColour = false}: PictureOptions = {}) {
  const picture = new Resvg(svg, {
    fitTo: {mode: 'width', value: width},
    font: {fontFiles, loadSystemFonts: false, defaultFontFamily: 'Prompt'},
  }).render();
  return sharp(picture.asPng())
    .png(
      fullColour
        ? {compressionLevel: 9, adaptiveFiltering: true, effort: 10}
        : {palette: true, quality: 95, effort: 10},
    )
    .toBuffer();
}
