/*
 * Offers the activity filters as a bar of three buttons, two of which open a sheet. The filter
 * values belong to the parent; only the open or closed state of the sheets is kept here. Changes
 * from the bar and from both sheets go through `apply`, which sends the parent a complete set of
 * filters.
 */
import { useState } from 'react';

import {
  ACTIVITY_OTHER_FILTERS,
  noActivityFilters,
  timeSlotOptions,
  toActivityFilterSections,
  type ActivityFilterState,
} from '#/features/shared/activities/activityFilters';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import { ActivityFilters } from '#/ui/common/filters/ActivityFilters';
import { CheckBoxes } from '#/ui/common/lists/CheckBoxes';
import { FilterBarV2 } from '#/ui/common/lists/FilterBarV2';
import { BottomSheet } from '#/ui/kit/BottomSheet';

interface ItineraryGameActivityFiltersWrapperProps {
  filters: ActivityFilterState;
  /**
   * Receives the whole new state, not only the part that changed.
   */
  onChange: (filters: ActivityFilterState) => void;
}

export function ItineraryGameActivityFiltersWrapper({
  filters,
  onChange,
}: ItineraryGameActivityFiltersWrapperProps) {
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [areAllOpen, setAreAllOpen] = useState(false);
  const { timeSlot, recommended } = filters;

  // Lays the changes over the current filters, so `{ recommended: true }` leaves the chosen time
  // slots as they were. It closes both sheets, whichever of them the change came from.
  function apply(changes: Partial<ActivityFilterState>) {
    onChange({ ...filters, ...changes });
    setIsSheetOpen(false);
    setAreAllOpen(false);
  }

  return (
    <>
      <FilterBarV2
        filterOptions={[
          {
            label: 'Time slot',
            icon: 'Clock',
            active: timeSlot.length > 0,
            onPress: () => setIsSheetOpen(true),
          },
          {
            label: 'Recommended',
            icon: 'FireFill',
            active: recommended,
            // Takes effect at once, without a sheet, and a second press turns it off again.
            onPress: () => apply({ recommended: !recommended }),
          },
          {
            label: 'All filters',
            icon: 'Filter',
            active: !isDeepEqual(filters, noActivityFilters),
            backgroundColor: 'primary003',
            // This button is active as soon as the filters differ from `noActivityFilters`, so a
            // time slot or the recommended filter lights it too. Its sheet leaves out the
            // ACTIVITY_OTHER_FILTERS section.
            onPress: () => setAreAllOpen(true),
          },
        ]}
      />
      <BottomSheet visible={isSheetOpen} height={348} onClose={() => setIsSheetOpen(false)}>
        <CheckBoxes
          apply
          aria-label="Time slot"
          options={timeSlotOptions}
          selectedValues={timeSlot}
          flex={1}
          paddingHorizontal={20}
          footerStyle={{ paddingHorizontal: 0 }}
          onSelect={(slots: string[]) => apply({ timeSlot: slots })}
        />
      </BottomSheet>
      <ActivityFilters
        open={areAllOpen}
        filterOptions={toActivityFilterSections(filters).filter(({ key }) => key !== ACTIVITY_OTHER_FILTERS)}
        applyFilters={apply}
        onClose={() => setAreAllOpen(false)}
      />
    </>
  );
}
