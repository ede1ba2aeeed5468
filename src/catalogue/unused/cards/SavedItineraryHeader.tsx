/*
 * Draws a bar with a back button and a centred title. It does no navigating itself: a press on the
 * button calls `action`, which the caller supplies.
 */
import type { Styled } from '#/catalogue/Styled';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2 } from '#/ui/tokens/colors';
import { CONSTANT_arrowRight } from '#/ui/tokens/glyphNames';
import { mirrored } from '#/ui/tokens/mirrored';

interface SavedItineraryHeaderProps extends Styled {
  title?: string;
  action?: () => void;
}

export function SavedItineraryHeader({ title, action, containerStyle }: SavedItineraryHeaderProps) {
  // The right padding of 56 equals the button's width, so the title is centred in the whole bar
  // and not just in the space beside the button. In a bar of 360 it gets 360 − 56 − 56 = 248. A
  // new button width needs the same padding.
  return (
    <Row
      alignItems="center"
      height={56}
      paddingRight={56}
      borderBottomWidth={1}
      borderBottomColor="divider"
      backgroundColor="surface"
      style={containerStyle}
    >
      <Touchable
        aria-label="Back"
        alignItems="center"
        justifyContent="center"
        width={56}
        height={56}
        activeOpacity={0.8}
        onPress={action}
      >
        <FontIcon name={CONSTANT_arrowRight} size={16} color={CONSTANT_black2} style={mirrored} />
      </Touchable>
      <Text role="heading" variant="subheading" flex={1} textAlign="center" color={CONSTANT_black1}>
        {title}
      </Text>
    </Row>
  );
}
