/**
 * Links between this app and the phone's other apps. The calls that open something never reject: they resolve to
 * false when nothing could be opened, as on a tablet that can't make calls.
 */
export interface Links {
  /** Takes the number as it is shown. Spaces, brackets and hyphens are dropped, unless `keepFormatting` is set. */
  dial(number: string, options?: { keepFormatting?: boolean }): Promise<boolean>;
  mail(address: string): Promise<boolean>;
  /** Opens an http(s) address in the browser. */
  openPage(address: string): Promise<boolean>;
  /** Opens this app's page in the phone's settings. */
  openSettings(): Promise<boolean>;
  /** The link that started the app, if one did. */
  getLaunchLink(): Promise<string | null>;
  /** Calls `listener` for links that arrive while the app runs. Returns the unsubscribe function. */
  onLink(listener: (link: string) => void): () => void;
}
