import { countOf } from '#/foundation/utils/countOf';

/** "1 night", "3 nights". */
export const getNightText = (count = 0) => countOf(count, 'night');

/** "1 room", "2 rooms". */
export const getRoomText = (count = 0) => countOf(count, 'room');
