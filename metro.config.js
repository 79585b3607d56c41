const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The script engine for server-sent handlers asks for Node's own "module", which no phone or browser has.
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'module' ? {type: 'empty'} : context.resolveRequest(context, name, platform);

config.transformer.asyncRequireModulePath = require.resolve('./tools/web/asyncRequire.js');

module.exports = config;
