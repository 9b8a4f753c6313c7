export type Position = { latitude: number; longitude: number };

export interface Location {
  /** Asks for permission if needed. Resolves to undefined if it is denied or there is no position. */
  find(): Promise<Position | undefined>;
}
