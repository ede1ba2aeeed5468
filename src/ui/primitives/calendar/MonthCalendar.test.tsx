import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { MonthCalendar } from './MonthCalendar';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

it('chooses a range in the format of its caller, within the bounds', () => {
  const confirm = jest.fn();
  function Trip() {
    const [range, setRange] = useState({});
    return (
      <MonthCalendar
        isRange
        rangeValues={range}
        onRangeChange={setRange}
        format="DD/MM/YYYY"
        min="10/02/2028"
        max="05/03/2028"
        rangePickerCta="Next"
        onPress={confirm}
      />
    );
  }
  render(<Trip />);

  // Today lies outside the bounds, so the calendar begins with the nearer one.
  press('Previous month');
  press('9 February 2028');
  press('20 February 2028');
  press('Next');
  expect(confirm).not.toHaveBeenCalled();

  press('15 February 2028');
  press('Next month');
  press('2 March 2028');
  press('6 March 2028');
  press('Next');
  expect(confirm).toHaveBeenCalledWith({ start: '15/02/2028', end: '02/03/2028' });
});

it('comes to a birthday by its year and month', () => {
  const choose = jest.fn();
  render(<MonthCalendar screen="years" value="1996-02-10" max="2026-05-12" onChange={choose} />);
  press('1992');
  press('February 1992');
  press('29 February 1992');
  expect(choose).toHaveBeenCalledWith('1992-02-29');
});
