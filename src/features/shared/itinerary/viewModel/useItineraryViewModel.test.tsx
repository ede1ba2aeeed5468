import { act, render } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';

import { logError } from '#/foundation/logging/logError';
import { savedItinerary } from '#tests/openItinerary';

import { ItineraryViewModel } from './ItineraryViewModel';
import { useItineraryViewModel } from './useItineraryViewModel';

jest.mock('#/foundation/logging/logError');

beforeEach(() => jest.mocked(logError).mockClear());

it('offers nothing to read until it has a record, and renders its screen with every new one', () => {
  const renders: ReturnType<typeof useItineraryViewModel>[] = [];
  const titles: (string | undefined)[] = [];
  const Reader = observer(function Reader() {
    const model = useItineraryViewModel();
    renders.push(model);
    titles.push(model.isItineraryLoaded ? model.getCityByDayNum(1)?.cityName : undefined);
    return null;
  });
  render(<Reader />);
  expect(Object.keys(renders[0]!)).toEqual(['updateItinerary']);

  const { updateItinerary } = renders[0]!;
  act(() => updateItinerary(savedItinerary()));
  act(() => updateItinerary({}));

  expect(titles).toEqual([undefined, 'Paris', undefined]);
  expect(renders.at(-1)).toMatchObject({ isItineraryLoaded: false, days: [], itineraryMeta: undefined });
  expect(logError).not.toHaveBeenCalled();
});

it('orders the days, and finds their cities and activities', () => {
  const record = savedItinerary();
  const iterDayByKey = Object.fromEntries(Object.entries(record.iterDayByKey).reverse());
  const model = new ItineraryViewModel({ ...record, iterDayByKey });

  expect(model.sortedDays.map(({ dayNum }) => dayNum)).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
  expect(model.days.map(Number)).toEqual(model.sortedDays.map(({ dayTs }) => dayTs));
  expect(model.slots[1]?.[0]?.activitySlotDetail).toMatchObject({
    ...model.getActivityById(10001),
    planningToolId: 10001,
    activityCostingIdentifier: 'activity_2_10001',
  });
  expect(model.getCityByDayNum(8)).toMatchObject({ cityId: 12, endDay: model.days[7] });
  expect([model.getCityByDayNum(9), model.getCityById(), model.getActivityById(1)]).toEqual([
    undefined,
    {},
    {},
  ]);
  expect(logError).not.toHaveBeenCalled();
});

it('reports a record without cities once, and has none', () => {
  const model = new ItineraryViewModel({ ...savedItinerary(), cityById: undefined });
  expect(model.cities).toEqual([]);
  expect(logError).toHaveBeenCalledTimes(1);
});
