import type { Samples } from '#/catalogue/stories';
import { CONSTANT_miscImageBaseUrl } from '#/foundation/config/envConfig';
import { FallbackImage } from '#/ui/common/images/FallbackImage';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_flightVoucherBanner, CONSTANT_hotelThumbPlaceholderIllus } from '#/ui/tokens/images';

const address = `${CONSTANT_miscImageBaseUrl}bali-beach.jpg`;
const uri = getImgixUrl({ src: address, imgFactor: 'w=300&h=300&fit=crop' });
const missing = 'http://localhost:9/missing.jpg';
const style = { width: 120, height: 120, borderRadius: 8 };

export const smartImageSamples: Samples = {
  'Of the app, from an address': () => (
    <Row gap={12} padding={16}>
      <SmartImage source={CONSTANT_flightVoucherBanner} style={style} />
      <SmartImage source={{ uri }} style={style} />
    </Row>
  ),
  'Broken, missing, with a fallback of its own': () => (
    <Row gap={12} padding={16} flexWrap="wrap">
      <SmartImage source={{ uri: missing }} style={style} />
      <SmartImage source={{}} style={style} />
      <SmartImage
        source={{ uri: missing }}
        fallbackSource={CONSTANT_hotelThumbPlaceholderIllus}
        style={style}
      />
    </Row>
  ),
  'Under a text': () => (
    <SmartImage source={{ uri }} style={{ height: 120, margin: 16, justifyContent: 'flex-end' }}>
      <Text fontSize={20} color="textInverse" padding={12}>
        Four nights in Bali
      </Text>
    </SmartImage>
  ),
};

export const progressiveImageSamples: Samples = {
  'Over its thumbnail': () => (
    <ProgressiveImage
      thumbnailSource={{ uri: getImgixUrl({ src: address, DPR: 0.02 }) }}
      source={{ uri }}
      imageFadeDuration={2000}
      containerStyle={{ height: 200 }}
    />
  ),
  Missing: () => <ProgressiveImage source={{ uri: missing }} containerStyle={{ height: 200 }} />,
  'Under a text': () => (
    <ProgressiveImage source={{ uri }} containerStyle={{ height: 120, justifyContent: 'flex-end' }}>
      <Text fontSize={20} color="textInverse" padding={12}>
        Four nights in Bali
      </Text>
    </ProgressiveImage>
  ),
};

export const fallbackImageSamples: Samples = {
  'Loaded, broken': () => (
    <Row gap={12} padding={16}>
      <FallbackImage uri={uri} defaultImageUri={missing} style={style} />
      <FallbackImage uri={missing} defaultImageUri={uri} style={style} resizeMode="cover" />
    </Row>
  ),
};
