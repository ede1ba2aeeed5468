/*
 * An outlined button with a title and, if there is one, a smaller second line.
 */
import type { ToolTipOption as Option } from '#/stores/records/TripFeedWidget';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';

interface ToolTipOptionProps extends Pick<Option, 'title' | 'text' | 'color'> {
  action: () => void;
}

/**
 * One colour paints border, title and text, so they stay in step. The default applies only when
 * `color` is undefined; a null would be passed on as it is.
 */
export function ToolTipOption({ title, text, color = CONSTANT_black1, action }: ToolTipOptionProps) {
  return (
    <Touchable
      alignItems="center"
      paddingVertical={8}
      paddingHorizontal={16}
      borderWidth={1}
      borderColor={color}
      borderRadius={4}
      onPress={action}
    >
      <Text variant="smallStrong" textAlign="center" color={color}>
        {title}
      </Text>
      {text ? (
        <Text fontSize={11} lineHeight={14} textAlign="center" color={color}>
          {text}
        </Text>
      ) : null}
    </Touchable>
  );
}
