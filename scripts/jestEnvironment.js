const ReactNativeEnvironment = require(require('jest-expo/jest-preset').testEnvironment);

// Jest gives a worker half a second to exit, and Node can take longer than that just to free a heap that has held the app.
// `process.exit` skips the freeing. "beforeExit" comes only when nothing is open any more, so a leak is still reported.
if (process.send) process.once('beforeExit', () => process.exit());

/**
 * Ends the app's timeouts with the test file, as closing the app does on a phone. The store's delayed save, for one, is
 * pending after any dispatch, and would keep the worker alive.
 */
module.exports = class extends ReactNativeEnvironment {
  timeouts = [];

  async setup() {
    await super.setup();
    this.global.setTimeout = (...args) => {
      const timeout = setTimeout(...args);
      this.timeouts.push(timeout);
      return timeout;
    };
  }

  async teardown() {
    this.timeouts.splice(0).forEach(clearTimeout);
    await super.teardown();
  }
};
