/** A browser has no gallery. */
export const saveToGallery: (uri: string) => Promise<void> = async () => undefined;
