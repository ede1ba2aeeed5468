import type { GameConfig } from '#/stores/records/Game';

/** One go at a game. */
export interface Play {
  gameId: string;
  config: GameConfig;
  startTime: number;
  /** Who plays, also if somebody else signs in before the end. */
  userId?: string;
  userName?: string;
}

export interface GameProps extends Play {
  /** A closed game keeps its state. */
  open: boolean;
  /** Closes the game and leaves its screen. */
  onLeave: () => void;
  /** Closes the game only, because another screen is about to open. */
  onClose: () => void;
}
