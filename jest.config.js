// Dates are the device's local time, and the app's users are in Thailand.
process.env.TZ = 'Asia/Bangkok';

const common = {
  resolver: 'react-native-reanimated/jest/resolver',
  testEnvironment: '<rootDir>/tools/test/environment.js',
  // Bundles and native projects come and go there while the tests run.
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
  // On a busy machine a test takes long, above all the first of a file, which waits for its modules.
  testTimeout: 300_000,
  projects: [
    {...common, preset: 'jest-expo', testMatch: [tests(''), '!**/*.android.test.*']},
    // What only Android does.
    {...common, preset: 'jest-expo/android', testMatch: [tests('.android')]},
  ],
};
