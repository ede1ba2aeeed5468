import { createContext, use, useEffect, useRef, useState, type ReactNode } from 'react';
import {
  ScrollView,
  View,
  type FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { measureTop } from '#/ui/common/layout/measureTop';
import { NavTab, type NavTabItem } from '#/ui/common/tabs/NavTab';
import { LinearGradient } from '#/ui/kit/LinearGradient';
import { Box } from '#/ui/primitives/Box';
import { theme } from '#/ui/tokens/colors';

interface SectionedPageProps {
  /** The tabs. The identifier of each is its position in this list. */
  tabs: readonly NavTabItem<number>[];
  banner: ReactNode;
  title: ReactNode;
  /** Shows the title and the tabs on dark blue. */
  qlmExclusive?: boolean;
  /** The page's sections. Those that a tab leads to are wrapped in `PageSection`. */
  children: ReactNode;
}

/** How far below the top of the page a section already marks its tab as active. */
const LEAD = 100;
const STRIP_HEIGHT = 40;
const { surface, navy001, navy002, textInverse } = theme.colors;

const SectionViews = createContext(new Map<number, View>());

/** A hotel's scrolling page, whose strip of tabs sticks to the top and follows the sections. */
export function SectionedPage({ tabs, banner, title, qlmExclusive, children }: SectionedPageProps) {
  const page = useRef<ScrollView>(null);
  const strip = useRef<FlatList<NavTabItem<number>>>(null);
  const [views] = useState(() => new Map<number, View>());
  const tops = useRef(new Map<number, number>());
  const [active, setActive] = useState(0);

  useEffect(() => {
    strip.current?.scrollToIndex({ index: active, viewPosition: 0.5 });
  }, [active]);

  function measureSections(_width: number, height: number) {
    // In a browser a page has no size while another screen covers it.
    if (height === 0) return;
    for (const tab of tops.current.keys()) if (!views.has(tab)) tops.current.delete(tab);
    views.forEach((view, tab) => measureTop(view, page.current, (top) => tops.current.set(tab, top)));
  }

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // In a browser a covered page reports the offset 0.
    if (nativeEvent.layoutMeasurement.height === 0) return;
    const passed = [...tops.current].filter(([, top]) => top <= nativeEvent.contentOffset.y + LEAD);
    setActive(passed.sort(([, a], [, b]) => b - a)[0]?.[0] ?? 0);
  }

  const scrollToSection = (tab: number) =>
    page.current?.scrollTo({ y: Math.max(0, (tops.current.get(tab) ?? 0) - STRIP_HEIGHT) });

  return (
    <ScrollView
      ref={page}
      stickyHeaderIndices={[2]}
      scrollEventThrottle={50}
      showsVerticalScrollIndicator={false}
      onScroll={follow}
      onContentSizeChange={measureSections}
    >
      <Box>{banner}</Box>
      <LinearGradient colors={qlmExclusive ? [navy001, navy002] : [surface, surface]}>{title}</LinearGradient>
      <Box
        borderBottomWidth={1}
        borderColor={qlmExclusive ? 'navy002' : 'divider'}
        backgroundColor={qlmExclusive ? 'navy002' : 'surface'}
      >
        <NavTab
          tabs={tabs}
          tabScroll={active}
          scrollToSection={scrollToSection}
          horizontalRef={strip}
          textStyle={qlmExclusive && { color: textInverse }}
        />
      </Box>
      <Box backgroundColor="screenBgColor">
        <SectionViews value={views}>{children}</SectionViews>
      </Box>
    </ScrollView>
  );
}

/** A section that a tab leads to. `tab` is the tab's identifier. */
export function PageSection({ tab, children }: { tab: number; children?: ReactNode }) {
  const views = use(SectionViews);
  return (
    <View
      collapsable={false}
      ref={(view) => {
        if (view) views.set(tab, view);
        return () => void views.delete(tab);
      }}
    >
      {children}
    </View>
  );
}
