/** The value of a JSON text, without the fields that are null: whoever reads it has to reckon with `undefined` only. */
export function parseJson(text: string): unknown {
  const value: unknown = JSON.parse(text);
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
