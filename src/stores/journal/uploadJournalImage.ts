import { apiCall } from '#/foundation/api/apiCall';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { isTimeout } from '#/foundation/api/createClient';
import {
  CONSTANT_getStoryImageSignedUrl,
  CONSTANT_journalImageDetails,
} from '#/foundation/constants/endpoints';
import { logError } from '#/foundation/logging/logError';
import { createUuid } from '#/platform/device/createUuid';
import type { ImageUploadQueueEntry } from '#/stores/records/Journal';

import { putImageToSignedUrl } from './putImageToSignedUrl';

/** With the id under which the photo store holds the photo, it is still to be confirmed. */
type Outcome =
  'DONE' | 'FAILED' | 'NO_ANSWER' | 'STORE_OUT_OF_REACH' | 'SESSION_EXPIRED' | { imageId: string };

/** Resolves to nothing when no answer came. */
async function ask<Data>(path: string, body: object, method: string): Promise<ApiResponse<Data> | undefined> {
  let isConnected = true;
  try {
    return await apiCall<Data>(path, body, method, { onNoConnection: () => (isConnected = false) });
  } catch (error) {
    return isConnected && !isTimeout(error) ? { status: 'ERROR' } : undefined;
  }
}

/**
 * The next step of putting a photo into its story: the whole file goes to the photo store, and then how it is framed to
 * the back end. They are told apart because only the second can be repeated: another file would be another photo.
 */
export async function uploadJournalImage(entry: ImageUploadQueueEntry): Promise<Outcome> {
  const { storyId, itineraryId, image, imageId } = entry;
  return imageId ? confirm(imageId) : upload();

  async function upload(): Promise<Outcome> {
    const file = { id: storyId, imageName: `${createUuid()}.jpg`, itineraryId, type: 'STORY' };
    const signed = await ask<{ imageId: string; signedUrl: string }>(
      CONSTANT_getStoryImageSignedUrl,
      file,
      'POST',
    );
    if (signed?.status !== 'SUCCESS' || !signed.data) {
      return fail('Failed to get signed URL for the image', signed);
    }
    const status = await putImageToSignedUrl(image.image.node.image.uri, signed.data.signedUrl);
    if (status === undefined) return 'STORE_OUT_OF_REACH';
    if (status !== 200) return fail('Failed to upload journal image to S3', { status });
    return { imageId: signed.data.imageId };
  }

  async function confirm(uploadedId: string): Promise<Outcome> {
    const dimensions = image.croppedImage ? image.croppedImage.cropRect : undefined;
    const confirmation = {
      id: storyId,
      image: { contained: image.isContain, imageId: uploadedId, dimensions },
      imageType: 'OTHERS',
      itineraryId,
      type: 'STORY',
    };
    const confirmed = await ask(CONSTANT_journalImageDetails, confirmation, 'PUT');
    return confirmed?.status === 'SUCCESS' ? 'DONE' : fail('Failed to confirm imageUpload', confirmed);
  }

  function fail(message: string, reply: { status?: string | number } | undefined): Outcome {
    if (!reply) return 'NO_ANSWER';
    if (reply.status === 'EXPIRED') return 'SESSION_EXPIRED';
    logError(message, { storyId, imageDetails: JSON.stringify(entry) });
    return 'FAILED';
  }
}
