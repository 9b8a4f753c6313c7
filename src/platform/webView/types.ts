import type { ReactNode, Ref } from 'react';

export type WebPageHandle = { goBack(): void };

export type WebPageProps = {
  ref?: Ref<WebPageHandle>;
  address: string;
  /** Runs in every page of the main frame once it has loaded. A browser doesn't let us into other sites' pages. */
  script?: string;
  onLoadStart?(): void;
  /** Also after a page that failed to load. */
  onLoadEnd?(): void;
  /** Called with the URL of every navigation. It is empty in a browser, which hides where a link led. */
  onNavigate?(address: string): void;
};

export interface WebView {
  /** Fills its container. */
  readonly Page: (props: WebPageProps) => ReactNode;
}
