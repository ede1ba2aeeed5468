/*
 * Draws three bottom tabs under a custom tab bar and, once mounted, follows the link that the
 * route's params may carry. The explore tab's screen is imported together with this module, while
 * the other two have a dynamic import of their own. Effects open the link, take the splash screen
 * off the stack and keep the coins loaded.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';

import {
  SCREEN_EXPLORE_TAB,
  SCREEN_NOTIFICATION_TAB,
  SCREEN_SAVED_ITINERARIES,
  SCREEN_SPLASH,
} from '#/foundation/constants/routeNames';
import { openLink } from '#/foundation/links/openLink';
import { removeFromStack } from '#/foundation/navigation/removeFromStack';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useEffectEvent } from '#/platform/react/useEffectEvent';
import { keepCoinsLoaded } from '#/stores/keepCoinsLoaded';
import { lazyScreen } from '#/ui/navigation/lazyScreen';
import { renderTabScene } from '#/ui/navigation/renderTabScene';

import { ExploreTabScreen } from './home/ExploreTabScreen';
import { ExploreTabBar } from './tabBar/ExploreTabBar';

const Tab = createBottomTabNavigator();

const SavedItineraries = lazyScreen(
  async () => (await import('./wishList/SavedItinerariesScreen')).SavedItinerariesScreen,
);
const Notifications = lazyScreen(
  async () => (await import('./notifications/NotificationTabScreen')).NotificationTabScreen,
);

/** The home of users who are still looking for a holiday. */
export function PreTripHomeTabsScreen({ navigation, route }: ScreenProps<'PreTripHomeTabs'>) {
  // The params' screen is the link and the rest is its data: { screen: 'NewPage', newPageName:
  // 'island_escapes' } opens NewPage with { newPageName: 'island_escapes' }. Without a screen, or
  // with the explore tab, there is nothing to open.
  const openFirstLink = useEffectEvent(() => {
    const { screen: link, ...screenData } = route.params ?? {};
    if (link && link !== SCREEN_EXPLORE_TAB) openLink({ link, screenData });
  });

  // The empty list ties this to mounting, so params that change later don't open another link.
  useEffect(() => openFirstLink(), []);
  useEffect(() => removeFromStack(navigation, ({ name }) => name === SCREEN_SPLASH), [navigation]);
  useEffect(keepCoinsLoaded, []);

  return (
    <Tab.Navigator tabBar={drawTabBar} screenLayout={renderTabScene} screenOptions={{ headerShown: false }}>
      <Tab.Screen name={SCREEN_EXPLORE_TAB} component={ExploreTabScreen} />
      <Tab.Screen name={SCREEN_SAVED_ITINERARIES} component={SavedItineraries} />
      <Tab.Screen name={SCREEN_NOTIFICATION_TAB} component={Notifications} />
    </Tab.Navigator>
  );
}

/**
 * Kept outside the component so that the navigator gets the same function at every render.
 */
const drawTabBar = (props: Parameters<typeof ExploreTabBar>[0]) => <ExploreTabBar {...props} />;
