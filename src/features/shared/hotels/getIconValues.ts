import type { IconName } from '#/ui/primitives/iconNames';

const ICONS = new Map<string | undefined, IconName>([
  ['qlm-restaurant-16', 'Breakfast'],
  ['qlm-wifi-16', 'Wifi'],
  ['qlm-van-16', 'Van'],
  ['qlm-elevator-16', 'Elevator'],
  ['qlm-service-16', 'Service'],
  ['qlm-laundry-16', 'Laundry'],
  ['qlm-parking-16', 'Parking'],
  ['qlm-clock-room-16', 'ClockRoom'],
]);

/** The icon for an amenity's `iconUrl`: a tick for those without one of their own. */
export const getIconValues = (iconUrl?: string): IconName => ICONS.get(iconUrl) ?? 'Included';
