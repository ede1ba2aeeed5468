import { createIconSet } from './createIconSet';
import { hotelAmenitiesSelection } from './hotelAmenitiesSelection';

/** Draws the icon that a hotel's record names for one of its amenities. */
export const AmenityIcon = createIconSet(hotelAmenitiesSelection);
