import type {ImageRequireSource} from 'react-native';

// What the bundler inserts for an image and for a setting of the build.
declare global {
  interface NodeRequire {
    // biome-ignore lint/style/useShorthandFunctionType: extends React Native's interface, which a type would replace
    (path: `${string}.png`): ImageRequireSource;
  }

  namespace NodeJS {
    interface ProcessEnv {
      [setting: `EXPO_PUBLIC_${string}`]: string | undefined;
    }
  }
}
