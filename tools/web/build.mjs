/** Builds the browser app into a folder: `node tools/web/build.mjs [folder] [option of the bundler …]`. */
import {readdirSync, readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {root, run} from '../run.mjs';

const [folder = 'dist', ...options] = process.argv.slice(2);
await run('expo', ['export', '--platform', 'web', '--output-dir', folder, ...options]);

/**
 * The images of the splash screen and the sign-in screen. Browsers load them while the scripts are loading, so that they
 * appear together with the text. Fonts aren't preloaded, as this would delay the sign-in screen. The gallery has neither
 * of these screens.
 */
const firstImages = process.env.EXPO_PUBLIC_GALLERY ? [] : ['img_bg', 'logo_kuv_white', 'logo_kuv', 'wave'];
const images = 'assets/src/resource/images';
const files = readdirSync(join(root, folder, images));
const preloads = firstImages.map((name) => {
  const file = files.find((each) => each.startsWith(`${name}.`) && each.endsWith('@2x.png'));
  if (!file) throw new Error(`The build has no image "${name}" to preload.`);
  return `<link rel="preload" as="image" href="/${images}/${file}">`;
});

const page = join(root, folder, 'index.html');
const html = readFileSync(page, 'utf8');
writeFileSync(
  page,
  html
    // The shared script isn't loaded with the page. `tools/metro/asyncRequire.js` loads it later.
    .replace(/<script src="([^"]*__common-[^"]*)"[^>]*><\/script>/, '<link data-shared-script href="$1">')
    .replace('</body>', `${preloads.join('')}</body>`),
);
