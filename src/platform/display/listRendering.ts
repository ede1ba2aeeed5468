/** On a phone, lists render their further rows on a timer anyway. */
export function keepListsRendering(): void {}
