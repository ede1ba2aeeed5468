/** The app's palette under the names an illustrator thinks in, from light to dark within a family. */
export const colours = {
  white: '#FFFFFF',
  snow: '#F7F8FB',
  fog: '#E8EAF3',
  mist: '#D3DAF1',
  steel: '#A7B0CE',
  slate: '#6D7BA6',
  dusk: '#464E67',
  ink: '#2C2F42',
  night: '#17181C',

  mintPale: '#E5F9F3',
  mint: '#B2EEDA',
  mintDeep: '#80E3C2',
  green: '#00C684',
  greenDark: '#008B5C',
  forest: '#00774F',
  pine: '#094E37',

  cream: '#FFF7E0',
  sand: '#F7DFC5',
  straw: '#FCDE7D',
  yellow: '#FFC933',
  amber: '#E09200',
  brown: '#945819',
  bark: '#402C07',

  blush: '#FDECEF',
  rose: '#FAC7CE',
  coral: '#EF435D',
  crimson: '#BF364A',
  wine: '#78212E',

  lilacPale: '#EDE8FF',
  lilac: '#D3C7FF',
  violet: '#7867E4',
  purple: '#5A3ACF',
  plum: '#3E2598',

  sky: '#C0F0FF',
  aqua: '#8CC3C8',
  sea: '#1895B3',
  blue: '#4A90E2',
  indigo: '#3C4EB7',
  navy: '#212B66',
} as const;

export const skin = {
  fair: '#F6CFAE',
  honey: '#E3AC7C',
  wheat: '#CB8B5B',
  brown: '#A5683E',
  deep: '#7A4A2C',
} as const;

type Channels = [number, number, number];

export const channels = (hex: string): Channels => {
  const value = parseInt(hex.slice(1, 7), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
};

const toHex = (parts: Channels) =>
  '#' + parts.map((part) => Math.round(part).toString(16).padStart(2, '0')).join('');

export const mix = (from: string, to: string, share: number) => {
  const start = channels(from);
  const end = channels(to);
  return toHex(start.map((part, i) => part + ((end[i] ?? 0) - part) * share) as Channels);
};

/** Shade leans towards the palette's deep blue rather than black: it keeps flat colours alive. */
export const darker = (colour: string, share = 0.16) => mix(colour, '#1E1539', share);

export const lighter = (colour: string, share = 0.25) => mix(colour, colours.white, share);

export const faded = (colour: string, opacity: number) =>
  colour.slice(0, 7) +
  Math.round(opacity * 255)
    .toString(16)
    .padStart(2, '0');
