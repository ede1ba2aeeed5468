/*
 * Draws a cover picture as wide as the window, with a dark layer, an icon and a title over it, a
 * close button in the corner, and a bottom edge cut like a ticket. The edge is made of two strips
 * with a notch picture between them. Later children lie over earlier ones, so their order matters:
 * the picture must come first and the notch after the strips.
 */
import { StyleSheet } from 'react-native';

import type { Styled } from '#/catalogue/Styled';
import { useWindowSize } from '#/platform/display/window';
import { Touchable } from '#/ui/common/buttons/Touchable';
import type { PictureSource } from '#/ui/common/images/pictures';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_darkOverlayAlpha, CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_closeIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_semiCircleShape } from '#/ui/tokens/images';

interface VoucherHeaderProps extends Styled {
  coverImage: PictureSource;
  title: string;
  /** A glyph name of the app's icon font. */
  icon?: string;
  /**
   * The close button is drawn even without this.
   */
  backAction?: () => void;
}

export function VoucherHeader({ coverImage, title, icon, backAction, containerStyle }: VoucherHeaderProps) {
  // Follows the window rather than the parent, so the header and its edge are measured again when
  // the window changes size.
  const { width } = useWindowSize();
  // In a window 390 wide, the left strip runs from 0 to 176.7, the notch from 175 to 215 and the
  // right strip from 215 to 390. The left strip thus reaches 1.7 under the notch, while the right
  // one just meets it.
  return (
    <Box width={width} height={214} style={containerStyle}>
      <SmartImage source={coverImage} style={StyleSheet.absoluteFill} />
      <Column
        flex={1}
        alignItems="center"
        justifyContent="center"
        gap={8}
        paddingHorizontal={24}
        backgroundColor={CONSTANT_darkOverlayAlpha(0.6)}
      >
        {icon ? <FontIcon name={icon} size={20} color={CONSTANT_white} /> : null}
        <Text
          role="heading"
          variant="semiBold"
          fontSize={18}
          lineHeight={25}
          textAlign="center"
          color="textInverse"
        >
          {title}
        </Text>
      </Column>
      <Touchable aria-label="Close" position="absolute" top={0} left={0} padding={20} onPress={backAction}>
        <FontIcon name={CONSTANT_closeIcon} size={20} color={CONSTANT_white} />
      </Touchable>
      <Box {...strip} left={0} width={width / 2 - 18.3} />
      <Box {...strip} right={0} width={width / 2 - 20} />
      <SmartImage
        source={CONSTANT_semiCircleShape}
        resizeMode="stretch"
        style={{ ...notch, left: width / 2 - 20 }}
      />
    </Box>
  );
}

/**
 * The strips and the notch share this place and height, so a change here keeps them level.
 */
const edge = { position: 'absolute', bottom: 0, height: 16 } as const;
const strip = { ...edge, backgroundColor: 'surface' } as const;
/**
 * Has no background of its own, unlike the strips; `left` is added where the window's width is
 * known.
 */
const notch = { ...edge, width: 40 };
