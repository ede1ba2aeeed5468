/** A page is as new as its last loading. */
export async function updateFromStore(): Promise<void> {}
