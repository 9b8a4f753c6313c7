export interface Connectivity {
  isConnected(): Promise<boolean>;
  /** Tells of every change; gives the function that ends it. */
  subscribe(listener: (isConnected: boolean) => void): () => void;
}
