/** Codes that hotel filters use, with the name and the glyph of each. */
export const amenities = {
  wifi: { name: 'Free wifi', icon: 'qlm-wifi-16' },
  pool: { name: 'Swimming pool', icon: 'qlm-pool-16' },
  spa: { name: 'Spa', icon: 'spa' },
  gym: { name: 'Gym', icon: 'qlm-gym-16' },
  beach: { name: 'Private beach', icon: 'qlm-private-beach-16' },
  restaurant: { name: 'Restaurant', icon: 'qlm-restaurant-16' },
  roomService: { name: 'Room service', icon: 'qlm-room-service-16' },
  parking: { name: 'Parking', icon: 'qlm-parking-16' },
  kitchen: { name: 'Kitchenette', icon: 'qlm-kitchen-fridge-16' },
  childcare: { name: 'Childcare', icon: 'qlm-childcare-16' },
  games: { name: 'Indoor games', icon: 'qlm-indoor-games-16' },
  elevator: { name: 'Elevator', icon: 'qlm-elevator-16' },
  laundry: { name: 'Laundry', icon: 'qlm-laundry-16' },
  shuttle: { name: 'Airport shuttle', icon: 'qlm-van-16' },
  wheelchair: { name: 'Step-free access', icon: 'qlm-wheelchair-16' },
  heating: { name: 'Heating', icon: 'qlm-climate-heat-16' },
} as const;

/**
 * Taken from the keys of the object, so adding an entry there is all it takes to allow a new code.
 * Hotels store these codes, and toHotel looks up name and glyph by them, so renaming a key means
 * changing the hotel entries that use it.
 */
export type AmenityCode = keyof typeof amenities;
