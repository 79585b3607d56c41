/** Generates the app's launcher icons, splash image, notification icon and favicon. */
import {mkdirSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {at} from './lib/compose';
import {emblem} from './lib/logos';
import {documentOf, tone, WHITE} from './lib/paint';
import {renderPicture} from './lib/writePicture';

const folder = join(__dirname, '../../src/resource/app');

const ground = `<rect width="256" height="256" fill="${tone('red')}"/><g fill="#fff"><path d="M130 256 256 130V256Z" opacity=".08"/><path d="M0 0H120L0 120Z" opacity=".07"/></g>`;
const mark = (size: number) => at(emblem(WHITE), 128, 130, size);

const pictures: Record<string, [drawing: string, pixels: number]> = {
  icon: [ground + mark(168), 1024],
  // The layers of the Android icon. Launchers only show the middle two thirds of each, so the emblem is smaller here.
  adaptiveBack: [ground, 432],
  adaptiveFront: [mark(118), 432],
  splash: [mark(200), 600],
  // The emblem is above the centre, where the app's own splash screen shows it.
  splashIphone: [at(emblem(WHITE), 128, 69, 128), 624],
  notice: [mark(240), 96],
  favicon: [
    `<clipPath id="round"><rect width="256" height="256" rx="60"/></clipPath><g clip-path="url(#round)">${ground}${mark(190)}</g>`,
    96,
  ],
};

mkdirSync(folder, {recursive: true});
for (const [name, [drawing, pixels]] of Object.entries(pictures))
  renderPicture(documentOf(drawing), pixels, {fullColour: true}).then((file) =>
    writeFileSync(join(folder, `${name}.png`), file),
  );
