import { ActionButton, type ActionButtonProps } from '#/ui/common/buttons/ActionButton';
import { CONSTANT_firstColor, CONSTANT_transparent } from '#/ui/tokens/colors';

/** A button that fills its row, or shares it evenly with another. */
export function OutlinedButton({ containerStyle, ...props }: Omit<ActionButtonProps, 'textColor'>) {
  return (
    <ActionButton
      color={CONSTANT_transparent}
      textColor={CONSTANT_firstColor}
      hasBorder
      iconSize={16}
      containerStyle={[{ flexShrink: 1, width: '100%' }, containerStyle]}
      {...props}
    />
  );
}
