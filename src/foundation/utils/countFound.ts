/** Titles a list: "1 hotel", "3 hotels". Unlike `countOf`, it says "0 hotels". */
export const countFound = (count: number, one: string, many = `${one}s`) =>
  `${count} ${count === 1 ? one : many}`;
