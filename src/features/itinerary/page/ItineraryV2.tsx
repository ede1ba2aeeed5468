/*
 * Builds the rows of the itinerary page in order and gives them to DayPlanPage, which draws them.
 * Rows carry a key and, where they are a target for the tabs or the day strip, a tab or day
 * number. The tab numbers have to agree with those in SectionTabs, and both are counted from the
 * same sections list. Being costed decides between the sections and the empty state, while having
 * a price decides on the tabs and the docked day strip.
 */
import { buildDayWisePlan } from '#/features/itinerary/days/buildDayWisePlan';
import { DayWiseItem } from '#/features/itinerary/days/DayWiseItem';
import { InclusionEmptyState } from '#/features/itinerary/sections/InclusionEmptyState';
import { PassContainer } from '#/features/itinerary/sections/PassContainer';
import { sections } from '#/features/itinerary/sections/sections';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { DayPlanPage, type DayPlanRow } from '#/features/shared/itinerary/page/DayPlanPage';
import { DayStrip } from '#/features/shared/itinerary/page/DayStrip';
import { DOCK_ROW, PINNED_ROW, type PageScroll } from '#/features/shared/itinerary/page/PageScroll';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

import { ItineraryTop } from './ItineraryTop';
import { SectionTabs } from './SectionTabs';

interface ItineraryV2Props {
  record: ItineraryDetail;
  isCosted: boolean;
  campaignItineraryId?: string;
  scroll: PageScroll;
  onShare?: () => void;
  onPressEditRoute: () => void;
  onAddActivity: (slotKey: string) => void;
  openGcm: () => void;
}

/** The scrolling body of an itinerary: its top, its days, and what it includes. */
export function ItineraryV2(props: ItineraryV2Props) {
  const { record, isCosted, campaignItineraryId, scroll } = props;
  const { onShare, onPressEditRoute, onAddActivity, openGcm } = props;
  const days = buildDayWisePlan(record);
  // There is one name for each day, and a day without a city keeps its place with an empty one, so
  // a position here equals the day number in the rows.
  const cityNames = days.map(({ city }) => city?.cityName ?? '');
  // Stricter than being costed: with a missing or zero total the sections still appear, but
  // without tabs or the docked strip.
  const hasPrice = isCosted && !!record.itinerary.totalCost;
  // Given to both the docked strip and the page, so that they work on the same scroll and the same
  // names.
  const dayStrip = { scroll, cityNames, onPressEditRoute };

  // Days are numbered from 0 by position. With four days, the one at index 3 is the last.
  const dayRows = days.map((day, index) => ({
    key: `day ${index}`,
    day: index,
    content: <DayWiseItem {...{ record, day, onAddActivity }} isLast={index === days.length - 1} />,
  }));

  // The index is that of the full sections list, taken before empty sections drop out. If the
  // first section is empty, the second still gets tab 2, as its tab expects.
  const sectionRows = sections.flatMap(({ name, refs, Section }, index) =>
    record[refs]?.length ? { key: name, tab: index + 1, content: <Section record={record} /> } : [],
  );

  // The pinned row is present even without a price, as an empty box, so the rows after it keep
  // their positions. The docked strip has to follow the days and precede the sections.
  const rows: DayPlanRow[] = [
    {
      key: 'top',
      tab: 0,
      content: <ItineraryTop {...{ record, campaignItineraryId, onShare, onPressEditRoute }} />,
    },
    { key: PINNED_ROW, content: hasPrice ? <SectionTabs record={record} scroll={scroll} /> : <Box /> },
    { key: 'heading', content: heading },
    ...dayRows,
    ...(hasPrice ? [{ key: DOCK_ROW, content: <DayStrip {...dayStrip} /> }] : []),
    ...(isCosted
      ? [...sectionRows, { key: 'passes', content: <PassContainer record={record} /> }]
      : [{ key: 'not costed', content: <InclusionEmptyState onPress={openGcm} /> }]),
    { key: 'coin', content: <FindCoinWidget /> },
  ];
  return <DayPlanPage rows={rows} source={record} {...dayStrip} />;
}

/**
 * Depends on no props, so one element is created with the module and used for every render.
 */
const heading = (
  <Text role="heading" variant="title" paddingHorizontal={20} paddingTop={24} color="textPrimary">
    Day wise plan
  </Text>
);
