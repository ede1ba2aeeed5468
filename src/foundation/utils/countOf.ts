/** "1 night", "3 nights". Zero takes the singular. */
export const countOf = (count: number, one: string, many = `${one}s`) => `${count} ${count > 1 ? many : one}`;
