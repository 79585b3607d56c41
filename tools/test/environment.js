const {format} = require('node:util');
const Environment = require(require('jest-expo/jest-preset').testEnvironment);

/** Fails each test that logs an error. One that expects it puts a `jest.spyOn(console, 'error')` in its place. */
module.exports = class extends Environment {
  logged = [];

  handleTestEvent({name, test}, {unhandledErrors}) {
    if (name === 'setup' || name === 'test_start') this.global.console.error = this.log;
    // The screens of a test have been taken down by then.
    if (name === 'test_done') test.errors.push(...this.logged.splice(0));
    if (name === 'run_finish') unhandledErrors.push(...this.logged.splice(0));
  }

  log = (...parts) => {
    const error = new Error(`console.error: ${format(...parts).trim()}`);
    Error.captureStackTrace(error, this.log);
    this.logged.push(error);
  };
};
