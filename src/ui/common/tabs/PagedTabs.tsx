/*
 * Shows one page at a time in a TabView, with an optional bar of titles. The index is state here,
 * changed by swipes and title presses through onIndexChange. Routes carry just a key and a title;
 * the scene finds its content by key in the current pages, so keys must be unique.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { TabBar, TabView } from 'react-native-tab-view';

import { useWindowSize } from '#/platform/display/window';
import { SidePage } from '#/ui/common/pages/SidePage';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, theme } from '#/ui/tokens/colors';

export interface TabPage {
  key: string;
  title: string;
  content: ReactNode;
}

export interface PagedTabsProps {
  pages: readonly TabPage[];
  /**
   * Read on the first render only; a later change doesn't move the view.
   */
  initialPage?: number;
  /** The titles scroll sideways, share the width, or aren't shown. */
  bar?: 'scrolling' | 'fixed' | 'none';
  swipeEnabled?: boolean;
}

/** Pages side by side under their titles, which are shown in capitals. */
export function PagedTabs({
  pages,
  initialPage = 0,
  bar = 'scrolling',
  swipeEnabled = true,
}: PagedTabsProps) {
  const { width } = useWindowSize();
  const [index, setIndex] = useState(initialPage);
  const routes = pages.map(({ key, title }) => ({ key, title: title.toUpperCase() }));
  // Pages can become fewer while a later one is open: with index 3 and two pages left, this gives
  // 1. An empty list gives -1, which is why the lookup of the open route's key uses "?.".
  const shownIndex = Math.min(index, routes.length - 1);
  const scrolls = bar === 'scrolling';

  return (
    <TabView
      navigationState={{ index: shownIndex, routes }}
      onIndexChange={setIndex}
      initialLayout={{ width }}
      lazyPreloadDistance={pages.length}
      swipeEnabled={swipeEnabled}
      commonOptions={{
        // In a fixed bar each title is at least an equal share of the window less 24 wide: 360 / 3
        // - 24 = 96 for three pages. In a scrolling bar each title is strong, so focus shows in
        // the colour alone.
        label: ({ labelText, focused, color }) => (
          <Text
            variant={focused || scrolls ? 'smallStrong' : 'small'}
            numberOfLines={1}
            // The bold title gets only the room that the plain one takes.
            minWidth={scrolls ? 0 : width / pages.length - 24}
            textAlign="center"
            letterSpacing={scrolls ? 0.5 : 2}
            style={{ color }}
          >
            {labelText}
          </Text>
        ),
      }}
      renderTabBar={(props) =>
        bar === 'none' ? null : (
          <TabBar
            {...props}
            scrollEnabled={scrolls}
            activeColor={CONSTANT_black2}
            inactiveColor={theme.colors.brand}
            pressColor={theme.colors.brandTint}
            style={styles.bar}
            tabStyle={scrolls && styles.scrollingTab}
            indicatorStyle={styles.underline}
          />
        )
      }
      renderScene={({ route }) => (
        <SidePage isOpen={route.key === routes[shownIndex]?.key} flex={1}>
          {pages.find(({ key }) => key === route.key)?.content}
        </SidePage>
      )}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    elevation: 0,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.colors.outline,
    backgroundColor: theme.colors.surface,
  },
  scrollingTab: { width: 'auto', paddingHorizontal: 20 },
  underline: { height: 2, backgroundColor: CONSTANT_black2 },
});
