// Written by art/buildIconFonts.ts from the drawings in art/glyphs/hotel-amenities.
import type { GlyphMap } from './GlyphMap';

/**
 * Each code must match the glyph in the font file of this family, or the icon comes out wrong or
 * blank. Codes are unique within this map only: 59704 is "spa" here and "checkmark-active" in the
 * ostrel font.
 */
export const hotelAmenitiesSelection: GlyphMap = {
  family: 'hotel-amenities',
  codes: {
    'qlm-wheelchair-16': 59675,
    'qlm-van-16': 59674,
    'qlm-television-16': 59673,
    spa: 59704,
    'qlm-service-16': 59671,
    'qlm-room-service-16': 59672,
    'qlm-restaurant-16': 59669,
    'qlm-private-beach-16': 59668,
    'qlm-pool-16': 59667,
    'qlm-pet-paw-16': 59666,
    'qlm-parking-16': 59665,
    'qlm-microwave-16': 59664,
    'qlm-locker-facility-16': 59663,
    'qlm-laundry-16': 59662,
    'qlm-kitchen-fridge-16': 59661,
    'qlm-indoor-games-16': 59660,
    'qlm-gym-16': 59659,
    'qlm-elevator-16': 59658,
    'qlm-clock-room-16': 59657,
    'qlm-climate-heat-16': 59656,
    'qlm-childcare-16': 59655,
    'qlm-wifi-16': 59676,
  },
};
