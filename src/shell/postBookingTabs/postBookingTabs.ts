/*
 * Defines the tabs of a booked trip in one table, read by the navigator for the screens and by the
 * tab bar for labels and glyphs. The trip feed is imported directly, while the other screens load
 * their code through lazyScreen. Keys are route names, and their order here is the order on
 * screen, so moving an entry moves its tab.
 */
import { TripFeedScreen } from '#/features/tripFeed/TripFeedScreen';
import {
  SCREEN_BOOKING_TAB,
  SCREEN_NOTIFICATION_TAB,
  SCREEN_SUPPORT_TAB,
  SCREEN_TOOLS_TAB,
  SCREEN_TRIP_FEED_TAB,
} from '#/foundation/constants/routeNames';
import { lazyScreen } from '#/ui/navigation/lazyScreen';
import {
  CONSTANT_bookingIcon,
  CONSTANT_bookingSelectedIcon,
  CONSTANT_notificationBellIcon,
  CONSTANT_supportIcon,
  CONSTANT_supportSelectedIcon,
  CONSTANT_toolIcon,
  CONSTANT_toolSelectedIcon,
  CONSTANT_tripFeedIcon,
  CONSTANT_tripFeedSelectedIcon,
} from '#/ui/tokens/glyphNames';

interface PostBookingTab {
  label: string;
  icon: string;
  /**
   * May be the same glyph as `icon`, as with the notification bell. Colour alone then marks the
   * selected tab.
   */
  selectedIcon: string;
  /**
   * Typed by lazyScreen's result, which the directly imported trip feed has to match too.
   */
  screen: ReturnType<typeof lazyScreen>;
}

/** The tabs from left to right, keyed by their route names. */
export const postBookingTabs: Record<string, PostBookingTab> = {
  [SCREEN_TRIP_FEED_TAB]: {
    label: 'Trip Feed',
    icon: CONSTANT_tripFeedIcon,
    selectedIcon: CONSTANT_tripFeedSelectedIcon,
    screen: TripFeedScreen,
  },
  [SCREEN_BOOKING_TAB]: {
    label: 'Vouchers',
    icon: CONSTANT_bookingIcon,
    selectedIcon: CONSTANT_bookingSelectedIcon,
    screen: lazyScreen(async () => (await import('#/features/vouchers/VouchersScreen')).VouchersScreen),
  },
  [SCREEN_SUPPORT_TAB]: {
    label: 'Support',
    icon: CONSTANT_supportIcon,
    selectedIcon: CONSTANT_supportSelectedIcon,
    screen: lazyScreen(
      async () => (await import('#/features/postBookingHome/support/SupportTabScreen')).SupportTabScreen,
    ),
  },
  [SCREEN_TOOLS_TAB]: {
    label: 'Tools',
    icon: CONSTANT_toolIcon,
    selectedIcon: CONSTANT_toolSelectedIcon,
    screen: lazyScreen(
      async () => (await import('#/features/postBookingHome/tools/ToolsTabScreen')).ToolsTabScreen,
    ),
  },
  [SCREEN_NOTIFICATION_TAB]: {
    label: 'Notification',
    icon: CONSTANT_notificationBellIcon,
    selectedIcon: CONSTANT_notificationBellIcon,
    screen: lazyScreen(
      async () =>
        (await import('#/features/explore/notifications/NotificationTabScreen')).NotificationTabScreen,
    ),
  },
};
