/*
 * Draws one tab of the bar, an icon above its name. It keeps no state: the parent says whether the
 * tab is active, and that alone decides the colour, the weight of the text and what assistive
 * technology is told.
 */
import { bellIcon, type TabIcon } from '#/features/explore/icons';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_shade3, CONSTANT_white } from '#/ui/tokens/colors';

interface ExploreBottomTabProps {
  name: string;
  active: boolean;
  icon?: TabIcon;
  onPress: () => void;
}

export function ExploreBottomTab({ name, active, icon = bellIcon, onPress }: ExploreBottomTabProps) {
  const color = active ? CONSTANT_white : CONSTANT_shade3;
  // Capitalised, because JSX takes a lower-case name for a built-in element.
  const Icon = active ? icon.Filled : icon.Outline;
  return (
    <Touchable
      role="tab"
      aria-selected={active}
      flex={1}
      alignItems="center"
      justifyContent="center"
      gap={4}
      height="100%"
      onPress={onPress}
    >
      <Icon color={color} />
      <Text variant={active ? 'semiBold' : undefined} fontSize={12} lineHeight={14} color={color}>
        {name}
      </Text>
    </Touchable>
  );
}
