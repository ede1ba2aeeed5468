/*
 * Works the room editor through its labels, as a user would, and checks what `onChange` and
 * `onSubmit` receive.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { pressShownButton } from '#tests/controls';

import { PaxConfig } from './PaxConfig';
import { childAges, type PaxRoom } from './rooms/rooms';

jest.useFakeTimers();

/**
 * Leaves out the field and the sheet, so the editor is on the screen at once. Without rooms it
 * starts with one for two adults.
 */
function draw(initialState?: PaxRoom[]) {
  const handlers = { onChange: jest.fn(), onSubmit: jest.fn() };
  render(<PaxConfig container={false} initialState={initialState} {...handlers} />);
  return handlers;
}

it('goes on once every child has an age', () => {
  const { onChange, onSubmit } = draw();
  expect(onChange).not.toHaveBeenCalled();
  pressShownButton('Add child in room 1');
  pressShownButton('Add child in room 1');
  // The second child gets an age first, which leaves a gap before it and makes "Next" hold back.
  pressShownButton('Age of child 2 in room 1');
  fireEvent.press(screen.getByRole('radio', { name: '4 yr' }));
  pressShownButton('Next');
  expect(onSubmit).not.toHaveBeenCalled();

  pressShownButton('Age of child 1 in room 1, required');
  fireEvent.press(screen.getAllByRole('radio', { name: '<1 yr' })[0]!);
  pressShownButton('Next');
  // Ages stand in the order of the children, not in that of choosing: "<1 yr" was picked last but
  // comes first.
  const rooms = [{ adult: 2, child: 2, childAge: [childAges[0], childAges[4]] }];
  expect(onSubmit).toHaveBeenCalledWith(rooms);
  // Two children and two ages make four changes. Neither press of "Next" counts as one.
  expect(onChange).toHaveBeenCalledTimes(4);
  expect(onChange).toHaveBeenLastCalledWith(rooms);
});

it('moves the ages along when a room before them is deleted, with one change', () => {
  const rooms = [2, 7, 11].map((age) => ({ adult: 2, child: 1, childAge: [childAges[age]] }));
  const { onChange } = draw(rooms);
  pressShownButton('Delete room 1');
  // Exactly one call, already holding the rooms aged 7 and 11. Deleting a room and moving the ages
  // in two steps would show up here as a second call.
  expect(onChange.mock.calls).toEqual([[rooms.slice(1)]]);
  expect(screen.getByText('7 yr')).toBeOnTheScreen();
  expect(screen.queryByText('2 yr')).not.toBeOnTheScreen();
});

it('warns when another room makes the trip too large, but lets the user go on', () => {
  // Four rooms of two adults make 8 people, one short of the limit of 9.
  const { onSubmit } = draw(Array(4).fill({ adult: 2, child: 0, childAge: [] }));
  pressShownButton('Add Room');
  expect(screen.getByText('You can’t add more than 9 people in a trip')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Add Room' })).toBeDisabled();
  pressShownButton('Next');
  expect(onSubmit).toHaveBeenCalledTimes(1);
});
