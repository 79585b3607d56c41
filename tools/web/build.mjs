/** Builds the browser app into a folder: `node tools/web/build.mjs [folder] [option of the bundler …]`. */
import {readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {root, run} from '../run.mjs';

const [folder = 'dist', ...options] = process.argv.slice(2);
await run('expo', ['export', '--platform', 'web', '--output-dir', folder, ...options]);

// Changes the generated page:
// - The shared script isn't loaded with the page. `tools/metro/asyncRequire.js` loads it later.
// - `translate="no"`: otherwise, React can't update texts that the browser has translated.
// - `only light`: otherwise, some phone browsers recolour the page in dark mode. `light` alone doesn't prevent this.
// - `resizes-content`: otherwise the on-screen keyboard covers the page on Android.
// - `telephone=no`: iPhones turn anything that looks like a phone number into a link, which breaks the text around it.
const page = join(root, folder, 'index.html');
const html = readFileSync(page, 'utf8');
writeFileSync(
  page,
  html
    .replace('<html', '<html translate="no" style="color-scheme: only light"')
    .replace(
      /(<meta name="viewport" content="[^"]*)"[^>]*>/,
      '$1, interactive-widget=resizes-content" /><meta name="format-detection" content="telephone=no" />',
    )
    .replace(/<script src="([^"]*__common-[^"]*)"[^>]*><\/script>/, '<link data-shared-script href="$1">'),
);
