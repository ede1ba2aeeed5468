/** Routes that open inside the modal stack. The stack says which parameters each of them takes. */
export const MODAL_ROUTES = [
  'ListingPage',
  'FlightVoucher',
  'TransferVoucher',
  'ActivityVoucher',
  'HotelVoucher',
  'PassVoucher',
  'CustomBlockCardVoucher',
  'RentalCarVoucher',
  'LeisureScreen',
  'PDFViewerScreen',
  'FeedbackPrompt',
  'ActionSheet',
] as const;

export type ModalRoute = (typeof MODAL_ROUTES)[number];
