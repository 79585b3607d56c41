const {join} = require('node:path');
const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

const {EXPO_PUBLIC_GALLERY} = process.env;
config.resolver.resolveRequest = (context, name, platform) => {
  // Replaces `module`, which only exists in Node, with an empty module. The JavaScript engine that runs form handlers
  // from the server imports it.
  if (name === 'module') return {type: 'empty'};
  // Starts the gallery of components instead of the app.
  const isStart = EXPO_PUBLIC_GALLERY === '1' && name === '@/shell/root/start';
  return context.resolveRequest(context, isStart ? '@/gallery/start' : name, platform);
};

// Files that load all their imports during the sign-in or behind the splash screen, so that the home screen opens
// sooner. With `inlineRequires`, all other files only load an import when they first use it.
const homeParts = [
  ...['Home', 'StartChecks', 'DataCheckOverlays'].map((name) => `shell/home/${name}.tsx`),
  ...['drawers', 'DrawerMenu', 'TabBar'].map((name) => `shell/navigation/${name}.tsx`),
  ...['CarouselNews', 'PinNews', 'RenderNews', 'RenderMenuMain'].map((name) => `components/rows/${name}.tsx`),
  ...['Carousel', 'ContentLoad'].map((name) => `components/display/${name}.tsx`),
  'components/cards/BackgroundHomeClass.tsx',
  'core/theme/appTheme.ts',
];
const blockList = Object.fromEntries(homeParts.map((file) => [join(__dirname, 'src', file), true]));
config.transformer.getTransformOptions = async () => ({transform: {inlineRequires: {blockList}}});

config.transformerPath = require.resolve('./tools/metro/transformWorker.js');
config.transformer.asyncRequireModulePath = require.resolve('./tools/metro/asyncRequire.js');

module.exports = config;
