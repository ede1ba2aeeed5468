// Stands in for `expo-media-library` and `expo-image-manipulator`. A photo's content is "photo 1", "photo 2" and so on.
import { storedFiles } from './fileSystem';

const asNew = () => ({
  isAllowed: true,
  /** The folder of each photo. */
  folders: Array<string>(12).fill('Camera'),
});

/**
 * Restores the fields in place, so importers keep the same object.
 */
export const devicePhotos = { ...asNew(), reset: (): void => void Object.assign(devicePhotos, asNew()) };

export const requestPermissionsAsync = async () => ({ granted: devicePhotos.isAllowed });

/**
 * The cursor is an index written as text. With twelve photos and five at a time, the pages end at
 * "5", "10" and "15", and the last holds two photos and reports no next page.
 */
export async function getAssetsAsync({ first, after = '0' }: { first: number; after?: string }) {
  const end = Number(after) + first;
  const all = devicePhotos.folders.map((folder, index) => {
    const id = String(index + 1);
    storedFiles.set(`content://media/external/images/media/${id}`, new TextEncoder().encode(`photo ${id}`));
    return { id, uri: `file:///storage/${folder}/${id}.jpg`, width: 2700, height: 2000 };
  });
  return { assets: all.slice(Number(after), end), endCursor: String(end), hasNextPage: end < all.length };
}

export const SaveFormat = { JPEG: 'jpeg' };

/**
 * Counts on through a reset, so each saved crop in a test file gets its own path.
 */
let crops = 0;
const release = () => undefined;
/**
 * Each step returns the same context, so calls can be chained in any order without changing a
 * picture.
 */
const context = {
  crop: () => context,
  resize: () => context,
  renderAsync: async () => ({
    saveAsync: async () => ({ uri: `file:///cache/crop${++crops}.jpg` }),
    release,
  }),
  release,
};

export const ImageManipulator = { manipulate: () => context };
