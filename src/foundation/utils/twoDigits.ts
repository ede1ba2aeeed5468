/** 5 becomes "05". Fractions are cut. */
export const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');
