/*
 * Runs the packing checklist against the sandbox back end with one traveller and one trip. The
 * tests tick, add and delete items, and make single requests fail to see that the screen takes the
 * change back or offers a retry.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { shownToasts } from '#tests/device/toast';
import { openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

const NOTHING_PACKED = "Looks like you haven't started packing yet!";

const openList = () => openRoute('PackingChecklist', { as: 'meera', trip: 'meera-bangkok' });
const row = (name: string) => screen.findByRole('checkbox', { name });
/**
 * Reads the sandbox's own data instead of the screen, to prove that a change was saved.
 */
const ownItems = () => sandbox.world.trips.one(sandbox.world.people.meera, 'meera-bangkok').packing?.own;

test('what is ticked shows as packed until it is unticked there', async () => {
  await openList();
  fireEvent.press(await row('Passport'));
  fireEvent.press(screen.getByRole('tab', { name: 'PACKED' }));
  // A single checkbox shows that the unpacked items are absent from this tab.
  await waitFor(() => expect(screen.getAllByRole('checkbox').length).toBe(1));

  fireEvent.press(await row('Passport'));
  await screen.findByText(NOTHING_PACKED);
});

test('a tick that can’t be saved is taken back, and the traveller is told', async () => {
  await openList();
  sandbox.nextAnswer('mobile/updateCheckList', 'fail');
  fireEvent.press(await row('Passport'));
  // The whole list of toasts is compared, so a second message would fail the test as well.
  await waitFor(() => expect(shownToasts).toEqual(['Unable to save your checklist. Please try again.']));
  expect(await row('Passport')).not.toBeChecked();
});

test('an item of one’s own is added and deleted', async () => {
  await openList();
  fireEvent.changeText(await screen.findByLabelText('Add your own item'), 'Camera');
  fireEvent.press(screen.getByLabelText('Add item'));
  expect(await row('Camera')).not.toBeChecked();
  expect(screen.getByLabelText('Add your own item')).toHaveDisplayValue('');
  // An own item is stored under its name, with 0 while it isn't ticked.
  await waitFor(() => expect(ownItems()).toEqual({ Camera: 0 }));

  fireEvent.press(screen.getByLabelText('Delete Camera'));
  await waitFor(() => expect(ownItems()).toEqual({}));
  expect(screen.queryByText('Camera')).toBeNull();
});

test('an item that can’t be saved stands in the field again', async () => {
  await openList();
  sandbox.nextAnswer('mobile/updateCheckList', 'fail');
  fireEvent.changeText(await screen.findByLabelText('Add your own item'), 'Camera');
  fireEvent.press(screen.getByLabelText('Add item'));
  // The row shows up before the refusal is dealt with. Without this wait, the last check could
  // pass although the row had never been there.
  await row('Camera');
  expect(await screen.findByDisplayValue('Camera')).toBeOnTheScreen();
  expect(screen.queryByRole('checkbox', { name: 'Camera' })).toBeNull();
});

// The screen needs both replies, so either failure has to lead to the retry button.
test.each(['mobile/getCheckList', 'mobile/displayCheckList'])(
  'a failure of %s is no empty list',
  async (path) => {
    // Just one answer fails, which lets the retry succeed.
    sandbox.nextAnswer(path, 'fail');
    await openList();
    fireEvent.press(await screen.findByText('Try again'));
    await row('Passport');
  },
);
