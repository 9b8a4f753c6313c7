import type { Pdf } from './types';

export const pdf: Pdf = {
  get Viewer() {
    return (require('./Viewer') as typeof import('./Viewer')).Viewer;
  },
};
