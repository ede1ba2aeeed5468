import { ActionButton, type ActionButtonProps } from '#/ui/common/buttons/ActionButton';
import { CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_arrowRight } from '#/ui/tokens/glyphNames';

interface ForwardButtonProps extends Pick<ActionButtonProps, 'text' | 'containerStyle' | 'disabled'> {
  hasArrow?: boolean;
  onPress: () => void;
}

export function ForwardButton({
  text,
  hasArrow = true,
  containerStyle,
  disabled,
  onPress,
}: ForwardButtonProps) {
  return (
    <ActionButton
      rightIcon
      text={text}
      textColor={CONSTANT_white}
      icon={hasArrow ? CONSTANT_arrowRight : undefined}
      iconSize={12}
      containerStyle={[{ width: 200, height: 45 }, containerStyle]}
      disabled={disabled}
      action={onPress}
    />
  );
}
