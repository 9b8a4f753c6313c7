/** The record that a sender puts under "message"; absent in other messages and where it can't be read. */
export type PushMessage = { message?: unknown };

export interface Push {
  /** Asks for permission and returns this phone's push token; null without full permission. */
  requestToken(): Promise<string | null>;
  /**
   * The token if notifications are allowed already; shows no dialog. Before Android 13 the phone allows them unasked, so
   * there the customer must have agreed in the app.
   */
  findToken(hasAgreed: boolean): Promise<string | null>;
  /** Calls `listener` for messages that arrive while the app is open. Returns the unsubscribe function. */
  onReceived(listener: (message: PushMessage) => void): () => void;
  /** Notifications that the customer taps, the one that started the app included. Only iPhones report them. */
  onOpened(listener: (message: PushMessage) => void): () => void;
  /** The link of the campaign's notification that started an iPhone's app. Android gives it like any other link. */
  getLaunchLink(): string | null;
  /**
   * Lets Android show chat and campaign messages that arrive while the app is closed; an iPhone does so by itself. The
   * entry calls it before it registers the app, because such a message starts the app without a screen.
   */
  showWhileClosed(): void;
}
