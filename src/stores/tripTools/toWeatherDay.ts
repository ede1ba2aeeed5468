/*
 * Turns one day's forecast into what the weather cards show. Texts are formatted here, with the
 * trip's own day as the date, while `isToday` comes from the forecast's time. An hour whose time
 * or temperature is undefined makes their sum NaN and is left out; without hourly data the list
 * depends on `readRecords`.
 */
import dayjs from 'dayjs';

import { readRecords } from '#/foundation/utils/readRecords';
import { DAY_MS, formatTripDay, todayAsTripDay } from '#/foundation/utils/tripDays';
import type { Forecast } from '#/stores/records/Forecast';

/** A day of the trip and where the travellers are. */
export interface DayInCity {
  readonly day: Date;
  readonly city: string;
  readonly lat: number;
  readonly long: number;
}

export interface WeatherDay {
  /** "Mon 5" */
  readonly day: string;
  /** The day's place among those that were asked for. */
  readonly weatherIndex: number;
  readonly city: string;
  readonly tempC: string;
  readonly tempF: string;
  readonly icon: string;
  readonly isToday: boolean;
  readonly isSelected: boolean;
  /** As the large card shows it. */
  readonly widgetDetails: {
    readonly location: string;
    readonly date: string;
    readonly temperature: string;
    readonly description: string;
    readonly weatherIcon: string;
  };
  readonly hourly: readonly { readonly time: string; readonly temperature: number }[];
}

/** A ring above, which sits closer to the number than the degree sign. */
const toDegrees = (temperature: number) => `${Math.round(temperature)}\u02da`;

export function toWeatherDay(
  { day, city }: DayInCity,
  weatherIndex: number,
  { currently, hourly }: Forecast,
): WeatherDay {
  const { time, temperature, apparentTemperature, summary, icon } = currently;
  // Also refuses NaN and a number sent as text, before rounding could put "NaN" on a card.
  if (!Number.isFinite(temperature)) throw new Error('The forecast holds no temperature');
  // Fahrenheit is worked out from the unrounded value: 21.5 gives 22 and 70.7, shown as 71, where
  // starting from 22 would give 72.
  const tempC = toDegrees(temperature);
  // Seconds become milliseconds and are cut down to midnight UTC: with a `DAY_MS` of 86,400,000,
  // 1709640000 (noon) becomes 1709596800000.
  const isToday = Math.floor((time * 1000) / DAY_MS) * DAY_MS === todayAsTripDay().getTime();
  return {
    day: formatTripDay(day, 'ddd D'),
    weatherIndex,
    city,
    tempC,
    tempF: toDegrees((9 * temperature) / 5 + 32),
    icon,
    isToday,
    isSelected: isToday,
    widgetDetails: {
      location: city,
      date: formatTripDay(day, 'MMM D'),
      temperature: tempC,
      description: `Feels like ${toDegrees(apparentTemperature)}, ${summary}`,
      weatherIcon: icon,
    },
    hourly: readRecords(hourly?.data)
      .filter((hour) => Number.isFinite(hour.time + hour.temperature))
      .map((hour) => ({
        time: dayjs.unix(hour.time).format('h A'),
        temperature: Math.round(hour.temperature),
      })),
  };
}
