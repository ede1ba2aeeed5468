import type { GameConfig } from '#/stores/records/Game';

export interface QuizResponse {
  question: string;
  options: readonly string[];
  correctAnswer?: string;
  /** Missing when the question was not answered. */
  submittedAnswer?: string;
  /** What the question is worth, whatever was answered. */
  score: number;
}

/** What every game reports when it ends. Times are milliseconds. */
export interface GameResult {
  gameId: string;
  tournamentId?: string;
  gameType: GameConfig['gameType'] | 'Itinerary';
  title?: string;
  userId?: string;
  userName?: string;
  startTime: number;
  endTime: number;
  duration: number;
  score: number;
  response?: readonly QuizResponse[];
  rewardType?: string;
  reward?: { value: number; description?: string } | null;
  gameStartDate?: number | string;
  gameEndDate?: number | string;
  referralGame?: boolean;
}
