import { cityById } from '#sandbox/world/catalogue/cities';
import { hotelBySlug } from '#sandbox/world/catalogue/hotels';
import { picture } from '#sandbox/world/picture';

import type { Plan } from './Plan';

/** A stay shows its hotel, and a tour the first city. */
export function planPicture({ version, stops: [first] }: Plan) {
  if (!first) return undefined;
  if (version === 'HOLIDAY') return cityById(first.cityId).pictures[0];
  return picture(hotelBySlug(first.hotel).resort ? 'island' : 'hotel', first.hotel);
}
