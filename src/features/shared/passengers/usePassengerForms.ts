import { useCallback, useState } from 'react';

import type { PaxRoom } from '#/features/shared/itinerary/getPaxCount';

import { changePassenger, emptyPassenger, type PassengerRecord } from './PassengerRecord';
import { listSlots, type PassengerSlot } from './PassengerSlot';
import { findPassengerErrors, hasErrors } from './validators';

const EMPTY = { adult: emptyPassenger('adult'), child: emptyPassenger('child') };

/** What is typed for each passenger. The rooms of the first render count, later ones are ignored. */
export function usePassengerForms(roomConfig: readonly PaxRoom[], tripEndDate: string | undefined) {
  const [rooms] = useState(() => roomConfig.map(listSlots));
  const [records, setRecords] = useState<Record<string, PassengerRecord>>({});
  const [showsErrors, setShowsErrors] = useState(false);

  const passengerOf = ({ key, type }: PassengerSlot) => records[key] ?? EMPTY[type];

  const change = useCallback(({ key, type }: PassengerSlot, changes: Partial<PassengerRecord>) => {
    setRecords((all) => ({ ...all, [key]: changePassenger(all[key] ?? EMPTY[type], changes) }));
  }, []);

  /** Marks the invalid fields from this call on, and returns the first slot that has one. */
  function check() {
    setShowsErrors(true);
    return rooms
      .flat()
      .find((slot) => hasErrors(findPassengerErrors(passengerOf(slot), slot.childAges, tripEndDate)));
  }

  return { rooms, passengerOf, change, showsErrors, check };
}
