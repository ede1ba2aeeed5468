/*
 * Checks that the caller's date format and the displayed one stay apart, that a pick shows at once
 * without a new `date` prop, and that a disabled field opens no calendar.
 */
import { render, screen } from '@testing-library/react-native';

import { pressShownButton } from '#tests/controls';

import { DateInputBox } from './DateInputBox';

it('keeps dates in the form of its caller', () => {
  const onDateSelect = jest.fn();
  const { rerender } = render(<DateInputBox date="05/Jan/1996" onDateSelect={onDateSelect} />);
  pressShownButton('Date of birth, 05 Jan 1996');
  pressShownButton('9 January 1996');
  expect(onDateSelect).toHaveBeenCalledWith('09/Jan/1996');
  expect(screen.getByText('09 Jan 1996')).toBeOnTheScreen();

  rerender(<DateInputBox date="07/Jan/1996" disabled />);
  pressShownButton('Date of birth, 07 Jan 1996');
  expect(screen.queryByText('January 1996')).not.toBeOnTheScreen();
});
