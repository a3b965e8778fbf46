/*
 * Serves a car's history report as a PDF put together by hand. `drawHistorySheets` supplies the
 * pictures, `pdfOf` wraps each in a page, and `historyReport` sends the result. The file is built
 * as a Latin-1 string, one character a byte, so string lengths serve as byte counts.
 */
import { drawHistorySheets, SHEET } from '../pictures/history-sheets.ts';
import { notFound } from './layout.ts';
import type { Page } from './visit.ts';

/**
 * A page has half as many points as the picture has pixels, which prints at 144 pixels an inch.
 */
const [WIDTH, HEIGHT] = [SHEET.width / 2, SHEET.height / 2];
/**
 * The page, its drawing commands and its picture, in that order.
 */
const OBJECTS_A_PAGE = 3;

const stream = (members: string, bytes: string) =>
  `<< ${members} /Length ${bytes.length} >>\nstream\n${bytes}\nendstream`;

/** A PDF file with one picture a page. Objects count from 1, and the pages' from 3. */
function pdfOf(sheets: Buffer[]) {
  // Page 0 has objects 3 to 5, page 1 has 6 to 8.
  const firstOf = (page: number) => 3 + page * OBJECTS_A_PAGE;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${sheets.map((_, page) => `${firstOf(page)} 0 R`).join(' ')}] /Count ${sheets.length} >>`,
    ...sheets.flatMap((jpeg, page) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${WIDTH} ${HEIGHT}] /Contents ${firstOf(page) + 1} 0 R
        /Resources << /XObject << /Sheet ${firstOf(page) + 2} 0 R >> >> >>`,
      stream('', `${WIDTH} 0 0 ${HEIGHT} 0 0 cm /Sheet Do`),
      stream(
        `/Type /XObject /Subtype /Image /Width ${SHEET.width} /Height ${SHEET.height}
          /ColorSpace /DeviceRGB /BitsPerComponent 8 /Filter /DCTDecode`,
        jpeg.toString('latin1'),
      ),
    ]),
  ];

  let file = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [position, object] of objects.entries()) {
    // Notes the offset before the object is appended. Each entry must be exactly 20 bytes, the
    // space before the line break included.
    table += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${position + 1} 0 obj\n${object}\nendobj\n`;
  }
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return new Uint8Array(Buffer.from(file + table + trailer, 'latin1'));
}

export const historyReport: Page = async (visit) => {
  const { c, world } = visit;
  // `parseInt` stops at the first non-digit, so '10001.pdf' gives 10001.
  const car = world.market.byId(Number.parseInt(c.req.param('file') ?? '', 10));
  if (!car?.hasHistoryReport) return notFound(visit);
  return c.body(pdfOf(await drawHistorySheets(car)), 200, { 'Content-Type': 'application/pdf' });
};
