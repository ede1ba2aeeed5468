import { storeRegistry } from '#/foundation/navigation/storeRegistry';

const FALLBACK_LANGUAGE = 'en-IN';

const formats = new Map<string, Intl.NumberFormat>();

/** Making a format costs far more than using it, and lists show hundreds of prices. */
export function numberFormat(language: string, options: Intl.NumberFormatOptions): Intl.NumberFormat {
  const key = language + JSON.stringify(options);
  const format = formats.get(key) ?? createFormat(language, options);
  formats.set(key, format);
  return format;
}

/** The back end names languages and currencies. What it calls so may be none, and must not cost the screen. */
function createFormat(language: string, options: Intl.NumberFormatOptions): Intl.NumberFormat {
  try {
    return new Intl.NumberFormat(language, options);
  } catch (error) {
    if (language !== FALLBACK_LANGUAGE) return createFormat(FALLBACK_LANGUAGE, options);
    if (options.currency === undefined) throw error;
    return createFormat(language, { ...options, style: 'decimal', currency: undefined });
  }
}

export function deviceLanguage(): string {
  const language = storeRegistry.deviceLocaleStore?.deviceLocaleCode;
  // The back end's word for the home market. As a language tag it would mean Indonesian.
  return !language || language === 'in' ? FALLBACK_LANGUAGE : language;
}
