import type { WebView } from './types';

export const webView: WebView = {
  get Page() {
    return (require('./Page') as typeof import('./Page')).Page;
  },
};
