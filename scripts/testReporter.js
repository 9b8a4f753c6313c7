/** Ends a test run with one line that says it all: "214 passed, 0 failed". */
module.exports = class {
  onRunComplete(_contexts, { numPassedTests, numFailedTests, numRuntimeErrorTestSuites }) {
    const failed = numFailedTests + numRuntimeErrorTestSuites;
    // Jest's own summary comes after its reporters.
    process.once('exit', () => console.log(`\n${numPassedTests} passed, ${failed} failed`));
  }
};
