/*
 * Scores a quiz and builds the report of its answers. Both functions match questions to answers by
 * index, so the answers must belong to the same list in the same order.
 */
import type { QuizQuestion } from '#/stores/records/Game';

import type { QuizResponse } from './GameResult';

/** Maps a question's position, counted from 0, to that of the chosen option, counted from 1. */
export type QuizAnswers = Readonly<Record<number, number | undefined>>;

export function scoreQuiz(questions: readonly QuizQuestion[], answers: QuizAnswers): number {
  return questions.reduce(
    (sum, { answer, score }, index) => (answers[index] === answer ? sum + score : sum),
    0,
  );
}

/**
 * Positions count from 1, so 2 gives `options[1]`. An unanswered question gives `options[-1]`,
 * which is undefined.
 */
export function toQuizResponse(questions: readonly QuizQuestion[], answers: QuizAnswers): QuizResponse[] {
  return questions.map(({ question, options, answer, score }, index) => ({
    question,
    options,
    correctAnswer: options[answer - 1],
    submittedAnswer: options[(answers[index] ?? 0) - 1],
    score,
  }));
}
