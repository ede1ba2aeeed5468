/*
 * Regroups the FAQ document into answers by question id under each category's display text; a
 * later duplicate of either replaces the earlier one.
 */
import type { FaqDetails, FaqDocument } from '#/stores/records/Support';

export function toFaqDetails(faq: FaqDocument): FaqDetails {
  const categories = Object.values(faq).map(({ categoryDisplayStr, questions }) => {
    // A category without questions becomes an empty object.
    const answers = (questions ?? []).map(({ id, q, a }) => [id, { question: q, answer: a }]);
    return [categoryDisplayStr, Object.fromEntries(answers)];
  });
  return Object.fromEntries(categories);
}
