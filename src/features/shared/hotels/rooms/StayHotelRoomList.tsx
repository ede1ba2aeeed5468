/*
 * Lists the types of room with their rates, lets the user pick one rate, and sends the change.
 * Route params supply the rooms, the prices and the callbacks, while the pick, the filter and the
 * warning are state of the screen. A press on a rate sets the pick, which brings up the confirm
 * bar. The bar submits at once or opens the warning first, and the submit ends by leaving the
 * screen.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';

import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { useSubmit } from '#/foundation/api/useSubmit';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { readRecords } from '#/foundation/utils/readRecords';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Header } from '#/ui/common/headers/Header';
import { PropertyDetailsCard } from '#/ui/kit/PropertyDetailsCard';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_roomsSmallPlaceHolder } from '#/ui/tokens/images';

import { ConfirmRoomBar } from './ConfirmRoomBar';
import type { RoomOption, RoomTypeCard } from './RoomOptions';
import { RoomTransferChangeAlert } from './RoomTransferChangeAlert';
import { RoomTypeFilter } from './RoomTypeFilter';
import { toRoomOffer, type RoomPricing } from './toRoomOffer';

/** Swaps one room of a stay for another type or rate. */
export function StayHotelRoomList({ navigation, route }: ScreenProps<'StayHotelRoomList'>) {
  // What remains after the named params goes to `toRoomOffer` as the pricing, so a new param that
  // isn't about prices has to be taken out here as well.
  const { title, alternates, showTransferChangeAlert, onChangeApiCall, onSelect, ...pricing } = route.params;
  // Undefined until a rate is pressed, and until then the current room is the one marked as
  // selected. A pick outlasts a change of the filter, even if its type is no longer listed.
  const [picked, setPicked] = useState<RoomOption>();
  const [filter, setFilter] = useState<string[]>([]);
  const [isAlertOpen, setIsAlertOpen] = useState(false);

  // The list takes its keys from positions in this unfiltered array, so a type keeps its key when
  // the filter changes: the third type has key "2" even if it is the only one shown.
  const roomTypes = readRecords(alternates);
  // Nothing ticked means no filter, and so does an empty name among the ticked ones.
  // `FindCoinWidget` shows only under the full list.
  const showsAll = filter.length === 0 || filter.includes('');

  const [confirm, isUpdating] = useSubmit(async () => {
    // The warning closes before the request starts, so after a refusal the user is back at the
    // list and can confirm again.
    setIsAlertOpen(false);
    if (!picked) return;
    // A rejection ends the submit here: `onSelect` isn't called and the screen stays open. Without
    // this callback the pick is handed over directly.
    await onChangeApiCall?.({
      newIdentifier: picked.identifier,
      selectedMealCode: picked.mealCode,
      selectedRoomTypeCode: picked.roomTypeCode,
    });
    onSelect?.(picked);
    // Going back has to wait for this, as `goBack` is meant to close this screen and not another
    // one that lies over it.
    await untilFocused(navigation);
    navigation.goBack();
  });

  return (
    <Screen
      backgroundColor="screenBgColor"
      header={<Header title={title} />}
      footer={
        <>
          <RoomTypeFilter
            names={roomTypes.map(({ roomName }) => roomName)}
            chosen={filter}
            onChange={setFilter}
          />
          {picked?.name ? (
            <ConfirmRoomBar
              roomName={picked.name}
              isUpdating={isUpdating}
              onPress={() => (showTransferChangeAlert ? setIsAlertOpen(true) : void confirm())}
            />
          ) : null}
        </>
      }
    >
      <FlatList
        data={showsAll ? roomTypes : roomTypes.filter(({ roomName }) => filter.includes(roomName))}
        keyExtractor={(roomType) => String(roomTypes.indexOf(roomType))}
        initialNumToRender={2}
        contentContainerStyle={{ gap: 24, padding: 16 }}
        ListFooterComponent={showsAll ? <FindCoinWidget /> : null}
        renderItem={({ item, index }) => (
          <WidgetBoundary data={item}>
            <RoomType
              roomType={item}
              index={index}
              pricing={pricing}
              picked={picked}
              onPick={isUpdating ? undefined : setPicked}
            />
          </WidgetBoundary>
        )}
      />
      <RoomTransferChangeAlert
        visible={isAlertOpen}
        onClose={() => setIsAlertOpen(false)}
        onConfirm={() => void confirm()}
      />
    </Screen>
  );
}

interface RoomTypeProps {
  roomType: RoomTypeCard;
  /**
   * The position in the filtered list, which numbers the heading. If only the third type is
   * ticked, it reads "Room type 1".
   */
  index: number;
  pricing: RoomPricing;
  picked?: RoomOption;
  /**
   * Left out while a change is being sent. Presses on rates then do nothing, so the pick stays the
   * room that was submitted.
   */
  onPick?: (option?: RoomOption) => void;
}

const inset = { marginHorizontal: 16, marginBottom: 16 };

/**
 * Turns each rate into an offer for the card. An offer lacks the codes that the change request
 * needs, so a press looks up the original rate by its identifier. Missing and empty `images` both
 * lead to the placeholder.
 */
function RoomType({
  roomType: { rawRoomsData, images, ...card },
  index,
  pricing,
  picked,
  onPick,
}: RoomTypeProps) {
  return (
    <Column gap={12}>
      <Text role="heading" variant="heading" color="textPrimary">{`Room type ${index + 1}`}</Text>
      <PropertyDetailsCard
        {...card}
        images={images?.length ? images : [CONSTANT_roomsSmallPlaceHolder]}
        imageProps={{ height: 160 }}
        specialInclusionProps={inset}
        honeymoonInclusionProps={inset}
        standardInclusionProps={inset}
        roomDetails={rawRoomsData.map((option) => toRoomOffer(option, pricing, picked))}
        onPress={(offer) => onPick?.(rawRoomsData.find(({ identifier }) => identifier === offer.identifier))}
      />
    </Column>
  );
}
