/*
 * Opens the room list through its route and drives it by its buttons and checkboxes, as a user
 * would. The first test follows one change of room through a cancelled warning, a refused request
 * and a successful one. The second checks what the filter leaves in the list.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { pressButton } from '#tests/controls';
import { currentRoute, openRoute } from '#tests/openRoute';

import { groupRoomOptions } from './groupRoomOptions';

const room = (name: string, ourCost: number) => ({ identifier: name, name, roomDescription: name, ourCost });
const suite = { ...room('Suite', 2), mealCode: 'AI', roomTypeCode: 'ST' };
/**
 * Two types with one rate each. Garden is the current room and the cheaper one, so it heads the
 * list.
 */
const params = {
  title: 'Room #1',
  selectedRoomIdentifier: 'Garden',
  alternates: groupRoomOptions({ currentRoomCostingVO: room('Garden', 1), roomCostingVOList: [suite] }),
};

test('a room is handed back only after the warning was confirmed and the change has succeeded', async () => {
  const onSelect = jest.fn();
  // The first request is refused and later ones succeed, so one mock covers both outcomes.
  const onChangeApiCall = jest.fn().mockRejectedValueOnce(new Error('Refused')).mockResolvedValue(undefined);
  await openRoute('StayHotelRoomList', {
    params: { ...params, showTransferChangeAlert: true, onSelect, onChangeApiCall },
  });

  await pressButton('Select option 1');
  await pressButton('Confirm room');
  await pressButton('Cancel');
  // Cancel only closes the warning, and the picked room stays, so the bar can be pressed again
  // below.
  expect(onChangeApiCall).not.toHaveBeenCalled();

  await pressButton('Confirm room');
  await pressButton('Confirm');
  await pressButton('Confirm room');
  // There is still just one call here: after the refusal, "Confirm room" has merely opened the
  // warning again.
  expect(onChangeApiCall.mock.calls).toEqual([
    [{ newIdentifier: 'Suite', selectedMealCode: 'AI', selectedRoomTypeCode: 'ST' }],
  ]);
  expect(onSelect).not.toHaveBeenCalled();

  await pressButton('Confirm');
  // The screen goes back by itself after the success, which uncovers the route beneath it.
  await waitFor(() => expect(currentRoute().name).toBe('Splash'));
  expect(onSelect.mock.calls).toEqual([[suite]]);
});

test('the filter narrows the list to the ticked types', async () => {
  await openRoute('StayHotelRoomList', { params });

  await pressButton('Filters room');
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Suite' }));
  await pressButton('Apply');

  expect(await screen.findByText('Filters room: Suite')).toBeOnTheScreen();
  expect(screen.getAllByText(/^Room type/)).toHaveLength(1);
  // The current room belongs to the Garden type, so its mark disappears together with that type.
  expect(screen.queryByText('Selected')).toBeNull();
});
