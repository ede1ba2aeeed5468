/*
 * Checks by object identity when `readJson` reuses a parsed answer and when it parses anew.
 */
import { forgetAnswers, readJson } from './readJson';

/**
 * A constructed `Response` has an empty `url`, and answers without one are not kept.
 */
const answer = (value: unknown, url = 'https://api.example/feed') =>
  readJson(Object.defineProperty(Response.json(value), 'url', { value: url }));

/**
 * 5000 cards make about 35,000 characters, above the 20,000 from which answers are kept.
 */
const feed = (first: string | null) => ({ title: first, cards: Array(5000).fill('card') });

it('gives the same records for the same answer, until it changes or the user leaves', async () => {
  const before = await answer(feed('Paris'));
  expect(await answer(feed('Paris'))).toBe(before);
  expect(await answer(feed('Paris'), 'https://api.example/other')).not.toBe(before);

  expect(await answer(feed(null))).toEqual({ cards: expect.any(Array) });
  const after = await answer(feed('Paris'));
  expect(after).not.toBe(before);
  forgetAnswers();
  expect(await answer(feed('Paris'))).not.toBe(after);
});
