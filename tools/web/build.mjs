/** Builds the browser app into a folder: `node tools/web/build.mjs [folder] [option of the bundler …]`. */
import {cpSync, readdirSync, readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {root, run} from '../run.mjs';

const [folder = 'dist', ...options] = process.argv.slice(2);
await run('expo', ['export', '--platform', 'web', '--output-dir', folder, ...options]);

// The shared script isn't loaded with the page. `tools/metro/asyncRequire.js` loads it later.
const page = join(root, folder, 'index.html');
const sharedScript = /<script src="([^"]*__common-[^"]*)"[^>]*><\/script>/;
writeFileSync(page, readFileSync(page, 'utf8').replace(sharedScript, '<link data-shared-script href="$1">'));

// Copies the decoders that `PdfView` needs for scans (JBIG2, JPEG 2000), and their licences. The folder's name contains
// the package's version, as browsers cache the files in `assets` without a time limit.
const pdfPackage = join(root, 'node_modules/pdfjs-dist');
const {version} = JSON.parse(readFileSync(join(pdfPackage, 'package.json'), 'utf8'));
const decoderFiles = readdirSync(join(pdfPackage, 'wasm')).filter((name) => /nowasm|JBIG2|OPENJPEG/.test(name));
for (const name of decoderFiles) {
  // Without an extension, servers and browsers don't recognise the licences as text.
  const hostedName = name.startsWith('LICENSE') ? `${name}.txt` : name;
  cpSync(join(pdfPackage, 'wasm', name), join(root, folder, `assets/pdfjs-${version}`, hostedName));
}
