// Runs before each file of logic tests.
require('./strictDates').strictDates();
