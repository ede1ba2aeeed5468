/** The JSON of an answer, without the fields that are null: whoever reads it has to reckon with `undefined` only. */
export async function readJson(response: Response): Promise<unknown> {
  const value: unknown = await response.json();
  leaveOutNulls(value);
  return value;
}

/** Lists keep theirs, since a place in a list can have a meaning. */
function leaveOutNulls(value: unknown): void {
  if (Array.isArray(value)) return value.forEach(leaveOutNulls);
  if (typeof value !== 'object' || value === null) return;
  const record = value as Record<string, unknown>;
  for (const key of Object.keys(record)) {
    if (record[key] === null) delete record[key];
    else leaveOutNulls(record[key]);
  }
}
