/*
 * Drives the date picker as a user would, by pressing its field and the days in its calendar, and
 * checks what is handed to the parent and shown in the field. The props that a parent changes
 * later are covered too: `open` is followed, `value` is not.
 */
import { render, screen, waitFor } from '@testing-library/react-native';

import { pressShownButton } from '#tests/controls';

import { DatePicker } from './DatePicker';

it('hands over the chosen day once, and shows it whatever its parent says later', () => {
  const onChange = jest.fn();
  const element = (value: string) => (
    <DatePicker
      value={value}
      format="DD/MM/YYYY"
      onChange={onChange}
      inputProps={{ placeholder: 'Arrival' }}
    />
  );
  const { rerender } = render(element('05/03/2026'));
  expect(onChange).not.toHaveBeenCalled();

  pressShownButton('Arrival, Mar 5th, 2026');
  pressShownButton('9 March 2026');
  expect(onChange.mock.calls).toEqual([['09/03/2026']]);

  // The picker keeps the date it was first given or the user chose, so the field still says 9
  // March. Pressing that same day again closes the calendar without another `onChange`.
  rerender(element('01/01/2027'));
  pressShownButton('Arrival, Mar 9th, 2026');
  pressShownButton('9 March 2026');
  expect(onChange).toHaveBeenCalledTimes(1);
});

it('opens and closes at the wish of its parent', async () => {
  const { rerender } = render(<DatePicker value="2026-03-05" />);
  rerender(<DatePicker value="2026-03-05" open />);
  expect(screen.getByText('March 2026')).toBeOnTheScreen();
  // Leaving `open` out makes it false again. The sheet takes time to close, hence the wait.
  rerender(<DatePicker value="2026-03-05" />);
  await waitFor(() => expect(screen.queryByText('March 2026')).not.toBeOnTheScreen());
});

it('shows a range as far as it is chosen', () => {
  const confirm = jest.fn();
  render(
    <DatePicker isRange rangeValues={{ start: '2026-03-05' }} rangePickerCta="Next" onPress={confirm} />,
  );
  // A range without an end leaves the text after the dash empty.
  pressShownButton('Mar 5th, 2026 - ');
  pressShownButton('9 March 2026');
  pressShownButton('Next');
  expect(confirm).toHaveBeenCalledWith({ start: '2026-03-05', end: '2026-03-09' });
  expect(screen.getByText('Mar 5th, 2026 - Mar 9th, 2026')).toBeOnTheScreen();
});
