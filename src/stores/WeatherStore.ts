/*
 * Loads one forecast per day of the trip and keeps the results as a list in which one day can be
 * selected. `getWeatherDetails` hands the days to `loadDay` in parallel and stores the outcome
 * only when none of them failed. Selecting works on the stored list alone, without another
 * request.
 */
import dayjs from 'dayjs';

import { outsideCall } from '#/foundation/api/outsideCall';
import { CONSTANT_darkSkyDomain, CONSTANT_darkSkyKey } from '#/foundation/config/envConfig';
import { CONSTANT_weatherHourlyForecast } from '#/foundation/constants/endpoints';
import { CONSTANT_weatherText } from '#/foundation/constants/uiTexts';
import { toastShort } from '#/foundation/utils/toasts';
import { todayAsTripDay } from '#/foundation/utils/tripDays';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { Forecast } from './records/Forecast';
import { toWeatherDay } from './tripTools/toWeatherDay';
import type { DayInCity, WeatherDay } from './tripTools/toWeatherDay';

/** The weather on the selected trip, from today on. */
export class WeatherStore {
  weather: readonly WeatherDay[] = [];
  /** As shown: "Mar 05, 09:30 am". */
  lastUpdated = '';
  isLoading = false;
  hasError = false;

  constructor() {
    defineStore(this, {
      persisted: ['weather', 'lastUpdated'],
      ofTrip: ['weather', 'lastUpdated', 'hasError'],
    });
  }

  /** All days are shown together, or none when one can't be had. */
  async getWeatherDetails(days: readonly DayInCity[]) {
    await request(this, {
      // `Promise.all` keeps the order of `days` and rejects as soon as one day fails. The result
      // is wrapped to look like a back-end reply, which is what `request` is given elsewhere.
      send: async () => ({ status: 'SUCCESS', data: await Promise.all(days.map(loadDay)) }),
      onDone: (loaded = []) => {
        // Filtering comes after the indexes were handed out, so the first remaining day may have
        // index 1 or more.
        this.weather = loaded.filter((day) => day !== undefined);
        this.lastUpdated = dayjs().format('MMM DD, hh:mm a');
      },
    });
  }

  selectWeather(weatherIndex: number) {
    // Builds new day objects instead of changing the old ones. An index that no day has leaves
    // nothing selected.
    this.weather = this.weather.map((day) => ({ ...day, isSelected: day.weatherIndex === weatherIndex }));
  }

  reset() {
    resetStore(this, ['weather']);
  }
}

/** Nothing for a day that has passed. */
async function loadDay(place: DayInCity, index: number): Promise<WeatherDay | undefined> {
  // Dates compare by their milliseconds; today itself is not less than today and is loaded.
  if (place.day < todayAsTripDay()) return undefined;
  // The forecast path takes seconds, while `getTime` gives milliseconds.
  const seconds = place.day.getTime() / 1000;
  const path = CONSTANT_weatherHourlyForecast(CONSTANT_darkSkyKey, place.lat, place.long, seconds);
  try {
    const forecast = await outsideCall<Forecast>(`${CONSTANT_darkSkyDomain}${path}`);
    if (!forecast.hourly) throw new Error('The weather service knows nothing of this day');
    return toWeatherDay(place, index, forecast);
  } catch (error) {
    toastShort(CONSTANT_weatherText.unableToGetWeatherText);
    // Thrown again after the toast, so that `Promise.all` rejects and the weather already held
    // stays.
    throw error;
  }
}
