import { pluralize } from '#/features/shared/itinerary/pluralize';

/** "1 night", "3 nights". */
export const getNightText = (count = 0) => `${count} ${pluralize({ keyword: 'night', count })}`;

/** "1 room", "2 rooms". */
export const getRoomText = (count = 0) => `${count} ${pluralize({ keyword: 'room', count })}`;
