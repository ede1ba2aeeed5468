/*
 * Lets the traveller spread a party over rooms: tabs choose, add and delete rooms, and the
 * counters and age pickers change the selected one. The rooms state is a working copy; each edit
 * builds a new list and goes through changeRooms, which also keeps the selection inside the list.
 * The limits are worked out from that list at each render and switch off the buttons that add.
 * Nothing reaches the caller until the save button hands over the whole list.
 */
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';

import { CostingHighlightBar } from '#/features/shared/itinerary/CostingHighlightBar';
import { FormBody } from '#/features/tripDetails/FormBody';
import { GCMBannerScreen } from '#/features/tripDetails/GCMBannerScreen';
import { useHandOver } from '#/features/tripDetails/useHandOver';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { countOf } from '#/foundation/utils/countOf';
import type { GuestRoom } from '#/stores/records/Hotel';
import { MOST_IN_ROOM, MOST_IN_TRIP } from '#/ui/kit/rooms/rooms';
import { Row } from '#/ui/primitives/Row';

import { ChildAgePicker } from './ChildAgePicker';
import { GuestCounter } from './GuestCounter';
import { countPeople, readRooms } from './guestRooms';
import { RoomTab } from './RoomTab';

/**
 * The same object stands for each added room, so edits must copy it, as changeRoom does, and not
 * write into it.
 */
const NEW_ROOM: GuestRoom = { adultCount: 1, childAges: [] };
const NEW_CHILD_AGE = 1;

export function GCMRoomConfigScreen({ route }: ScreenProps<'GCMRoomConfig'>) {
  const { title, bannerImage, roomConfig, onSelect, maxRoom, childAgeOptions } = route.params ?? {};
  const handOver = useHandOver(onSelect);
  const [selected, setSelected] = useState(0);
  // There is at least one room to edit: a missing or empty parameter starts the list with one
  // adult in one room. The parameter is read at the first render, and later changes to it have no
  // effect.
  const [rooms, setRooms] = useState(() => {
    const given = readRooms(roomConfig);
    return given.length > 0 ? given : [NEW_ROOM];
  });

  const room = rooms[selected] ?? NEW_ROOM;
  const { adultCount, childAges } = room;
  const isTripFull = countPeople(rooms) >= MOST_IN_TRIP;
  const hasNoSpace = isTripFull || countPeople([room]) >= MOST_IN_ROOM;
  // A full trip takes precedence over a full room, since changing rooms would then not help.
  const limit = isTripFull ? `${MOST_IN_TRIP} people in a trip` : `${MOST_IN_ROOM} people in a room`;

  function changeRooms(changed: readonly GuestRoom[]) {
    // Has to come before the state changes, because it animates the next layout.
    LayoutAnimation.easeInEaseOut();
    setRooms(changed);
    // Deleting the last of three rooms while it is selected gives min(2, 1) = 1, the new last
    // room. Adding a room leaves the selection where it was.
    setSelected(Math.min(selected, changed.length - 1));
  }

  const changeRoom = (change: Partial<GuestRoom>) =>
    changeRooms(rooms.map((other, index) => (index === selected ? { ...other, ...change } : other)));

  // A tab counts as selected only where there are two or more rooms, and RoomTab offers deletion
  // only then, so the last room can't go. Removing a child drops the last age: 5, 1, 8 becomes 5,
  // 1.
  return (
    <GCMBannerScreen title={title} bannerImage={bannerImage}>
      <CostingHighlightBar
        titleText={`You can’t add more than ${limit}`}
        textColor="red008"
        textBackgroundColor="red001"
      />
      <FormBody buttonText="Save room details" onSubmit={() => handOver(rooms)}>
        <Row flexWrap="wrap" marginBottom={32}>
          {rooms.map((_, index) => (
            <RoomTab
              key={index}
              text={`Room ${index + 1}`}
              isSelected={index === selected && rooms.length > 1}
              clickAction={() => setSelected(index)}
              deleteAction={() => changeRooms(rooms.filter((_, other) => other !== index))}
            />
          ))}
          <RoomTab
            text="+ Add new room"
            disabled={isTripFull || rooms.length >= (maxRoom ?? Infinity)}
            clickAction={() => changeRooms([...rooms, NEW_ROOM])}
          />
        </Row>
        <GuestCounter
          guest="adult"
          counterText={countOf(adultCount, 'Adult')}
          disableAdd={hasNoSpace}
          disableSub={adultCount <= 1}
          addAction={() => changeRoom({ adultCount: adultCount + 1 })}
          subAction={() => changeRoom({ adultCount: adultCount - 1 })}
        />
        <GuestCounter
          guest="child"
          counterText={countOf(childAges.length, 'Child', 'Children')}
          disableAdd={hasNoSpace}
          disableSub={childAges.length === 0}
          addAction={() => changeRoom({ childAges: [...childAges, NEW_CHILD_AGE] })}
          subAction={() => changeRoom({ childAges: childAges.slice(0, -1) })}
        />
        <Row flexWrap="wrap" justifyContent="center" gap={12}>
          {childAges.map((age, child) => (
            <ChildAgePicker
              key={child}
              child={`Child ${child + 1}`}
              selectedAge={age}
              childAgeOptions={childAgeOptions}
              onChange={(chosen) =>
                changeRoom({ childAges: childAges.map((old, index) => (index === child ? chosen : old)) })
              }
            />
          ))}
        </Row>
      </FormBody>
    </GCMBannerScreen>
  );
}
