export type EventValues = Record<string, string | number | boolean | null>;

/** Records screen views and events. No call throws or rejects. */
export interface Firebase {
  /** Null for nobody. */
  setUser(id: string | null, properties: { country: string | null }): void;
  trackEvent(name: string, values?: EventValues): void;
  trackScreen(name: string): void;
}

/** Records events for marketing campaigns and their push notifications. No call throws or rejects. */
export interface CleverTap {
  /** `debug` turns on the SDK's logging, for staging builds. */
  start(settings: { debug: boolean }): void;
  /** Says whose the events, campaigns and push messages of this phone are from now on. */
  identify(identity: string): void;
  trackEvent(name: string, values?: EventValues): void;
  /** An iPhone registers by itself and needs no token. */
  registerForPush(token: string): void;
}

export interface Analytics {
  firebase: Firebase;
  cleverTap: CleverTap;
}
