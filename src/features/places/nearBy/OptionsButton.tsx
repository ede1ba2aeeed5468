/*
 * Draws a pressable block that shows a small title with an arrow beside it and the current choice
 * beneath. It holds no state: the caller passes both texts and opens whatever the press should
 * lead to.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_shade1 } from '#/ui/tokens/colors';
import { CONSTANT_arrowDown } from '#/ui/tokens/glyphNames';

interface OptionsButtonProps {
  title: string;
  /**
   * Shown in full up to two lines and cut after that, so a long option text cannot stretch the
   * bar.
   */
  choice: string;
  onPress: () => void;
}

/** One half of the bar under the list. */
export function OptionsButton({ title, choice, onPress }: OptionsButtonProps) {
  return (
    <Touchable flex={1} alignItems="center" justifyContent="center" padding={8} onPress={onPress}>
      <Row alignItems="center" gap={4}>
        <Text variant="caption" color="textMuted">
          {title}
        </Text>
        <FontIcon name={CONSTANT_arrowDown} size={8} color={CONSTANT_shade1} />
      </Row>
      <Text variant="semiBold" numberOfLines={2} textAlign="center" color="brand">
        {choice}
      </Text>
    </Touchable>
  );
}
