/*
 * Holds the chosen photos with their framing in the order of choosing, which also gives their
 * numbers. A photo is known by its uri, and changes to the list are made from its latest state.
 */
import { useState } from 'react';

import { toastBottom } from '#/foundation/utils/toasts';
import type { LibraryPhoto } from '#/platform/photos/Photo';
import type { PickedJournalImage } from '#/stores/records/Journal';

/**
 * Stored images count towards this, too.
 */
const MOST_IMAGES = 10;

export interface SelectedImage extends PickedJournalImage {
  /**
   * Narrows the picked image to a library photo, so that photoOf can return one.
   */
  readonly image: { readonly node: { readonly image: LibraryPhoto } };
}

export type Framing = Partial<Pick<PickedJournalImage, 'croppedImage' | 'isContain'>>;

export const photoOf = (selected: SelectedImage) => selected.image.node.image;

/** The photos chosen for a story that holds `storedCount` already, in the order of choosing. */
export function useSelection(storedCount: number) {
  const [images, setImages] = useState<readonly SelectedImage[]>([]);
  const placeOf = ({ uri }: LibraryPhoto) => images.findIndex((image) => photoOf(image).uri === uri);

  function add(photos: readonly LibraryPhoto[]) {
    // 7 stored images leave room for 3, and a story that is already over the limit leaves none.
    const room = Math.max(0, MOST_IMAGES - storedCount);
    if (images.length + photos.length > room) toastBottom(`You can only select upto ${MOST_IMAGES} images`);
    setImages((selected) => {
      const added = photos
        .filter(({ uri }) => !selected.some((image) => photoOf(image).uri === uri))
        .map((image): SelectedImage => ({ image: { node: { image } }, croppedImage: '', isContain: false }));
      // With room for 3 and 2 selected, only the first new photo is added. Measuring against the
      // latest list keeps two calls before a render within the limit together.
      return [...selected, ...added.slice(0, Math.max(0, room - selected.length))];
    });
  }

  return {
    images,
    add,
    clear: () => setImages([]),
    /** Counts on from the stored images. Nothing for a photo that isn't selected. */
    numberOf: (photo: LibraryPhoto) => (placeOf(photo) < 0 ? undefined : storedCount + placeOf(photo) + 1),
    toggle(photo: LibraryPhoto) {
      // Removing the second of three photos makes the third the second, as numbers follow from
      // places.
      if (placeOf(photo) < 0) add([photo]);
      else setImages((selected) => selected.filter((image) => photoOf(image).uri !== photo.uri));
    },
    // Fields that framing leaves out keep their values, and a photo that is no longer selected
    // changes nothing.
    frame({ uri }: LibraryPhoto, framing: Framing) {
      setImages((selected) =>
        selected.map((image) => (photoOf(image).uri === uri ? { ...image, ...framing } : image)),
      );
    },
  };
}

export type Selection = ReturnType<typeof useSelection>;
