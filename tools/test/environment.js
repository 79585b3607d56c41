const {format} = require('node:util');
const Environment = require(require('jest-expo/jest-preset').testEnvironment);

/**
 * A test environment that fails each test that logs an error. Tests that expect an error mock `console.error` with
 * `jest.spyOn`.
 */
module.exports = class extends Environment {
  logged = [];

  handleTestEvent({name, test}, {unhandledErrors}) {
    if (name === 'setup' || name === 'test_start') this.global.console.error = this.log;
    // Reads the errors after the test's screens have been unmounted, as unmounting can log errors, too.
    if (name === 'test_done') test.errors.push(...this.logged.splice(0));
    if (name === 'run_finish') unhandledErrors.push(...this.logged.splice(0));
  }

  log = (...parts) => {
    const error = new Error(`console.error: ${format(...parts).trim()}`);
    Error.captureStackTrace(error, this.log);
    this.logged.push(error);
  };
};
