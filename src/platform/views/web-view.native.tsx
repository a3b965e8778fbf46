/*
 * Shows a web address in the system web view and lets the parent exchange messages with the page.
 * What the page sends goes up with the web origin of its URL, and `post` sends data down, but only
 * while the page last navigated to has the origin the caller names.
 */
import { useImperativeHandle, useRef } from 'react';
import { WebView as SystemWebView } from 'react-native-webview';
import { webOriginOf } from '../device/origin';
import type { WebViewProps } from './web-view-types';

export function WebView(props: WebViewProps) {
  const { ref, uri, label, onMessage, onNavigationStateChange, onHttpError, ...rest } = props;
  const view = useRef<SystemWebView<object>>(null);
  const shownURL = useRef(uri);

  useImperativeHandle(ref, () => ({
    post(data, origin) {
      if (webOriginOf(shownURL.current) !== origin) return;
      // The data goes in as JSON, which makes it a script literal; the closing `true` gives the
      // injected script a plain result.
      view.current?.injectJavaScript(`window.postMessage(${JSON.stringify(data)}, '*'); true`);
    },
  }));

  return (
    <SystemWebView<object>
      {...rest}
      ref={view}
      source={{ uri }}
      accessibilityLabel={label}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, webOriginOf(nativeEvent.url))}
      onHttpError={({ nativeEvent }) => onHttpError?.(nativeEvent.statusCode)}
      onNavigationStateChange={({ url }) => {
        // Keeps the origin check in `post` on the current page, not on the first `uri`.
        shownURL.current = url;
        onNavigationStateChange?.({ url });
      }}
    />
  );
}
