/** Call it when a drag ends. A phone sends no click then. */
export function ignoreClickAfterDrag(): void {}
