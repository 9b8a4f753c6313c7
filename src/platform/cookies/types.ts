export interface Cookies {
  /** Deletes the cookies of every server. Never throws. */
  clear(): void;
}
