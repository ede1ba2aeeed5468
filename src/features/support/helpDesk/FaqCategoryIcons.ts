/** Glyph names by the id of a category of the FAQs. */
export const FaqCategoryIcons: Readonly<Record<number, string>> = {
  100: 'visa-related',
  101: 'payment-related',
  102: 'voucher-related',
  103: 'itinerary-changes',
  104: 'app-related',
  105: 'others',
  106: 'insurance',
  107: 'viewdetail',
};
