export interface Haptics {
  /** The firm tap felt when a finger comes down on a button. */
  tap(): void;
}
