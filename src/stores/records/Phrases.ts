/** Phrases by category. */
export type PhraseBook = Readonly<Record<string, readonly string[]>>;

export interface PhraseLanguage {
  /** Such as "fr", for translations … */
  readonly language: string;
  /** … and "fr-FR", for the phone's voice. */
  readonly languageCode: string;
  readonly languageName?: string;
}

/** What is spoken in a city. */
export interface CityLanguages {
  readonly defaultCode?: PhraseLanguage;
  readonly languageCodes?: readonly PhraseLanguage[];
}
