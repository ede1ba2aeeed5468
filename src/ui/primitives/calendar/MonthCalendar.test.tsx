/*
 * Works the calendar as a user would, by the names of its buttons, and checks what reaches the
 * caller: a range in another format with bounds, then a single day found through years and months.
 */
import { render } from '@testing-library/react-native';
import { useState } from 'react';

import { pressShownButton } from '#tests/controls';

import { MonthCalendar } from './MonthCalendar';

it('chooses a range in the format of its caller, within the bounds', () => {
  const confirm = jest.fn();
  // The calendar doesn't store the range, so this parent has to hand each change back.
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
  pressShownButton('Previous month');
  // One day before `min`, so this press must not start a range.
  pressShownButton('9 February 2028');
  pressShownButton('20 February 2028');
  pressShownButton('Next');
  expect(confirm).not.toHaveBeenCalled();

  // Earlier than the 20th, so it becomes the new start instead of an end.
  pressShownButton('15 February 2028');
  pressShownButton('Next month');
  pressShownButton('2 March 2028');
  pressShownButton('6 March 2028');
  pressShownButton('Next');
  expect(confirm).toHaveBeenCalledWith({ start: '15/02/2028', end: '02/03/2028' });
});

it('comes to a birthday by its year and month', () => {
  const choose = jest.fn();
  render(<MonthCalendar screen="years" value="1996-02-10" max="2026-05-12" onChange={choose} />);
  // The month is kept, so this leads to 1992-02-10 and its year of months.
  pressShownButton('1992');
  pressShownButton('February 1992');
  pressShownButton('29 February 1992');
  expect(choose).toHaveBeenCalledWith('1992-02-29');
});
