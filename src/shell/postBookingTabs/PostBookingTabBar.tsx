/*
 * Draws the bottom bar from the navigator's state and turns presses into navigation. Routes supply
 * the order and the names, and postBookingTabs supplies labels and glyphs under the same names.
 * The unread count is read in a small observer of its own, so a new notification redraws the badge
 * and not the bar.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { observer } from 'mobx-react-lite';

import { SCREEN_NOTIFICATION_TAB } from '#/foundation/constants/routeNames';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_firstColor, CONSTANT_shade1dot5 } from '#/ui/tokens/colors';
import { CONSTANT_bottomBarHeight } from '#/ui/tokens/layout';

import { postBookingTabs } from './postBookingTabs';

export function PostBookingTabBar({ state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>) {
  // The inset is added to both height and padding. With an inset of 34 the bar grows by 34, and
  // the tabs keep their usual height above it.
  const { bottom } = useEdgeInsets();
  return (
    <Row
      role="tablist"
      height={CONSTANT_bottomBarHeight + bottom}
      paddingBottom={bottom}
      backgroundColor="surface"
      boxShadow="0 -1px 4px rgba(0, 0, 0, 0.08)"
    >
      {state.routes.map(({ key, name }, index) => (
        <TabButton
          key={key}
          name={name}
          isSelected={index === state.index}
          onPress={() => {
            // Emitted for the selected tab as well, so that its screen can react to a second
            // press. A listener may call preventDefault to stop the change of tab.
            const { defaultPrevented } = navigation.emit({
              type: 'tabPress',
              target: key,
              canPreventDefault: true,
            });
            // Pressing the selected tab navigates nowhere.
            if (index !== state.index && !defaultPrevented) navigation.navigate(name);
          }}
          onLongPress={() => navigation.emit({ type: 'tabLongPress', target: key })}
        />
      ))}
    </Row>
  );
}

interface TabButtonProps {
  name: string;
  isSelected: boolean;
  onPress: () => void;
  onLongPress: () => void;
}

/**
 * The press handlers arrive as rest props and go straight to the Touchable, so a further handler
 * needs no change here.
 */
function TabButton({ name, isSelected, ...handlers }: TabButtonProps) {
  // A route without an entry in postBookingTabs still gets a button, labelled with its route name.
  const { label = name, icon = '', selectedIcon = '' } = postBookingTabs[name] ?? {};
  const color = isSelected ? CONSTANT_firstColor : CONSTANT_shade1dot5;
  return (
    <Touchable
      role="tab"
      aria-selected={isSelected}
      activeOpacity={0.8}
      flex={1}
      alignItems="center"
      justifyContent="center"
      gap={6}
      {...handlers}
    >
      <Box>
        <FontIcon name={isSelected ? selectedIcon : icon} size={24} color={color} />
        {name === SCREEN_NOTIFICATION_TAB && <UnreadBadge />}
      </Box>
      <Text fontSize={12} lineHeight={14} numberOfLines={1} color={color}>
        {label}
      </Text>
    </Touchable>
  );
}

const UnreadBadge = observer(function UnreadBadge() {
  const { unreadCount } = rootStore.notificationStore;
  // A count of zero or none hides the badge instead of showing "0".
  if (!unreadCount) return null;
  return (
    <Box
      position="absolute"
      top={-6}
      left={14}
      alignItems="center"
      justifyContent="center"
      minWidth={16}
      height={16}
      paddingHorizontal={4}
      borderRadius={8}
      backgroundColor="brand"
    >
      <Text variant="semiBold" fontSize={11} lineHeight={14} color="textInverse">
        {unreadCount}
      </Text>
    </Box>
  );
});
