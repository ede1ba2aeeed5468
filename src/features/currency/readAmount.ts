/**
 * What the field holds once `text` is typed into it: the decimal number at its start. It stays as it was typed, so
 * that "2." and "1,25" can be typed on.
 */
export function readAmount(text: string, before: string): string {
  if (text === '') return '0';
  // In "1.250,50" the point groups the thousands.
  const plain = text.replace(/\s|,(?=,)|\.(?=(\d{3}\.?)+,)/g, '');
  const number = /^[\d,]*\.?\d*/.exec(plain)?.[0];
  return number ? `0${number}`.replace(/^0+(?=\d)/, '') : before;
}

/** The number that the field's text stands for. A comma that groups no thousands is the decimal sign. */
export function toNumber(amount: string): number {
  const isDecimal = /^\d+,\d*$/.test(amount) && !/^[1-9]\d{0,2},\d{3}$/.test(amount);
  return Number(amount.replaceAll(',', isDecimal ? '.' : ''));
}
