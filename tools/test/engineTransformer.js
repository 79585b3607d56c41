/**
 * Converts the JavaScript engine that runs the server's form scripts to a CommonJS module, as Jest can't load ES
 * modules. Replaces a few expressions instead of compiling the file, which is large.
 */
const replacements = [
  [/import\.meta\.url/g, 'require("node:url").pathToFileURL(__filename).href'],
  [/\bimport\("module"\)/g, 'require("node:module")'],
  [/\bexport\s*\{\s*(\w+) as default\s*\};?/, 'exports.__esModule = true; exports.default = $1;'],
];

module.exports = {
  process: (source) => ({code: replacements.reduce((code, [from, to]) => code.replace(from, to), source)}),
};
