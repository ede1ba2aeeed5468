/*
 * Drives the calendar through its visible buttons, once for a single day and once for a range.
 * Each test draws it open with limits from February to April 2028, so the pressed days lie in
 * months it lists.
 */
import { render, screen } from '@testing-library/react-native';

import { pressShownButton } from '#tests/controls';

import { CalendarDatePicker, type CalendarDatePickerProps } from './CalendarDatePicker';

jest.useFakeTimers();
const selected = () =>
  screen.queryAllByRole('button', { selected: true }).map((day) => day.props.accessibilityLabel);

function draw(props: Partial<CalendarDatePickerProps>) {
  const handlers = { onChange: jest.fn(), onClose: jest.fn() };
  render(<CalendarDatePicker open minDate="2028-02-01" maxDate="2028-04-01" {...handlers} {...props} />);
  return handlers;
}

it('reports a single day at once and closes, back at the day it was given', () => {
  const { onChange, onClose } = draw({ value: '2028-02-05', format: 'DD/MM/YYYY' });
  pressShownButton('29 February 2028');
  expect(onChange).toHaveBeenCalledWith({ date: '29/02/2028', endDate: '' });
  expect(onClose).toHaveBeenCalledTimes(1);
  // The `value` prop never changed, so closing puts the pick back to it.
  expect(selected()).toEqual(['5 February 2028']);
});

it('collects a range until it is saved', () => {
  const { onChange, onClose } = draw({ rangeSelect: true, closeOnDateSelect: false });
  pressShownButton('12 March 2028');
  // A day before the first one starts the range anew, so "Save" has nothing complete to report
  // yet.
  pressShownButton('10 March 2028');
  pressShownButton('Save');
  expect(onChange).not.toHaveBeenCalled();

  pressShownButton('12 March 2028');
  pressShownButton('Save');
  expect(onChange).toHaveBeenCalledWith({ date: '2028-03-10', endDate: '2028-03-12' });
  expect(onClose).not.toHaveBeenCalled();

  // A press after a complete range begins another one.
  pressShownButton('20 March 2028');
  expect(selected()).toEqual(['20 March 2028']);
});
