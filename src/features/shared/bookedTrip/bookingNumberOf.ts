/** What a trip is called when its traveller speaks to the travel team. */
export const bookingNumberOf = (itineraryId = '') =>
  itineraryId && `QLM${itineraryId.slice(-7).toUpperCase()}`;
