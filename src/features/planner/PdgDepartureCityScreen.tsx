/*
 * Asks for the city of departure, stores it in the costing configuration and goes on to the
 * duration step. With an empty search box it offers the popular cities, and with any text it
 * searches the full list. Skipping takes the same path as a choice, with fixed values in place of
 * a city and airport. The lists stay in the planner store, so coming back does not load them
 * again.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { SkipDepartureCity } from '#/features/shared/costingWizard/SkipDepartureCity';
import { PdgNotice } from '#/features/shared/planner/PdgNotice';
import { PdgSearchList } from '#/features/shared/planner/PdgSearchList';
import { PdgStep } from '#/features/shared/planner/PdgStep';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useLoad } from '#/foundation/api/useLoad';
import { EVENT_PDG_DEPARTURE_CITY_SELECTED } from '#/foundation/constants/analyticsEvents';
import { SCREEN_PDG_DURATION } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { matchesSearchText } from '#/foundation/utils/matchesSearchText';
import { rootStore } from '#/stores/rootStore';

import { PlaceRow } from './PlaceRow';

export const PdgDepartureCityScreen = observer(function PdgDepartureCityScreen({ navigation }: ScreenProps) {
  const { pdgStore } = rootStore;
  const { departureCities, popularDepartureCities } = pdgStore;
  // Decides both whether to load on opening and whether to offer a retry. Once the store has
  // cities, neither happens.
  const isMissing = departureCities.length === 0;
  const { isLoading, reload } = useLoad(() => pdgStore.getDepartureCities(), [], { enabled: isMissing });
  const [search, setSearch] = useState('');

  // The airport is optional, and a city without one stores an empty text. That replaces the
  // airport of an earlier choice, which would otherwise stay beside the new city.
  function departFrom(departureCity: string, departureAirport = '') {
    // The search field may still have the focus, and its keyboard would stay up during the move to
    // the next step.
    Keyboard.dismiss();
    pdgStore.updateCostingConfig({ departureAirport, departureCity });
    navigation.navigate(SCREEN_PDG_DURATION);
  }

  return (
    <PdgStep title="Where are you travelling from?">
      <PdgSearchList
        placeholder="Search city"
        search={search}
        onSearch={setSearch}
        items={
          search
            ? departureCities.filter(({ label }) => matchesSearchText(search, label))
            : popularDepartureCities
        }
        keyOf={({ value, label }) => `${value} ${label}`}
        renderItem={({ label, airportCode }) => (
          <PlaceRow
            name={label}
            onPress={() => {
              // The event is recorded here and not in `departFrom`, so skipping does not report a
              // chosen city.
              departFrom(label, airportCode);
              recordEvent(EVENT_PDG_DEPARTURE_CITY_SELECTED.name, { departureCity: label });
            }}
          />
        )}
        loading={isLoading}
        onRetry={isMissing ? reload : undefined}
        empty={<PdgNotice lines={['Oops ! No more matching cities']} />}
      />
      <SkipDepartureCity onSkip={() => departFrom('Outside India', '$$$')} />
    </PdgStep>
  );
});
