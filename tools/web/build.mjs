/** Builds the browser app into a folder: `node tools/web/build.mjs [folder] [option of the bundler …]`. */
import {readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {root, run} from '../run.mjs';

const [folder = 'dist', ...options] = process.argv.slice(2);
await run('expo', ['export', '--platform', 'web', '--output-dir', folder, ...options]);

// The page names the shared script in place of loading it; tools/metro/asyncRequire.js fetches it. Texts that a browser has
// translated would stay when they change. Browsers on phones set to dark recolour a page that is said to be "light", or
// nothing; only that one word more keeps them from it. Android's browsers lay the keyboard over a page that doesn't ask for
// room. iPhones make a link of whatever looks like a phone number, which breaks the texts around it.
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
