import { useEffect, useState } from 'react';

import { useEffectEvent } from '#/platform/react/useEffectEvent';
import type { Room } from '#/stores/records/Hotel';

import { groupRoomOptions } from './groupRoomOptions';
import type { RoomOptions, RoomTypeCard } from './RoomOptions';

type Alternates = readonly (readonly RoomTypeCard[] | undefined)[];

/**
 * The alternatives for each room, in the order of `rooms`. They are loaded again whenever `rooms` is another
 * array. A room whose request is under way or has failed has no entry.
 */
export function useRoomAlternates(
  rooms: readonly Room[] | undefined,
  fetchOptions: (room: Room) => Promise<RoomOptions>,
): Alternates {
  const [loaded, setLoaded] = useState<{ rooms?: readonly Room[]; alternates: Alternates }>();
  const fetchLatest = useEffectEvent(fetchOptions);

  useEffect(() => {
    let isCurrent = true;
    const alternates: Alternates[number][] = [];
    rooms?.forEach(async (room, position) => {
      const options = await fetchLatest(room).catch(() => undefined);
      if (!isCurrent || !options) return;
      alternates[position] = groupRoomOptions(options);
      setLoaded({ rooms, alternates: [...alternates] });
    });
    return () => {
      isCurrent = false;
    };
  }, [rooms]);

  return loaded && loaded.rooms === rooms ? loaded.alternates : [];
}
