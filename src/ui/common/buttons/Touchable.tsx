import { Pressable, type PressableProps } from '#/ui/primitives/Pressable';

export interface TouchableProps extends Omit<PressableProps, 'pressedStyle'> {
  /** The opacity while a finger is on it. */
  activeOpacity?: number;
}

/** Makes rows, icons and cards pressable. It looks no different when disabled. */
export function Touchable({ activeOpacity = 0.6, ...props }: TouchableProps) {
  return <Pressable opacity={1} {...props} pressedStyle={{ opacity: activeOpacity }} />;
}
