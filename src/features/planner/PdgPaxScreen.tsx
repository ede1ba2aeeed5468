/*
 * Asks who is travelling and stores the rooms and the type of party. Couple and Solo have a fixed
 * number of adults and are submitted on the press; Family and Friends first open TravellersSheet,
 * whose result goes through the same submit function. The next step is activities for Dubai and
 * cities for other regions.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { PdgStep } from '#/features/shared/planner/PdgStep';
import { PdgRoundPictureTile } from '#/features/shared/planner/tiles/PdgRoundPictureTile';
import { PdgTileGrid } from '#/features/shared/planner/tiles/PdgTileGrid';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { EVENT_PDG_PAX_SELECTED } from '#/foundation/constants/analyticsEvents';
import { SCREEN_PDG_CITY, SCREEN_PDG_DUBAI_ACTIVITIES } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import type { GuestRoom } from '#/stores/records/Hotel';
import type { PdgCostingConfig } from '#/stores/records/TripPlanner';
import { rootStore } from '#/stores/rootStore';
import {
  CONSTANT_pdgPaxCouple,
  CONSTANT_pdgPaxFamily,
  CONSTANT_pdgPaxFriends,
  CONSTANT_pdgPaxSolo,
} from '#/ui/tokens/images';

import { DUBAI } from './specialRegions';
import { TravellersSheet } from './TravellersSheet';

type TravelType = PdgCostingConfig['travelType'];

/** A choice without `adultCount` leads to the form for the rooms. */
const parties: readonly { name: string; type: TravelType; picture: number; adultCount?: number }[] = [
  { name: 'Couple', type: 'COUPLE', picture: CONSTANT_pdgPaxCouple, adultCount: 2 },
  { name: 'Family', type: 'FAMILY', picture: CONSTANT_pdgPaxFamily },
  { name: 'Friends', type: 'FRIENDS', picture: CONSTANT_pdgPaxFriends },
  { name: 'Solo', type: 'SOLO', picture: CONSTANT_pdgPaxSolo, adultCount: 1 },
];

export const PdgPaxScreen = observer(function PdgPaxScreen({ navigation }: ScreenProps) {
  const { pdgStore } = rootStore;
  const { travelType, hotelGuestRoomConfigurations } = pdgStore.costingConfig;
  // Set while the sheet is open. The store keeps its earlier type and rooms until the sheet is
  // submitted, so closing it changes no answer.
  const [pendingType, setPendingType] = useState<TravelType>();

  // Rooms and type are written in one update, so the stored pair belongs together. Pressing
  // Couple, for example, stores one room with 2 adults and no child ages, with the type COUPLE.
  function submit(rooms: readonly GuestRoom[], type: TravelType) {
    pdgStore.updateCostingConfig({ hotelGuestRoomConfigurations: rooms, travelType: type });
    // Closes the sheet. For Couple and Solo it was not open, and this changes nothing.
    setPendingType(undefined);
    if (pdgStore.selectedValue.region === DUBAI.regionCode) {
      navigation.navigate(SCREEN_PDG_DUBAI_ACTIVITIES);
    } else navigation.navigate(SCREEN_PDG_CITY);
    recordEvent(EVENT_PDG_PAX_SELECTED.name, { pax: rooms, type });
  }

  return (
    <PdgStep title="Choose travellers">
      <ScrollView>
        <PdgTileGrid>
          {parties.map(({ name, type, picture, adultCount }) => (
            <PdgRoundPictureTile
              key={type}
              picture={picture}
              text={name}
              selected={type === travelType}
              onPress={() =>
                adultCount ? submit([{ adultCount, childAges: [] }], type) : setPendingType(type)
              }
            />
          ))}
        </PdgTileGrid>
      </ScrollView>
      <TravellersSheet
        visible={pendingType !== undefined}
        rooms={hotelGuestRoomConfigurations}
        onSubmit={(rooms) => pendingType && submit(rooms, pendingType)}
        onClose={() => setPendingType(undefined)}
      />
    </PdgStep>
  );
});
