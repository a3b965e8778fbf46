/*
 * Shows an HTML string in a web view with JavaScript switched off.
 */
import { WebView } from 'react-native-webview';
import type { HtmlViewProps } from './web-view-types';

export function HtmlView({ html, label }: HtmlViewProps) {
  return <WebView<object> source={{ html }} accessibilityLabel={label} javaScriptEnabled={false} />;
}
