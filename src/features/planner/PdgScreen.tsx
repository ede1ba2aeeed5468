/*
 * Frames the planning steps: a header of tabs that shows the answers so far, and below it a stack
 * of step screens. The steps don't pass answers to each other; they write them to the shared
 * pdgStore, which this screen observes to relabel and unlock the tabs. On mounting it empties the
 * store, fills in a link's destination if there is one, and only then shows the stack, which
 * starts at the search or at the month.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { getPaxConfigText } from '#/features/shared/itinerary/getPaxConfigText';
import { PdgTabsHeader, type PdgTab } from '#/features/shared/planner/PdgTabsHeader';
import { summarizeNames } from '#/features/shared/planner/summarizeNames';
import {
  SCREEN_PDG,
  SCREEN_PDG_CITY,
  SCREEN_PDG_DEPARTURE_City,
  SCREEN_PDG_DUBAI_ACTIVITIES,
  SCREEN_PDG_DURATION,
  SCREEN_PDG_MONTH,
  SCREEN_PDG_Pax,
  SCREEN_PDG_SEARCH,
} from '#/foundation/constants/routeNames';
import type { RouteTable } from '#/foundation/navigation/RouteTable';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { readRecords } from '#/foundation/utils/readRecords';
import { rootStore } from '#/stores/rootStore';
import { createStack } from '#/ui/navigation/createStack';
import { Screen } from '#/ui/screen/Screen';

import { PdgCityScreen } from './PdgCityScreen';
import { PdgDepartureCityScreen } from './PdgDepartureCityScreen';
import { PdgDepartureDateScreen } from './PdgDepartureDateScreen';
import { PdgDubaiActivitiesScreen } from './PdgDubaiActivitiesScreen';
import { PdgDurationScreen } from './PdgDurationScreen';
import { PdgMonthScreen } from './PdgMonthScreen';
import { PdgPaxScreen } from './PdgPaxScreen';
import { PdgSearchScreen } from './PdgSearchScreen';
import { DUBAI } from './specialRegions';
import { useLinkedRegionName } from './useLinkedRegionName';

/**
 * The order counts, as a stack opens on its first entry: PdgMonth here, and PdgSearch where it is
 * put in front.
 */
const laterSteps: RouteTable = {
  PdgMonth: { component: PdgMonthScreen },
  PdgDepartureDate: { component: PdgDepartureDateScreen },
  PdgDepartureCity: { component: PdgDepartureCityScreen },
  PdgDuration: { component: PdgDurationScreen },
  PdgPax: { component: PdgPaxScreen },
  PdgDubaiActivities: { component: PdgDubaiActivitiesScreen },
  PdgCity: { component: PdgCityScreen },
};
/**
 * Both stacks are built once, outside the component. Building one during a render would give React
 * a new component type each time and throw away the open step.
 */
const AllSteps = createStack({ PdgSearch: { component: PdgSearchScreen }, ...laterSteps });
const StepsFromMonth = createStack(laterSteps);

/**
 * A tab without a `screen` is shown but can't be opened. With region 'dxb' and no date the result
 * is six tabs, of which Destination and Month have a screen and the last is Activities.
 */
function tabsFor(region: string, departureDate: string): PdgTab[] {
  const afterDate: PdgTab[] = [
    { title: 'Departure City', screen: SCREEN_PDG_DEPARTURE_City },
    { title: 'Duration', screen: SCREEN_PDG_DURATION },
    { title: 'Travellers', screen: SCREEN_PDG_Pax },
    region === DUBAI.regionCode
      ? { title: 'Activities', screen: SCREEN_PDG_DUBAI_ACTIVITIES }
      : { title: 'Cities', screen: SCREEN_PDG_CITY },
  ];
  return [
    { title: 'Destination', screen: SCREEN_PDG_SEARCH },
    { title: 'Month', screen: SCREEN_PDG_MONTH },
    // Without a date the later steps can't be opened. The date is dropped when another month is chosen.
    ...(departureDate ? afterDate : afterDate.map(({ title }) => ({ title }))),
  ];
}

/** Asks where, when and with whom, and has an itinerary made of the answers. */
export const PdgScreen = observer(function PdgScreen({ navigation, route }: ScreenProps<'Pdg'>) {
  const { region: askedRegion = '', regionName: askedName = '' } = route.params ?? {};
  // Keeps the parameters this instance was mounted with, so that a later link, which changes
  // `route.params` on the same screen, can be told apart.
  const [{ region, regionName }] = useState({ region: askedRegion, regionName: askedName });
  const { pdgStore } = rootStore;
  const { selectedValue, costingConfig, dubaiActivities } = pdgStore;
  // A region without a name is not enough: the traveller then starts at the search.
  const isDestinationGiven = region !== '' && regionName !== '';
  const linkedName = useLinkedRegionName(region, regionName);

  // A link to another destination begins anew, with a stack of its own.
  useEffect(() => {
    // The replacing screen is mounted with the new parameters, so they match there and it isn't
    // replaced again.
    if (askedRegion === region && askedName === regionName) return;
    navigation.replace(SCREEN_PDG, { region: askedRegion, regionName: askedName });
  }, [navigation, askedRegion, askedName, region, regionName]);

  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    // The Maldives skip the month step, which clears the answers when it closes.
    pdgStore.reset();
    // Has to follow the reset, which empties the region.
    if (isDestinationGiven) pdgStore.setSelectedValue({ region });
    // The reset would also take what the first step has asked for.
    setIsReady(true);
  }, [pdgStore, isDestinationGiven, region]);

  // Kept apart from the effect above because the name can arrive after the month step has started;
  // rerunning that effect would wipe the answers given by then.
  useEffect(() => {
    if (isDestinationGiven) pdgStore.setRegionName(linkedName);
  }, [pdgStore, isDestinationGiven, linkedName]);

  // Follows the order of `attractionIds`, which is the order of picking. An id gets no name while
  // the activities aren't loaded.
  const activityNames = (selectedValue.attractionIds ?? []).map(
    (id) => readRecords(dubaiActivities).find(({ attractionId }) => attractionId === id)?.name,
  );

  return (
    <Screen
      avoidKeyboard
      header={
        <PdgTabsHeader
          tabs={tabsFor(selectedValue.region, costingConfig.departureDate)}
          selectedValue={selectedValue}
          regionName={pdgStore.regionName}
          departureDate={costingConfig.departureDate}
          departureCity={costingConfig.departureCity}
          pax={getPaxConfigText(costingConfig.hotelGuestRoomConfigurations, { withRooms: true })}
          activityText={summarizeNames(activityNames, {
            separator: ',',
            one: 'activity',
            many: 'activities',
          })}
          disableDestinationTab={isDestinationGiven}
        />
      }
    >
      {isReady && (isDestinationGiven ? <StepsFromMonth /> : <AllSteps />)}
    </Screen>
  );
});
