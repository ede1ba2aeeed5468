/*
 * Draws the floating bar at the foot of the explore home: the tabs, a notch that ends the bar, and
 * a round chat button beside it. The navigator owns the state. The bar marks the tab at the
 * navigator's current index, and a press navigates and then records an event. The chat button
 * stands outside the tab list, since it opens a chat instead of switching tabs.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';

import { bellIcon, heartIcon, homeIcon } from '#/features/explore/icons';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { chatLauncher } from '#/foundation/chat/chatLauncher';
import {
  EVENT_BOTTOM_NAV_CHAT_CLICKED,
  EVENT_BOTTOM_NAV_EXPLORE_CLICKED,
  EVENT_BOTTOM_NAV_NOTIFICATION_CLICKED,
  EVENT_BOTTOM_NAV_WISHLIST_CLICKED,
} from '#/foundation/constants/analyticsEvents';
import {
  SCREEN_EXPLORE_TAB,
  SCREEN_NOTIFICATION_TAB,
  SCREEN_PRETRIP_CHAT,
  SCREEN_SAVED_ITINERARIES,
} from '#/foundation/constants/routeNames';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { CONSTANT_white, theme } from '#/ui/tokens/colors';
import { CONSTANT_supportIcon } from '#/ui/tokens/glyphNames';

import { BAR_COLOR, BAR_HEIGHT } from './barLook';
import { ExploreBottomTab } from './ExploreBottomTab';
import { TabBarNotch } from './TabBarNotch';

/** The tabs in the navigator's order. */
const tabs = [
  { name: 'Explore', icon: homeIcon, screen: SCREEN_EXPLORE_TAB, event: EVENT_BOTTOM_NAV_EXPLORE_CLICKED },
  {
    name: 'Wishlist',
    icon: heartIcon,
    screen: SCREEN_SAVED_ITINERARIES,
    params: { tabIndex: 1 },
    event: EVENT_BOTTOM_NAV_WISHLIST_CLICKED,
  },
  {
    name: 'Notifications',
    icon: bellIcon,
    screen: SCREEN_NOTIFICATION_TAB,
    event: EVENT_BOTTOM_NAV_NOTIFICATION_CLICKED,
  },
];

/** The bar that floats over the explore home, with its tabs and a button that starts a chat. */
export function ExploreTabBar({ state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>) {
  // The inset is added to the margin of 16, so with an inset of 34 the bar floats 50 above the
  // edge of the screen.
  const { bottom } = useEdgeInsets();

  // The device's locale picks the chat: 'in' opens a screen of the app, and other values go to the
  // chat launcher. The click is recorded in both cases.
  function openChat() {
    if (rootStore.deviceLocaleStore.deviceLocale === 'in') navigation.navigate(SCREEN_PRETRIP_CHAT);
    else chatLauncher();
    recordEvent(EVENT_BOTTOM_NAV_CHAT_CLICKED.name);
  }

  // With `box-none` the outer row takes no touches itself, so the page beneath can be touched
  // around the bar, while the tabs and the button still react. The left corners are rounded by
  // half the height, 28 of 56, which makes a half circle. The right ones stay square, because the
  // notch continues the bar there. The button's negative margin moves it 10 into the notch.
  return (
    <Row
      position="absolute"
      right={16}
      bottom={bottom + 16}
      left={16}
      alignItems="center"
      pointerEvents="box-none"
    >
      <Row
        role="tablist"
        flex={1}
        height={BAR_HEIGHT}
        paddingLeft={12}
        borderTopLeftRadius={BAR_HEIGHT / 2}
        borderBottomLeftRadius={BAR_HEIGHT / 2}
        backgroundColor={BAR_COLOR}
      >
        {tabs.map(({ name, icon, screen, params, event }, index) => (
          <ExploreBottomTab
            key={name}
            name={name}
            icon={icon}
            active={state.index === index}
            onPress={() => {
              // `params` is undefined except for Wishlist, whose `tabIndex` of 1 opens the saved
              // screen on the wish list. The active tab is found by position, so the order of
              // `tabs` must match the navigator's.
              navigation.navigate(screen, params);
              recordEvent(event.name);
            }}
          />
        ))}
      </Row>
      <TabBarNotch />
      <Touchable
        aria-label="Chat"
        alignItems="center"
        justifyContent="center"
        width={BAR_HEIGHT}
        height={BAR_HEIGHT}
        marginLeft={-10}
        borderRadius={BAR_HEIGHT / 2}
        backgroundColor="brand"
        boxShadow={`0 4px 16px ${theme.colors.primary014}`}
        onPress={openChat}
      >
        <FontIcon name={CONSTANT_supportIcon} size={24} color={CONSTANT_white} />
      </Touchable>
    </Row>
  );
}
