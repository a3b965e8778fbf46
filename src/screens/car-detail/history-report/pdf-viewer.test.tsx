/*
 * Renders the viewer with three addresses and checks that only the https one reaches PdfView, here
 * a mock that draws nothing, and that the other two lead to the message about missing data.
 */
import { render, screen } from '@testing-library/react-native';
import { PdfView } from '@/platform/views/pdf-view';
import { PDFViewer } from './pdf-viewer';

jest.mock('@/platform/views/pdf-view', () => ({ PdfView: jest.fn(() => null) }));
jest.useFakeTimers();

test.each([
  ['https://reports.example/1.pdf', true],
  ['file:///data/tokens.pdf', false],
  [undefined, false],
])('whether the report at %s is read', async (url, isRead) => {
  // Without this, calls recorded in the first case would still count in the later ones.
  jest.mocked(PdfView).mockClear();
  await render(<PDFViewer isVisible url={url} onDismiss={() => {}} />);

  expect(jest.mocked(PdfView).mock.calls.length > 0).toBe(isRead);
  expect(screen.queryByText('No data available') === null).toBe(isRead);
});
