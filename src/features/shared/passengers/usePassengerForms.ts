import { useCallback, useState } from 'react';

import type { PaxRoom } from '#/features/shared/itinerary/getPaxCount';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';

import { changePassenger, EMPTY_PASSENGER, type PassengerRecord } from './PassengerRecord';
import { listSlots, type PassengerSlot } from './PassengerSlot';
import { findPassengerErrors, hasErrors } from './validators';

type Records = Record<string, PassengerRecord>;

/** Where a saved contact stands: in one place at most. */
const findPlace = (all: Records, passengerId: string | undefined) =>
  passengerId && Object.keys(all).find((key) => all[key]?.passengerId === passengerId);

const toShown = ({ savedName, other, ...shown }: PassengerRecord) => shown;

/** What is typed for each passenger. The rooms of the first render count, later ones are ignored. */
export function usePassengerForms(roomConfig: readonly PaxRoom[], tripEndDate: string | undefined) {
  const [rooms] = useState(() => roomConfig.map(listSlots));
  const [records, setRecords] = useState<Records>({});
  const [showsErrors, setShowsErrors] = useState(false);

  const passengerOf = ({ key, type }: PassengerSlot) => records[key] ?? EMPTY_PASSENGER[type];

  const change = useCallback(({ key, type }: PassengerSlot, changes: Partial<PassengerRecord>) => {
    setRecords((all) => {
      const record = all[key] ?? EMPTY_PASSENGER[type];
      const changed = changePassenger(record, changes);
      const place = findPlace(all, changed.passengerId);
      if (!place || place === key) return { ...all, [key]: changed };
      // Who is chosen for a second place changes places with whoever stands there.
      return changes.passengerId
        ? { ...all, [key]: all[place]!, [place]: record }
        : { ...all, [key]: { ...record, ...changes } };
    });
  }, []);

  /** Marks the invalid fields from this call on, and returns the first slot that has one. */
  function check() {
    setShowsErrors(true);
    return rooms
      .flat()
      .find((slot) => hasErrors(findPassengerErrors(passengerOf(slot), slot.childAges, tripEndDate)));
  }

  /** Whether a form holds something that is neither `known` nor empty. */
  function holdsMoreThan(known: readonly PassengerRecord[]) {
    const isKnown = (record: PassengerRecord) =>
      [EMPTY_PASSENGER[record.type], ...known].some((one) => isDeepEqual(toShown(one), toShown(record)));
    return !Object.values(records).every(isKnown);
  }

  return { rooms, passengerOf, change, showsErrors, check, holdsMoreThan };
}
