import type { IconName } from '#/ui/primitives/iconNames';

export const GAME_SECONDS = 60;
export const TARGET = 'target';

export type Cell = IconName | typeof TARGET;

const CELLS = 20;

// prettier-ignore
const ICONS: readonly Cell[] = [
  TARGET, 'CeilingFan', 'Wallet', 'Breakfast', 'GreatLocation', 'Laundry', 'Luggage', 'Telephone', 'Gym',
  'RestaurantMenu', 'RestaurantHat', 'TeaMaker', 'Disco', 'GuidedTour', 'Slippers', 'Spa', 'Global', 'WaterSport',
  'Boutique', 'Cached', 'ButlerService', 'BulletTrain', 'Smile', 'Sunset', 'Sunrise', 'Moon', 'RoomTag',
];

/** The seconds left at which a new grid shows: every five at first, every two in the end. */
const SHUFFLES = [60, 55, 50, 45, 40, 35, 30, 28, 24, 20, 16, 12, 9, 6, 4, 2, 0];

/** The number of the grid that is shown, counted from 1. */
export const gridNumberAt = (secondsLeft: number) =>
  SHUFFLES.filter((second) => second >= secondsLeft).length;

/** All the grids of one game, in their order. */
export const drawGrids = (): Cell[][] =>
  SHUFFLES.map(() =>
    Array.from({ length: CELLS }, () => ICONS[Math.floor(Math.random() * ICONS.length)] ?? TARGET),
  );
