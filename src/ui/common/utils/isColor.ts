import { processColor } from 'react-native';

/** For colours that come from outside: Android's views throw at one they can't read. */
export const isColor = (value: unknown): value is string =>
  typeof value === 'string' && typeof processColor(value) === 'number';
