/*
 * Shows how pictures load, fade in over a thumbnail, sit under a text and behave when the address
 * leads nowhere. Both components share one picture address, built at module level, and the same
 * missing picture for the failing cases.
 */
import { missingPicture } from '#/catalogue/samplePicture';
import type { Samples } from '#/catalogue/stories';
import { FallbackImage } from '#/catalogue/unused/FallbackImage';
import { CONSTANT_miscImageBaseUrl } from '#/foundation/config/envConfig';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

/**
 * Joined without a separator, so the slash before the file name has to come from the base URL.
 */
const address = `${CONSTANT_miscImageBaseUrl}bali-beach.jpg`;
const uri = getImgixUrl({ src: address, imgFactor: 'w=300&h=300&fit=crop' });
const style = { width: 120, height: 120, borderRadius: 8 };

export const progressiveImageSamples: Samples = {
  'Over its thumbnail': () => (
    <ProgressiveImage
      thumbnailSource={{ uri: getImgixUrl({ src: address, DPR: 0.02 }) }}
      source={{ uri }}
      imageFadeDuration={2000}
      containerStyle={{ height: 200 }}
    />
  ),
  // No thumbnail is given, so there is no second picture to show when the main one fails.
  Missing: () => <ProgressiveImage source={{ uri: missingPicture }} containerStyle={{ height: 200 }} />,
  'Under a text': () => (
    <ProgressiveImage source={{ uri }} containerStyle={{ height: 120, justifyContent: 'flex-end' }}>
      <Text fontSize={20} color="textInverse" padding={12}>
        Four nights in Bali
      </Text>
    </ProgressiveImage>
  ),
};

/**
 * The two pictures swap their addresses: the first has a working main picture and a missing
 * default, the second a missing main picture and a working default.
 */
export const fallbackImageSamples: Samples = {
  'Loaded, broken': () => (
    <Row gap={12} padding={16}>
      <FallbackImage uri={uri} defaultImageUri={missingPicture} style={style} />
      <FallbackImage uri={missingPicture} defaultImageUri={uri} style={style} resizeMode="cover" />
    </Row>
  ),
};
