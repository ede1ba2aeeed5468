/** The value of a JSON text without its nulls: whoever reads it has to reckon with `undefined` only. */
export function parseJson(text: string): unknown {
  const value: unknown = JSON.parse(text);
  leaveOutNulls(value);
  return value;
}

/** A list of records loses its gaps. Any other keeps them, since a place in it can have a meaning. */
function leaveOutNulls(value: unknown): void {
  if (Array.isArray(value)) {
    if (value.includes(null) && value.every((entry) => entry === null || isRecord(entry)))
      leaveOutGaps(value);
    value.forEach(leaveOutNulls);
  } else if (isRecord(value)) {
    for (const key of Object.keys(value)) {
      if (value[key] === null) delete value[key];
      else leaveOutNulls(value[key]);
    }
  }
}

function leaveOutGaps(list: unknown[]): void {
  const records = list.filter((entry) => entry !== null);
  records.forEach((record, index) => (list[index] = record));
  list.length = records.length;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
