/** Where this installation came from, as the service tells it, and the service's id for it. */
export type InstallReport = { installationId: string; data: unknown };

/** No call fails. */
export interface Attribution {
  /** Tells every report that arrives; gives the function that ends it. */
  start(
    settings: { key: string; appStoreId: string },
    onReport: (report: InstallReport) => void,
  ): () => void;
  trackEvent(name: string, values?: Record<string, string>): void;
}
