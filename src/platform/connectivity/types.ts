export interface Connectivity {
  isConnected(): Promise<boolean>;
  /** Calls `listener` on every change. Returns the unsubscribe function. */
  subscribe(listener: (isConnected: boolean) => void): () => void;
}
