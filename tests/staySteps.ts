// What a traveller does on the way to a hotel's booking, for screen tests.
import { fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { press, pressButton } from './controls';

/** A day of the month that follows the first one in the calendar. */
export const stayDay = (day: number) => dayjs().add(1, 'week').add(1, 'month').date(day);

/** Starts on the wizard's date step, and ends on the travellers step. */
export async function choosePeriod(checkIn: number, checkOut: number) {
  await screen.findByText('Select stay period');
  if (!screen.queryByText(stayDay(1).format('MMMM YYYY'))) await press('Next month');
  for (const day of [checkIn, checkOut]) await pressButton(stayDay(day).format('D MMMM YYYY'));
  await press('Next');
  await screen.findByText('Choose travellers');
}

export async function fillLeadPassenger(index: number, name: string) {
  const pressOne = (control: ReturnType<typeof screen.getByText>[]) => fireEvent.press(control[index]!);
  const type = (label: string, text: string) =>
    fireEvent.changeText(screen.getAllByLabelText(label)[index]!, text);
  pressOne(await screen.findAllByRole('radio', { name: 'Ms' }));
  type('Name', name);
  type('Phone', '+91 98765 43210');
  type('Email', 'guest@example.com');
  pressOne(screen.getAllByRole('button', { name: /^Date of birth/ }));
  await press(String(dayjs().year() - 20), /^Mar/, /^5 March/);
}
