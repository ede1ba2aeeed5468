/*
 * Draws a cross in a pressable that screen readers know as "Close", unless the caller's props name
 * it otherwise.
 */
import { Icon, type IconProps } from './Icon';
import { Pressable, type PressableProps } from './Pressable';

export interface CloseButtonProps extends Omit<PressableProps, 'children'> {
  /**
   * Required here, though optional in `PressableProps`: a cross has to close something.
   */
  onPress: () => void;
  iconProps?: Partial<IconProps>;
}

/** The cross on whatever lies over a screen. */
export function CloseButton({ iconProps, ...props }: CloseButtonProps) {
  return (
    <Pressable aria-label="Close" alignItems="center" justifyContent="center" {...props}>
      <Icon name="Close" width={20} fill="neutral008" {...iconProps} />
    </Pressable>
  );
}
