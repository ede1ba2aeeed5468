import type { LocalFile } from '#/platform/files/LocalFile';

export interface TestimonialVideoFile extends LocalFile {
  /** In bytes. The camera doesn't tell it. */
  size?: number;
}
