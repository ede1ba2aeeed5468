import type { GuestRoom } from '#/stores/records/Hotel';
import type { CostingConfig } from '#/stores/records/Itinerary';

export interface TripTypeOption {
  text: string;
  value: CostingConfig['tripType'];
  /** Where the kind of trip settles the rooms, the form doesn't ask for them. */
  fixedRooms?: readonly GuestRoom[];
}

export const travellingAsOptions: readonly TripTypeOption[] = [
  { text: '❤️ Couple', value: 'COUPLE', fixedRooms: [{ adultCount: 2, childAges: [] }] },
  { text: '👪 Family', value: 'FAMILY' },
  { text: '🎉 Friends', value: 'FRIENDS' },
  { text: '😎 Solo', value: 'SOLO', fixedRooms: [{ adultCount: 1, childAges: [] }] },
];
