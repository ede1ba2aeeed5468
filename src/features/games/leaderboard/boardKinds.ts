/*
 * Defines what a leaderboard looks like for each kind of game: its picture, whether it has
 * winnings, and its columns. A column pairs the layout of a cell with a heading and a function
 * that makes its text from a leader, so the table needs no knowledge of the kinds.
 */
import type { RowCell } from '#/features/shared/games/LeaderBoardTableRow';
import type { Leader } from '#/features/shared/games/requests';
import { getGlobalPriceWithoutSymbol } from '#/foundation/utils/getGlobalPriceWithoutSymbol';
import { joinKnown } from '#/foundation/utils/joinKnown';
import { CONSTANT_lucky_draw, CONSTANT_quiz, CONSTANT_spinwheel } from '#/ui/tokens/images';

interface BoardColumn extends Omit<RowCell, 'text'> {
  heading: string;
  textOf: (leader: Leader) => string | number;
}

interface BoardKind {
  picture: number;
  hasWinnings: boolean;
  columns: readonly BoardColumn[];
}

/**
 * Winnings may come as texts: '500' gives 500. A missing or unreadable value gives 0, which keeps
 * a sum from turning into NaN.
 */
export const winningsOf = ({ rewardValue }: Leader) => Number(rewardValue) || 0;
export const formatWinnings = (amount: number) => getGlobalPriceWithoutSymbol({ amount, currency: 'INR' });

const shaded = { backgroundColor: 'primary016' } as const;
/**
 * One line only, so that a long name can't make its row higher.
 */
const name = {
  justifyContent: 'flex-start',
  numberOfLines: 1,
  textOf: (leader: Leader) => leader.userName,
} as const;
const winnings = {
  ...shaded,
  heading: 'Winnings',
  textOf: (leader: Leader) => `₹ ${formatWinnings(winningsOf(leader))}`,
};

const wheel: BoardKind = {
  picture: CONSTANT_spinwheel,
  hasWinnings: true,
  columns: [
    { ...shaded, heading: 'Rank', flex: 1, textOf: ({ rank }) => rank },
    { ...name, heading: 'Participants', flex: 2 },
    { ...winnings, flex: 1 },
  ],
};

const luckyDraw: BoardKind = {
  picture: CONSTANT_lucky_draw,
  hasWinnings: false,
  columns: [{ ...name, heading: 'Participants', flex: 1 }],
};

const scored: BoardKind = {
  picture: CONSTANT_quiz,
  hasWinnings: true,
  columns: [
    { ...name, ...shaded, heading: 'Winners', flex: 4 },
    {
      heading: 'Score & Duration',
      flex: 3,
      // Rounds up to whole seconds, so 12,001 ms become '13sec'. A missing or negative duration
      // fails the comparison and leaves the score alone.
      textOf: ({ score, duration }) =>
        joinKnown([score, duration >= 0 ? `${Math.ceil(duration / 1000)}sec` : undefined], ', '),
    },
    { ...winnings, flex: 2 },
  ],
};

/**
 * The wheel goes by two names. Any type that isn't known here gets the scored board, just as a
 * quiz does.
 */
export function boardKindOf(gameType: string): BoardKind {
  if (gameType === 'SPIN' || gameType === 'Spin and win') return wheel;
  return gameType === 'LUCKY_DRAW' ? luckyDraw : scored;
}
