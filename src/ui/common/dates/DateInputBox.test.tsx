import { fireEvent, render, screen } from '@testing-library/react-native';

import { DateInputBox } from './DateInputBox';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

it('keeps dates in the form of its caller', () => {
  const onDateSelect = jest.fn();
  const { rerender } = render(<DateInputBox date="05/Jan/1996" onDateSelect={onDateSelect} />);
  press('Date of birth, 05 Jan 1996');
  press('9 January 1996');
  expect(onDateSelect).toHaveBeenCalledWith('09/Jan/1996');
  expect(screen.getByText('09 Jan 1996')).toBeOnTheScreen();

  rerender(<DateInputBox date="07/Jan/1996" disabled />);
  press('Date of birth, 07 Jan 1996');
  expect(screen.queryByText('January 1996')).not.toBeOnTheScreen();
});
