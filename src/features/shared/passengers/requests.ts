import { apiCall } from '#/foundation/api/apiCall';
import { requireData } from '#/foundation/api/requireData';
import { uploadApiCall } from '#/foundation/api/uploadApiCall';
import { encodeSegment } from '#/foundation/constants/buildPath';
import {
  CONSTANT_getOcrDetails,
  CONSTANT_savePassengers,
  CONSTANT_userProfileDetails,
} from '#/foundation/constants/endpoints';
import { readRecords } from '#/foundation/utils/readRecords';
import { filePart } from '#/platform/files/filePart';
import type { LocalFile } from '#/platform/files/LocalFile';

/** Someone the user has travelled with. Dates are "DD/MMM/YYYY". */
export interface SavedContact {
  passengerId: string;
  salutation?: string;
  firstName?: string;
  lastName?: string;
  birthDay?: string;
  passportNumber?: string;
  passportExpirationDate?: string;
  passportIssueDate?: string;
  passportIssueCity?: string;
  passportIssuedCountry?: string;
  panCard?: string;
  mealPreference?: string;
}

/** Dates are day, month and year, joined by "-". */
export interface PassportReading {
  names?: string;
  surname?: string;
  number?: string;
  expiration_date?: string;
  date_of_birth?: string;
}

export interface RoomPassengers<Passenger> {
  leadPassengerDetail: Passenger;
  otherPassengerDetailList: Passenger[];
}

export interface RoomPassengerIds {
  leadPassengerId?: string | number;
  otherPassengersId?: (string | number)[];
}

export async function getSavedContacts() {
  const reply = await apiCall<{ passengers?: SavedContact[] }>(CONSTANT_userProfileDetails, {}, 'GET');
  return readRecords(requireData(reply).passengers);
}

/** The reply has the ids of each room's passengers, in the order in which they were sent. */
export const savePassengers = (itineraryId: string, roomPassengersDetailsList: RoomPassengers<object>[]) =>
  apiCall<RoomPassengerIds[]>(CONSTANT_savePassengers, { itineraryId, roomPassengersDetailsList });

export async function readPassport(itineraryId: string, file: LocalFile): Promise<PassportReading> {
  const form = new FormData();
  form.append('file', await filePart(file));
  const path = `${CONSTANT_getOcrDetails}${encodeSegment(itineraryId)}/PP`;
  const readings = requireData(await uploadApiCall<Record<string, PassportReading>>(path, 'POST', form));
  return Object.values(readings)[0] ?? {};
}
