// Dates are the device's local time, and the app's users are in Thailand.
process.env.TZ = 'Asia/Bangkok';

module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,tools}/**/*.test.{ts,tsx}'],
  testEnvironment: '<rootDir>/tools/test/environment.js',
  // Bundles and native projects come and go there while the tests run.
  modulePathIgnorePatterns: ['<rootDir>/.cache/'],
  setupFiles: ['<rootDir>/tools/test/setup.ts'],
  // The first tests of a file also wait for its modules, long on a busy machine.
  testTimeout: 30_000,
  transform: {'@jitl/.*\\.mjs$': '<rootDir>/tools/test/engineTransformer.js'},
  moduleNameMapper: {'^@/(.*)$': '<rootDir>/src/$1', '^@test/(.*)$': '<rootDir>/tools/test/$1'},
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|@noble/.*|@jitl/.*|quickjs-emscripten.*|lottie.*))',
  ],
};
