/*
 * Keeps the phrase book, the translations and the pinned phrases, and the languages of the
 * selected trip. Selecting a phrase or a language ends in selectPhrase, which shows a known
 * translation at once and otherwise asks for it and remembers it. Pins are held in two layers: the
 * list the back end has confirmed, and the open changes that the pinnedPhrases getter lays over
 * it. Replies may come late, so each one that depends on a selection or on saved pins is checked
 * against the present state before it is shown.
 */
import { LayoutAnimation } from 'react-native';

import { apiCall } from '#/foundation/api/apiCall';
import { withQuery } from '#/foundation/constants/buildPath';
import {
  CONSTANT_getAllPhrases,
  CONSTANT_getLanguages,
  CONSTANT_getPinnedPhrases,
  CONSTANT_pinPhrase,
  CONSTANT_translatePhrase,
} from '#/foundation/constants/endpoints';
import { CONSTANT_phrasesTranslationFailedText } from '#/foundation/constants/uiTexts';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { findEntry } from '#/foundation/utils/findEntry';
import { readRecords } from '#/foundation/utils/readRecords';
import { readTexts } from '#/foundation/utils/readTexts';
import { showAlert } from '#/foundation/utils/showAlert';
import { toastShort } from '#/foundation/utils/toasts';

import { askUntilAnswered } from './machinery/askUntilAnswered';
import { defineStore, resetStore } from './machinery/defineStore';
import { inOrder } from './machinery/inOrder';
import { request } from './machinery/request';
import type { CityLanguages, PhraseBook, PhraseLanguage } from './records/Phrases';

/**
 * The languages carry the id of their trip, so those of another trip can be told apart and are not
 * offered.
 */
interface TripLanguages {
  readonly itineraryId: string;
  readonly languages: readonly PhraseLanguage[];
}

/**
 * One change on its way. It is removed again by identity, so each change needs an object of its
 * own.
 */
interface Pin {
  readonly phrase: string;
  readonly isPinned: boolean;
}

const NO_LANGUAGE: PhraseLanguage = { language: '', languageCode: '' };

/** What travellers say, in the languages that are spoken on the selected trip. */
export class PhrasesStore {
  phrases: PhraseBook = {};
  /** Those that the back end holds. */
  _pinnedPhrases: readonly string[] = [];
  /** The languages of the trip for which the phrase book was opened last. */
  _languages: TripLanguages = { itineraryId: '', languages: [] };
  isLoading = false;
  phraseBookError = false;

  selectedPhrase = '';
  translatedPhrase = 'Select a phrase to translate...';
  /** Also while only the request for an earlier phrase is under way. */
  isTranslationLoading = false;
  translatingError = false;
  /** All translations so far, by language and phrase. */
  translatedPhrases: Readonly<Record<string, Readonly<Record<string, string>>>> = {};

  pickedLanguage = NO_LANGUAGE;
  /** The code of the language that a translation was asked for last. */
  targetLanguage = '';
  /** The changes that are on their way to the back end, the newest last. */
  private openPins: readonly Pin[] = [];
  /**
   * Rises with each change the back end accepts. A reload compares it to notice that its reply may
   * be out of date.
   */
  private savedPinCount = 0;

  constructor() {
    defineStore(this, {
      persisted: [
        'phrases',
        'translatedPhrases',
        'translatedPhrase',
        '_languages',
        'selectedPhrase',
        '_pinnedPhrases',
      ],
      ofTrip: [
        '_languages',
        'selectedPhrase',
        'translatedPhrase',
        'translatingError',
        'pickedLanguage',
        'targetLanguage',
      ],
    });
  }

  // Languages

  get languages(): readonly PhraseLanguage[] {
    // Never an empty list: before loading, or when another trip is selected, it holds the one
    // blank language, so screens can rely on a first entry.
    const { itineraryId, languages } = this._languages;
    const isOfSelectedTrip = itineraryId === storeRegistry.itineraries.selectedItineraryId;
    return isOfSelectedTrip && languages.length > 0 ? languages : [NO_LANGUAGE];
  }

  /** The first one until another is picked. */
  get selectedLanguage(): PhraseLanguage {
    const [first = NO_LANGUAGE] = this.languages;
    // A picked language that the trip doesn't offer matches nothing and falls back to the first
    // one.
    return this.languages.find(({ language }) => language === this.pickedLanguage.language) ?? first;
  }

  async getLanguages(itineraryId: string) {
    await request(this, {
      send: () => apiCall<CityLanguages[]>(withQuery(CONSTANT_getLanguages, { itineraryId }), {}, 'GET'),
      // The reply is dropped when another trip was selected while it was under way.
      isStillWanted: () => storeRegistry.itineraries.selectedItineraryId === itineraryId,
      onDone: (cities = []) => {
        this._languages = { itineraryId, languages: languagesOf(cities) };
      },
    });
  }

  selectLanguage(language: PhraseLanguage) {
    this.pickedLanguage = language;
    // The phrase that is showing is put into the new language too. The call is not awaited, as
    // selectPhrase keeps its own loading and error state.
    if (this.selectedPhrase) void this.selectPhrase(this.selectedPhrase, language.language);
  }

  // Phrases

  async getAllPhrases() {
    // An empty book counts as not loaded, so it is asked for again next time.
    if (Object.keys(this.phrases).length > 0) return;
    await request(this, {
      failed: 'phraseBookError',
      send: () => apiCall<{ phrases?: PhraseBook }>(CONSTANT_getAllPhrases, {}, 'GET'),
      onDone: (book) => {
        this.phrases = readPhraseBook(book?.phrases ?? {});
      },
    });
  }

  get isTranslating() {
    // The loading flag may belong to an earlier phrase. With "Good morning" still under way and
    // "Thank you" selected in "en", the flag is true but this is false.
    return this.isTranslationLoading && this.knownTranslation === undefined;
  }

  /** Shows a phrase in a language, such as "fr". */
  async selectPhrase(phrase: string, language: string) {
    // Phrase and language must be set before knownTranslation is read, because that getter works
    // from these two fields.
    this.selectedPhrase = phrase;
    this.targetLanguage = language;
    const known = this.knownTranslation;
    if (known !== undefined) {
      // No request is made on this path, so an error left by an earlier phrase has to be cleared
      // here.
      this.translatingError = false;
      this.showTranslation(known);
      return;
    }
    // Throws before it writes anything. A kept translation is not asked for again, so an empty or
    // unreadable one would stay for good.
    const keep = (translation = '') => {
      if (!translation || typeof translation !== 'string') throw new Error('The reply holds no translation');
      // Phrase and language are those of this call, not the present selection, so a late reply is
      // filed under what it was asked for.
      const translations = { ...this.translatedPhrases[language], [phrase]: translation };
      this.translatedPhrases = { ...this.translatedPhrases, [language]: translations };
    };
    await request(this, {
      loading: 'isTranslationLoading',
      failed: 'translatingError',
      send: () => apiCall<string>(CONSTANT_translatePhrase, { text: phrase, targetLanguage: language }),
      isStillWanted: () => this.selectedPhrase === phrase && this.targetLanguage === language,
      onDone: (translation = '') => {
        // Comes first, so that a reply it rejects is not shown.
        keep(translation);
        this.showTranslation(translation);
      },
      onLate: keep,
      onFailed: () => {
        // After a restart the translation of the phrase before would stand under this one.
        this.translatedPhrase = '';
        toastShort(CONSTANT_phrasesTranslationFailedText);
      },
    });
  }

  // Pinned phrases. Changes show at once, and are taken back when the back end doesn't accept them.

  get pinnedPhrases(): readonly string[] {
    // Replays the open changes over the confirmed list. With one, two, three confirmed and "four"
    // open it gives four phrases; once that change is closed unsaved, the three are back with
    // nothing to undo.
    return this.openPins.reduce(withPin, this._pinnedPhrases);
  }

  getPinnedPhrases(): Promise<void> {
    return askUntilAnswered('pinned phrases', this.loadPinnedPhrases);
  }

  private loadPinnedPhrases(): Promise<boolean> {
    // Copied before sending, to be compared with the count at the time of the reply.
    const { savedPinCount } = this;
    return request(this, {
      loading: false,
      about: 'pinned phrases',
      send: () => apiCall<{ checked?: string[] }>(CONSTANT_getPinnedPhrases),
      // A slow reply may not know what was saved in the meantime.
      isStillWanted: () => this.savedPinCount === savedPinCount,
      onDone: (pinned) => {
        this._pinnedPhrases = readTexts(pinned?.checked);
      },
    });
  }

  pinPhrase(phrase: string) {
    return this.savePin({ phrase, isPinned: true }, { checked: [phrase] }, [
      'Unable to Pin the phrase...',
      'Unable to pin.. Internal Server Error!',
    ]);
  }

  unPinPhrase(phrase: string) {
    return this.savePin({ phrase, isPinned: false }, { removed: [phrase] }, [
      'Unable to unpin the phrase...',
      'Unable to remove pin.. Internal Server Error!',
    ]);
  }

  reset() {
    resetStore(this);
  }

  private async savePin(pin: Pin, body: object, [refusal, failure]: [string, string]) {
    // Looks at the list with open changes included, so a second tap during the first request sends
    // nothing.
    if (this.pinnedPhrases.includes(pin.phrase) === pin.isPinned) return;
    this.openPins = [...this.openPins, pin];
    const close = () => {
      this.openPins = this.openPins.filter((open) => open !== pin);
    };
    await request(this, {
      loading: false,
      // The key names the phrase but not the direction, so pinning and unpinning the same phrase
      // share one key.
      send: () =>
        inOrder(`pin ${pin.phrase}`, (options) => apiCall(CONSTANT_pinPhrase, body, 'POST', options)),
      onDone: () => {
        this.savedPinCount += 1;
        // Saved before the open change is closed. For that moment the phrase is in both layers,
        // which withPin ignores; the other way round the old list would show in between.
        this._pinnedPhrases = withPin(this._pinnedPhrases, pin);
        close();
      },
      onFailed: (reply) => {
        close();
        showAlert('Error', reply ? refusal : failure);
        // Without a reply it is unknown whether the change was saved, so the list is read again. A
        // refusal leaves no such doubt.
        if (!reply) void this.getPinnedPhrases();
      },
    });
  }

  private get knownTranslation(): string | undefined {
    const { selectedPhrase: phrase, targetLanguage: language } = this;
    // Two lookups, by language and then by phrase. A language without translations gives
    // undefined, as does an unknown phrase.
    return language === 'en' ? phrase : findEntry(findEntry(this.translatedPhrases, language), phrase);
  }

  private showTranslation(translation: string) {
    // Has to come before the change, since it animates the next layout.
    LayoutAnimation.easeInEaseOut();
    this.translatedPhrase = translation;
  }
}

/**
 * Gives back the same list when the phrase is already as wanted, so applying a change twice does
 * no harm. New pins go to the end.
 */
function withPin(pinned: readonly string[], { phrase, isPinned }: Pin): readonly string[] {
  if (pinned.includes(phrase) === isPinned) return pinned;
  return isPinned ? [...pinned, phrase] : pinned.filter((one) => one !== phrase);
}

/** The book is loaded only once, so it keeps nothing but categories with phrases. */
function readPhraseBook(book: PhraseBook): PhraseBook {
  const categories = Object.entries(book).map(([name, phrases]) => [name, readTexts(phrases)] as const);
  return Object.fromEntries(categories.filter(([, phrases]) => phrases.length > 0));
}

/** City after city, each language once. */
function languagesOf(cities: readonly CityLanguages[]): PhraseLanguage[] {
  // The default language of a city comes before its others. A missing default becomes an empty
  // list, which flat() removes.
  const spoken = cities.flatMap(({ defaultCode, languageCodes }) =>
    [defaultCode ?? [], readRecords(languageCodes)].flat(),
  );
  // Keeps an entry if it is the first with its language. The language decides, not the
  // languageCode.
  return spoken.filter(
    ({ language }, index) => spoken.findIndex((one) => one.language === language) === index,
  );
}
