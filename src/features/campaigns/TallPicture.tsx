import { useWindowSize } from '#/platform/display/window';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';

interface TallPictureProps {
  src: string;
  /** The picture's height on a phone 360 wide. */
  height: number;
  onError: () => void;
}

/** A page that the marketing team has made as one picture, shown whole across the window. */
export function TallPicture({ src, height, onError }: TallPictureProps) {
  const { width } = useWindowSize();
  return (
    <ProgressiveImage
      source={{ uri: getImgixUrl({ src }) }}
      thumbnailSource={{ uri: getImgixUrl({ src, DPR: 0.001 }) }}
      onError={onError}
      resizeMode="contain"
      containerStyle={{ width, height: (height * width) / 360 }}
    />
  );
}
