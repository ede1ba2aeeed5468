import type { PassengerFieldErrors, PassengerRecord } from './PassengerRecord';

/** Where a passenger stands. Both count from 0; the first of a room is its lead passenger. */
export interface PassengerPlace {
  roomIndex: number;
  passengerIndex: number;
}

export interface PassengerFormProps {
  place: PassengerPlace;
  passenger: PassengerRecord;
  errors: PassengerFieldErrors;
  onChange: (changes: Partial<PassengerRecord>) => void;
}
