export type EventValues = Record<string, string | number | boolean | null>;

/** Counts what customers see and do. No call fails. */
export interface Firebase {
  setUser(id: string, properties: { country: string }): void;
  trackEvent(name: string, values?: EventValues): void;
  trackScreen(name: string): void;
}

/** Sends customers messages that fit what they do. No call fails. */
export interface CleverTap {
  /** `debug` makes the kit tell what it does, for staging builds. */
  start(settings: { identity: string | null; debug: boolean }): void;
  trackEvent(name: string, values?: EventValues): void;
  /** An iPhone registers by itself and needs no token. */
  registerForPush(token: string): void;
}

export interface Analytics {
  firebase: Firebase;
  cleverTap: CleverTap;
}
