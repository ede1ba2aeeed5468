/*
 * Builds an instalment's title from its number, in words up to 99.
 */
import { toDisplayCase } from '#/foundation/utils/toDisplayCase';

const ORDINALS = (
  'first second third fourth fifth sixth seventh eighth ninth tenth eleventh twelfth thirteenth fourteenth ' +
  'fifteenth sixteenth seventeenth eighteenth nineteenth'
).split(' ');
const TENS = ['twenty', 'thirty', 'forty', 'fifty', 'sixty', 'seventy', 'eighty', 'ninety'];

/**
 * 20 divides evenly and gives "twentieth"; 21 gives "twenty-" plus the ordinal of 1,
 * "twenty-first". Numbers outside 1 to 99 find no word, so 100 gives "100.".
 */
function toOrdinal(number: number): string {
  const tens = TENS[Math.floor(number / 10) - 2];
  if (!tens) return ORDINALS[number - 1] ?? `${number}.`;
  return number % 10 === 0 ? tens.replace(/y$/, 'ieth') : `${tens}-${toOrdinal(number % 10)}`;
}

/** "Second Installment" */
export const installmentTitle = (number: number) => `${toDisplayCase(toOrdinal(number))} Installment`;
