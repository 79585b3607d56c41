/*
 * Loads the Expo config under different environment variables and compares its Android and iOS
 * build numbers, or the message of the error it throws, with an expected value. The settings come
 * from `.env.example`, whose values double as those of the mock server. A row of `cases` passes
 * through `build`, which must replace `process.env` before it requires the config, as the default
 * export is used as a finished object.
 */
import {readFileSync} from 'node:fs';
import type {ExpoConfig} from 'expo/config';

const example = readFileSync('.env.example', 'utf8').matchAll(/^(EXPO_PUBLIC_\w+)=(.*)$/gm);
const exampleSettings: Record<string, string> = Object.fromEntries(
  [...example].map(([, name, value]) => [name, value]),
);
const {EXPO_PUBLIC_APP_NAME, EXPO_PUBLIC_LINK_SCHEME, ...others} = exampleSettings;
/**
 * The name and the link scheme keep their example values, while all others become `real`, so that
 * they no longer match the mock server's. A variable added to `.env.example` is covered without a
 * change here.
 */
const release = {
  NODE_ENV: 'production',
  EXPO_PUBLIC_APP_NAME,
  EXPO_PUBLIC_LINK_SCHEME,
  ...Object.fromEntries(Object.keys(others).map((name) => [name, 'real'])),
};
const servers = (mainScheme: string, chatScheme: string) => ({
  EXPO_PUBLIC_MAIN_API: `${mainScheme}://api.example`,
  EXPO_PUBLIC_CHAT_SERVER: `${chatScheme}://chat.example`,
});

const before = process.env;
// `build` assigns a new object instead of changing the old one, so putting back the reference
// restores everything.
afterEach(() => {
  process.env = before;
});

/** Returns the build numbers that result from these settings, or the error message. */
function build(settings: Record<string, string>) {
  process.env = {NODE_ENV: 'test', ...settings};
  try {
    let config: ExpoConfig | undefined;
    // A separate module registry makes `require` run the config again. Otherwise, a later case
    // would get the config cached for an earlier one.
    jest.isolateModules(() => {
      config = require('../../app.config').default;
    });
    return [config?.android?.versionCode, config?.ios?.buildNumber];
  } catch (failure) {
    return (failure as Error).message;
  }
}

const cases: [string, settings: Record<string, string>, expected: RegExp | [number, string]][] = [
  ['development needs no settings', {}, [1, '1']],
  [
    'a build for the mock server accepts its settings',
    {NODE_ENV: 'production', FOR_MOCK_SERVER: '1', ...exampleSettings},
    [1, '1'],
  ],
  [
    'a build for the mock server needs all settings',
    {...release, FOR_MOCK_SERVER: '1', EXPO_PUBLIC_MAIN_API: ''},
    /missing.*: \w+_MAIN_API$/,
  ],
  ['a release accepts its own settings and build number', {...release, BUILD_NUMBER: '42'}, [42, '42']],
  ['a release needs all settings', {...release, EXPO_PUBLIC_MAIN_API: ''}, /missing.*: \w+_MAIN_API$/],
  [
    'a release rejects the settings of the mock server',
    {...release, EXPO_PUBLIC_MAIN_API: exampleSettings.EXPO_PUBLIC_MAIN_API},
    /mock server's: \w+_MAIN_API$/,
  ],
  [
    'a build for other servers is a release, even if the flag for the mock server is set',
    {...release, FOR_MOCK_SERVER: '1', EXPO_PUBLIC_KEY_HASH: exampleSettings.EXPO_PUBLIC_KEY_HASH},
    /mock server's: \w+_KEY_HASH$/,
  ],
  [
    'a release rejects URLs without https://',
    {...release, ...servers('http', 'wss')},
    /https.*: \w+_MAIN_API, \w+_CHAT_SERVER$/,
  ],
  ['a release accepts URLs with https://', {...release, ...servers('https', 'https')}, [1, '1']],
  ['a build number below 1 is rejected', {BUILD_NUMBER: '0'}, /BUILD_NUMBER/],
  ['a build number that is not a number is rejected', {BUILD_NUMBER: 'v2'}, /BUILD_NUMBER/],
  ['a build number above the limit of the Play Store is rejected', {BUILD_NUMBER: '202612241200'}, /BUILD_NUMBER/],
];

test.each(cases)('checks the build settings: %s', (_, settings, expected) => {
  const result = build(settings);
  // If the config loads although an error is expected, `result` is an array, which `toMatch`
  // rejects.
  if (expected instanceof RegExp) expect(result).toMatch(expected);
  else expect(result).toEqual(expected);
});
