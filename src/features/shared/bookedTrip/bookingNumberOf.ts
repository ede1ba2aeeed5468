/** The number by which travellers name their trip to the travel team. */
export const bookingNumberOf = (itineraryId = '') =>
  itineraryId && `QLM${itineraryId.slice(-7).toUpperCase()}`;
