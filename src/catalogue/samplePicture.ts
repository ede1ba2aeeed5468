import { buildSettings } from '#/platform/buildSettings';

type Kind =
  | 'activity'
  | 'airline-logo'
  | 'bank-logo'
  | 'beach'
  | 'city'
  | 'hotel'
  | 'island'
  | 'mountains'
  | 'room'
  | 'vehicle'
  | 'woman';

/** The address of a picture that the sandbox draws. A name always gives the same picture. */
export const samplePicture = (kind: Kind, name: string) =>
  `${buildSettings.sandboxOrigin}pictures/${kind}/${name}.jpg`;

export const samplePictures = (kind: Kind, count: number) =>
  Array.from({ length: count }, (_, index) => samplePicture(kind, `sample-${index + 1}`));

/** People on a transparent ground, for components that tint their picture. */
export const sampleFigures = (company: 'couple' | 'family' | 'friends' | 'solo') =>
  `${buildSettings.sandboxOrigin}pictures/travellers/${company}.png`;

/** A line drawing on a transparent ground. */
export const sampleIcon = (name: 'balloon' | 'compass' | 'plane' | 'sun') =>
  `${buildSettings.sandboxOrigin}pictures/doodle/${name}.png`;

/** The URL of no picture. It doesn't lead to the sandbox, which draws a picture for any name. */
export const missingPicture = 'http://localhost:9/missing.jpg';
