/*
 * Draws a rounded square that holds an image or, failing that, a glyph. With neither, the tinted
 * background remains as a placeholder of the same size, which keeps rows aligned.
 */
import { StyleSheet } from 'react-native';

import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { theme } from '#/ui/tokens/colors';

interface SearchThumbnailProps {
  image?: string;
  /** A glyph, shown when there is no image. */
  icon?: string;
  /**
   * Width and height alike. The glyph doesn't scale with it but stays at 16.
   */
  size: number;
}

export function SearchThumbnail({ image, icon, size }: SearchThumbnailProps) {
  // A size of 80 asks for "h=80&w=80&crop=fit". The thumbnail source uses the image address
  // unchanged.
  const sized = { src: image, imgFactor: `h=${size}&w=${size}&crop=fit` };
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      width={size}
      height={size}
      borderRadius={8}
      backgroundColor="brandTint"
      overflow="hidden"
    >
      {image ? (
        <ProgressiveImage
          source={{ uri: getImgixUrl({ ...sized, q: 100 }) }}
          thumbnailSource={{ uri: image }}
          containerStyle={StyleSheet.absoluteFill}
        />
      ) : icon ? (
        <FontIcon name={icon} size={16} color={theme.colors.primary004} />
      ) : null}
    </Box>
  );
}
