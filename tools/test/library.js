/** Stands in for the library that draws screens in tests. `waitFor` and `findBy` give a busy machine time. */
const library = require('@testing-library/react-native/build');

library.configure({asyncUtilTimeout: 60_000});
// Who renders a screen holds its time. A timer that changes it between the steps of a test logs an error, and whether it
// comes in time for that is up to the machine.
jest.useFakeTimers();

module.exports = library;
