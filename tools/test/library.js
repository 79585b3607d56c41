/**
 * Replaces `@testing-library/react-native` in tests. `waitFor` and `findBy` have a longer timeout, for busy machines.
 */
const library = require('@testing-library/react-native/build');

library.configure({asyncUtilTimeout: 60_000});
// All tests with screens use fake timers. A real timer that changes the screen between two steps of a test would log an
// error, but only on some machines in time to fail the test.
jest.useFakeTimers();

module.exports = library;
