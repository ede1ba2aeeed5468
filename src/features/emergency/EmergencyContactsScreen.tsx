/*
 * Loads the contacts for the cities of the selected trip and shows a page for each city. The store
 * holds the records, and the observer redraws the pages when they change. A city abroad without a
 * record gets no page, while one in India falls back to fixed numbers.
 */
import { observer } from 'mobx-react-lite';

import { useLoad } from '#/foundation/api/useLoad';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import type { EmergencyContacts } from '#/stores/records/EmergencyContacts';
import { rootStore } from '#/stores/rootStore';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { withParentScreenBack } from '#/ui/common/headers/withParentScreenBack';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { PagedTabs } from '#/ui/common/tabs/PagedTabs';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

import { EmergencyContactsCard } from './EmergencyContactsCard';

/**
 * Fields left out here, such as fireNumber, simply get no row in the card.
 */
const INDIAN_NUMBERS: EmergencyContacts = {
  nationalEmergencyNumber: 112,
  policeNumber: 100,
  ambulanceNumber: 102,
};

/** Whom to call in each city of the selected trip. */
export const EmergencyContactsScreen = withParentScreenBack(
  observer(function EmergencyContactsScreen({ navigation }: ScreenProps<'EmergencyContacts'>) {
    const { emergencyContactsStore: store, itineraries } = rootStore;
    const { cities, selectedItinerary, selectedItineraryId } = itineraries;
    // Runs again when another trip is selected. Failure is read from store.hasError further down,
    // not from this load.
    const load = useLoad(() => store.getEmergencyContacts(cities), [selectedItineraryId]);

    const isWithinIndia = selectedItinerary.itinerary?.regionCode === 'ind';
    // A city visited twice gets one page: Paris, Rome, Paris gives Paris, Rome, as a Map keeps a
    // key's first position.
    const eachOnce = [...new Map(cities.map((stay) => [stay.cityObject.cityId, stay])).values()];
    const pages = store.getEmergencyContactsByCity(eachOnce).flatMap((record, index) => {
      if (!record && !isWithinIndia) return [];
      // Past the check above, a missing record means a trip within India.
      const content = <EmergencyContactsCard contacts={record ?? INDIAN_NUMBERS} isWithinIndia={!record} />;
      return { key: String(index), title: record?.name ?? '', content };
    });

    return (
      <Screen
        header={renderStackHeader({
          headerText: 'Emergency Contacts',
          leftAction: () => navigation.goBack(),
        })}
      >
        <Loaded
          load={{ ...load, data: pages, hasFailed: store.hasError }}
          empty={<EmptyState text="No emergency contacts for this trip yet." />}
        >
          {() => <PagedTabs pages={pages} bar={isWithinIndia ? 'none' : 'scrolling'} />}
        </Loaded>
      </Screen>
    );
  }),
);
