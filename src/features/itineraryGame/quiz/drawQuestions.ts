import { readRecords } from '#/foundation/utils/readRecords';
import type { GameConfig, QuizQuestion } from '#/stores/records/Game';

/** As many random questions as the quiz asks for. When it gives no number, all questions in their order. */
export function drawQuestions(quiz: GameConfig['quiz']): readonly QuizQuestion[] {
  const questions = readRecords(quiz?.questions).filter(({ options }) => Array.isArray(options));
  if (!quiz?.noOfRandomQuestions) return questions;

  return questions
    .map((question) => ({ question, lot: Math.random() }))
    .sort((a, b) => a.lot - b.lot)
    .slice(0, quiz.noOfRandomQuestions)
    .map(({ question }) => question);
}
