import { ORIGIN } from '#sandbox/frame/origin';

/** What the sandbox can draw. */
export type PictureKind =
  | 'activity'
  | 'airline-logo'
  | 'bank-logo'
  | 'beach'
  | 'city'
  | 'doodle'
  | 'flight'
  | 'food'
  | 'hotel'
  | 'island'
  | 'man'
  | 'mountains'
  | 'palace'
  | 'poster'
  | 'room'
  | 'shop'
  | 'story'
  | 'temple'
  | 'thing'
  | 'travellers'
  | 'vehicle'
  | 'woman';

/**
 * The address of a picture. A name always gives the same one, so let it say what is shown: "goa",
 * "sailing-tour", "train"; the two letters of an airline; "couple", "family", "friends" or "solo". Where
 * pictures follow one another, end their names with "-1", "-2" …, and neighbours differ. The name of a poster or
 * a story is also written on it.
 */
export const picture = (kind: PictureKind, name: string) =>
  `${ORIGIN}/pictures/${kind}/${name}.${kind === 'travellers' ? 'png' : 'jpg'}`;

/** The same scene as tall as a phone, for stories. */
export const upright = (address: string) => address.replace('/pictures/', '/pictures/upright/');

/** As widgets take a picture. */
export const image = (kind: PictureKind, name: string) => ({ uri: picture(kind, name) });
