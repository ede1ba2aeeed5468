import type { PassengerRecord, WrittenFields } from '#/features/shared/passengers/PassengerRecord';
import type { PassportReading } from '#/features/shared/passengers/requests';
import { parseDay } from '#/ui/primitives/calendar/calendarDays';

/** What a passport's front page tells, and nothing of an earlier passenger. A reading without its dates fills nothing. */
export function fieldsOfPassport(reading: PassportReading): Partial<PassengerRecord> {
  const birthDay = toFormDate(reading.date_of_birth);
  const passportExpirationDate = toFormDate(reading.expiration_date);
  if (!birthDay || !passportExpirationDate) return {};
  return {
    firstName: reading.names ?? '',
    lastName: reading.surname ?? '',
    passportNumber: reading.number ?? '',
    birthDay,
    passportExpirationDate,
    salutation: '',
    mealPreference: '',
    panCard: '',
    passportIssueDate: '',
    passportIssueCity: '',
    passportIssuedCountry: '',
  } satisfies WrittenFields;
}

/** "12-5-1990" becomes "1990-05-12". A misread day such as "31-02-1990" doesn't become another one. */
function toFormDate(date: string | undefined): string | undefined {
  const [day, month, year] = date?.split('-').map((part) => part.trim().padStart(2, '0')) ?? [];
  const formDate = `${year}-${month}-${day}`;
  return parseDay(formDate, 'YYYY-MM-DD') === formDate ? formDate : undefined;
}
