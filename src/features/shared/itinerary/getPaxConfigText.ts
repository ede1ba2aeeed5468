import { countOf } from '#/foundation/utils/countOf';

import { getPaxCount, type PaxRoom } from './getPaxCount';

/**
 * A text such as "2 Adults, 1 kid - 1 room " or, when compact, "3 pax ". It ends with a blank, and is empty
 * without adults.
 */
export function getPaxConfigText(
  rooms: readonly PaxRoom[] | undefined,
  { withRooms = false, compact = false } = {},
): string {
  const { totalPaxCount, adultCount, childCount, roomCount } = getPaxCount(rooms);
  if (!adultCount) return '';

  const adults = countOf(adultCount, 'Adult');
  const kids = childCount ? `, ${countOf(childCount, 'kid')}` : '';
  return `${compact ? `${totalPaxCount} pax` : adults + kids}${withRooms ? ` - ${roomCount} room` : ''} `;
}
