/*
 * Draws a centred title of up to two lines, which can be pressed when an `action` is given.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Text, type TextProps } from '#/ui/primitives/Text';

export interface HeaderTitleProps {
  title?: string;
  action?: () => void;
  titleProps?: TextProps;
}

export function HeaderTitle({ title, action, titleProps }: HeaderTitleProps) {
  // A pressable title gives up its heading role. `titleProps` are spread last and so override
  // these defaults, the role included.
  const text = (
    <Text
      variant="semiBold"
      role={action ? undefined : 'heading'}
      numberOfLines={2}
      fontSize={15}
      lineHeight={21}
      textAlign="center"
      color="neutral008"
      {...titleProps}
    >
      {title}
    </Text>
  );
  return action ? <Touchable onPress={action}>{text}</Touchable> : text;
}
