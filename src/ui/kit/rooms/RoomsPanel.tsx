/*
 * Draws the rooms editor: a title row, a scrolling list with a RoomEditor for each room, a button
 * that adds a room, and a footer with the Next button. The rooms belong to the parent, and edits,
 * additions and deletions hand a list to onChange. The panel itself remembers only whether missing
 * ages are marked and how high the content last was. Next goes through `submit`, which calls
 * onSubmit only when no age is missing.
 */
import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';

import { announceInvalidFields } from '#/foundation/utils/announceInvalidFields';
import { useWindowSize } from '#/platform/display/window';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { useNativeProps } from '#/ui/primitives/useNativeProps';

import { PeopleWarning } from './PeopleWarning';
import { RoomEditor } from './RoomEditor';
import { addRoom, deleteRoom, isAgeMissing, isTripFull, type AgeOption, type PaxRoom } from './rooms';
import type { RoomsLook } from './RoomsLook';

interface RoomsPanelProps {
  rooms: readonly PaxRoom[];
  onChange: (rooms: readonly PaxRoom[]) => void;
  onSubmit: () => void;
  onClose: () => void;
  /**
   * When false, no room has a delete button and the add button is disabled. People and ages can
   * still be changed.
   */
  canChangeRoomCount: boolean;
  ageOptions: readonly AgeOption[];
  look: RoomsLook;
}

export function RoomsPanel({
  rooms,
  onChange,
  onSubmit,
  onClose,
  canChangeRoomCount,
  ageOptions,
  look,
}: RoomsPanelProps) {
  const { height } = useWindowSize();
  // Stays false until Next is pressed with an age missing, so that nobody sees errors while still
  // filling in the form. From then on a select without an age is marked, also that of a child
  // added later, until Next is pressed with all ages given.
  const [isChecked, setIsChecked] = useState(false);

  const list = useRef<ScrollView>(null);
  // A ref rather than state, since a new height need not draw the panel again. 0 means that
  // nothing has been measured yet.
  const contentHeight = useRef(0);
  // Brings a newly added room into view by scrolling to the end when the height changes. The first
  // measurement, say from 0 to 700, is only stored, so the panel opens at its top; a later change
  // from 700 to 900 scrolls.
  function followContent(newHeight: number) {
    if (contentHeight.current > 0) list.current?.scrollToEnd();
    contentHeight.current = newHeight;
  }

  // onSubmit gets no rooms, because the parent already has them from onChange. A room without
  // children can't hold the submit back, as isAgeMissing looks only at as many ages as there are
  // children.
  function submit() {
    const isIncomplete = rooms.some(isAgeMissing);
    setIsChecked(isIncomplete);
    if (isIncomplete) announceInvalidFields();
    else onSubmit();
  }

  // Covers the caller's wish and the limit on people in a trip. The limit on rooms is left to
  // addRoom, which gives back the same list once there are 6.
  const canAddRoom = canChangeRoomCount && !isTripFull(rooms);
  return (
    <Column flexGrow={1} flexShrink={1}>
      <Row alignItems="center" gap={16} paddingHorizontal={23} paddingVertical={16} {...look.contentWrapper}>
        <CloseButton iconProps={look.closeIconProps} onPress={onClose} />
        <Text role="heading" {...look.titleProps}>
          Rooms & Guest
        </Text>
      </Row>
      <ScrollView
        ref={list}
        contentContainerStyle={{ minHeight: height * 0.48 }}
        {...useNativeProps(look.configContainerProps ?? {})}
        onContentSizeChange={(_, newHeight) => followContent(newHeight)}
      >
        {rooms.map((_, place) => (
          <RoomEditor
            key={place}
            rooms={rooms}
            place={place}
            onChange={onChange}
            onDelete={
              canChangeRoomCount && rooms.length > 1 ? () => onChange(deleteRoom(rooms, place)) : undefined
            }
            ageOptions={ageOptions}
            isChecked={isChecked}
            look={look}
          />
        ))}
        {isTripFull(rooms) && <PeopleWarning text="You can’t add more than 9 people in a trip" look={look} />}
        <Pressable
          flexDirection="row"
          alignItems="center"
          justifyContent="center"
          gap={8}
          width={131}
          height={40}
          marginVertical={16}
          borderWidth={1}
          borderRadius={100}
          borderColor="#00B277"
          opacity={canAddRoom ? 1 : 0.3}
          {...look.addRoomProps}
          disabled={!canAddRoom}
          onPress={() => onChange(addRoom(rooms))}
        >
          <Icon name="PlusCircle" {...look.addRoomIconProps} />
          <Text color="#00B277" {...look.addRoomTextProps}>
            Add Room
          </Text>
        </Pressable>
      </ScrollView>
      <Box alignItems="center" padding={16} {...look.footerProps}>
        <Button
          text="Next"
          textProps={{ variant: 'semiBold', fontSize: 15, lineHeight: 19, color: 'neutral001' }}
          width={320}
          maxWidth="100%"
          {...look.ctaProps}
          onPress={submit}
        />
      </Box>
    </Column>
  );
}
