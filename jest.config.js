// The app uses the device's time zone, and its users are in Thailand.
process.env.TZ = 'Asia/Bangkok';

const common = {
  resolver: 'react-native-reanimated/jest/resolver',
  testEnvironment: '<rootDir>/tools/test/environment.js',
  // Ignores bundles and native projects. Other checks may create and delete them in this folder while the tests run.
  modulePathIgnorePatterns: ['<rootDir>/.cache/'],
  setupFiles: ['<rootDir>/tools/test/setup.ts'],
  transform: {'@jitl/.*\\.mjs$': '<rootDir>/tools/test/engineTransformer.js'},
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@test/(.*)$': '<rootDir>/tools/test/$1',
    '^@testing-library/react-native$': '<rootDir>/tools/test/library.js',
  },
  transformIgnorePatterns: [
    'node_modules/(?!react-native|@react-native|expo|@expo|@react-navigation|@noble|@jitl|mobx|htmlparser2|dom|entities)',
  ],
};
const tests = (name) => `<rootDir>/{src,tools}/**/*${name}.test.{ts,tsx}`;

module.exports = {
  // Tests are slow on a busy machine, especially the first test of a file, which also loads the modules.
  testTimeout: 300_000,
  projects: [
    {...common, preset: 'jest-expo', testMatch: [tests(''), '!**/*.android.test.*']},
    // Tests that run as on Android. All others run as on an iPhone.
    {...common, preset: 'jest-expo/android', testMatch: [tests('.android')]},
  ],
};
