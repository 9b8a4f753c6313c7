export interface Alert {
  /** The system's own window over everything else, with one button to put it away. */
  show(alert: { title: string; message?: string; button?: string; onClose?(): void }): void;
}
