import type { WelcomeState } from '#/stores/records/WelcomeState';

import type { Ids } from './createIds';

export interface Language {
  key: string;
  name: string;
}

export interface Person {
  userId: string;
  /**
   * The token of the session; empty for a stranger. It stays the same over restarts of the sandbox, so that a
   * running app stays signed in.
   */
  token: string;
  isGuest: boolean;
  name: string;
  email: string;
  countryPhoneCode: string;
  mobileNumber: string;
  cityOfDeparture: string;
  /** ISO 8601, or empty. */
  dateOfBirth: string;
  permissions: string[];
  preferredLanguage: Language | null;
  travellerProfile: { hotelCategories: string[]; medicalConditions: string; physicalDisabilities: boolean };
  welcomeState: WelcomeState;
  travelProfile: Record<string, unknown>;
  deviceTokens: Set<string>;
  pinnedPhrases: string[];
  /** The id under which the live chat finds the conversation again. Empty before the first message. */
  chatRestoreId: string;
}

const createPerson = (userId: string, about: Partial<Person>): Person => ({
  userId,
  token: `session-of-${userId}`,
  isGuest: false,
  name: '',
  email: '',
  countryPhoneCode: '',
  mobileNumber: '',
  cityOfDeparture: '',
  dateOfBirth: '',
  permissions: [],
  preferredLanguage: null,
  travellerProfile: { hotelCategories: [], medicalConditions: '', physicalDisabilities: false },
  welcomeState: {},
  travelProfile: {},
  deviceTokens: new Set(),
  pinnedPhrases: [],
  chatRestoreId: '',
  ...about,
});

const english: Language = { key: 'english', name: 'English' };

/** Someone who has answered the first questions long ago. */
const createRegular = (userId: string, name: string, mobileNumber: string, about: Partial<Person> = {}) =>
  createPerson(userId, {
    name,
    email: `${userId}@example.com`,
    countryPhoneCode: '+91',
    mobileNumber,
    cityOfDeparture: 'Mumbai',
    dateOfBirth: '1990-04-07T00:00:00.000Z',
    preferredLanguage: english,
    welcomeState: {
      seenWelcomeScreen: true,
      seenTravelCountryPicker: true,
      seenMaritalStatus: true,
      seenTripIntensity: true,
      seenBudgetPreferences: true,
    },
    travelProfile: {
      firstTimeTraveller: false,
      maritalStatus: 'COUPLE',
      tripIntensity: 'MODERATE',
      tripBudget: 'VALUE_FOR_MONEY',
    },
    ...about,
  });

/** Everybody with an account when the sandbox starts. Who has which trip stands in `trips/`. */
const createAccounts = () => ({
  meera: createRegular('meera', 'Meera Nair', '9000000001', {
    permissions: ['useOcr'],
    pinnedPhrases: ['Thank you very much', 'I am a vegetarian'],
    travellerProfile: {
      hotelCategories: ['4 Star', '5 Star'],
      medicalConditions: '',
      physicalDisabilities: false,
    },
  }),
  arjun: createRegular('arjun', 'Arjun Rao', '9000000002', { welcomeState: {}, travelProfile: {} }),
  kabir: createRegular('kabir', 'Kabir Shah', '9000000003'),
  nisha: createRegular('nisha', 'Nisha Menon', '9000000004'),
  rohan: createRegular('rohan', 'Rohan Das', '9000000005'),
  tara: createRegular('tara', 'Tara Kapoor', '9000000006'),
  dev: createRegular('dev', 'Dev Malhotra', '9000000007'),
  isha: createRegular('isha', 'Isha Pillai', '9000000008'),
  lina: createRegular('lina', 'Lina Berg', '', { countryPhoneCode: '', cityOfDeparture: 'Stockholm' }),
});

export function createPeople(ids: Ids) {
  const accounts = createAccounts();
  const everybody: Person[] = Object.values(accounts);

  const join = (person: Person) => {
    everybody.push(person);
    return person;
  };

  return {
    ...accounts,
    everybody,
    byToken: (token: string) => everybody.find((person) => person.token === token),
    byPhone: (countryPhoneCode: string, mobileNumber: string) =>
      everybody.find(
        (person) =>
          mobileNumber !== '' &&
          person.mobileNumber === mobileNumber &&
          person.countryPhoneCode === countryPhoneCode,
      ),
    byEmail: (email: string) =>
      everybody.find((person) => email !== '' && person.email.toLowerCase() === email.toLowerCase()),
    addGuest: () => join(createPerson(ids.next('guest'), { isGuest: true })),
    addUser: (about: Partial<Person>) => join(createPerson(ids.next('user'), about)),
    /** Whoever asks without a session. Nothing that is kept for them is found again. */
    stranger: () => createPerson('stranger', { token: '', isGuest: true }),
  };
}
