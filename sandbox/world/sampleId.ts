import { toCode } from './codes';

/**
 * The id of a sample itinerary, such as "meera-europe". The app shows an id's last seven characters as the booking
 * number, so a code follows the name. Tests go by the name alone: they set `SANDBOX_PLAIN_IDS`.
 */
export const sampleId = (name: string) =>
  process.env.SANDBOX_PLAIN_IDS ? name : `${name}-${toCode(name, 7).toLowerCase()}`;
