export interface Size {
  readonly width: number;
  readonly height: number;
}

export interface LibraryPhoto extends Size {
  /** Stays valid across restarts. `readPhoto` reads it; `displayUriOf` gives what a picture can show. */
  readonly uri: string;
  readonly folder: string;
}

export interface PhotoPage {
  photos: LibraryPhoto[];
  /** Missing on the last page. */
  nextCursor?: string;
}

/** In pixels of the full photo. */
export interface CropRect extends Size {
  readonly x: number;
  readonly y: number;
}

export interface CroppedPhoto {
  /** The path of a temporary file. */
  readonly path: string;
  readonly cropRect: CropRect;
}
