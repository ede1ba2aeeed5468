import { useState } from 'react';

import { useWindowSize } from '#/platform/display/window';

import { BottomSheet } from './BottomSheet';
import { Input, type InputProps } from './Input';
import { childAges, describeRooms, firstRooms, type AgeOption, type PaxRoom } from './rooms/rooms';
import { mergeLook, type RoomsLook } from './rooms/RoomsLook';
import { RoomsPanel } from './rooms/RoomsPanel';

export interface PaxConfigProps extends RoomsLook {
  /** The rooms at first: one for two adults unless there are others */
  initialState?: readonly PaxRoom[];
  onChange?: (rooms: readonly PaxRoom[]) => void;
  /** "Next" was pressed, and every child has an age. */
  onSubmit?: (rooms: readonly PaxRoom[]) => void;
  /** A field that opens the editor in a sheet. Otherwise the editor lies in the screen. */
  container?: boolean;
  /** Shown in the field instead of the rooms */
  value?: string;
  /** The props of the field */
  inputProps?: InputProps;
  /** Whether rooms can be added and deleted */
  editRoomCount?: boolean;
  ageOptions?: readonly AgeOption[];
}

/** Settles who sleeps in which room, up to 6 people in each and 9 on the trip. */
export function PaxConfig({
  initialState = [],
  onChange,
  onSubmit,
  container = true,
  value,
  inputProps,
  editRoomCount = true,
  ageOptions = childAges,
  ...look
}: PaxConfigProps) {
  const { height } = useWindowSize();
  const [isOpen, setIsOpen] = useState(false);
  const [rooms, setRooms] = useState(initialState.length > 0 ? initialState : firstRooms);

  const panel = (
    <RoomsPanel
      rooms={rooms}
      onChange={(changed) => {
        if (changed === rooms) return;
        setRooms(changed);
        onChange?.(changed);
      }}
      onSubmit={() => {
        setIsOpen(false);
        onSubmit?.(rooms);
      }}
      onClose={() => setIsOpen(false)}
      canChangeRoomCount={editRoomCount}
      ageOptions={ageOptions}
      look={mergeLook(look)}
    />
  );
  if (!container) return panel;

  return (
    <>
      <Input
        animated
        placeholder="Rooms & Guest"
        width={228}
        height={56}
        borderRadius={8}
        borderColor="white"
        borderBottomWidth={0}
        {...inputProps}
        value={value ?? describeRooms(rooms)}
        onPress={() => setIsOpen(true)}
      />
      <BottomSheet
        height={height * 0.87}
        closeOnDragDown={false}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
      >
        {panel}
      </BottomSheet>
    </>
  );
}
