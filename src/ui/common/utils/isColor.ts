import { processColor } from 'react-native';

import type { Color } from '#/ui/primitives/StyleProps';

/** For colours that come from outside: Android's views throw at one they can't read. */
export const isColor = (value: unknown): value is Color =>
  typeof value === 'string' && typeof processColor(value) === 'number';
