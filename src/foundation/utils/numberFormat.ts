import { storeRegistry } from '#/foundation/navigation/storeRegistry';

const FALLBACK_LANGUAGE = 'en-IN';

const formats = new Map<string, Intl.NumberFormat>();

/** Making a format costs far more than using it, and lists show hundreds of prices. */
export function numberFormat(language: string, options: Intl.NumberFormatOptions): Intl.NumberFormat {
  const key = language + JSON.stringify(options);
  const format = formats.get(key) ?? new Intl.NumberFormat(language, options);
  formats.set(key, format);
  return format;
}

export function deviceLanguage(): string {
  const language = storeRegistry.deviceLocaleStore?.deviceLocaleCode;
  // The back end's word for the home market. As a language tag it would mean Indonesian.
  return !language || language === 'in' ? FALLBACK_LANGUAGE : language;
}
