/** The support chat. In a browser there is none: signing in does nothing, and `open` says so. */
export interface Chat {
  start(channelKey: string): Promise<void>;
  signIn(token: string): Promise<void>;
  /** Ends the chat until it is started again. */
  signOut(): Promise<void>;
  /**
   * Waits until the chat has started, unless `waiting` is aborted before. False where there is no chat to show. A chat that
   * is open already stays as it is.
   */
  open(waiting: AbortSignal): Promise<boolean>;
  /** For iPhones, which show no modal beside the chat's window. Android closes it by itself when a link comes. */
  close(): Promise<void>;
  countUnread(): Promise<number>;
  /** Only Android asks for it; an iPhone hands its token over by itself. */
  setPushToken(token: string): void;
}
