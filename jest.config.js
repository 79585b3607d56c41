// Runs the tests in the time zone of the app's users.
process.env.TZ = 'Asia/Bangkok';
// Jest would keep the value from the user's shell.
process.env.NODE_ENV = 'test';

const common = {
  resolver: 'react-native-reanimated/jest/resolver',
  testEnvironment: '<rootDir>/tools/test/environment.js',
  // Ignores bundles and native projects, which other checks may create and delete while the tests run.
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
  // The first test of a file also loads modules, which takes long on a busy machine.
  testTimeout: 300_000,
  // Restarts workers whose memory has grown beyond this limit. Otherwise, each of them grows to more than 1 GB.
  workerIdleMemoryLimit: '500MB',
  projects: [
    {...common, preset: 'jest-expo', testMatch: [tests(''), '!**/*.android.test.*']},
    // Runs the tests in `*.android.test.*` files as on Android. All others run as on an iPhone.
    {...common, preset: 'jest-expo/android', testMatch: [tests('.android')]},
  ],
};
