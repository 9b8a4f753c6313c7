export interface Notice {
  /** Android's own short notice. False where the system has none, so that the app shows one itself. */
  show(text: string): boolean;
}
