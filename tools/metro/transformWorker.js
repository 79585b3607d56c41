/**
 * Makes browser builds use images in double resolution. The bundler would use single resolution, which looks blurred on
 * every phone. Also reduces `package.json` to the version number, which is all that the app needs of it.
 */
const {existsSync} = require('node:fs');
const {join} = require('node:path');
const worker = require('@expo/metro-config/build/transform-worker/transform-worker');

async function transform(config, root, filename, data, options) {
  const source = filename === 'package.json' ? Buffer.from(JSON.stringify({version: JSON.parse(data).version})) : data;
  const result = await worker.transform(config, root, filename, source, options);
  const isSharper = options.platform === 'web' && existsSync(join(root, filename.replace(/\.png$/, '@2x.png')));
  if (isSharper && filename.endsWith('.png'))
    for (const {data: script} of result.output) script.code = script.code.replace(/(?<!@\dx)\.png"/, '@2x.png"');
  return result;
}

module.exports = {...worker, transform};
