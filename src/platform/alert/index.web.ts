import type { Alert } from './types';

/** A browser names the button itself. */
export const alert: Alert = {
  show: ({ title, message, onClose }) => {
    window.alert([title, message].filter(Boolean).join('\n\n'));
    onClose?.();
  },
};
