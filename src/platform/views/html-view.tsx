/*
 * Shows an HTML string in a borderless iframe, titled with the label.
 */
import type { HtmlViewProps } from './web-view-types';

export function HtmlView({ html, label }: HtmlViewProps) {
  return <iframe srcDoc={html} title={label} sandbox="" style={{ flex: 1, width: '100%', border: 0 }} />;
}
