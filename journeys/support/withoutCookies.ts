// Jest can't parse this dependency of the agency server, and no request here has cookies.
jest.mock('cookie', () => ({}));
