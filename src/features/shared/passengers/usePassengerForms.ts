import { useState } from 'react';

import type { RouteParams } from '#/foundation/navigation/RouteParams';

import { changePassenger, emptyPassenger, type PassengerRecord } from './PassengerRecord';
import { findPassengerErrors, hasErrors } from './validators';

type Rooms = NonNullable<RouteParams['PassengerDetails']['hotelRoomConfig']>;

/** One form for each passenger of each room, adults first. No field shows an error before the first `check`. */
export function usePassengerForms(roomConfig: Rooms, tripEndDate: string | undefined) {
  const [records, setRecords] = useState<Record<string, PassengerRecord>>({});
  const [showsErrors, setShowsErrors] = useState(false);

  const rooms = roomConfig.map((room, roomIndex) => {
    const { adultCount, childAges } = room;
    const forms = Array.from({ length: adultCount + (childAges?.length ?? 0) }, (_, passengerIndex) => {
      const type = passengerIndex < adultCount ? 'adult' : 'child';
      const slotKey = `${type}_${roomIndex}_${passengerIndex}`;
      const passenger = records[slotKey] ?? emptyPassenger(type);
      const errors = findPassengerErrors(passenger, { childAges, tripEndDate });
      return {
        slotKey,
        number: passengerIndex + 1 - (type === 'child' ? adultCount : 0),
        place: { roomIndex, passengerIndex },
        passenger,
        isValid: !hasErrors(errors),
        errors: showsErrors ? errors : {},
        onChange: (changes: Partial<PassengerRecord>) =>
          setRecords((all) => ({ ...all, [slotKey]: changePassenger(all[slotKey] ?? passenger, changes) })),
      };
    });
    return { room, forms };
  });

  /** Shows what is wrong from now on, and gives the first form in which something is. */
  function check() {
    setShowsErrors(true);
    return rooms.flatMap(({ forms }) => forms).find(({ isValid }) => !isValid);
  }

  return { rooms, check };
}
