const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

/** A booking code that looks drawn by lot, and is the same for the same text. */
export function toCode(text: string, length = 6) {
  let seed = 2166136261;
  let code = '';
  for (const character of text) seed = Math.imul(seed ^ character.charCodeAt(0), 16777619);
  for (let index = 0; index < length; index += 1) {
    seed = Math.imul(seed ^ (seed >>> 15), 2246822519) + index;
    code += LETTERS[(seed >>> 8) % LETTERS.length];
  }
  return code;
}
