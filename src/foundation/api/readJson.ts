import { parseJson } from '#/foundation/utils/parseJson';

/** Shorter answers are read faster than they are looked up. */
const LONG_TEXT = 20_000;
const MOST_ANSWERS = 12;

/** The latest long answer from each address, the newest last. */
const longAnswers = new Map<string, { text: string; value: unknown }>();

/** An address that answers the same again gives the same records, so that nobody takes them for new ones. */
export async function readJson(response: Response): Promise<unknown> {
  const text = await response.text();
  const former = longAnswers.get(response.url);
  if (former?.text === text) return former.value;

  const value = parseJson(text);
  if (response.url && text.length > LONG_TEXT) keep(response.url, { text, value });
  return value;
}

/** For a logout: they may hold what only the former user may see. */
export const forgetAnswers = () => longAnswers.clear();

function keep(url: string, answer: { text: string; value: unknown }): void {
  longAnswers.delete(url);
  longAnswers.set(url, answer);
  const [oldest = ''] = longAnswers.keys();
  if (longAnswers.size > MOST_ANSWERS) longAnswers.delete(oldest);
}
