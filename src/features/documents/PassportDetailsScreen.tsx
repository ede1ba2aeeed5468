/*
 * Lists the passport data of the passengers on the selected trip, one open section for each. The
 * request fills the passport store and the screen reads its content from there, so the store
 * decides what is shown. `toSection` turns a passenger into a heading and five rows.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';

import { useLoad } from '#/foundation/api/useLoad';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { readRecords } from '#/foundation/utils/readRecords';
import type { Passenger } from '#/stores/records/Passport';
import { rootStore } from '#/stores/rootStore';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { withParentScreenBack } from '#/ui/common/headers/withParentScreenBack';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { CollapsibleSections } from '#/ui/common/lists/CollapsibleSections';
import { NameValueRows } from '#/ui/common/lists/NameValueRows';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

/** What the back end knows of the passports of everybody on the selected trip. */
export const PassportDetailsScreen = withParentScreenBack(
  observer(function PassportDetailsScreen({ navigation }: ScreenProps<'PassportDetails'>) {
    const { passportDetailsStore: store, itineraries } = rootStore;
    const { selectedItineraryId } = itineraries;
    // Runs again when another trip is selected, since the id is the dependency.
    const load = useLoad(() => store.updatePassportDetails(selectedItineraryId), [selectedItineraryId]);

    // `data` and `hasFailed` are set after the spread and so replace what `load` says of them. The
    // store's own values count, because it can also be filled or fail through a load that this
    // screen didn't start.
    return (
      <Screen
        header={renderStackHeader({ headerText: 'Passport Details', leftAction: () => navigation.goBack() })}
      >
        <Loaded
          load={{ ...load, data: readRecords(store.getPassengerDetails()), hasFailed: store.hasError }}
          empty={<EmptyState text="No passport details yet" />}
        >
          {(passengers) => (
            <ScrollView contentContainerStyle={{ paddingHorizontal: 24, paddingBottom: 24 }}>
              <CollapsibleSections sections={passengers.map(toSection)} openAllSections expandMultiple />
            </ScrollView>
          )}
        </Loaded>
      </Screen>
    );
  }),
);

function toSection({
  salutation,
  firstName,
  lastName,
  passportNumber,
  birthDay,
  passportExpirationDate,
}: Passenger) {
  const rows = [
    { name: 'Passport Number', value: passportNumber },
    { name: 'Surname', value: lastName },
    { name: 'Given name', value: firstName },
    { name: 'Date of birth', value: birthDay },
    { name: 'Date of Passport expiry', value: passportExpirationDate },
  ];
  // Missing parts drop out of the heading without leaving double spaces: "Mr" and "Kabir" without
  // a surname give "Mr Kabir". An empty string counts as missing in the rows too, and shows as
  // "NA".
  return {
    name: [salutation, firstName, lastName].filter(Boolean).join(' '),
    component: (
      <NameValueRows
        sections={rows.map(({ name, value }) => ({ name, value: value || 'NA' }))}
        containerStyle={{ marginTop: 0 }}
      />
    ),
  };
}
