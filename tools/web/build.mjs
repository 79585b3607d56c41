/** Builds the browser app into a folder: `node tools/web/build.mjs [folder] [option of the bundler …]`. */
import {readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {root, run} from '../run.mjs';

const [folder = 'dist', ...options] = process.argv.slice(2);
await run('expo', ['export', '--platform', 'web', '--output-dir', folder, ...options]);

// The shared script isn't loaded with the page. `tools/metro/asyncRequire.js` loads it later.
const page = join(root, folder, 'index.html');
const sharedScript = /<script src="([^"]*__common-[^"]*)"[^>]*><\/script>/;
writeFileSync(page, readFileSync(page, 'utf8').replace(sharedScript, '<link data-shared-script href="$1">'));
