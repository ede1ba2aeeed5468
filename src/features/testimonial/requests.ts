/*
 * Sends a testimonial video to the path of its trip and resolves once the reply passes
 * `expectSuccess`. Aborting `abortHandle` is how the caller gives up.
 */
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { uploadLargeFile } from '#/foundation/api/uploadApiCall';
import { buildPath } from '#/foundation/constants/buildPath';
import { CONSTANT_uploadTestimonialVideo } from '#/foundation/constants/endpoints';
import type { LocalFile } from '#/platform/files/LocalFile';

export async function uploadTestimonialVideo(
  itineraryId: string,
  video: LocalFile,
  abortHandle: AbortController,
) {
  const path = buildPath(CONSTANT_uploadTestimonialVideo, {
    itineraryId: itineraryId || `${Date.now()}testing`,
  });
  // A rejection here is what `useVideoUpload` reports as `hasFailed`.
  expectSuccess(await uploadLargeFile(path, video, { abortHandle }));
}
