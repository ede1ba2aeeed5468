/**
 * The amount that the field holds once `text` is typed into it: the decimal number at its start. It stays a text,
 * so that "2." and "2.0" can be typed on. A pasted number may have its digits grouped.
 */
export function readAmount(text: string, before: string): string {
  if (text === '') return '0';
  const number = /^\d*\.?\d*/.exec(text.replace(/[,\s]/g, ''))?.[0];
  return number ? `0${number}`.replace(/^0+(?=\d)/, '') : before;
}
