import { Platform } from 'react-native';
import type { Push } from './types';

/** Each system has its own kit, and only that one is part of its build. */
export const push: Push =
  Platform.OS === 'ios'
    ? (require('./iphone') as typeof import('./iphone')).push
    : (require('./android') as typeof import('./android')).push;
