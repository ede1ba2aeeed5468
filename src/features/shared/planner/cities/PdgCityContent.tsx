/*
 * Runs the city step of the planner: a searchable list of cities not yet picked, a line of advice,
 * and a bar with the picked ones. The component owns the selection after the first render and
 * reports each change through `onSelect`. A press on a card goes to `pick`, a press on a chip to
 * `remove`, and both build the next selection from the `latest` ref and hand it to `change`. A
 * city moves between list and bar because both are derived from the same selection.
 */
import { useRef, useState } from 'react';

import type { PdgLoadState } from '#/features/shared/planner/PdgLoadState';
import { PdgNotice } from '#/features/shared/planner/PdgNotice';
import { PdgSearchList } from '#/features/shared/planner/PdgSearchList';
import { PdgStep } from '#/features/shared/planner/PdgStep';
import { matchesSearchText } from '#/foundation/utils/matchesSearchText';
import { readRecords } from '#/foundation/utils/readRecords';
import type { PdgCityOption } from '#/stores/records/TripPlanner';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

import type { CitySelection, CitySelectionChange } from './CitySelection';
import { getCityGuidance } from './getCityGuidance';
import { PdgCityCard } from './PdgCityCard';
import { PdgPickedBar } from './PdgPickedBar';

type Candidate = PdgCityOption & { readonly planningToolId?: number };

interface PdgCityContentProps extends PdgLoadState {
  cities?: readonly Candidate[];
  /**
   * Used only for the advice; running out of days doesn't stop a pick.
   */
  remainingMinDays?: number;
  remainingMaxDays?: number;
  /** The selection at the first render. Later changes of this prop are ignored. */
  selectedValue: CitySelection;
  onSelect: (change: CitySelectionChange) => void;
  createItinerary: () => void;
  /** Gives every city one night, and doesn't count the days that are left. */
  addOnePerCity?: boolean;
  /**
   * Without it the number of cities is unlimited, since no length equals undefined.
   */
  maxSelectionCount?: number;
  ctaLoading?: boolean;
}

/**
 * Falls back to `planningToolId` only when `id` is null or undefined, so an id of 0 is kept.
 */
const keyOf = ({ id, planningToolId }: Candidate) => id ?? planningToolId;

export function PdgCityContent({
  cities,
  remainingMinDays,
  remainingMaxDays,
  selectedValue,
  onSelect,
  createItinerary,
  addOnePerCity = false,
  maxSelectionCount,
  ctaLoading,
  ...loadState
}: PdgCityContentProps) {
  const [search, setSearch] = useState('');
  const [selection, setSelection] = useState(selectedValue);
  // Kept in a ref, because two presses can arrive before the next render.
  const latest = useRef(selection);

  const candidates = readRecords(cities);
  // Follows the order of picking, which `allCityKeys` holds, and skips a key that has no entry in
  // `cities`.
  const picked = selection.allCityKeys.flatMap((key) => selection.cities[key] ?? []);
  const guidance = addOnePerCity
    ? { text: 'Choose the best ones for this theme.', isWarning: false }
    : getCityGuidance(
        picked.map(({ name }) => name),
        remainingMinDays,
        remainingMaxDays,
      );

  // The one place where the selection changes. The ref must be set here along with the state, or a
  // second press before the next render would start from the old selection and drop the first
  // city.
  function change(next: CitySelectionChange) {
    latest.current = next;
    setSelection(next);
    onSelect(next);
  }

  function pick(city: Candidate) {
    const { cities: entries, allCityKeys } = latest.current;
    const id = keyOf(city);
    // The card stays on screen until the next render, so a quick double press gets here twice; the
    // second is ignored.
    if (allCityKeys.includes(id)) return;
    // With a limit of 3 and three cities picked, a fourth only tells the parent. It bypasses
    // `change`, so the selection and the search text stay as they are.
    if (allCityKeys.length === maxSelectionCount)
      return onSelect({ cities: entries, allCityKeys, add: true, maxSelect: true });

    const { name, idealNights, image, cityImages: images } = city;
    const entry = { id, name, idealNights: addOnePerCity ? 1 : idealNights, image, images };
    change({ cities: { ...entries, [id]: entry }, allCityKeys: [...allCityKeys, id], add: true });
    setSearch('');
  }

  function remove(id: number) {
    // Copied before the delete, because the old object is still the one held in state.
    const entries = { ...latest.current.cities };
    delete entries[id];
    change({ cities: entries, allCityKeys: latest.current.allCityKeys.filter((key) => key !== id) });
  }

  return (
    <PdgStep title="Choose cities">
      <PdgSearchList
        {...loadState}
        placeholder="Find a city"
        search={search}
        onSearch={setSearch}
        items={candidates.filter(
          (city) => !selection.allCityKeys.includes(keyOf(city)) && matchesSearchText(search, city.name),
        )}
        keyOf={keyOf}
        renderItem={(city) => (
          <PdgCityCard
            city={city}
            isAtLimit={picked.length === maxSelectionCount}
            onPress={() => pick(city)}
          />
        )}
        empty={<PdgNotice lines={[candidates.length > 0 ? 'Oops ! No more matching cities' : 'No data']} />}
      />
      {guidance && (
        <Box
          alignItems="center"
          paddingTop={12}
          paddingBottom={picked.length > 0 ? 0 : 16}
          borderTopWidth={1}
          borderColor="divider"
        >
          <Text
            aria-live="polite"
            variant="smallStrong"
            maxWidth="70%"
            textAlign="center"
            color={guidance.isWarning ? 'red015' : 'neutral018'}
          >
            {guidance.text}
          </Text>
        </Box>
      )}
      <PdgPickedBar picked={picked} onRemove={remove} onDone={createItinerary} loading={ctaLoading} />
    </PdgStep>
  );
}
