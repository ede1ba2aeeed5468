/**
 * Stands for the address under which the app reached the sandbox, wherever the world names one of its own
 * files: "localhost" for a browser, another name for an emulator. Replies carry the real one.
 */
export const ORIGIN = '{origin}';

export const toJson = (value: unknown, origin: string) =>
  (JSON.stringify(value) ?? 'null').replaceAll(ORIGIN, origin);
