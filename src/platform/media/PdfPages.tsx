import PdfRendererView from 'react-native-pdf-renderer';

export interface PdfPagesProps {
  /** As `locateDocument` gives it. */
  address: string;
  onError: () => void;
}

/** The pages of a stored PDF, as large as the box around them. They can be zoomed. */
export function PdfPages({ address, onError }: PdfPagesProps) {
  return <PdfRendererView source={address} onError={onError} style={{ backgroundColor: '#E5E5E5' }} />;
}
