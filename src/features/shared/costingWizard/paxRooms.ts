import type { GuestRoom } from '#/stores/records/Hotel';
import { childAges, type PaxRoom } from '#/ui/kit/rooms/rooms';

/** Converts the rooms of the travellers step to those that requests take. */
export const toGuestRooms = (rooms: readonly PaxRoom[] | null): GuestRoom[] =>
  (rooms ?? []).map(({ adult, childAge }) => ({
    adultCount: adult,
    childAges: childAge.flatMap((age) => (age ? [age.key] : [])),
  }));

/**
 * Converts rooms to those of the travellers step. An age that the step doesn't offer has to be chosen again.
 */
export const toPaxRooms = (rooms: readonly GuestRoom[] | null | undefined): PaxRoom[] =>
  (rooms ?? []).map((room) => {
    const ages = room.childAges ?? [];
    return {
      adult: room.adultCount,
      child: ages.length,
      childAge: ages.map((age) => childAges.find(({ key }) => key === age)),
    };
  });
