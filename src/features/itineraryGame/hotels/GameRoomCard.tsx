/*
 * Shows one room of a game hotel as a card with pictures, facts, a way to select it and a sheet of
 * amenities. The parent owns the selection and passes it down; the card only reports taps. Its own
 * state is just whether the sheet is open.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';

import { getRoomFacts } from '#/features/shared/hotels/rooms/describeRoom';
import { useWindowSize } from '#/platform/display/window';
import type { Room } from '#/stores/records/Hotel';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Gallery } from '#/ui/common/gallery/Gallery';
import { BottomSheet } from '#/ui/kit/BottomSheet';
import { BottomSheetHeader } from '#/ui/kit/BottomSheetHeader';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { IconLabel } from '#/ui/primitives/IconLabel';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_roomsSmallPlaceHolder } from '#/ui/tokens/images';

interface GameRoomCardProps {
  room: Room;
  /**
   * Set by the parent, so a tap changes the look of the card only after the parent has passed a
   * new value.
   */
  isSelected: boolean;
  /**
   * Called from two places, the text area and the "Select room" button. The text area still calls
   * it when the room is already selected, so it has to bear repeated calls.
   */
  onPress: () => void;
}

export function GameRoomCard({ room, isSelected, onPress }: GameRoomCardProps) {
  // The gallery needs a width in numbers. The 32 taken off below equals the padding of 16 on both
  // sides of the room list, so a window 390 wide gives pictures 358 wide. Change the two together.
  const { width } = useWindowSize();
  const [areAmenitiesOpen, setAreAmenitiesOpen] = useState(false);

  const closeAmenities = () => setAreAmenitiesOpen(false);
  // A quoted occupancy of 0 counts as missing here, as with an absent one, and the room's maximum
  // is used instead.
  const { area, bed, people } = getRoomFacts(room, room.quotedRoomOccupancy || room.maxRoomOccupancy);
  // The constant assertion keeps the icon names as literals, which the icon's type can check. A
  // fact with an empty label is skipped when drawn, so no icon stands without text.
  const facts = [
    { icon: 'Area', label: area },
    { icon: 'Bed', label: bed },
    { icon: 'People', label: people },
  ] as const;

  // The gallery lies outside the touchable radio area, so touching the pictures does not select
  // the room. The "SELECTED" stamp takes no touches, focus or role, since the radio area already
  // reports the state. Empty amenity names are dropped before the sheet lists them.
  return (
    <Column minHeight={314} borderRadius={12} overflow="hidden" backgroundColor="surface">
      <Gallery
        images={room.roomImages?.length ? room.roomImages : [CONSTANT_roomsSmallPlaceHolder]}
        title={room.name}
        width={width - 32}
        height={148}
        borderRadius={0}
      />
      <Touchable role="radio" aria-checked={isSelected} flexGrow={1} gap={12} padding={16} onPress={onPress}>
        <Text variant="heading" color="textPrimary">
          {room.name}
        </Text>
        <Row flexWrap="wrap" columnGap={16} rowGap={8}>
          {facts.map((fact) => (fact.label ? <IconLabel key={fact.icon} {...fact} /> : null))}
        </Row>
      </Touchable>
      <Row
        alignItems="center"
        justifyContent="space-between"
        height={68}
        paddingHorizontal={16}
        borderTopWidth={1}
        borderColor="divider"
      >
        <Touchable
          flexDirection="row"
          alignItems="center"
          gap={6}
          height={44}
          onPress={() => setAreAmenitiesOpen(true)}
        >
          <Text variant="semiBold" color="primary003">
            View all amenities
          </Text>
          <Icon name="ChevronDown" width={12} fill="primary003" />
        </Touchable>
        {isSelected ? (
          <Button variant="stamp" text="SELECTED" role="none" tabIndex={-1} pointerEvents="none" />
        ) : (
          <Button
            text="Select room"
            aria-label={`Select room ${room.name}`}
            paddingHorizontal={16}
            onPress={onPress}
          />
        )}
      </Row>

      <BottomSheet visible={areAmenitiesOpen} height={600} dragFromTopOnly onClose={closeAmenities}>
        <BottomSheetHeader title="More amenities" onClose={closeAmenities} />
        <FlatList
          data={room.amenitiesList?.filter(Boolean)}
          contentContainerStyle={{ gap: 16, padding: 20 }}
          renderItem={({ item }) => <IconLabel icon="Included" label={item} />}
        />
      </BottomSheet>
    </Column>
  );
}
