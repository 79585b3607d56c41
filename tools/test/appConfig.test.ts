import {readFileSync} from 'node:fs';
import type {ExpoConfig} from 'expo/config';

const example = readFileSync('.env.example', 'utf8').matchAll(/^(EXPO_PUBLIC_\w+)=(.*)$/gm);
const standIn: Record<string, string> = Object.fromEntries([...example].map(([, name, value]) => [name, value]));
const {EXPO_PUBLIC_APP_NAME, EXPO_PUBLIC_LINK_SCHEME, ...others} = standIn;
const real = {
  EXPO_PUBLIC_APP_NAME,
  EXPO_PUBLIC_LINK_SCHEME,
  ...Object.fromEntries(Object.keys(others).map((name) => [name, 'real'])),
};
const oneLeft = {...real, EXPO_PUBLIC_MAIN_API: standIn.EXPO_PUBLIC_MAIN_API};
const servers = (scheme: string) => ({
  EXPO_PUBLIC_MAIN_API: `${scheme}://api.example`,
  EXPO_PUBLIC_CHAT_SERVER: `${scheme.replace('http', 'ws')}://chat.example`,
});

const before = process.env;
afterEach(() => {
  process.env = before;
});

/** The numbers of a build with these settings, or why there is none. */
function build(settings: Record<string, string>) {
  process.env = {NODE_ENV: 'test', ...settings};
  try {
    let config: ExpoConfig | undefined;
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
  ['the tests build with those of the stand-in', {NODE_ENV: 'production', ...standIn}, [1, '1']],
  [
    'production needs them all',
    {NODE_ENV: 'production', ...real, EXPO_PUBLIC_MAIN_API: ''},
    /missing.*: \w+_MAIN_API$/,
  ],
  ['a release has its own', {RELEASE: '1', ...real, BUILD_NUMBER: '42'}, [42, '42']],
  ['a release refuses those of the stand-in', {RELEASE: '1', ...oneLeft}, /stand-in's: \w+_MAIN_API$/],
  ['a release refuses to have none', {RELEASE: '1'}, /missing/],
  [
    'a release refuses open lines',
    {RELEASE: '1', ...real, ...servers('http')},
    /https.*: \w+_MAIN_API, \w+_CHAT_SERVER$/,
  ],
  ['a release takes closed ones', {RELEASE: '1', ...real, ...servers('https')}, [1, '1']],
  ['a number below the first', {BUILD_NUMBER: '0'}, /BUILD_NUMBER/],
  ['a number that is none', {BUILD_NUMBER: 'v2'}, /BUILD_NUMBER/],
  ['a number that the stores refuse', {BUILD_NUMBER: '202612241200'}, /BUILD_NUMBER/],
];

test.each(cases)('%s', (_, settings, expected) => {
  const result = build(settings);
  if (expected instanceof RegExp) expect(result).toMatch(expected);
  else expect(result).toEqual(expected);
});
