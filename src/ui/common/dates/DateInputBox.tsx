/*
 * Shows a date or a range in a read-only field and opens one of two calendars when it is pressed.
 * Dates come in as text in `dateFormat`, are held as calendar days, and are formatted separately
 * for the field and for the caller. Both calendars report to `select`, which closes them, updates
 * the field and calls `onDateSelect`.
 */
import dayjs from 'dayjs';
import { useState } from 'react';

import { useStateFromProp } from '#/ui/common/utils/useStateFromProp';
import { Input } from '#/ui/kit/Input';
import { formatDay, parseDay } from '#/ui/primitives/calendar/calendarDays';
import { MonthCalendar } from '#/ui/primitives/calendar/MonthCalendar';
import { ModalDialog } from '#/ui/primitives/ModalDialog';
import { datePicker } from '#/ui/theme/datePicker';
import { CONSTANT_costingDateFormat, CONSTANT_GCMDateFormat } from '#/ui/tokens/dateFormats';

import { CalendarDatePicker } from './CalendarDatePicker';
import { toDay } from './calendarRules';

interface DateInputBoxLook {
  label?: string;
  /** In `dateFormat` */
  date?: string;
  /**
   * In `dateFormat` too. The field shows it only when `rangeSelect` is set.
   */
  endDate?: string;
  minDate?: dayjs.ConfigType;
  maxDate?: dayjs.ConfigType;
  /** The format of `date` and of the dates that `onChange` receives */
  dateFormat?: string;
  /** The format of the date in the field */
  displayFormat?: string;
  /** Picks from a screen full of months instead of a dialog. */
  customCalendar?: boolean;
  /**
   * Matters only with `customCalendar`. Left out, it falls back to that calendar's default of
   * true, where a first press closes it; picking a range there needs false.
   */
  closeOnDateSelect?: boolean;
  /** The label stays above the date. */
  labelVisible?: boolean;
  disabled?: boolean;
}

/**
 * `rangeSelect` decides what `onDateSelect` receives. The component keeps both together in
 * `result`, because checking `result.rangeSelect` then tells TypeScript which callback it has.
 */
type DateInputBoxResult =
  | { rangeSelect?: false; onDateSelect?: (date: string) => void }
  | { rangeSelect: true; onDateSelect?: (range: { startDate: string; endDate: string }) => void };

export type DateInputBoxProps = DateInputBoxLook & DateInputBoxResult;

/** A field whose date is picked from a calendar. */
export function DateInputBox({
  label = 'Date of birth',
  date = '',
  endDate = '',
  minDate,
  maxDate,
  dateFormat = CONSTANT_costingDateFormat,
  displayFormat = CONSTANT_GCMDateFormat,
  customCalendar = false,
  closeOnDateSelect,
  labelVisible,
  disabled,
  ...result
}: DateInputBoxProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [selected, setSelected] = useStateFromProp({
    start: parseDay(date, dateFormat),
    end: parseDay(endDate, dateFormat),
  });

  // Expects days as YYYY-MM-DD, which is why `CalendarDatePicker` gets no `format` and reports in
  // its default. With `dateFormat` DD/MMM/YYYY, "1996-01-09" is stored as it is and reported as
  // "09/Jan/1996". The dialog picks one day, so it passes an empty end.
  function select(start: string, end: string) {
    setIsOpen(false);
    setSelected({ start, end });
    const startDate = formatDay(start, dateFormat);
    if (result.rangeSelect) result.onDateSelect?.({ startDate, endDate: formatDay(end, dateFormat) });
    else result.onDateSelect?.(startDate);
  }

  const display = (day: string) => formatDay(day, displayFormat);
  const { start, end } = selected;
  // Stays empty until both ends are known, which lets the placeholder show instead of half a
  // range.
  const rangeText = start && end ? `${display(start)} - ${display(end)}` : '';
  return (
    <>
      <Input
        width="100%"
        placeholder={label}
        animated={labelVisible}
        value={result.rangeSelect ? rangeText : display(start)}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
      />
      {customCalendar ? (
        <CalendarDatePicker
          open={isOpen}
          value={start}
          endDate={end}
          minDate={minDate}
          maxDate={dayjs().add(12, 'month')}
          rangeSelect={result.rangeSelect}
          closeOnDateSelect={closeOnDateSelect}
          onChange={(picked) => select(picked.date, picked.endDate)}
          onClose={() => setIsOpen(false)}
        />
      ) : (
        <ModalDialog visible={isOpen} onClose={() => setIsOpen(false)} aria-label={label}>
          <MonthCalendar
            {...datePicker.default.mobileProps}
            screen={start ? 'days' : 'years'}
            value={start}
            min={toDay(minDate)}
            max={toDay(maxDate)}
            onChange={(picked) => select(picked, '')}
          />
        </ModalDialog>
      )}
    </>
  );
}
