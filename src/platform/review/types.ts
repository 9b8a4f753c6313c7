export interface Review {
  /** Asks the store to invite a review; the store decides whether it does. False where there is no store to ask. */
  ask(): Promise<boolean>;
}
