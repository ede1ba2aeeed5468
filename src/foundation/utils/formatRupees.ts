import { numberFormat } from './numberFormat';

/**
 * "₹ 1,23,456.50". Script engines disagree on the blank after the symbol, so only the number is left to them.
 */
export function formatRupees(value: unknown): string {
  return `₹ ${typeof value === 'number' ? withDecimals(value) : String(value)}`;
}

function withDecimals(amount: number): string {
  return numberFormat('en-IN', { minimumFractionDigits: 2, maximumFractionDigits: 2 }).format(amount);
}
