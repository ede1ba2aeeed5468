import { parseJson } from '#/foundation/utils/parseJson';

/** A link brings a record or a list either as it is or as JSON. Any other text comes back as it is. */
export function readLinkValue(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  try {
    return parseJson(value);
  } catch {
    return value;
  }
}
