import { apiCall } from '#/foundation/api/apiCall';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import {
  CONSTANT_getStoryImageSignedUrl,
  CONSTANT_journalImageDetails,
} from '#/foundation/constants/endpoints';
import { logError } from '#/foundation/logging/logError';
import { createUuid } from '#/platform/device/createUuid';
import type { ImageUploadQueueEntry } from '#/stores/records/Journal';

import { putImageToSignedUrl } from './putImageToSignedUrl';

type Outcome = 'DONE' | 'FAILED' | 'SESSION_EXPIRED';

const noReply = () => undefined;

/** Puts a photo into its story: the whole file goes to the photo store, how it is framed to the back end. */
export async function uploadJournalImage(entry: ImageUploadQueueEntry): Promise<Outcome> {
  const { storyId, itineraryId, image } = entry;
  const imagePath = image.image.node.image.uri;

  function fail(message: string, reply?: ApiResponse): Outcome {
    if (reply?.status === 'EXPIRED') return 'SESSION_EXPIRED';
    logError(message, { storyId, imagePath, imageDetails: JSON.stringify(entry) });
    return 'FAILED';
  }

  const signed = await apiCall<{ imageId: string; signedUrl: string }>(CONSTANT_getStoryImageSignedUrl, {
    id: storyId,
    imageName: `${createUuid()}.jpg`,
    itineraryId,
    type: 'STORY',
  }).catch(noReply);
  if (signed?.status !== 'SUCCESS' || !signed.data) {
    return fail('Failed to get signed URL for the image', signed);
  }

  const { imageId, signedUrl } = signed.data;
  if (!(await putImageToSignedUrl(imagePath, signedUrl))) return fail('Failed to upload journal image to S3');

  const dimensions = image.croppedImage ? image.croppedImage.cropRect : undefined;
  const confirmation = {
    id: storyId,
    image: { contained: image.isContain, imageId, dimensions },
    imageType: 'OTHERS',
    itineraryId,
    type: 'STORY',
  };
  const confirmed = await apiCall(CONSTANT_journalImageDetails, confirmation, 'PUT').catch(noReply);
  return confirmed?.status === 'SUCCESS' ? 'DONE' : fail('Failed to confirm imageUpload', confirmed);
}
