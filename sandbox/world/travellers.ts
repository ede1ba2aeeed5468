/*
 * Keeps the travellers that each user has saved, in memory, starting from a fixed set whose dates
 * follow the clock's year. What a form sends is matched with a saved traveller, by id or by
 * likeness, then merged with it into a complete record that replaces or extends the user's list.
 * Lookups read the same lists, so a saved change shows at once.
 */
import type { Clock } from './clock';
import type { Ids } from './createIds';
import { toDmy } from './dates';
import type { Person } from './people';

/** Someone who travels, with papers. Days are written as "05/Mar/2024". */
export interface Traveller {
  passengerId: string;
  salutation: 'Mr' | 'Ms' | 'Master' | 'Miss';
  firstName: string;
  lastName: string;
  birthDay: string;
  passportNumber: string;
  passportExpirationDate: string;
  passportIssueDate: string;
  passportIssueCity: string;
  passportIssuedCountry: string;
  panCard: string;
  mealPreference: 'VEG' | 'NON_VEG';
  documents: { type: 'PASSPORT' | 'PANCARD'; subType: 'FRONT' | 'BACK'; urlKey: string }[];
}

/** As the app's forms send one: a stay asks for little, and the day of issue comes as "2024-03-05". */
export type SentPassenger = Partial<Omit<Traveller, 'documents'>> & { lastNameAvailable?: boolean };

/**
 * Merges field by field: what was sent, else what was known, else a default. Documents can't come
 * from the form, so they are carried over from the known traveller or start out empty.
 */
const toTraveller = (passengerId: string, sent: SentPassenger, known?: Traveller): Traveller => {
  // Uses || and not ??, so that an empty string from a form that doesn't ask for a field can't
  // wipe out what is known. A last name is therefore cleared only through lastNameAvailable being
  // false.
  const text = (field: Exclude<keyof Traveller, 'documents'>) => sent[field] || known?.[field] || '';
  // Only a day with dashes is converted. One taken from the known traveller already has slashes
  // and passes through unchanged.
  const issued = text('passportIssueDate');
  return {
    passengerId,
    salutation: sent.salutation || known?.salutation || 'Mr',
    firstName: text('firstName'),
    lastName: sent.lastNameAvailable === false ? '' : text('lastName'),
    birthDay: text('birthDay'),
    passportNumber: text('passportNumber'),
    passportExpirationDate: text('passportExpirationDate'),
    passportIssueDate: issued.includes('-') ? toDmy(Date.parse(issued)) : issued,
    passportIssueCity: text('passportIssueCity'),
    passportIssuedCountry: text('passportIssuedCountry'),
    panCard: text('panCard'),
    mealPreference: sent.mealPreference || known?.mealPreference || 'VEG',
    documents: known?.documents ?? [],
  };
};

const papersOf = (passengerId: string): Traveller['documents'] => [
  { type: 'PASSPORT', subType: 'FRONT', urlKey: `papers/${passengerId}/${passengerId}-passport-front.pdf` },
  { type: 'PASSPORT', subType: 'BACK', urlKey: `papers/${passengerId}/${passengerId}-passport-back.pdf` },
  { type: 'PANCARD', subType: 'FRONT', urlKey: `papers/${passengerId}/${passengerId}-pan-card.pdf` },
];

/** Who has sent the papers already. */
const WITH_PAPERS = ['meera', 'vikram', 'leela', 'nisha', 'joel', 'rohan', 'priya', 'tara', 'neil'];

function createSavedTravellers(year: number): Record<string, Traveller[]> {
  // Counts across all users, in the order of the calls below. The first traveller gets passport
  // Z4107919 and VEG, the second Z4115838 and NON_VEG, so adding someone in the middle changes the
  // numbers and meals of all who follow.
  let count = 0;
  const traveller = (
    passengerId: string,
    salutation: Traveller['salutation'],
    name: string,
    birthDay: string,
  ): Traveller => {
    const [firstName = '', lastName = ''] = name.split(' ');
    count += 1;
    return {
      passengerId,
      salutation,
      firstName,
      lastName,
      birthDay,
      passportNumber: `Z${4100000 + count * 7919}`,
      passportExpirationDate: `14/Aug/${year + 6}`,
      passportIssueDate: `15/Aug/${year - 4}`,
      passportIssueCity: 'Mumbai',
      passportIssuedCountry: 'IN',
      panCard: `AAAPL${1000 + count}C`,
      mealPreference: count % 2 ? 'VEG' : 'NON_VEG',
      documents: WITH_PAPERS.includes(passengerId) ? papersOf(passengerId) : [],
    };
  };

  return {
    meera: [
      traveller('meera', 'Ms', 'Meera Nair', '07/Apr/1990'),
      traveller('vikram', 'Mr', 'Vikram Nair', '21/Nov/1988'),
      traveller('ishaan', 'Master', 'Ishaan Nair', `03/Jan/${year - 8}`),
      traveller('leela', 'Ms', 'Leela Thomas', '30/Sep/1991'),
    ],
    kabir: [
      traveller('kabir', 'Mr', 'Kabir Shah', '07/Apr/1990'),
      traveller('sana', 'Ms', 'Sana Shah', '12/Jul/1992'),
    ],
    nisha: [
      traveller('nisha', 'Ms', 'Nisha Menon', '07/Apr/1990'),
      traveller('joel', 'Mr', 'Joel Menon', '02/Feb/1989'),
    ],
    rohan: [
      traveller('rohan', 'Mr', 'Rohan Das', '07/Apr/1990'),
      traveller('priya', 'Ms', 'Priya Das', '25/May/1993'),
    ],
    tara: [
      traveller('tara', 'Ms', 'Tara Kapoor', '07/Apr/1990'),
      traveller('neil', 'Mr', 'Neil Kapoor', '18/Oct/1987'),
    ],
    dev: [
      traveller('dev', 'Mr', 'Dev Malhotra', '07/Apr/1990'),
      traveller('asha', 'Ms', 'Asha Malhotra', '09/Dec/1990'),
    ],
    isha: [traveller('isha', 'Ms', 'Isha Pillai', '07/Apr/1990')],
  };
}

/**
 * Whether it is the same person, sent without an id: a name, a date of birth or a passport can be corrected, but two of
 * them agree.
 */
function isSame(known: Traveller, sent: SentPassenger) {
  const hasName = known.firstName === sent.firstName && known.lastName === (sent.lastName ?? '');
  // A missing date of birth equals a saved empty one. Two entries for a stay with the same name
  // and no date of birth thus count as one person.
  const hasBirthDay = known.birthDay === (sent.birthDay ?? '');
  // An empty passport number is no evidence, or any two people without one would agree on it.
  const hasPassport = Boolean(sent.passportNumber) && known.passportNumber === sent.passportNumber;
  // With a corrected first name, the date of birth and the passport still make two, which is
  // enough.
  return [hasName, hasBirthDay, hasPassport].filter(Boolean).length > 1;
}

/** The people whom each user travels with, themselves first. */
export function createTravellers(clock: Clock, ids: Ids) {
  const savedBy = createSavedTravellers(new Date(clock.now()).getUTCFullYear());

  return {
    // Stores the new empty list as well as returning it, so a caller holds the very list that save
    // adds to later.
    of: (user: Pick<Person, 'userId'>) => (savedBy[user.userId] ??= []),
    /** Brings a known one up to date, or adds a new one. Gives the id. */
    save(user: Pick<Person, 'userId'>, sent: SentPassenger) {
      const saved = (savedBy[user.userId] ??= []);
      // An id that was sent decides alone; likeness is tried only without one. If the id isn't
      // among the user's own travellers, the person is added under a newly issued id, not the one
      // that was sent.
      const known = saved.find((traveller) =>
        sent.passengerId ? traveller.passengerId === sent.passengerId : isSame(traveller, sent),
      );
      const traveller = toTraveller(known?.passengerId ?? ids.next('passenger'), sent, known);
      // Overwrites the saved object in place, so its position in the list stays and those who
      // already hold it see the new values.
      if (known) Object.assign(known, traveller);
      else saved.push(traveller);
      return traveller.passengerId;
    },
    /** Finds any user's traveller. Only for files, whose addresses are secrets. */
    anybody: (passengerId: string) =>
      Object.values(savedBy)
        .flat()
        .find((traveller) => traveller.passengerId === passengerId),
    /** Finds a traveller among those that the user has saved. */
    one: (user: Pick<Person, 'userId'>, passengerId: string) =>
      savedBy[user.userId]?.find((traveller) => traveller.passengerId === passengerId),
  };
}

export type Travellers = ReturnType<typeof createTravellers>;
