import { useState } from 'react';

import { useSubmit } from '#/foundation/api/useSubmit';
import { showAlert } from '#/foundation/utils/showAlert';
import { toastBottom } from '#/foundation/utils/toasts';
import { watchReset } from '#/stores/machinery/defineStore';
import { rootStore } from '#/stores/rootStore';
import { formatDay } from '#/ui/primitives/calendar/calendarDays';
import { CONSTANT_costingDateFormat } from '#/ui/tokens/dateFormats';

import { PASSENGER_DOCUMENTS } from './documents/documents';
import { uploadPassengerDocuments } from './documents/uploadPassengerDocuments';
import type { PassengerRecord } from './PassengerRecord';
import { savePassengers } from './requests';

export interface UploadProgress {
  percentage: number;
  hasFailed: boolean;
}

interface SaveHandlers {
  /** The passengers are saved, but not yet the documents that were attached to them. */
  onSaved: () => void;
  onDone: (rooms: PassengerRecord[][]) => void;
}

/** Saves the passengers of all rooms, and then the documents that were attached to them. */
export function useSavePassengers(itineraryId: string, { onSaved, onDone }: SaveHandlers) {
  const [upload, setUpload] = useState<UploadProgress>();

  const [save, isSaving] = useSubmit(async (rooms: PassengerRecord[][]) => {
    const hasLoggedOut = watchReset(rootStore.userStore);
    const reply = await savePassengers(itineraryId, rooms.map(toRoomBody)).catch(() => undefined);
    if (hasLoggedOut()) return;
    if (reply?.status !== 'SUCCESS') return toastBottom('Something went wrong');
    onSaved();
    if (!rooms.flat().some(hasDocuments)) return onDone(rooms);

    // The other uploads go on after one has failed, and must not hide the failure.
    let hasFailed = false;
    setUpload({ percentage: 10, hasFailed });
    try {
      const leftOut = await uploadPassengerDocuments({
        itineraryId,
        rooms,
        ids: reply.data,
        onProgress: (percentage) => !hasFailed && setUpload({ percentage, hasFailed }),
      });
      if (leftOut.length > 0) tellOfMissingDocuments(leftOut);
    } catch (error) {
      hasFailed = true;
      setUpload((progress) => progress && { ...progress, hasFailed });
      throw error;
    }
    setUpload(undefined);
    onDone(rooms);
  });

  return { save, isSaving, upload, dismissUpload: () => setUpload(undefined) };
}

function tellOfMissingDocuments(passengers: PassengerRecord[]) {
  const names = passengers.map(({ firstName }) => firstName).join(', ');
  showAlert(
    'Some documents are missing',
    `We couldn’t save the documents of ${names}. Please upload them again once your trip is booked.`,
  );
}

const hasDocuments = (passenger: PassengerRecord) =>
  PASSENGER_DOCUMENTS.some(({ field }) => passenger[field].length > 0);

function toRoomBody(passengers: PassengerRecord[]) {
  const sent = passengers.map((passenger) => ({
    ...passenger,
    savedName: undefined,
    other: undefined,
    birthDay: formatDay(passenger.birthDay, CONSTANT_costingDateFormat),
    passportExpirationDate: formatDay(passenger.passportExpirationDate, CONSTANT_costingDateFormat),
  }));
  return { leadPassengerDetail: sent[0] ?? {}, otherPassengerDetailList: sent.slice(1) };
}
