/*
 * Loads the forecast for the selected trip and shows one day in detail above the tiles of all its
 * days. The cities of the itinerary become a list of days, which the weather store fetches and
 * keeps. Tapping a tile changes the selection in that store, and the observer renders again with
 * the new day on the card and chart. Far from departure a placeholder takes the place of both,
 * though the tiles remain.
 */
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useLoad } from '#/foundation/api/useLoad';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import type { WeatherDay } from '#/stores/tripTools/toWeatherDay';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { withParentScreenBack } from '#/ui/common/headers/withParentScreenBack';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

import { HourlyTemperatureChart } from './HourlyTemperatureChart';
import { listDaysInCities } from './listDaysInCities';
import { WeatherCard } from './WeatherCard';
import { WeatherPlaceholder } from './WeatherPlaceholder';
import { WeatherTiles } from './WeatherTiles';

/** How many days before the trip the hourly forecast is worth showing. */
const DETAIL_DAYS = 7;

/** The forecast for each day and city of the selected trip. */
export const WeatherScreen = withParentScreenBack(
  observer(function WeatherScreen({ navigation }: ScreenProps<'Weather'>) {
    const { weatherStore: store, itineraries } = rootStore;
    const { cities, firstDay, selectedItineraryId } = itineraries;
    // The itinerary id is the dependency, so choosing another trip loads its own forecast.
    const load = useLoad(() => store.getWeatherDetails(listDaysInCities(cities)), [selectedItineraryId]);

    // Before a tile is tapped no day may be flagged, and the first one stands in. With an empty
    // list this is undefined, which leaves Loaded without data.
    const selected = store.weather.find(({ isSelected }) => isSelected) ?? store.weather[0];
    // The difference is cut to whole days: 6 days and 23 hours count as 6 and show details,
    // exactly 7 days don't. A trip that has begun gives zero or less, so it shows them too.
    const showsDetails = dayjs(firstDay).diff(dayjs(), 'day') < DETAIL_DAYS;

    const select = ({ weatherIndex }: WeatherDay) => {
      recordEvent(analyticsEvents.weatherTileClick);
      store.selectWeather(weatherIndex);
    };

    return (
      <Screen header={renderStackHeader({ headerText: 'Weather', leftAction: () => navigation.goBack() })}>
        <Loaded
          load={{ ...load, data: selected, hasFailed: store.hasError }}
          empty={<EmptyState text="No days of this trip are left to forecast." />}
        >
          {(shown) => (
            <>
              {showsDetails ? (
                <>
                  <WeatherCard {...shown.widgetDetails} lastUpdated={store.lastUpdated} />
                  <HourlyTemperatureChart hourly={shown.hourly} />
                </>
              ) : (
                <WeatherPlaceholder />
              )}
              <RefreshScrollView refreshing={store.isLoading} onRefresh={() => void load.reload()}>
                <WeatherTiles days={store.weather} shown={shown} onSelect={select} />
              </RefreshScrollView>
            </>
          )}
        </Loaded>
      </Screen>
    );
  }),
);
