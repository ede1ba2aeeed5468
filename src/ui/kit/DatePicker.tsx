import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { useState } from 'react';

import { useWindowSize } from '#/platform/display/window';
import { useStateFromProp } from '#/ui/common/utils/useStateFromProp';
import { formatDay, parseDay, type DayRange } from '#/ui/primitives/calendar/calendarDays';
import type { CalendarLook } from '#/ui/primitives/calendar/CalendarLook';
import { MonthCalendar, type MonthCalendarProps } from '#/ui/primitives/calendar/MonthCalendar';
import { useVariantProps, type VariantName } from '#/ui/primitives/useVariantProps';
import { datePicker } from '#/ui/theme/datePicker';

import { BottomSheet, type BottomSheetProps } from './BottomSheet';
import { Input, type InputProps } from './Input';

dayjs.extend(advancedFormat);

export interface DatePickerProps extends Pick<
  MonthCalendarProps,
  | 'screen'
  | 'min'
  | 'max'
  | 'opensAt'
  | 'isRange'
  | 'showOnlyAcceptableMonths'
  | 'disablePreviousRangeDates'
  | 'rangePickerCta'
> {
  variant?: VariantName<typeof datePicker>;
  /** The date at first. To show another one later, draw the picker anew, with the date in its `key`. */
  value?: string;
  onChange?: (date: string) => void;
  /** The format of all dates in the props and handlers */
  format?: string;
  /** The format of the date in the field */
  displayFormat?: string;
  rangeValues?: DayRange;
  onRangeDateChange?: (range: DayRange) => void;
  /** The button named by `rangePickerCta` was pressed. */
  onPress?: (range: DayRange) => void;
  open?: boolean;
  /** The calendar was closed by its button. */
  onClose?: () => void;
  /** A field that opens the calendar in a sheet. Otherwise the calendar lies in the screen. */
  container?: boolean;
  /** The props of the field */
  inputProps?: InputProps;
  /** The look of the calendar and the props of its sheet */
  mobileProps?: CalendarLook & { bottomSheetProps?: Partial<BottomSheetProps> };
}

/** Lets a date be chosen, or the first and last day of a range. */
export function DatePicker({
  variant,
  value,
  onChange,
  format = 'YYYY-MM-DD',
  displayFormat = 'MMM Do, YYYY',
  isRange = false,
  rangeValues,
  onRangeDateChange,
  onPress,
  open = false,
  onClose,
  container = true,
  inputProps,
  mobileProps: { bottomSheetProps, ...calendarLook } = {},
  ...calendarProps
}: DatePickerProps) {
  const look = useVariantProps(datePicker, variant);
  const { height } = useWindowSize();
  const [isOpen, setIsOpen] = useStateFromProp(open);
  const [range, setRange] = useStateFromProp(rangeValues ?? {});
  const [date, setDate] = useState(() => formatDay(parseDay(value, format), format));

  function choose(chosen: string) {
    setIsOpen(false);
    if (chosen === date) return;
    setDate(chosen);
    onChange?.(chosen);
  }

  const calendar = (
    <MonthCalendar
      {...look.mobileProps}
      {...calendarLook}
      {...calendarProps}
      format={format}
      value={date}
      onChange={choose}
      isRange={isRange}
      rangeValues={range}
      onRangeChange={(chosen) => {
        setRange(chosen);
        onRangeDateChange?.(chosen);
      }}
      onPress={(chosen) => {
        setIsOpen(false);
        onPress?.(chosen);
      }}
      onClose={
        container
          ? () => {
              setIsOpen(false);
              onClose?.();
            }
          : undefined
      }
    />
  );
  if (!container) return calendar;

  const display = (chosen?: string) => formatDay(parseDay(chosen, format), displayFormat);
  const rangeText = range.start || range.end ? `${display(range.start)} - ${display(range.end)}` : '';
  return (
    <>
      <Input
        icon="Calendar"
        iconPosition="right"
        {...inputProps}
        value={isRange ? rangeText : display(date)}
        shiftPlaceholderOnFocus={false}
        onPress={() => setIsOpen(true)}
      />
      <BottomSheet
        aria-label={inputProps?.placeholder || 'Dates'}
        closeOnClickAway={false}
        closeOnDragDown={false}
        height={height - 30}
        {...bottomSheetProps}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
      >
        {calendar}
      </BottomSheet>
    </>
  );
}
