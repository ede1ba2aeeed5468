// What a traveller does on the way to a hotel's booking, for screen tests.
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { sandbox } from './sandboxFetch';

export const press = async (text: string | RegExp) =>
  userEvent.press((await screen.findAllByText(text)).at(-1)!);
export const pressLabel = async (label: string | RegExp, index = 0) =>
  userEvent.press((await screen.findAllByLabelText(label))[index]!);

export const bodiesSentTo = (path: string) =>
  sandbox.requests.filter((request) => request.path.endsWith(path)).map(({ body }) => body);

/** A day of the month that follows the first one in the calendar. */
export const stayDay = (day: number) => dayjs().add(1, 'week').add(1, 'month').date(day);

/** Starts on the wizard's date step, and ends on the travellers step. */
export async function choosePeriod(checkIn: number, checkOut: number) {
  await screen.findByText('Select stay period');
  if (!screen.queryByText(stayDay(1).format('MMMM YYYY'))) await pressLabel('Next month');
  for (const day of [checkIn, checkOut])
    await pressLabel(new RegExp(`^${stayDay(day).format('D MMMM YYYY')}`));
  await press('Next');
  await screen.findByText('Choose travellers');
}

export async function fillLeadPassenger(index: number, name: string) {
  const type = (label: string, text: string) =>
    fireEvent.changeText(screen.getAllByLabelText(label)[index]!, text);
  await userEvent.press((await screen.findAllByRole('radio', { name: 'Ms' }))[index]!);
  type('Name', name);
  type('Phone', '9876543210');
  type('Email', 'guest@example.com');
  await pressLabel(/^Date of birth/, index);
  await press(String(dayjs().year() - 20));
  await press(/^Mar/);
  await pressLabel(/^5 March/);
}
