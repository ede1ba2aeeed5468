/*
 * Holds the values of the trip form and returns them with their updaters. Starting values come
 * from the last costing and are read once, at the first render. The departure city differs: a
 * costing has just its airport code, so the city is looked up in a loaded list until the traveller
 * chooses one.
 */
import dayjs from 'dayjs';
import { useState } from 'react';

import { useLoad } from '#/foundation/api/useLoad';
import type { IndianCity } from '#/stores/records/CityChoice';
import type { RequestedCostingConfig } from '#/stores/records/Costing';
import { parseDay, type Day } from '#/ui/primitives/calendar/calendarDays';
import { CONSTANT_costingDateFormat, CONSTANT_voucherDateFormat } from '#/ui/tokens/dateFormats';

import { fetchIndianCities } from './requests';
import { readRooms } from './rooms/guestRooms';
import { travellingAsOptions, type TripTypeOption } from './travellingAsOptions';
import type { Nationality } from './TripDetails';

export const getTomorrow = (): Day => dayjs().add(1, 'day').format(CONSTANT_voucherDateFormat);

/** The form's fields, filled in from the last costing where there was one. */
export function useTripDetailsForm(costingConfig: RequestedCostingConfig | undefined) {
  const { departureAirport, departureDate, tripType, hotelGuestRoomConfigurations } = costingConfig ?? {};
  // Without an airport code there is nothing to look up, so the cities aren't loaded.
  const cities = useLoad(fetchIndianCities, [], { enabled: Boolean(departureAirport) });

  const [chosenCity, updateDepartingFrom] = useState<IndianCity>();
  const [nationality, updateNationality] = useState<Nationality>();
  const [roomDetails, updateRoomDetails] = useState(() => readRooms(hotelGuestRoomConfigurations));
  const [travellingAs, setTravellingAs] = useState(() =>
    travellingAsOptions.find(({ value }) => value === tripType),
  );
  const [departingOn, updateDepartingOn] = useState(() => {
    const costedDay = parseDay(departureDate, CONSTANT_costingDateFormat);
    // Days are compared as text, which needs a format that runs from year to day. A costed day
    // that is today or past gives way to tomorrow, the calendar's earliest day.
    return costedDay > getTomorrow() ? costedDay : getTomorrow();
  });

  function updateTravellingAs(option: TripTypeOption) {
    setTravellingAs(option);
    // Choosing Couple replaces the rooms with one for two adults. Choosing Family afterwards keeps
    // that room as a start.
    if (option.fixedRooms) updateRoomDetails(option.fixedRooms);
  }

  const departingFrom =
    chosenCity ?? cities.data?.find(({ airportCode }) => airportCode === departureAirport);
  return [
    { departingFrom, departingOn, travellingAs, roomDetails, nationality },
    { updateDepartingFrom, updateDepartingOn, updateTravellingAs, updateRoomDetails, updateNationality },
  ] as const;
}
