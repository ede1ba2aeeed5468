import { toDisplayCase } from '#/foundation/utils/toDisplayCase';

/** "PRE_TRIP_TASK" reads "Pre Trip": what follows a second underscore is for the back end alone. */
export function toLabelCase(text: string): string {
  return toDisplayCase(text.split('_').slice(0, 2).join(' ').toLowerCase());
}
