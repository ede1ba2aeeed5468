import dayjs from 'dayjs';
import { useCallback, useEffect, useRef, type ReactElement } from 'react';
import { FlatList } from 'react-native';

import { Modal } from '#/platform/display/Modal';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { useStateFromProp } from '#/ui/common/utils/useStateFromProp';
import { Box } from '#/ui/primitives/Box';
import { extendRange, formatDay, type Day } from '#/ui/primitives/calendar/calendarDays';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';

import { countDays, listMonths, marksIn, toDay } from './calendarRules';
import { DAY_WIDTH } from './DateComponent';
import { MobileDays } from './MobileDays';
import { SelectedDates } from './SelectedDates';

const WEEKDAYS = ['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa'];

export interface CalendarDatePickerProps {
  open: boolean;
  value?: dayjs.ConfigType;
  endDate?: dayjs.ConfigType;
  minDate?: dayjs.ConfigType;
  /** The last month that is shown is the one of this day. */
  maxDate?: dayjs.ConfigType;
  /** The format of the dates that `onChange` receives */
  format?: string;
  /** Days as "2026-05-09". Unless `availableDates` is empty, nothing else can be picked. */
  disableDates?: readonly Day[];
  availableDates?: readonly Day[];
  /** A first and a last day are picked. Take `closeOnDateSelect` away with it, or nothing is ever reported. */
  rangeSelect?: boolean;
  /** The first press reports the day and closes the calendar. Otherwise a "Save" button reports. */
  closeOnDateSelect?: boolean;
  /** How many days are marked from the picked one on */
  selectDateCount?: number;
  activeBgcolor?: Color;
  bgColor?: Color;
  /** A look of its own for the "Save" button. It must not take presses itself. */
  buttonElement?: ReactElement;
  errorElement?: ReactElement;
  onChange?: (picked: { date: string; endDate: string }) => void;
  /** The calendar wants to be closed. What was picked in it is forgotten. */
  onClose?: () => void;
}

/** Months below each other on a screen of their own, to pick a day or a stretch of days from. */
export function CalendarDatePicker({
  open,
  value,
  endDate,
  minDate,
  maxDate,
  format = 'YYYY-MM-DD',
  disableDates,
  availableDates,
  rangeSelect = false,
  closeOnDateSelect = true,
  selectDateCount,
  activeBgcolor,
  bgColor,
  buttonElement,
  errorElement,
  onChange,
  onClose,
}: CalendarDatePickerProps) {
  const insets = useEdgeInsets();
  const given = { start: toDay(value), end: toDay(endDate) };
  const [picked, setPicked] = useStateFromProp(given);
  const first = toDay(minDate) || toDay(dayjs());
  const last = toDay(maxDate) || toDay(dayjs().add(9, 'month'));

  function close() {
    setPicked({ start: given.start, end: given.end || picked.end });
    onClose?.();
  }
  const report = ({ start, end } = picked) =>
    onChange?.({ date: formatDay(start, format), endDate: formatDay(end, format) });

  function pick(day: Day) {
    if (rangeSelect) {
      const { start = '', end = '' } = extendRange(picked, day);
      return setPicked({ start, end });
    }
    const pickedDay = { start: day, end: picked.end };
    setPicked(pickedDay);
    if (!closeOnDateSelect) return;
    report(pickedDay);
    close();
  }

  const latestPick = useRef(pick);
  useEffect(() => {
    latestPick.current = pick;
  });
  const pressDate = useCallback(({ date }: { date: Day }) => latestPick.current(date), []);

  const marks = {
    value: picked.start,
    endDate: picked.end,
    highlightDatesCount: rangeSelect ? countDays(picked.start, picked.end) : selectDateCount,
  };
  const canSave = picked.start !== '' && (!rangeSelect || picked.end !== '');
  return (
    <Modal aria-label="Dates" visible={open} animationType="slide" onRequestClose={close}>
      <Column
        flex={1}
        paddingTop={insets.top + 30}
        paddingBottom={insets.bottom}
        paddingHorizontal={16}
        backgroundColor="surface"
      >
        <CloseButton alignSelf="flex-start" iconProps={{ width: 24 }} onPress={close} />
        <Row paddingVertical={12}>
          {WEEKDAYS.map((name) => (
            <Text key={name} width={DAY_WIDTH} textAlign="center" color="textSecondary">
              {name}
            </Text>
          ))}
        </Row>
        <FlatList
          data={listMonths(first, last)}
          extraData={picked}
          keyExtractor={(month) => month}
          initialNumToRender={3}
          showsVerticalScrollIndicator={false}
          renderItem={({ item: month }) => (
            <MobileDays
              index={Number(month.slice(5, 7)) - 1}
              year={Number(month.slice(0, 4))}
              {...marksIn(month, marks)}
              minDate={first}
              availableDates={availableDates}
              disableDates={disableDates}
              activeBgcolor={activeBgcolor}
              bgColor={bgColor}
              onDatePress={pressDate}
            />
          )}
        />
        {rangeSelect && <SelectedDates {...picked} />}
        {!closeOnDateSelect && (
          <Touchable marginVertical={12} disabled={!canSave} onPress={() => report()}>
            {buttonElement ?? (
              <Box
                alignItems="center"
                justifyContent="center"
                height={48}
                borderRadius={8}
                backgroundColor={canSave ? '#01C684' : 'neutral003'}
              >
                <Text variant="semiBold" fontSize={15} color="textInverse">
                  Save
                </Text>
              </Box>
            )}
          </Touchable>
        )}
        {errorElement}
      </Column>
    </Modal>
  );
}
