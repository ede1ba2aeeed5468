/*
 * Draws a tab whose state is both seen, as a brand-coloured fill, and announced, through
 * aria-selected. It holds no state of its own: the parent has to pass a new "active" after a
 * press.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Text } from '#/ui/primitives/Text';

interface TabProps {
  name: string;
  active: boolean;
  onPress: () => void;
}

export function Tab({ name, active, onPress }: TabProps) {
  return (
    <Touchable
      role="tab"
      aria-selected={active}
      justifyContent="center"
      height={36}
      paddingHorizontal={16}
      borderWidth={1}
      borderRadius={8}
      borderColor={active ? 'brand' : 'outline'}
      backgroundColor={active ? 'brand' : 'transparent'}
      onPress={onPress}
    >
      <Text variant={active ? 'semiBold' : undefined} color={active ? 'textInverse' : 'textMuted'}>
        {name}
      </Text>
    </Touchable>
  );
}
