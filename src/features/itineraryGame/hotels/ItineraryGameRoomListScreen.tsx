/*
 * Lets the player pick one room out of a hotel's list and hands it back to the screen that opened
 * it. Taps change only a local choice; the callback from the route parameters runs on
 * confirmation, so going back without confirming leaves the caller's room as it was.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';

import { ItineraryGameFindCard } from '#/features/itineraryGame/kangaroo/ItineraryGameFindCard';
import { ConfirmRoomBar } from '#/features/shared/hotels/rooms/ConfirmRoomBar';
import { RoomTypeFilter } from '#/features/shared/hotels/rooms/RoomTypeFilter';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Header } from '#/ui/common/headers/Header';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';

import { GameRoomCard } from './GameRoomCard';

export function ItineraryGameRoomListScreen({ navigation, route }: ScreenProps<'ItineraryGameRoomList'>) {
  const { rooms, title, selectedRoom, onSelect } = route.params;
  // Starts from the caller's room and is independent of the filter, so a chosen room stays chosen
  // even when the filter hides it.
  const [chosen, setChosen] = useState(selectedRoom);
  // Room names to show; an empty list means no filter, so all rooms appear.
  const [filter, setFilter] = useState<string[]>([]);

  function confirm() {
    // A second tap while the screen is already closing would go back twice and leave the caller's
    // screen too.
    if (!navigation.isFocused()) return;
    onSelect(chosen);
    navigation.goBack();
  }

  // Names are made unique, since several rooms can share one. Keys use the position in the full
  // list and stay put under filtering, while the "Room type" number counts the rooms shown and
  // starts at 1 again. Selection compares room type codes, not objects.
  return (
    <Screen
      backgroundColor="screenBgColor"
      header={<Header title={title} />}
      footer={
        <>
          <RoomTypeFilter
            names={[...new Set(rooms.map(({ name }) => name))]}
            chosen={filter}
            onChange={setFilter}
          />
          {chosen.name ? <ConfirmRoomBar roomName={chosen.name} onPress={confirm} /> : null}
        </>
      }
    >
      <FlatList
        data={filter.length > 0 ? rooms.filter(({ name }) => filter.includes(name)) : rooms}
        keyExtractor={(room) => String(rooms.indexOf(room))}
        contentContainerStyle={{ gap: 24, padding: 16 }}
        ListFooterComponent={<ItineraryGameFindCard />}
        renderItem={({ item, index }) => (
          <Column gap={12}>
            <Text role="heading" variant="heading" color="textPrimary">{`Room type ${index + 1}`}</Text>
            <WidgetBoundary data={item}>
              <GameRoomCard
                room={item}
                isSelected={item.roomTypeCode === chosen.roomTypeCode}
                onPress={() => setChosen(item)}
              />
            </WidgetBoundary>
          </Column>
        )}
      />
    </Screen>
  );
}
