/*
 * Draws the top row of a modal: an icon button at the left and a centred title beside it.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';
import { CONSTANT_closeIcon } from '#/ui/tokens/glyphNames';

interface ModalHeaderBarProps {
  title: string;
  /**
   * Changes the glyph only; the button is still announced as "Close".
   */
  leftIcon?: string;
  leftButtonAction: () => void;
}

export function ModalHeaderBar({
  title,
  leftIcon = CONSTANT_closeIcon,
  leftButtonAction,
}: ModalHeaderBarProps) {
  // The title's right margin equals the icon's size of 24. This centres the text on the whole row,
  // not just on the space beside the icon, so change the two together.
  return (
    <Row alignItems="center" height={32} marginVertical={32} marginHorizontal={24}>
      <Touchable aria-label="Close" onPress={leftButtonAction}>
        <FontIcon name={leftIcon} size={24} color={CONSTANT_black1} />
      </Touchable>
      <Text
        role="heading"
        variant="title"
        flex={1}
        marginRight={24}
        textAlign="center"
        color={CONSTANT_black1}
      >
        {title}
      </Text>
    </Row>
  );
}
