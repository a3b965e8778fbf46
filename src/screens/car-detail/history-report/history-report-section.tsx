/*
 * Joins the report card to the viewer that shows the report. Pressing the card makes the viewer
 * visible and logs the click, and dismissing the viewer hides it again; that visibility is the
 * only state held here.
 */
import { useState } from 'react';
import { isMojazReportOffered } from '@/search/car/record-rules';
import { logMojazReportClicked } from '../events';
import type { CarPage } from '../loading/car-load';
import { MojazReportCard } from './mojaz-report-card';
import { PDFViewer } from './pdf-viewer';

export function HistoryReportSection({ page }: { page: CarPage }) {
  const [isVisible, setVisible] = useState(false);

  function openReport() {
    setVisible(true);
    logMojazReportClicked(page);
  }

  // The viewer stays mounted while hidden and may receive an undefined link, for which it has its
  // own message.
  return (
    <>
      <MojazReportCard enable={isMojazReportOffered(page.carDetailData)} onPress={openReport} />
      <PDFViewer
        isVisible={isVisible}
        url={page.carDetailData?.car?.mojaz?.download_link}
        onDismiss={() => setVisible(false)}
      />
    </>
  );
}
