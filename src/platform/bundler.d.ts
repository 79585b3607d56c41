import type {ImageRequireSource} from 'react-native';

// What the bundler inserts for an image and for a setting of the build.
declare global {
  type NodeRequire = (path: `${string}.png`) => ImageRequireSource;

  namespace NodeJS {
    interface ProcessEnv {
      [setting: `EXPO_PUBLIC_${string}`]: string | undefined;
    }
  }
}
