/*
 * Turns the sections list into tabs, with "Overview" in front, and leaves the scrolling to
 * PageTabs.
 */
import { sections } from '#/features/itinerary/sections/sections';
import type { PageScroll } from '#/features/shared/itinerary/page/PageScroll';
import { PageTabs } from '#/features/shared/itinerary/page/PageTabs';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { Box } from '#/ui/primitives/Box';
import { theme } from '#/ui/tokens/colors';

import { HEADER_COLOR } from './headerColor';

/** The tabs of the page's sections. An itinerary without flights, hotels and activities has none. */
export function SectionTabs({ record, scroll }: { record: ItineraryDetail; scroll: PageScroll }) {
  // Numbers start at 1 because 0 is the overview. A hidden tab keeps its number, so the others
  // still match their rows in ItineraryV2.
  const tabs = sections.map(({ name, refs }, index) => ({
    name,
    identifier: index + 1,
    visible: !!record[refs]?.length,
  }));
  // Relies on the order of the sections list: only the first three count here, and a later section
  // does not bring up the tabs by itself.
  if (!tabs.slice(0, 3).some(({ visible }) => visible)) return null;

  return (
    <Box paddingBottom={4} backgroundColor={HEADER_COLOR}>
      <PageTabs
        tabs={[{ name: 'Overview', identifier: 0, visible: true }, ...tabs]}
        scroll={scroll}
        textStyle={{ color: theme.colors.textInverse }}
      />
    </Box>
  );
}
