import { logError } from '#/foundation/logging/logError';

const GLYPHS = [
  'sleet',
  'wind',
  'cloudy',
  'partly-cloudy-day',
  'fog',
  'hail',
  'partly-cloudy-night',
  'snow',
  'thunderstorm',
  'rain',
  'clear-night',
  'clear-day',
];

/** The glyph for an icon name of the weather service. */
export function weatherIconName(icon: string): string {
  if (GLYPHS.includes(icon)) return icon;
  logError(`Missing weather icon - ${icon}`);
  return 'cloudy';
}
