import { ORIGIN } from '#sandbox/frame/origin';

/** Scenes that the sandbox can draw. */
export type PictureKind =
  | 'activity'
  | 'airline-logo'
  | 'beach'
  | 'city'
  | 'food'
  | 'hotel'
  | 'island'
  | 'mountains'
  | 'person'
  | 'room'
  | 'temple'
  | 'vehicle';

/** The address of a picture. The same seed always gives the same picture: name what it shows. */
export const picture = (kind: PictureKind, seed: string) => `${ORIGIN}/pictures/${kind}/${seed}.jpg`;
