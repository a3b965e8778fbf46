import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { back } from '../device/back';
import { webOriginOf } from '../device/origin';
import type { WebViewProps } from './web-view-types';

// Without "allow-top-navigation" a page cannot replace the app; without "allow-same-origin" it has no origin.
const SANDBOX = 'allow-scripts allow-forms allow-same-origin allow-popups';

/**
 * A page sends its messages to its parent as texts, and may report its address as `{ url }`. A frame shares the
 * browser's history, and a new address would add to it: so that is a new frame.
 */
export function WebView(props: WebViewProps) {
  return <Frame key={props.uri} {...props} />;
}

/** 0 in a browser that does not tell. */
function statusOf(page: Document) {
  const [load] = page.defaultView?.performance.getEntriesByType('navigation') ?? [];
  return (load as PerformanceNavigationTiming | undefined)?.responseStatus ?? 0;
}

function Frame(props: WebViewProps) {
  const { ref, uri, label, onMessage, onNavigationStateChange, onLoadEnd, onError, onHttpError } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const loads = useRef(0);
  const [ownPage, setOwnPage] = useState<Document | null>();

  useImperativeHandle(ref, () => ({
    post: (data, origin) => frame.current?.contentWindow?.postMessage(data, origin),
  }));

  const hear = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    if (!source || source !== frame.current?.contentWindow) return;
    if (typeof data === 'string') return onMessage?.(data, origin);
    const url: unknown = data?.url;
    if (typeof url === 'string' && webOriginOf(url) === origin) onNavigationStateChange?.({ url });
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  useEffect(() => back.release, []);

  // A changed fragment loads nothing.
  const hearFragment = useEffectEvent(({ newURL }: HashChangeEvent) => {
    back.reclaim();
    onNavigationStateChange?.({ url: newURL });
  });
  useEffect(() => {
    const listening = new AbortController();
    ownPage?.defaultView?.addEventListener('hashchange', (event) => hearFragment(event), listening);
    return () => listening.abort();
  }, [ownPage]);

  function handleLoad() {
    // A page of another origin does not show its document.
    const page = frame.current?.contentDocument;
    setOwnPage(page);
    // A first page that was left before it had loaded has added to the history all the same.
    const hasMovedOn = !!page && page.URL !== frame.current?.src;
    if (++loads.current > 1 || hasMovedOn) back.reclaim();
    if (page) {
      onNavigationStateChange?.({ url: page.URL });
      const status = statusOf(page);
      if (status >= 400) onHttpError?.(status);
    } else if (loads.current === 1 && webOriginOf(uri) === location.origin) {
      // What stands in the place of our page is the browser's own error page.
      onError?.();
    }
    onLoadEnd?.();
  }

  return (
    <iframe
      ref={frame}
      src={uri}
      title={label}
      sandbox={SANDBOX}
      referrerPolicy="no-referrer"
      onLoad={handleLoad}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}
