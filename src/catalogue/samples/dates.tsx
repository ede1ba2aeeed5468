/*
 * Holds the sample screens for the date picker and the two input boxes, as maps from a caption to
 * a function that renders one variant. The picker needs an open flag and a chosen value from its
 * parent, so its samples go through a small stateful wrapper, while the input boxes are rendered
 * with fixed props. Dates relative to today are worked out during rendering, not at import.
 */
import dayjs from 'dayjs';
import { useState } from 'react';

import type { Samples } from '#/catalogue/stories';
import { CalendarDatePicker, type CalendarDatePickerProps } from '#/ui/common/dates/CalendarDatePicker';
import { ClickableInputBox } from '#/ui/common/dates/ClickableInputBox';
import { DateInputBox } from '#/ui/common/dates/DateInputBox';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

/**
 * Today plus count days, as year-month-day: on 5 March 2026, 5 gives 2026-03-10. It takes a single
 * parameter, so it can go straight into map, whose index argument is dropped.
 */
const inDays = (count: number) => dayjs().add(count, 'day').format('YYYY-MM-DD');

/**
 * Props are spread last, so a sample can replace even value or onChange; with another onChange,
 * the button text would stop following the choice.
 */
function OpenedByButton(props: Partial<CalendarDatePickerProps>) {
  const [isOpen, setIsOpen] = useState(false);
  // Day 5 is also in the availableDates of the four-night sample, so the starting date is on that
  // list.
  const [picked, setPicked] = useState({ date: inDays(5), endDate: '' });
  return (
    <Column gap={8} padding={16}>
      <Button text={`${picked.date} ${picked.endDate}`} onPress={() => setIsOpen(true)} />
      <CalendarDatePicker
        open={isOpen}
        value={picked.date}
        endDate={picked.endDate}
        onChange={(chosen) => {
          // This handler does not look at closeOnDateSelect: whenever the picker calls it, the
          // dates are stored and the picker closes.
          setPicked(chosen);
          setIsOpen(false);
        }}
        onClose={() => setIsOpen(false)}
        {...props}
      />
    </Column>
  );
}

export const calendarDatePickerSamples: Samples = {
  'One day': () => <OpenedByButton />,
  'A stay of four nights, on some days only': () => (
    <OpenedByButton
      selectDateCount={4}
      closeOnDateSelect={false}
      availableDates={[1, 4, 5, 6, 12, 13, 30, 31].map(inDays)}
      errorElement={
        <Text marginBottom={12} color="danger">
          Unable to fetch the information. Please try again.
        </Text>
      }
    />
  ),
  'A range': () => <OpenedByButton rangeSelect closeOnDateSelect={false} />,
};

export const dateInputBoxSamples: Samples = {
  States: () => (
    <Column gap={12} padding={16}>
      <DateInputBox maxDate={dayjs()} />
      <DateInputBox labelVisible date="05/Jan/1996" />
      <DateInputBox date="05/Jan/1996" disabled />
      <DateInputBox
        label="Stay"
        labelVisible
        customCalendar
        rangeSelect
        closeOnDateSelect={false}
        minDate={dayjs()}
      />
    </Column>
  ),
};

export const clickableInputBoxSamples: Samples = {
  States: () => (
    <Column gap={12} padding={16}>
      <ClickableInputBox label="Phone" />
      <ClickableInputBox label="Phone" value="+91 9000000001" labelVisible />
      <ClickableInputBox label="Phone" value="+91 9000000001" disabled />
      <ClickableInputBox label="City of departure" error />
    </Column>
  ),
};
