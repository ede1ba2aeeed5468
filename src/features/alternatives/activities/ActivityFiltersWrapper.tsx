/*
 * Connects the choices for activities to the bar for sorting and filtering. The caller holds them
 * as one object, and each change sends back a whole new one with only the changed fields replaced.
 */
import { SortAndFilterBar } from '#/features/alternatives/SortAndFilterBar';
import { sortOptionsFor } from '#/features/alternatives/sorting';
import {
  noActivityFilters,
  toActivityFilterSections,
  type ActivityFilterState,
} from '#/features/shared/activities/activityFilters';

interface ActivityChoices extends ActivityFilterState {
  readonly sortingType: string;
}

/**
 * Compared by identity to tell whether the filters are active, so begin with this very object and
 * reset to it, not to a copy.
 */
export const noActivityChoices: ActivityChoices = { ...noActivityFilters, sortingType: '' };

/**
 * Built once for the module, so the options stay the same array between renders.
 */
const sortOptions = sortOptionsFor('Price', 'PRICE');

interface ActivityFiltersWrapperProps {
  choices: ActivityChoices;
  onChange: (choices: ActivityChoices) => void;
}

export function ActivityFiltersWrapper({ choices, onChange }: ActivityFiltersWrapperProps) {
  // Merges into the current choices: a new sorting type keeps the filters, and applied filters
  // keep the sorting type.
  const apply = (changes: Partial<ActivityChoices>) => onChange({ ...choices, ...changes });

  return (
    <SortAndFilterBar<ActivityFilterState>
      sort={{
        options: sortOptions,
        value: choices.sortingType,
        onChange: (sortingType) => apply({ sortingType }),
        sheetHeight: 220,
      }}
      recommended={{
        active: choices.recommended,
        onPress: () => apply({ recommended: !choices.recommended }),
      }}
      filters={{
        active: choices !== noActivityChoices,
        sections: toActivityFilterSections(choices),
        onApply: apply,
      }}
    />
  );
}
