/*
 * Lets the traveller search a list of activities and pick several, with the picks gathered in a
 * bar that also leads on. The picked ids belong to the caller: each change goes out through
 * `onSelect` as a whole new array and comes back as `selectedValue`. Only the search text is kept
 * here. The loading state passes straight through to the list.
 */
import { useState } from 'react';

import { PdgPickedBar } from '#/features/shared/planner/cities/PdgPickedBar';
import type { PdgLoadState } from '#/features/shared/planner/PdgLoadState';
import { PdgNotice } from '#/features/shared/planner/PdgNotice';
import { PdgSearchList } from '#/features/shared/planner/PdgSearchList';
import { PdgStep } from '#/features/shared/planner/PdgStep';
import { PdgPictureCard } from '#/features/shared/planner/tiles/PdgPictureCard';
import { matchesSearchText } from '#/foundation/utils/matchesSearchText';
import type { PdgActivity } from '#/stores/records/TripPlanner';
import { Text } from '#/ui/primitives/Text';

interface PdgActivityContentProps extends PdgLoadState {
  activities: readonly PdgActivity[];
  /** The ids of the activities in the order in which they were chosen. */
  selectedValue: readonly number[];
  onSelect: (attractionIds: readonly number[]) => void;
  /**
   * Called by the done button of the bar. The picks are not passed along, since the caller has
   * them already.
   */
  createItinerary: () => void;
}

export function PdgActivityContent({
  activities,
  selectedValue: chosen,
  onSelect,
  createItinerary,
  ...loadState
}: PdgActivityContentProps) {
  const [search, setSearch] = useState('');

  // Starts from the ids to keep the order of choice. It looks names up in the full list, not the
  // filtered one, so a search does not blank them. An id that is not in the list, for instance
  // while the activities are loading, gets an empty name.
  const picked = chosen.map((id) => ({
    id,
    name: activities.find(({ attractionId }) => attractionId === id)?.name ?? '',
  }));
  const remove = (id: number) => onSelect(chosen.filter((other) => other !== id));

  function toggle(id: number) {
    // With [4, 9] chosen, toggling 9 gives [4] and toggling 2 gives [4, 9, 2].
    if (chosen.includes(id)) remove(id);
    else onSelect([...chosen, id]);
    // Brings back the full list after a pick, ready for the next one. Removing from the bar leaves
    // the search as it is.
    setSearch('');
  }

  return (
    <PdgStep title="Choose activities">
      <PdgSearchList
        {...loadState}
        placeholder="Find an activity"
        search={search}
        onSearch={setSearch}
        items={activities.filter(({ name }) => matchesSearchText(search, name))}
        keyOf={({ attractionId }) => attractionId}
        renderItem={({ attractionId, name, bgImage, desc }) => (
          <PdgPictureCard
            image={bgImage}
            selected={chosen.includes(attractionId)}
            onPress={() => toggle(attractionId)}
          >
            <Text variant="bodyStrong" numberOfLines={2} paddingRight={20} color="neutral020">
              {name}
            </Text>
            <Text variant="small" numberOfLines={2} color="neutral019">
              {desc}
            </Text>
          </PdgPictureCard>
        )}
        empty={<PdgNotice lines={['Oops ! No more matching activities']} />}
      />
      <PdgPickedBar picked={picked} onRemove={remove} onDone={createItinerary} />
    </PdgStep>
  );
}
