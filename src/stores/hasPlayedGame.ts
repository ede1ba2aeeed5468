import { apiCall } from '#/foundation/api/apiCall';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { CONSTANT_userSubmittedQuiz } from '#/foundation/constants/endpoints';

interface Player {
  userId?: string;
  gameId: string;
}

/** Whether the back end has a result of the user's for this game. Rejects when it doesn't say. */
export async function hasPlayedGame({ userId, gameId }: Player): Promise<boolean> {
  const path = CONSTANT_userSubmittedQuiz({ userId, gameId });
  // The answer comes without an envelope, but a refusal has one.
  const answer = (await apiCall(path, {}, 'GET')) as unknown;
  const isEnvelope = typeof answer === 'object' && answer !== null;
  return Boolean(isEnvelope ? expectSuccess(answer as ApiResponse).data : answer);
}
