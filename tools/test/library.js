/**
 * Replaces `@testing-library/react-native` in tests. `waitFor` and `findBy` have a longer timeout, for busy machines.
 */
const library = require('@testing-library/react-native/build');

library.configure({asyncUtilTimeout: 60_000});
// Makes fake timers the default in tests that render components. Real timers could change a screen between two steps of
// a test, which logs an error on some machines and not on others.
jest.useFakeTimers();

// Clears the option lists that screens share, as each test has its own responses.
beforeEach(() => require('@/core/net/getShared').clearShared());

module.exports = library;
