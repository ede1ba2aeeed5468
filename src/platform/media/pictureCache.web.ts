/** The browser keeps what it has loaded. */
export async function loadPictures(addresses: string[]): Promise<void> {
  addresses.forEach((address) => (new Image().src = address));
}

/** Only the browser itself can do that. */
export async function forgetPictures(): Promise<void> {}
