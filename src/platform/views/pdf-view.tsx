/*
 * Draws a PDF in the browser as a scrolling column of canvases, added one by one as the reader
 * yields them. A new address or label aborts the drawing, empties the column and begins again.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { PAGE_GAP, type PdfViewProps } from './pdf-view-types';

const PAGES = {
  flex: 1,
  minHeight: 0,
  overflowY: 'auto',
  display: 'grid',
  alignContent: 'start',
  gap: PAGE_GAP,
} as const;

export function PdfView({ url, label, onLoad, onError }: PdfViewProps) {
  const pages = useRef<HTMLDivElement>(null);
  const loaded = useEffectEvent(onLoad);
  const failed = useEffectEvent(onError);

  useEffect(() => {
    const closing = new AbortController();

    async function show(holder: HTMLDivElement) {
      const { drawPages } = await import('./pdf-reader');
      // Drawn in device pixels and shown at full width: a 400-pixel column at a ratio of 2 gets
      // canvases 800 wide, which stay sharp.
      for await (const page of drawPages(url, holder.clientWidth * devicePixelRatio, closing.signal)) {
        page.role = 'img';
        // Counted before the page is appended, so the first is 1.
        page.ariaLabel = `${label} ${holder.childElementCount + 1}`;
        page.style.width = '100%';
        holder.append(page);
        // Called after every page, not just the first.
        loaded();
      }
    }

    const holder = pages.current;
    // An abort by the cleanup also rejects, and is no failure to report.
    if (holder) show(holder).catch((error) => closing.signal.aborted || failed(error));
    return () => {
      closing.abort();
      holder?.replaceChildren();
    };
  }, [url, label]);

  return <div ref={pages} role="document" aria-label={label} style={PAGES} />;
}
