/** Stands in for the library that draws screens in tests. `waitFor` and `findBy` give a busy machine time. */
const library = require('@testing-library/react-native/build');

library.configure({asyncUtilTimeout: 60_000});

module.exports = library;
