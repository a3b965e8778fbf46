import { getDocument, PDFWorker } from 'pdfjs-dist/legacy/build/pdf.mjs';

// A script of its own, fetched when the first document is opened. The bundler makes another of the worker.

/** The document's pages, one after the other, each `width` pixels wide. */
export async function* drawPages(url: string, width: number, signal: AbortSignal) {
  const reply = await fetch(url, { signal });
  if (!reply.ok) throw new Error(`The document was answered with HTTP ${reply.status}`);
  const data = await reply.arrayBuffer();

  const port = new Worker(new URL('./pdf-worker', window.location.href));
  const broken = new Promise<never>((_, reject) => {
    port.addEventListener('error', () => reject(new Error('The reader’s worker failed')));
  });
  const reading = getDocument({ data, worker: PDFWorker.create({ port }) });

  try {
    const pdf = await Promise.race([reading.promise, broken]);
    for (let number = 1; number <= pdf.numPages; number++) {
      const page = await pdf.getPage(number);
      const viewport = page.getViewport({ scale: width / page.getViewport({ scale: 1 }).width });
      const canvas = Object.assign(document.createElement('canvas'), { width, height: viewport.height });
      await page.render({ canvas, viewport }).promise;
      signal.throwIfAborted();
      yield canvas;
    }
  } finally {
    void reading.destroy().finally(() => port.terminate());
  }
}
