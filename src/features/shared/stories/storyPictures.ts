import { getWindowSize } from '#/platform/display/window';
import type { Story } from '#/stores/records/Story';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';

function pictureSize(): string {
  const height = Math.round(getWindowSize().height);
  return `h=${height}&w=${height}&crop=fit`;
}

export const fullPicture = ({ image }: Story) =>
  getImgixUrl({ src: image, imgFactor: pictureSize(), DPR: 2 });

/** A version of the picture that is small enough to be there at once. */
export const thumbnail = ({ image }: Story) =>
  getImgixUrl({ src: image, imgFactor: pictureSize(), DPR: 0.001, enhance: false });
