export type PdfViewProps = {
  /** An http or https address. */
  url: string;
  /** What a screen reader calls the document. */
  label: string;
  onLoad: () => void;
  onError: (error: unknown) => void;
};

export const PAGE_GAP = 8;
