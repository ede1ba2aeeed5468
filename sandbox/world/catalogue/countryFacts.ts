/*
 * Collects what a traveller needs to know about each country: money, languages and emergency
 * numbers. Two small builders fill the records, and languages spoken in several countries are
 * shared objects. The facts are found by country id and the exchange rates by currency code, so
 * the codes in the first table lead into the second.
 */
import type { EmergencyContacts } from '#/stores/records/EmergencyContacts';
import type { PhraseLanguage } from '#/stores/records/Phrases';

interface CountryFacts {
  /**
   * Each code used here, the other currencies included, has a rate in rupeeRates. A new one needs
   * a rate there too.
   */
  currency: string;
  /** Currencies that some shops take too. */
  otherCurrencies: readonly string[];
  /**
   * Local languages come first, and English, where listed beside them, comes last.
   */
  languages: readonly PhraseLanguage[];
  /** Numbers for the whole country. The embassy's are added for each city. */
  emergency: EmergencyContacts;
}

const language = (code: string, locale: string, languageName: string): PhraseLanguage => ({
  language: code,
  languageCode: locale,
  languageName,
});

/**
 * Shared by France and Switzerland, so the Swiss entry has the locale fr-FR as well.
 */
const french = language('fr', 'fr-FR', 'French');
/**
 * Used for Switzerland alone, hence the Swiss locale.
 */
const german = language('de', 'de-CH', 'German');
const italian = language('it', 'it-IT', 'Italian');
const english = language('en', 'en-GB', 'English');

/**
 * The three service numbers are all strings, so swapping them still compiles: the order is police,
 * ambulance, fire. The last parameter fills two fields, and countries that leave it out get 112 in
 * both. Thailand passes 191, the same as its police number.
 */
const emergency = (
  dialCode: string,
  police: string,
  ambulance: string,
  fire: string,
  nationalNumber = '112',
): EmergencyContacts => ({
  policeNumber: police,
  ambulanceNumber: ambulance,
  fireNumber: fire,
  missingChildrenNumber: nationalNumber,
  nationalEmergencyNumber: nationalNumber,
  dialCode,
  dialCodeDescription: `Numbers in this country begin with ${dialCode} when you call them from India.`,
  dialCodeDescriptionLocal: 'Dial the emergency numbers below as they are.',
});

/** Keyed by country id. */
export const countryFacts: Readonly<Record<number, CountryFacts>> = {
  1: {
    currency: 'MVR',
    otherCurrencies: ['USD'],
    languages: [english],
    emergency: emergency('+960', '119', '102', '118', '119'),
  },
  2: {
    currency: 'AED',
    otherCurrencies: ['USD'],
    languages: [language('ar', 'ar-AE', 'Arabic'), english],
    emergency: emergency('+971', '999', '998', '997', '999'),
  },
  3: {
    currency: 'THB',
    otherCurrencies: ['USD'],
    languages: [language('th', 'th-TH', 'Thai'), english],
    emergency: emergency('+66', '191', '1669', '199', '191'),
  },
  4: {
    currency: 'CHF',
    otherCurrencies: ['EUR'],
    languages: [german, french, italian],
    emergency: emergency('+41', '117', '144', '118'),
  },
  5: {
    currency: 'EUR',
    otherCurrencies: ['USD'],
    languages: [french, english],
    emergency: emergency('+33', '17', '15', '18'),
  },
  6: {
    currency: 'EUR',
    otherCurrencies: ['USD'],
    languages: [italian, english],
    emergency: emergency('+39', '113', '118', '115'),
  },
  91: {
    currency: 'INR',
    otherCurrencies: [],
    languages: [language('hi', 'hi-IN', 'Hindi'), english],
    emergency: emergency('+91', '100', '102', '101'),
  },
};

/** How much of each currency one rupee buys. */
export const rupeeRates: Readonly<Record<string, number>> = {
  INR: 1,
  USD: 0.0117,
  EUR: 0.0101,
  CHF: 0.0094,
  GBP: 0.0087,
  AED: 0.043,
  THB: 0.38,
  MVR: 0.18,
};
