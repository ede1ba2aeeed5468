/*
 * Shows the image slider with five, thirty, three, one and no pictures, since the number of
 * pictures is what its count, arrows and thumbnails depend on. The samples hold no state and only
 * pass props.
 */
import { samplePicture, samplePictures } from '#/catalogue/samplePicture';
import type { Samples } from '#/catalogue/stories';
import { MiniImageSlider } from '#/ui/kit/MiniImageSlider';

/**
 * The last sample leaves images out altogether instead of passing an empty list, and still asks
 * for the count, the arrow and autoplay, so all three meet a slider with nothing to count or move.
 */
export const miniImageSliderSamples: Samples = {
  'Five pictures': () => (
    <MiniImageSlider images={samplePictures('hotel', 5)} width="100%" height={212} showImageCount showArrow />
  ),
  'Thirty pictures with thumbnails': () => (
    <MiniImageSlider
      images={samplePictures('room', 30)}
      width="100%"
      height={255}
      separatorWidth={8}
      showImageCount
      showArrow
      thumbnailProps={{ showThumbnail: true }}
    />
  ),
  'Plays by itself': () => (
    <MiniImageSlider
      images={samplePictures('beach', 3)}
      width={300}
      height={160}
      borderRadius={12}
      autoplay
      autoplayDuration={2000}
    />
  ),
  'One picture': () => (
    <MiniImageSlider images={[samplePicture('island', 'male')]} width="100%" height={120} showImageCount />
  ),
  'No picture': () => <MiniImageSlider width="100%" height={60} showImageCount showArrow autoplay />,
};
