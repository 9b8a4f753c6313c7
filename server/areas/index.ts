export { account } from './account';
export { settings } from './settings';
