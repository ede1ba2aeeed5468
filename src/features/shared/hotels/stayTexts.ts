import { countOf } from '#/foundation/utils/countOf';

/** "1 night", "3 nights". */
export const getNightText = (count = 0) => countOf(count, 'night');

/** "1 room", "2 rooms". */
export const getRoomText = (count = 0) => countOf(count, 'room');

export const getHotelCountText = (count = 0) => (count === 1 ? '1 hotel' : `${count} hotels`);
