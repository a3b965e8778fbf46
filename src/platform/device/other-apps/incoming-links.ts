export type IncomingLinks = {
  /** The link that opened the app. A restart reports it again. */
  getLaunchURL(): Promise<string | null>;
  /** Says that the launch link has been dealt with, where the system can be told. */
  forgetLaunchURL(): void;
  /** Links that arrive while the app runs. Returns the way to stop listening. */
  onURL(listener: (url: string) => void): () => void;
};

function dropLinkFromAddress() {
  const address = new URL(location.href);
  address.searchParams.delete('link');
  history.replaceState(history.state, '', address);
}

/** In a browser a link is the page's `?link=` value, or a `{ link }` message from the app's own window. */
export const incomingLinks: IncomingLinks = {
  getLaunchURL: async () => new URLSearchParams(location.search).get('link'),

  forgetLaunchURL() {
    dropLinkFromAddress();
    // The history entry below a dialog's holds it too.
    window.addEventListener('popstate', dropLinkFromAddress);
  },

  onURL(listener) {
    function onMessage({ source, origin, data }: MessageEvent) {
      // On a wide screen the parent is the phone frame, which hands its own messages on.
      const isOwn = origin === location.origin && (source === window || source === window.parent);
      if (isOwn && typeof data?.link === 'string') listener(data.link);
    }
    window.addEventListener('message', onMessage);
    return () => window.removeEventListener('message', onMessage);
  },
};
