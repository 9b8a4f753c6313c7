export type Position = { latitude: number; longitude: number };

export interface Location {
  /** Asks the customer first, if need be. Nothing where the position isn't to be had. */
  find(): Promise<Position | undefined>;
}
