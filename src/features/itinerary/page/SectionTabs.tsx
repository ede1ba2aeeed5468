import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';

import { sections } from '#/features/itinerary/sections/sections';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { NavTab, type NavTabItem } from '#/ui/common/tabs/NavTab';
import { Box } from '#/ui/primitives/Box';
import { theme } from '#/ui/tokens/colors';

import { HEADER_COLOR } from './headerColor';
import type { PageScroll } from './PageScroll';

/** Nothing for an itinerary without flights, hotels and activities. */
export const SectionTabs = observer(function SectionTabs({
  record,
  scroll,
}: {
  record: ItineraryDetail;
  scroll: PageScroll;
}) {
  const strip = useRef<FlatList<NavTabItem<number>>>(null);
  const { tab } = scroll;
  useEffect(() => strip.current?.scrollToIndex({ index: tab, viewPosition: 0.5 }), [tab]);

  const tabs = sections.map(({ name, refs }, index) => ({
    name,
    identifier: index + 1,
    visible: !!record[refs]?.length,
  }));
  if (!tabs.slice(0, 3).some(({ visible }) => visible)) return null;

  return (
    <Box paddingBottom={4} backgroundColor={HEADER_COLOR}>
      <NavTab
        tabs={[{ name: 'Overview', identifier: 0, visible: true }, ...tabs]}
        tabScroll={tab}
        scrollToSection={scroll.toTab}
        horizontalRef={strip}
        textStyle={{ color: theme.colors.textInverse }}
      />
    </Box>
  );
});
