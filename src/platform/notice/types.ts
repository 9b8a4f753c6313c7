export interface Notice {
  /** Shows a native Android toast. Returns false on other platforms, where the app shows its own. */
  show(text: string): boolean;
}
