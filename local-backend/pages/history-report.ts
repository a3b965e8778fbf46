import { mileageUnitOf, titleOf } from '../market/car.ts';
import { shortDate, withCommas } from '../wording.ts';
import { notFound } from './layout.ts';
import type { Page } from './visit.ts';

/** One A4 page in a face that every reader has, which knows Latin letters only. */
function pdfOf(title: string, lines: string[]) {
  const text = (line: string) => `(${line.replace(/[^ -~]/g, '?').replace(/[()\\]/g, '\\$&')})`;
  const rows = lines.map((line) => `${text(line)} '`).join(' ');
  const content = `BT /F 22 Tf 60 760 Td ${text(title)} Tj /F 13 Tf 28 TL T* ${rows} ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];

  let file = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [position, object] of objects.entries()) {
    table += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${position + 1} 0 obj\n${object}\nendobj\n`;
  }
  return `${file}${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}

export const historyReport: Page = (visit) => {
  const { c, world } = visit;
  const car = world.market.byId(Number.parseInt(c.req.param('file') ?? '', 10));
  if (!car?.hasHistoryReport) return notFound(visit);

  const report = pdfOf('Vehicle history report', [
    `Car: ${titleOf(car, 'en')} ${car.trim}, ${car.year}`,
    `Odometer: ${withCommas(car.mileage)} ${mileageUnitOf(car, 'en')}`,
    `Owners: ${car.firstOwner ? 'one' : 'more than one'}`,
    ...`Accidents: ${car.accident?.en ?? 'none on record'}`.split('<br>'),
    `Issued: ${shortDate(car.publishedAt)}`,
  ]);
  return c.body(report, 200, { 'Content-Type': 'application/pdf' });
};
