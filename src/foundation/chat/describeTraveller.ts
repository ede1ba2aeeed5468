/*
 * Renames the traveller's and trip's details to the fields that setChatUserDetails takes; the trip
 * id goes in as the first name, the whole name as the last.
 */
import type { ChatUserDetails } from '#/stores/records/Chat';

import { setChatUserDetails } from './liveChat';

/** Tells the travel team who is chatting, and about which trip. */
export function describeTraveller({
  ploveId,
  name,
  ccode,
  mob_num,
  highTouchUser,
  unhappyCustomer,
  ...details
}: Omit<ChatUserDetails, 'feid'>): void {
  // Spreading a falsy flag adds no key, so false, like undefined, is left out.
  setChatUserDetails({
    firstName: ploveId,
    lastName: name,
    email: details.email,
    phoneCountryCode: ccode,
    phone: mob_num,
    d_date: details.d_date,
    ploveId,
    destination_region: details.destination_region,
    pelmar_url: details.pelmar_url,
    product_url: details.product_url,
    ...(highTouchUser && { highTouchUser }),
    ...(unhappyCustomer && { unhappyCustomer }),
  });
}
