import type { PictureSource } from '#/ui/common/images/pictures';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_black1, CONSTANT_white } from '#/ui/tokens/colors';

export interface RoundThumbnailProps {
  image: PictureSource;
  /** Takes over when there is no picture or it can't be loaded. */
  defaultImageUri?: string;
  /** Shows all of the picture. */
  isContain?: boolean;
  /** A glyph of the app's icon font, at the upper right. */
  icon?: string;
}

export function RoundThumbnail({ image, defaultImageUri, isContain = false, icon }: RoundThumbnailProps) {
  return (
    <Box alignItems="center" justifyContent="flex-end" width={45} height={45}>
      <SmartImage
        source={image}
        fallbackSource={defaultImageUri ? { uri: defaultImageUri } : undefined}
        resizeMode={isContain ? 'contain' : 'cover'}
        style={{ width: 40, height: 40, borderRadius: 20, backgroundColor: CONSTANT_white }}
      />
      {icon && (
        <Box
          position="absolute"
          top={0}
          right={0}
          alignItems="center"
          justifyContent="center"
          width={20}
          height={20}
          borderWidth={1}
          borderRadius={10}
          borderColor={CONSTANT_white}
          backgroundColor={CONSTANT_black1}
        >
          <FontIcon name={icon} size={10} color={CONSTANT_white} />
        </Box>
      )}
    </Box>
  );
}
