const {join} = require('node:path');
const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

const {EXPO_PUBLIC_GALLERY} = process.env;
config.resolver.resolveRequest = (context, name, platform) => {
  // The script engine for server-sent handlers asks for Node's own "module", which no phone or browser has.
  if (name === 'module') return {type: 'empty'};
  // The gallery starts in place of the app.
  const isStart = EXPO_PUBLIC_GALLERY === '1' && name === '@/shell/root/start';
  return context.resolveRequest(context, isStart ? '@/gallery/start' : name, platform);
};

// A module runs when it is first used, not when the file that names it does. What the home screen is made of runs as it
// loads: that is while the user types their password, and the screen opens sooner.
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
