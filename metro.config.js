const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The script engine for server-sent handlers asks for Node's own "module", which no phone or browser has.
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'module' ? {type: 'empty'} : context.resolveRequest(context, name, platform);

// A module runs when it is first used, not when the file that names it does.
config.transformer.getTransformOptions = async () => ({transform: {inlineRequires: true}});

// The bundler writes the settings into the files, so what it keeps of them holds for these settings only.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

config.transformerPath = require.resolve('./tools/metro/transformWorker.js');
config.transformer.asyncRequireModulePath = require.resolve('./tools/metro/asyncRequire.js');

module.exports = config;
