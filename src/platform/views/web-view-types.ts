import type { Ref } from 'react';

export type WebViewHandle = {
  /** Posts a window message to the page, unless the page shown by now is of another origin. */
  post(data: object, origin: string): void;
};

/** Only the phones' web views know these. */
export type WebViewSettings = {
  allowsLinkPreview?: boolean;
  allowFileAccess?: boolean;
  allowFileAccessFromFileURLs?: boolean;
  allowUniversalAccessFromFileURLs?: boolean;
  allowsFullscreenVideo?: boolean;
  allowsBackForwardNavigationGestures?: boolean;
  saveFormDataDisabled?: boolean;
  startInLoadingState?: boolean;
  cacheEnabled?: boolean;
  cacheMode?: 'LOAD_DEFAULT' | 'LOAD_NO_CACHE';
  incognito?: boolean;
  enableApplePay?: boolean;
  scrollEnabled?: boolean;
  scalesPageToFit?: boolean;
  sharedCookiesEnabled?: boolean;
  thirdPartyCookiesEnabled?: boolean;
};

/** A document that is only read: it runs no scripts. */
export type HtmlViewProps = { html: string; label: string };

export type WebViewProps = WebViewSettings & {
  ref?: Ref<WebViewHandle>;
  uri: string;
  /** For screen readers. */
  label?: string;
  /** The origin is the system's word for the sender, not the page's own. */
  onMessage?(text: string, origin: string | undefined): void;
  /** Called for every address that the page reaches, often more than once. */
  onNavigationStateChange?(state: { url: string }): void;
  onLoadEnd?(): void;
  /** The page did not arrive. A browser tells this, and the status below, only of the own site's pages. */
  onError?(): void;
  /** The page came with a status of 400 or more. */
  onHttpError?(status: number): void;
};
