import { useEffect, useState } from 'react';

import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import { useEffectEvent } from '#/platform/react/useEffectEvent';
import type { Room } from '#/stores/records/Hotel';

import { groupRoomOptions } from './groupRoomOptions';
import type { RoomOptions, RoomTypeCard } from './RoomOptions';

interface LoadedRoom {
  room: Room;
  terms: string;
  alternates: readonly RoomTypeCard[];
}

/**
 * The alternatives for each room, in the order of `rooms`. Whenever that is another array, they are loaded for the rooms
 * that differ. `terms` says what else they hold for, such as the dates: when it changes, all are loaded again. A room
 * whose request is under way or has failed has no entry.
 */
export function useRoomAlternates(
  rooms: readonly Room[],
  fetchOptions: (room: Room) => Promise<RoomOptions>,
  terms: string,
): readonly (readonly RoomTypeCard[] | undefined)[] {
  const [loaded, setLoaded] = useState<Readonly<Record<number, LoadedRoom>>>({});
  const fetchLatest = useEffectEvent(fetchOptions);

  const alternates = rooms.map((room, position) => {
    const held = loaded[position];
    return held?.terms === terms && isDeepEqual(held.room, room) ? held.alternates : undefined;
  });
  const isMissing = useEffectEvent((position: number) => !alternates[position]);

  useEffect(() => {
    let isCurrent = true;
    rooms.forEach(async (room, position) => {
      if (!isMissing(position)) return;
      const options = await fetchLatest(room).catch(() => undefined);
      if (!isCurrent || !options) return;
      const fresh = { room, terms, alternates: groupRoomOptions(options) };
      setLoaded((before) => ({ ...before, [position]: fresh }));
    });
    return () => {
      isCurrent = false;
    };
  }, [rooms, terms]);

  return alternates;
}
