/*
 * Draws a bar of fixed height with a button at the left, a centered title and an optional element
 * at the right. The middle is chosen in order: `headerElement` if given, then `headerText`, then
 * the logo. It does not navigate by itself, so the left button does only what `leftAction` says.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import type { PictureSource } from '#/ui/common/images/pictures';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2, CONSTANT_shade5 } from '#/ui/tokens/colors';
import { CONSTANT_backIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_qlmLogo } from '#/ui/tokens/images';

export interface ExploreHeaderProps {
  leftAction?: () => void;
  /** A glyph name of the app's icon font. */
  leftIcon?: string;
  /**
   * An empty string counts as no text and shows the logo.
   */
  headerText?: string;
  /** Drawn instead of the text or logo. */
  headerElement?: ReactNode;
  /** Shown when there is no text. */
  headerLogo?: PictureSource;
  /** Has to be positioned absolutely by its caller. */
  rightElement?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The plain bar that `renderStackHeader` gives to a screen. */
export function ExploreHeader({
  leftAction,
  leftIcon = CONSTANT_backIcon,
  headerText = '',
  headerElement,
  headerLogo = CONSTANT_qlmLogo,
  rightElement,
  containerStyle,
}: ExploreHeaderProps) {
  // The side margins of 56 equal the width of the left button, so a long title wraps to a second
  // line instead of running under it.
  const title = headerText ? (
    <Text
      role="heading"
      variant="semiBold"
      numberOfLines={2}
      marginHorizontal={56}
      fontSize={16}
      textAlign="center"
      color={CONSTANT_black1}
    >
      {headerText}
    </Text>
  ) : (
    <SmartImage source={headerLogo} accessibilityLabel="Quilmora" style={{ width: 112, height: 20 }} />
  );

  // The left button is positioned absolutely, so it takes no room in the row and the title is
  // centered on the whole bar. An icon other than the default is announced by its glyph name.
  return (
    <Row
      alignItems="center"
      justifyContent="center"
      height={56}
      borderBottomWidth={1}
      borderColor={CONSTANT_shade5}
      backgroundColor="surface"
      style={containerStyle}
    >
      <Touchable
        activeOpacity={0.8}
        aria-label={leftIcon === CONSTANT_backIcon ? 'Back' : leftIcon}
        position="absolute"
        left={0}
        zIndex={1}
        alignItems="center"
        justifyContent="center"
        width={56}
        height={56}
        onPress={leftAction}
      >
        <FontIcon name={leftIcon} size={16} color={CONSTANT_black2} />
      </Touchable>
      {headerElement ?? title}
      {rightElement}
    </Row>
  );
}
