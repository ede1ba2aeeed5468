/*
 * Draws one outlined tab and leaves to its parent which tab is active: a press only calls onPress,
 * and the look changes when active comes back changed.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Text } from '#/ui/primitives/Text';

interface OutlinedTabProps {
  name: string;
  active: boolean;
  isPill?: boolean;
  onPress: () => void;
}

/** A tab that looks like a button, filled while it is active. */
export function OutlinedTab({ name, active, isPill = false, onPress }: OutlinedTabProps) {
  // Matters only at rest, since an active tab takes the inverse colour in both shapes.
  const restingColor = isPill ? 'textPrimary' : 'textMuted';
  return (
    <Touchable
      role="tab"
      aria-selected={active}
      justifyContent="center"
      height={36}
      paddingHorizontal={16}
      borderWidth={1}
      borderRadius={isPill ? 18 : 8}
      borderColor={active ? 'brand' : 'outline'}
      backgroundColor={active ? 'brand' : 'transparent'}
      onPress={onPress}
    >
      <Text variant={active ? 'semiBold' : undefined} color={active ? 'textInverse' : restingColor}>
        {name}
      </Text>
    </Touchable>
  );
}
