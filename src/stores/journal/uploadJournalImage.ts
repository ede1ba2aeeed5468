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

type Outcome = 'DONE' | 'FAILED' | 'NO_ANSWER' | 'SESSION_EXPIRED';

/** Resolves to nothing when no answer came. */
async function ask<Data>(path: string, body: object, method: string): Promise<ApiResponse<Data> | undefined> {
  let isConnected = true;
  try {
    return await apiCall<Data>(path, body, method, { onNoConnection: () => (isConnected = false) });
  } catch (error) {
    return isConnected && !isTimeout(error) ? { status: 'ERROR' } : undefined;
  }
}

/** Puts a photo into its story: the whole file goes to the photo store, how it is framed to the back end. */
export async function uploadJournalImage(
  entry: ImageUploadQueueEntry,
  hasLoggedOut: () => boolean,
): Promise<Outcome> {
  const { storyId, itineraryId, image } = entry;
  const imagePath = image.image.node.image.uri;

  function fail(message: string, reply: { status?: string | number } | undefined): Outcome {
    if (!reply) return 'NO_ANSWER';
    if (reply.status === 'EXPIRED') return 'SESSION_EXPIRED';
    logError(message, { storyId, imagePath, imageDetails: JSON.stringify(entry) });
    return 'FAILED';
  }

  const file = { id: storyId, imageName: `${createUuid()}.jpg`, itineraryId, type: 'STORY' };
  const signed = await ask<{ imageId: string; signedUrl: string }>(
    CONSTANT_getStoryImageSignedUrl,
    file,
    'POST',
  );
  if (signed?.status !== 'SUCCESS' || !signed.data) {
    return fail('Failed to get signed URL for the image', signed);
  }

  const { imageId, signedUrl } = signed.data;
  const status = await putImageToSignedUrl(imagePath, signedUrl);
  // The next session must not confirm it.
  if (hasLoggedOut()) return 'SESSION_EXPIRED';
  if (status === undefined) return 'NO_ANSWER';
  if (status !== 200) return fail('Failed to upload journal image to S3', { status });

  const dimensions = image.croppedImage ? image.croppedImage.cropRect : undefined;
  const confirmation = {
    id: storyId,
    image: { contained: image.isContain, imageId, dimensions },
    imageType: 'OTHERS',
    itineraryId,
    type: 'STORY',
  };
  const confirmed = await ask(CONSTANT_journalImageDetails, confirmation, 'PUT');
  return confirmed?.status === 'SUCCESS' ? 'DONE' : fail('Failed to confirm imageUpload', confirmed);
}
