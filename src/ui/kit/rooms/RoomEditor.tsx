/*
 * Edits one room of a trip: its adults, its children and an age for each child. It keeps no state.
 * A counter or a select leads to `update`, which has updateRoom build a new list of rooms and
 * hands that to onChange; the parent then passes the list back in. Which buttons are enabled comes
 * from findPossibleChanges, which needs the whole list because a full trip stops additions in a
 * room that still has space.
 */
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { ChildAge } from './ChildAge';
import { PeopleCounter } from './PeopleCounter';
import { PeopleWarning } from './PeopleWarning';
import {
  describeRoom,
  findPossibleChanges,
  isRoomFull,
  updateRoom,
  type AgeOption,
  type PaxRoom,
} from './rooms';
import type { RoomsLook } from './RoomsLook';

interface RoomEditorProps {
  rooms: readonly PaxRoom[];
  /** The index of the room that is edited */
  place: number;
  /**
   * Gets the whole list, in which only the room at `place` has changed.
   */
  onChange: (rooms: readonly PaxRoom[]) => void;
  /** Without it the room can't be deleted. */
  onDelete?: () => void;
  ageOptions: readonly AgeOption[];
  /** Marks missing ages. */
  isChecked: boolean;
  look: RoomsLook;
}

export function RoomEditor({
  rooms,
  place,
  onChange,
  onDelete,
  ageOptions,
  isChecked,
  look,
}: RoomEditorProps) {
  // `place` must be an index within the list. The `!` only quiets the type check, and counting the
  // people of an undefined room would throw.
  const room = rooms[place]!;
  const number = place + 1;
  // With 2 adults and 2 children and no one else, an adult can be added and a child removed. No
  // adult can go, as 2 isn't more than max(1, 2), and no child can come, as 2 isn't less than 2.
  const { canAddAdult, canRemoveAdult, canAddChild, canRemoveChild } = findPossibleChanges(room, rooms);
  const update = (change: Partial<PaxRoom>) => onChange(updateRoom(rooms, place, change));

  // Has one entry for each child, however long childAge is: 2 children and one stored age give
  // [age, undefined], so both get a select. Lowering the count cuts this list from its end, which
  // drops the age of the last child.
  const ages = Array.from({ length: room.child }, (_, index) => room.childAge[index]);
  // `child` counts from 0 here, unlike the prop of ChildAge. Ages are compared as objects, so an
  // equal option that is another object counts as a change.
  const setAge = (child: number, age: AgeOption | undefined) => {
    // A select also tells of an age that it was given because another child or room is gone.
    if (age !== ages[child])
      update({ childAge: ages.map((other, index) => (index === child ? age : other)) });
  };

  return (
    <Column marginTop={place > 0 ? 12 : 0}>
      <Row justifyContent="space-between" paddingHorizontal={23} {...look.configTitleContainer}>
        <Text variant="semiBold" fontSize={17} color="#333333" {...look.configTitleTextProps}>
          Room {number} - <Text {...look.configSubTitleProps}>{describeRoom(room)}</Text>
        </Text>
        {onDelete && (
          <Pressable
            aria-label={`Delete room ${number}`}
            alignItems="center"
            justifyContent="center"
            {...look.deleteIconWrapperProps}
            onPress={onDelete}
          >
            <Icon name="Delete" {...look.deleteIconProps} />
          </Pressable>
        )}
      </Row>
      <PeopleCounter
        label="Adults"
        person={`adult in room ${number}`}
        count={room.adult}
        canAdd={canAddAdult}
        canRemove={canRemoveAdult}
        onChange={(adult) => update({ adult })}
        look={look}
      />
      <PeopleCounter
        label={
          <>
            Children{' '}
            <Text variant="semiBold" fontSize={15} lineHeight={18} color="#777777">
              - 0 to 14 yrs
            </Text>
          </>
        }
        person={`child in room ${number}`}
        count={room.child}
        canAdd={canAddChild}
        canRemove={canRemoveChild}
        onChange={(child) => update({ child, childAge: ages.slice(0, child) })}
        look={look}
      />
      {ages.map((age, child) => (
        <ChildAge
          key={child}
          room={number}
          child={child + 1}
          age={age}
          ageOptions={ageOptions}
          isChecked={isChecked}
          onChange={(chosen) => setAge(child, chosen)}
          look={look}
        />
      ))}
      {isRoomFull(room) && <PeopleWarning text="You can’t add more than 6 people in a room" look={look} />}
    </Column>
  );
}
