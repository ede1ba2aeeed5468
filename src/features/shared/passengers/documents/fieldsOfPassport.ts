import type { PassengerRecord } from '#/features/shared/passengers/PassengerRecord';
import type { PassportReading } from '#/features/shared/passengers/requests';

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
  };
}

/** "12-5-1990" becomes "1990-05-12". */
function toFormDate(date: string | undefined): string | undefined {
  const [day, month, year] = date?.split('-').map((part) => part.trim().padStart(2, '0')) ?? [];
  return year && `${year}-${month}-${day}`;
}
