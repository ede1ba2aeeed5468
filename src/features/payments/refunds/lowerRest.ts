/** "SAVINGS" becomes "Savings". */
export const lowerRest = (text: string) => text.slice(0, 1) + text.slice(1).toLowerCase();
