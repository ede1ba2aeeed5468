type Random = () => number;

/** The same row of numbers from 0 to 1 for the same seed. */
export function createRandom(seed: number): Random {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

const WRONG_VALUES = [null, undefined, '', 'text', 0, -1, true, [], [null], {}];

/** A copy of a reply in which one in so many values, at any depth, is something else. */
export function damageRecord<Value>(record: Value, random: Random, oneIn: number): Value {
  const damage = (value: unknown) =>
    random() < 1 / oneIn
      ? WRONG_VALUES[Math.floor(random() * WRONG_VALUES.length)]
      : damageRecord(value, random, oneIn);
  if (Array.isArray(record)) return record.map(damage) as Value;
  if (typeof record !== 'object' || record === null) return record;
  return Object.fromEntries(Object.entries(record).map(([key, value]) => [key, damage(value)])) as Value;
}
