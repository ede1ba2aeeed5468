/*
 * Draws the bar above a question, with an optional link at the left and another at the right. The
 * texts decide what is shown and the callbacks what happens; the bar itself knows nothing of
 * navigation.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';
import { CONSTANT_arrowRight } from '#/ui/tokens/glyphNames';
import { mirrored } from '#/ui/tokens/mirrored';

export interface TravelProfileHeaderLinkProps {
  /** Without it there is no link at the left. */
  leftLinkText?: string;
  /**
   * Only of use together with leftLinkText, since without a text there is nothing to press.
   */
  clickLeftLink?: () => void;
  /**
   * The link's place is drawn even when this is left out; only its text is then empty.
   */
  rightLinkText?: string;
  clickRightLink?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  rightTextColorStyle?: StyleProp<TextStyle>;
}

/** The two ways out of a question. */
export function TravelProfileHeaderLink({
  leftLinkText = '',
  clickLeftLink,
  rightLinkText = '',
  clickRightLink,
  containerStyle,
  rightTextColorStyle,
}: TravelProfileHeaderLinkProps) {
  // An undefined left text becomes '' through its default, so one comparison covers both cases.
  // The automatic left margin pushes the right link to the far edge, even when it is the only
  // child of the row.
  return (
    <Row
      alignItems="center"
      height={56}
      paddingHorizontal={24}
      backgroundColor="surface"
      style={containerStyle}
    >
      {leftLinkText !== '' && (
        <Touchable
          activeOpacity={0.8}
          flexDirection="row"
          alignItems="center"
          gap={8}
          onPress={clickLeftLink}
        >
          <FontIcon name={CONSTANT_arrowRight} size={14} color={CONSTANT_black1} style={mirrored} />
          <Text variant="semiBold" fontSize={14} color={CONSTANT_black1}>
            {leftLinkText}
          </Text>
        </Touchable>
      )}
      <Touchable activeOpacity={0.8} marginLeft="auto" onPress={clickRightLink}>
        <Text
          variant="semiBold"
          fontSize={12}
          color="textMuted"
          textDecorationLine="underline"
          style={rightTextColorStyle}
        >
          {rightLinkText}
        </Text>
      </Touchable>
    </Row>
  );
}
