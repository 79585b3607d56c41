import type {ExpoConfig} from 'expo/config';

const config: ExpoConfig = {
  name: 'KUV',
  slug: 'kuv-field-app',
  version: '2.9.3',
  platforms: ['ios', 'android', 'web'],
  web: {bundler: 'metro', output: 'single'},
};

export default config;
