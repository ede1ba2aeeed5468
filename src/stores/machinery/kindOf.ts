/** What must stay the same about a store's field, whatever is stored or answered. */
export function kindOf(value: unknown): 'list' | 'object' | 'plain' {
  if (Array.isArray(value)) return 'list';
  return value !== null && typeof value === 'object' ? 'object' : 'plain';
}
