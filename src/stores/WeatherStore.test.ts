/*
 * Runs the root store's weather store against a sandbox whose next answer for a path can be set
 * beforehand. Days are given as offsets from today, so the cases hold on whatever date they run.
 * Store and sandbox are shared by the cases and therefore reset before each one.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { DAY_MS, todayAsTripDay } from '#/foundation/utils/tripDays';
import { shownToasts } from '#tests/device/toast';
import { sandbox } from '#tests/sandboxFetch';

import { rootStore } from './rootStore';

const { weatherStore: store } = rootStore;
const today = todayAsTripDay().getTime();
const onDay = (offset: number) => ({
  day: new Date(today + offset * DAY_MS),
  city: 'Rome',
  lat: 41.9,
  long: 12.5,
});

beforeAll(() => updateStoreService(rootStore));

beforeEach(() => {
  sandbox.reset();
  store.reset();
});

// 21.5 degrees are 70.7 Fahrenheit, shown as 71. The negative rows pin that halves round upwards
// (-2.5 to -2, 27.5 to 28) and that zero carries no minus sign.
it.each([
  [21.5, '22˚', '71˚'],
  [-2.5, '-2˚', '28˚'],
  [-0.4, '0˚', '31˚'],
])('rounds %s degrees to %s and %s', async (temperature, tempC, tempF) => {
  const currently = {
    time: today / 1000,
    temperature,
    apparentTemperature: temperature,
    summary: 'sunny',
    icon: '',
  };
  sandbox.nextAnswer('forecast/:key/:place', { status: '', currently, hourly: { data: [] } });
  await store.getWeatherDetails([onDay(0)]);

  expect(store.weather).toMatchObject([{ tempC, tempF, isToday: true, isSelected: true }]);
  expect(store.weather[0]?.widgetDetails.description).toBe(`Feels like ${tempC}, sunny`);
});

it('asks for no day that has passed', async () => {
  await store.getWeatherDetails([onDay(-1), onDay(0), onDay(1)]);
  // The index is the position in the list asked for, so today keeps 1 although yesterday was left
  // out.
  expect(store.weather.map(({ weatherIndex, isToday }) => [weatherIndex, isToday])).toEqual([
    [1, true],
    [2, false],
  ]);
  expect(sandbox.requests).toHaveLength(2);

  store.selectWeather(2);
  expect(store.weather.map(({ isSelected }) => isSelected)).toEqual([false, true]);
  await store.getWeatherDetails([onDay(-1)]);
  expect(store).toMatchObject({ weather: [], isLoading: false });
});

it('keeps the weather it has when one day cannot be had', async () => {
  await store.getWeatherDetails([onDay(0)]);
  const { weather } = store;
  sandbox.nextAnswer('forecast/:key/:place', 'fail');
  // A reply without `hourly` counts as a failure too, so two of the three days fail.
  sandbox.nextAnswer('forecast/:key/:place', { status: '', currently: {} });
  await store.getWeatherDetails([onDay(0), onDay(1), onDay(2)]);
  // Loading ends with the first failure while other days are still under way; this wait lets the
  // second toast appear.
  await new Promise(setImmediate);

  expect(store).toMatchObject({ weather, isLoading: false });
  expect(shownToasts).toEqual(Array(2).fill('Unable to retrieve latest weather information...'));
});
