export interface Connectivity {
  /** False only if the phone is sure to be offline. Whether a server can be reached, a request will tell. */
  isConnected(): Promise<boolean>;
  /** Calls `listener` on every change. Returns the unsubscribe function. */
  subscribe(listener: (isConnected: boolean) => void): () => void;
}
