import { Refusal } from '#sandbox/frame/reply';

import type { HotelStay } from './hotels';

/** A search's identifier holds its days and guests, so that nothing has to be remembered. */
export const toSearchIdentifier = (stay: HotelStay) => btoa(JSON.stringify(stay));

export function stayOfSearch(searchIdentifier = ''): HotelStay {
  try {
    return JSON.parse(atob(searchIdentifier));
  } catch {
    throw new Refusal('ERROR', 'There is no such search');
  }
}
