/*
 * Shows a calendar in one of three views, days, months or years, and lets a day or a range be
 * chosen. Texts from the caller are parsed into days that start with the year, compared in that
 * form, and formatted again on the way out. Only the view and the shown month are state here; the
 * choice belongs to the caller, who must pass each change back. The heading leads to a wider view,
 * and picking a year or month leads back towards the days.
 */
import dayjs from 'dayjs';
import { useState } from 'react';

import { Button } from '#/ui/primitives/Button';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Column } from '#/ui/primitives/Column';

import { addMonths, extendRange, formatDay, parseDay, type Day, type DayRange } from './calendarDays';
import { CalendarHeading } from './CalendarHeading';
import type { CalendarLook } from './CalendarLook';
import { DayGrid } from './DayGrid';
import { MonthGrid } from './MonthGrid';
import { RangeDisplay } from './RangeDisplay';
import { YearList } from './YearList';

/**
 * How far the list of years reaches on a side without a bound.
 */
const YEARS_AROUND_TODAY = 100;

export interface MonthCalendarProps extends CalendarLook {
  /** The chosen day. This and all other days are texts in `format`. */
  value?: string;
  onChange?: (day: string) => void;
  /** A first and a last day are chosen instead of one. */
  isRange?: boolean;
  rangeValues?: DayRange;
  onRangeChange?: (range: DayRange) => void;
  format?: string;
  min?: string;
  max?: string;
  /** A day of the month that shows first while none is chosen. Today unless given. */
  opensAt?: string;
  /** Where choosing begins: for a birthday, with the year. */
  screen?: 'days' | 'months' | 'years';
  /** Leaves out months without a day to choose. */
  showOnlyAcceptableMonths?: boolean;
  /** Once a range has its first day, earlier days can't be pressed. */
  disablePreviousRangeDates?: boolean;
  /** The text of the button that confirms a range */
  rangePickerCta?: string | false;
  /**
   * Gets `rangeValues` just as the caller passed them, so in `format`.
   */
  onPress?: (range: DayRange) => void;
  /** With it the calendar has a button that closes it. */
  onClose?: () => void;
}

export function MonthCalendar({
  value,
  onChange,
  isRange = false,
  rangeValues = {},
  onRangeChange,
  format = 'YYYY-MM-DD',
  min,
  max,
  opensAt,
  screen = 'days',
  showOnlyAcceptableMonths = false,
  disablePreviousRangeDates = false,
  rangePickerCta,
  onPress,
  onClose,
  ...look
}: MonthCalendarProps) {
  // The code below counts on a missing bound being an empty text. That sorts before every day, so
  // `day >= first` holds without a check, while `last` needs one.
  const first = parseDay(min, format);
  const last = parseDay(max, format);
  // A single day is treated as a range with only a start, so the grid needs no second case.
  const chosen: DayRange = isRange
    ? { start: parseDay(rangeValues.start, format), end: parseDay(rangeValues.end, format) }
    : { start: parseDay(value, format) };

  const [view, setView] = useState(screen);
  // Worked out once, on the first render: a later change of `value` doesn't move the calendar. A
  // chosen day is shown even if it lies outside the bounds; other days are moved inside them.
  const [month, setMonth] = useState<Day>(
    () => chosen.start || nearestTo(parseDay(opensAt, format) || dayjs().format('YYYY-MM-DD')),
  );
  const year = month.slice(0, 4);

  // Moves a day into the bounds. With 2028-02-10 as the first, 2026-05-12 becomes 2028-02-10.
  function nearestTo(day: Day): Day {
    if (first && day < first) return first;
    return last && day > last ? last : day;
  }

  // Compares only year and month, so a month that a bound cuts through stays open: with 2028-02-10
  // as the first day, February 2028 is enabled.
  const isMonthEnabled = (day: Day) =>
    day.slice(0, 7) >= first.slice(0, 7) && (!last || day.slice(0, 7) <= last.slice(0, 7));

  function isDayEnabled(day: Day) {
    // Holds only until the range has its end. The first day itself can still be pressed.
    if (disablePreviousRangeDates && chosen.start && !chosen.end && day < chosen.start) return false;
    return day >= first && (!last || day <= last);
  }

  function choose(day: Day) {
    if (!isRange) return onChange?.(formatDay(day, format));
    const { start, end } = extendRange(chosen, day);
    onRangeChange?.({ start: formatDay(start, format), end: formatDay(end, format) });
  }

  const step = view === 'days' ? 1 : 12;
  // Gives undefined where the bounds leave no other month, which disables the arrow. With
  // 2028-03-05 as the last day, February 15 leads to March 5, not 15; from there April 5 is pulled
  // back to March, so "next" is off.
  const go = (months: number) => {
    const target = nearestTo(addMonths(month, months));
    return target.slice(0, 7) === month.slice(0, 7) ? undefined : () => setMonth(target);
  };

  return (
    <Column gap={12} padding={16} backgroundColor="surface">
      {onClose && <CloseButton alignSelf="flex-end" onPress={onClose} />}
      {view !== 'years' && (
        <CalendarHeading
          text={view === 'days' ? formatDay(month, 'MMMM YYYY') : year}
          step={view === 'days' ? 'month' : 'year'}
          onPress={() => setView(view === 'days' ? 'months' : 'years')}
          onPrevious={go(-step)}
          onNext={go(step)}
          look={look}
        />
      )}
      {view === 'days' && (
        <DayGrid month={month} chosen={chosen} isEnabled={isDayEnabled} onPress={choose} look={look} />
      )}
      {view === 'months' && (
        <MonthGrid
          year={year}
          isEnabled={isMonthEnabled}
          showsOnlyEnabled={showOnlyAcceptableMonths}
          onPress={(picked) => {
            setMonth(picked);
            setView('days');
          }}
          look={look}
        />
      )}
      {view === 'years' && (
        <YearList
          first={Number(first.slice(0, 4)) || dayjs().year() - YEARS_AROUND_TODAY}
          last={Number(last.slice(0, 4)) || dayjs().year() + YEARS_AROUND_TODAY}
          shown={Number(year)}
          fillsSheet={onClose !== undefined}
          onPress={(picked) => {
            // Swaps the year and keeps the rest: 1996-02-10 becomes 1992-02-10. The result may
            // fall outside the bounds in the first or last year, hence `nearestTo`.
            setMonth(nearestTo(`${picked}${month.slice(4)}`));
            setView('months');
          }}
          look={look}
        />
      )}
      {isRange && <RangeDisplay {...chosen} look={look} />}
      {isRange && rangePickerCta ? (
        <Button
          alignSelf="stretch"
          height={48}
          text={rangePickerCta}
          disabled={!chosen.start || !chosen.end}
          {...look.buttonProps}
          {...look.ctaProps}
          onPress={() => onPress?.(rangeValues)}
        />
      ) : null}
    </Column>
  );
}
