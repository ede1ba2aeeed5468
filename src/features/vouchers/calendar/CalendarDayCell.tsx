/*
 * Draws one day of the calendar and opens the booked itinerary when it is pressed. An index of 0
 * or more makes it a day of the trip, with a piece of the city's band, dots for its activities and
 * a transfer badge; any other day is a plain number. What a trip day shows is looked up in the
 * itineraries store by that index, while the city is found by the date.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { SCREEN_BOOKED_ITINERARY } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { formatTripDay } from '#/foundation/utils/tripDays';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_firstColor, CONSTANT_shade2 } from '#/ui/tokens/colors';

import { ActivityDots } from './ActivityDots';
import { TransferModeBadge } from './TransferModeBadge';

interface CalendarDayCellProps {
  /** The start of the day in UTC, in milliseconds. */
  date: number;
  /** The day's position in the trip; -1 for a day outside it. */
  dayIndex: number;
}

/** A day of the calendar. The days of a stay in a city form a coloured band. */
export const CalendarDayCell = observer(function CalendarDayCell({ date, dayIndex }: CalendarDayCellProps) {
  const isOfTrip = dayIndex >= 0;
  const newCity = isOfTrip ? findNewCity(date, dayIndex) : '';
  // A day outside the trip is recorded as another kind of click, and passes the number 0 in place
  // of the timestamp, which travels as a string.
  const open = () => {
    const { event, click } = analyticsEvents.Bookings;
    recordEvent(event, { click: isOfTrip ? click.calendarEventDate : click.calendarNoEventDate });
    navigateTo(SCREEN_BOOKED_ITINERARY, { selectedDate: isOfTrip ? String(date) : 0 });
  };
  return (
    <Touchable aria-label={newCity + formatTripDay(date, 'DD MMMM')} flex={1} height={56} onPress={open}>
      {isOfTrip ? (
        <TripDay date={date} dayIndex={dayIndex} newCity={newCity} />
      ) : (
        <DayNumber date={date} color={CONSTANT_shade2} />
      )}
    </Touchable>
  );
});

/** Such as "PAR ", when the stay in Paris begins on that day. */
function findNewCity(date: number, dayIndex: number): string {
  const { cities, getDateSelectionMatrixSingle } = rootStore.itineraries;
  // A truthy first entry means that the stay goes on from the day before. A day without entries
  // counts as a first day.
  const [afterFirst] = getDateSelectionMatrixSingle(dayIndex) ?? [];
  // Both bounds belong to the stay. Where two stays share a day, the one that comes first in the
  // list is taken.
  const city = cities.find(({ startDay, endDay }) => date >= startDay.getTime() && date <= endDay.getTime());
  // The space at the end parts the city from the date in the label of the cell. An empty string
  // stands for no new city.
  return afterFirst || !city ? '' : `${city.city.slice(0, 3).toUpperCase()} `;
}

const TripDay = observer(function TripDay({
  date,
  dayIndex,
  newCity,
}: CalendarDayCellProps & { newCity: string }) {
  // These methods are called apart from the store, so they have to work without it as their
  // "this".
  const { getDateSelectionMatrixSingle, numOfActivitiesByDay, getTransferTypeByDay } = rootStore.itineraries;
  // The middle entry is not needed. A day with neither of the other two gets both round ends, so a
  // stay of one day stands alone as a pill.
  const [afterFirst, , beforeLast] = getDateSelectionMatrixSingle(dayIndex) ?? [];
  // Later siblings are painted over earlier ones, so the band has to come before the number, the
  // dots and the badge.
  return (
    <>
      {newCity ? (
        <Text style={styles.city} numberOfLines={1}>
          {newCity}
        </Text>
      ) : null}
      <Box style={[styles.band, !afterFirst && styles.start, !beforeLast && styles.end]} />
      <DayNumber date={date} color="neutral001" />
      <ActivityDots count={numOfActivitiesByDay(dayIndex)} />
      <TransferModeBadge transferType={getTransferTypeByDay(dayIndex)} />
    </>
  );
});

function DayNumber({ date, color }: { date: number; color: Color }) {
  return (
    <Text style={styles.number} color={color}>
      {formatTripDay(date, 'DD')}
    </Text>
  );
}

/**
 * In a cell 56 high the band reaches from 18 to 52. The dots, 4 high and 8 above the bottom, lie
 * from 44 to 48 and so on the band.
 */
const BAND_TOP = 18;
const BAND_HEIGHT = 34;

/**
 * The start and end styles follow the band in the style array, so their 4 replaces its 0. Where
 * one stay ends and the next begins in the cell beside it, this leaves a gap of 8. Half the band's
 * height as radius makes each end a half circle.
 */
const styles = StyleSheet.create({
  city: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    fontSize: 11,
    lineHeight: 16,
    fontWeight: '600',
    textAlign: 'center',
    color: CONSTANT_firstColor,
  },
  band: {
    position: 'absolute',
    top: BAND_TOP,
    left: 0,
    right: 0,
    height: BAND_HEIGHT,
    backgroundColor: CONSTANT_firstColor,
  },
  start: { left: 4, borderTopLeftRadius: BAND_HEIGHT / 2, borderBottomLeftRadius: BAND_HEIGHT / 2 },
  end: { right: 4, borderTopRightRadius: BAND_HEIGHT / 2, borderBottomRightRadius: BAND_HEIGHT / 2 },
  number: {
    position: 'absolute',
    top: BAND_TOP,
    left: 0,
    right: 0,
    fontSize: 15,
    lineHeight: BAND_HEIGHT - 4,
    textAlign: 'center',
  },
});
