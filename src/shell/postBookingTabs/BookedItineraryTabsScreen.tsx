/*
 * Hosts the bottom tabs shown after booking, building one screen for each entry of postBookingTabs
 * and drawing them with the app's own bar.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';

import { keepCoinsLoaded } from '#/stores/keepCoinsLoaded';
import { renderTabScene } from '#/ui/navigation/renderTabScene';

import { PostBookingTabBar } from './PostBookingTabBar';
import { postBookingTabs } from './postBookingTabs';

const Tab = createBottomTabNavigator();

/** Where travellers are at home once a holiday is booked. */
export function BookedItineraryTabsScreen() {
  useEffect(keepCoinsLoaded, []);

  return (
    <Tab.Navigator tabBar={drawTabBar} screenLayout={renderTabScene} screenOptions={{ headerShown: false }}>
      {Object.entries(postBookingTabs).map(([name, { screen }]) => (
        <Tab.Screen key={name} name={name} component={screen} />
      ))}
    </Tab.Navigator>
  );
}

/**
 * The navigator calls this as a plain function. Returning an element lets PostBookingTabBar be a
 * component and use hooks.
 */
const drawTabBar = (props: Parameters<typeof PostBookingTabBar>[0]) => <PostBookingTabBar {...props} />;
