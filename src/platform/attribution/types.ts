/** Where this installation came from, as the service tells it, and the service's id for it. */
export type InstallReport = { installationId: string; data: unknown };

/** No call throws or rejects. */
export interface Attribution {
  /** Starts the SDK and calls `onReport` for every report. Returns the unsubscribe function. */
  start(
    settings: { key: string; appStoreId: string },
    onReport: (report: InstallReport) => void,
  ): () => void;
  trackEvent(name: string, values?: Record<string, string>): void;
}
