/**
 * Lets the tests load the engine for handlers, a module of the kind that the test runner can't read. It is too large to
 * be compiled anew for that.
 */
const replacements = [
  [/import\.meta\.url/g, 'require("node:url").pathToFileURL(__filename).href'],
  [/\bimport\("module"\)/g, 'require("node:module")'],
  [/\bexport\s*\{\s*(\w+) as default\s*\};?/, 'exports.__esModule = true; exports.default = $1;'],
];

module.exports = {
  process: (source) => ({code: replacements.reduce((code, [from, to]) => code.replace(from, to), source)}),
};
