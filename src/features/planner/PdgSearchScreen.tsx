/*
 * Loads the regions and lets the traveller pick one, from the top regions at first and from the
 * full list once something is typed. The pick goes into the shared store and the month step
 * follows, except for the Maldives, which leave the planner for the stay search.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { PdgNotice } from '#/features/shared/planner/PdgNotice';
import { PdgSearchList } from '#/features/shared/planner/PdgSearchList';
import { PdgStep } from '#/features/shared/planner/PdgStep';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useLoad } from '#/foundation/api/useLoad';
import { EVENT_PDG_REGION_SELECTED } from '#/foundation/constants/analyticsEvents';
import {
  SCREEN_PDG_MONTH,
  SCREEN_STAY_SEARCH,
  SCREEN_WISHLIST_COLLECTION,
} from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { matchesSearchText } from '#/foundation/utils/matchesSearchText';
import { readRecords } from '#/foundation/utils/readRecords';
import { rootStore } from '#/stores/rootStore';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { Button } from '#/ui/primitives/Button';

import type { PdgRegion } from './PdgRegion';
import { PlaceRow } from './PlaceRow';
import { fetchRegions } from './requests';
import { MALDIVES } from './specialRegions';

export function PdgSearchScreen({ navigation }: ScreenProps) {
  const { data, isLoading, hasFailed, reload } = useLoad(fetchRegions, []);
  const [search, setSearch] = useState('');

  // Inactive regions are left out of both lists. The text searched is the listed one, so PARIS
  // finds 'Paris, Europe'.
  const regions = readRecords(search ? data?.allRegions : data?.topRegions, 'region', 'regionCode').filter(
    (region) => region.active && matchesSearchText(search, region.search),
  );

  // The listed text and the region's name can differ: pressing 'Paris, Europe' stores the name
  // Europe, which the tab then shows.
  function choose({ regionCode, region }: PdgRegion) {
    Keyboard.dismiss();
    // Stored before the navigation, as the month step loads the details of the region it finds in
    // the store.
    rootStore.pdgStore.setSelectedValue({ region: regionCode });
    rootStore.pdgStore.setRegionName(region);
    // On this path the region stays in the store until PdgScreen mounts again and clears it.
    if (regionCode === MALDIVES.regionCode) navigateTo(SCREEN_STAY_SEARCH, { cityId: MALDIVES.cityId });
    else navigation.navigate(SCREEN_PDG_MONTH);
    recordEvent(EVENT_PDG_REGION_SELECTED.name, { region: regionCode });
  }

  // A row's key joins code and text, since several listed texts can stand for one region code.
  return (
    <PdgStep title="Where are you travelling?">
      <PdgSearchList
        placeholder="Search destination"
        search={search}
        onSearch={setSearch}
        items={regions}
        keyOf={(region) => `${region.regionCode} ${region.search}`}
        renderItem={(region) => (
          <PlaceRow name={region.search} pills={region.pills} onPress={() => choose(region)} />
        )}
        loading={isLoading}
        onRetry={hasFailed ? reload : undefined}
        empty={
          search ? (
            <PdgNotice
              title="Destination not available"
              lines={["We haven't unwrapped this destination yet!"]}
            >
              <Button
                text="Get Inspired"
                icon="ArrowRight"
                iconPosition="right"
                marginTop={12}
                onPress={() => navigation.navigate(SCREEN_WISHLIST_COLLECTION)}
              />
            </PdgNotice>
          ) : (
            <EmptyState text="No data" />
          )
        }
      />
    </PdgStep>
  );
}
