export interface Alert {
  /** Shows the system's alert dialog, with one button that closes it. */
  show(alert: { title: string; message?: string; button?: string; onClose?(): void }): void;
}
