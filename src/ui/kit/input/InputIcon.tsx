import type { IconProps } from '#/ui/primitives/Icon';
import { drawIcon, type IconSource } from '#/ui/primitives/IconSource';
import { Pressable } from '#/ui/primitives/Pressable';

interface InputIconProps {
  icon: IconSource;
  iconProps: Partial<IconProps>;
  /** Puts the cursor into the field. Screen readers and the Tab key skip the icon and go to the field. */
  onPress?: () => void;
}

export function InputIcon({ icon, iconProps, onPress }: InputIconProps) {
  const drawing = drawIcon(icon, iconProps);
  if (!onPress) return drawing;
  return (
    <Pressable aria-hidden tabIndex={-1} onPress={onPress}>
      {drawing}
    </Pressable>
  );
}
