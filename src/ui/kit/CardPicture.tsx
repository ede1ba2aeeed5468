import { StyleSheet, type DimensionValue } from 'react-native';

import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { Box, type BoxProps } from '#/ui/primitives/Box';

interface CardPictureProps extends Omit<BoxProps, 'children'> {
  image: string;
  /** A picture that is shown in a tiny version until `image` has loaded. */
  thumbnail?: string;
  /** Shown when the picture can't be loaded. */
  fallback?: string;
  height: DimensionValue;
}

/** The picture at the top of a card, loaded no larger than it is shown. */
export function CardPicture({ image, thumbnail, fallback, ...props }: CardPictureProps) {
  const imgFactor = `h=${String(props.height)}&crop=fit`;
  return (
    <Box
      width="100%"
      backgroundColor="divider"
      borderTopLeftRadius={12}
      borderTopRightRadius={12}
      {...props}
      overflow="hidden"
    >
      <ProgressiveImage
        source={{ uri: getImgixUrl({ src: image, imgFactor }) }}
        thumbnailSource={
          thumbnail ? { uri: getImgixUrl({ src: thumbnail, imgFactor, DPR: 0.001 }) } : undefined
        }
        fallbackSource={fallback ? { uri: fallback } : undefined}
        containerStyle={StyleSheet.absoluteFill}
      />
    </Box>
  );
}
