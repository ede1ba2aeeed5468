import type { Room } from '#/stores/records/Hotel';
import { Refusal } from '#sandbox/frame/reply';
import type { HotelStay } from './hotels';

/** A search's identifier holds its days and guests, so that nothing has to be remembered. */
export const toSearchIdentifier = (stay: HotelStay) => btoa(JSON.stringify(stay));

export function stayOfSearch(searchIdentifier = ''): HotelStay {
  try {
    return JSON.parse(atob(searchIdentifier));
  } catch {
    throw new Refusal('ERROR', 'There is no such search');
  }
}

/** A room's price depends on its guests, so the rooms of a search tell which of the stay's rooms they are for. */
export const forRoomAt = (room: Room, position: number): Room => ({
  ...room,
  identifier: `${room.identifier}@${position}`,
});

export function readRoomOfSearch(roomIdentifier = '') {
  const [identifier = '', position = 0] = roomIdentifier.split('@');
  return { identifier, position: Number(position) };
}
