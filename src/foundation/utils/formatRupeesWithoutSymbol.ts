import { formatRupees } from './formatRupees';

/** "1,23,456": the decimals are cut, not rounded. */
export function formatRupeesWithoutSymbol(value: unknown): string {
  return formatRupees(value)
    .slice('₹ '.length)
    .replace(/\.\d*$/, '');
}
