/*
 * Builds the whole plan page as one flat list of rows: the top, the pinned tabs, a row per day,
 * the day strip and then the hotel, activity and transfer sections. Cities and their day slots
 * come from the game store, and the days of all cities are joined into one run that both the day
 * rows and the strip follow. A single `PageScroll` is handed to the tabs, the strip and the page,
 * which is how they refer to the same scrolling. Rows and tabs are matched by number, so the two
 * lists have to change together.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { isFilled } from '#/features/itineraryGame/days';
import { ItineraryGameFindCard } from '#/features/itineraryGame/kangaroo/ItineraryGameFindCard';
import { DayPlanPage, type DayPlanRow } from '#/features/shared/itinerary/page/DayPlanPage';
import { DayStrip } from '#/features/shared/itinerary/page/DayStrip';
import { DOCK_ROW, PageScroll, PINNED_ROW } from '#/features/shared/itinerary/page/PageScroll';
import { PageTabs } from '#/features/shared/itinerary/page/PageTabs';
import { SCREEN_GAME_ITINERARY_EDIT_ROUTE } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { rootStore } from '#/stores/rootStore';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

import { ActivityContainer } from './ActivityContainer';
import { DayWiseItem } from './DayWiseItem';
import { GameTop } from './GameTop';
import { HotelContainer } from './HotelContainer';
import { TransferContainer } from './TransferContainer';

const onPressEditRoute = () => navigateTo(SCREEN_GAME_ITINERARY_EDIT_ROUTE);

/** The holiday so far: its days, and then its hotels, activities and transfers. */
export const ItineraryContent = observer(function ItineraryContent({ onExit }: { onExit: () => void }) {
  const { selectedValues, itineraryDetails } = rootStore.itineraryGameStore;
  // Made in a state initialiser so that one object lasts as long as the component; a new one per
  // render would part the tabs and strip from the page.
  const [scroll] = useState(() => new PageScroll());

  // `allCityKeys` sets the order of the route. An id without a city record is skipped.
  const cities = selectedValues.allCityKeys.flatMap((id) => selectedValues.cities[id] ?? []);
  // Days are counted across cities: two days in Sydney and one in Cairns give indexes 0, 1 and 2,
  // so Cairns is headed "Day 3". A city without planned days adds none.
  const days = cities.flatMap(({ id, name }) =>
    (itineraryDetails[id]?.daysWiseActivity ?? []).map((slots) => ({ cityName: name, slots })),
  );
  const planned = days.flatMap(({ slots }) => slots.filter(isFilled));
  // One city name per day, not per city, so the strip's entries line up with the `day` index of
  // the rows.
  const dayStrip = { scroll, cityNames: days.map(({ cityName }) => cityName), onPressEditRoute };

  // A section's place in this list decides its tab number, and its name serves as the row key.
  const sections = [
    { name: 'Hotel', visible: true, content: <HotelContainer cities={cities} /> },
    { name: 'Activities', visible: planned.length > 0, content: <ActivityContainer slots={planned} /> },
    { name: 'Transfer', visible: cities.length > 1, content: <TransferContainer /> },
  ];
  // Numbers are given before anything is hidden: Overview 0, Hotel 1, Activities 2, Transfer 3.
  // The section rows use `index + 1` over the same list, so Transfer stays 3 in both places when
  // Activities is hidden.
  const tabs = [{ name: 'Overview', visible: true }, ...sections].map(({ name, visible }, identifier) => ({
    name,
    visible,
    identifier,
  }));

  // The order here is the order on the page. `PINNED_ROW` and `DOCK_ROW` are keys shared with
  // `PageScroll`, so they can't be renamed just here.
  const rows: DayPlanRow[] = [
    { key: 'top', tab: 0, content: <GameTop {...{ cities, onExit, onPressEditRoute }} /> },
    {
      key: PINNED_ROW,
      content: (
        <Box borderBottomWidth={1} borderColor="divider" backgroundColor="surface">
          <PageTabs tabs={tabs} scroll={scroll} />
        </Box>
      ),
    },
    { key: 'heading', content: heading },
    ...days.map(({ cityName, slots }, day) => ({
      key: `day ${day}`,
      day,
      content: (
        <DayWiseItem
          title={`Day ${day + 1} - ${cityName}`}
          data={slots}
          isLastIndex={day === days.length - 1}
        />
      ),
    })),
    { key: DOCK_ROW, content: <DayStrip {...dayStrip} /> },
    ...sections.flatMap(({ name, visible, content }, index) =>
      visible ? { key: name, tab: index + 1, content } : [],
    ),
    { key: 'kangaroo', content: <ItineraryGameFindCard /> },
  ];

  return <DayPlanPage rows={rows} source={itineraryDetails} {...dayStrip} />;
});

/**
 * Takes nothing from props or the store, so one element serves every render. It may stand below
 * the component because it is read at render time, after the module has loaded.
 */
const heading = (
  <Text role="heading" variant="title" paddingHorizontal={20} paddingTop={24} color="textPrimary">
    Day wise plan
  </Text>
);
