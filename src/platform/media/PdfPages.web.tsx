import type { PdfPagesProps } from './PdfPages';

/** Browsers have a viewer of their own, which tells the reader itself what it can't show. */
export function PdfPages({ address }: PdfPagesProps) {
  return <iframe src={address} title="PDF" style={{ flex: 1, width: '100%', border: 0 }} />;
}
