// Runs before each file of logic tests.
