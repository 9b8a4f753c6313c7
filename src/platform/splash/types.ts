export interface Splash {
  /** The splash screen stays until this is called. */
  hide(): void;
}
