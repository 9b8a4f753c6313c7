/** Ends a test run with a line that says it all: "214 passed, 0 failed". Before it comes what passed only at a second try. */
module.exports = class {
  onRunComplete(
    _contexts,
    { numPassedTests, numFailedTests, numRuntimeErrorTestSuites, testResults },
  ) {
    const failed = numFailedTests + numRuntimeErrorTestSuites;
    const retried = testResults
      .flatMap((file) => file.testResults)
      .filter(({ status, invocations }) => status === 'passed' && invocations > 1);
    // Jest's own summary comes after its reporters.
    process.once('exit', () => {
      for (const { title } of retried) console.log(`\nPassed at the second try: ${title}`);
      console.log(`\n${numPassedTests} passed, ${failed} failed`);
    });
  }
};
