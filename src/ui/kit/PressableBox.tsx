import { Column } from '#/ui/primitives/Column';
import { Pressable, type PressableProps } from '#/ui/primitives/Pressable';

/** A button when there is something to do, and otherwise only a box. */
export function PressableBox({ onPress, ...props }: PressableProps) {
  return onPress ? <Pressable {...props} onPress={onPress} /> : <Column {...props} />;
}
