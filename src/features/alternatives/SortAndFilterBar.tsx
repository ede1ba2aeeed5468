/*
 * Draws the bar for sorting and filtering, and keeps only whether the sort sheet and the filter
 * screen are open. The chosen values belong to the caller: a press or a choice goes out through
 * the callbacks and comes back as props. Picking an order or applying filters reports the change
 * and closes what was open.
 */
import { useState, type ReactNode } from 'react';

import { ActivityFilters } from '#/ui/common/filters/ActivityFilters';
import type { FilterOption } from '#/ui/common/filters/FilterSection';
import { CheckBoxes } from '#/ui/common/lists/CheckBoxes';
import type { ChoiceOption } from '#/ui/common/lists/ChoiceRow';
import { FilterBarV2 } from '#/ui/common/lists/FilterBarV2';
import { BottomSheet } from '#/ui/kit/BottomSheet';

/**
 * `Selection` is the shape of the caller's filter choices. It ties the sections to the changes
 * that `onApply` receives.
 */
interface SortAndFilterBarProps<Selection> {
  /** The list isn't sorted while `value` is empty. */
  sort: {
    options: readonly ChoiceOption<string>[];
    /**
     * An empty string also leaves the sort button inactive and every option unticked.
     */
    value: string;
    onChange: (value: string) => void;
    sheetHeight: number;
  };
  /**
   * Left out, the bar has no such button. Its fields are spread into the bar's option, so their
   * names must match those used there.
   */
  recommended?: { active: boolean; onPress: () => void };
  filters: {
    /**
     * Only marks the button; the ticks on the filter screen come from `sections`.
     */
    active: boolean;
    sections: readonly FilterOption<Selection>[];
    /**
     * Receives a partial selection, so the caller must merge it into what it holds.
     */
    onApply: (changes: Partial<Selection>) => void;
    /** Adds content below the sections. */
    renderMore?: (close: () => void) => ReactNode;
  };
}

/** The bar under a list of alternatives, with the sheet and the screen that it opens. */
export function SortAndFilterBar<Selection>({
  sort,
  recommended,
  filters,
}: SortAndFilterBarProps<Selection>) {
  const [isSortOpen, setIsSortOpen] = useState(false);
  const [areFiltersOpen, setAreFiltersOpen] = useState(false);
  // Shared by the screen's own closing, by applying, and by the content of `renderMore`, which can
  // thus close the screen itself.
  const closeFilters = () => setAreFiltersOpen(false);

  // The checkboxes work with a list of values even for a single choice, so the one value is
  // wrapped in an array.
  return (
    <>
      <FilterBarV2
        filterOptions={[
          { label: 'Sort by', icon: 'Sort', active: sort.value !== '', onPress: () => setIsSortOpen(true) },
          ...(recommended ? [{ label: 'Recommended', icon: 'FireFill' as const, ...recommended }] : []),
          {
            label: 'All filters',
            icon: 'Filter',
            active: filters.active,
            backgroundColor: 'primary003',
            onPress: () => setAreFiltersOpen(true),
          },
        ]}
      />
      <BottomSheet visible={isSortOpen} height={sort.sheetHeight} onClose={() => setIsSortOpen(false)}>
        <CheckBoxes
          aria-label="Sort by"
          isMultiple={false}
          options={sort.options}
          selectedValues={sort.value ? [sort.value] : []}
          paddingHorizontal={20}
          labelTextContainerProps={{
            justifyContent: 'flex-start',
            gap: 0,
            subLabelProps: { variant: 'bodyStrong' },
          }}
          onSelect={(value: string) => {
            sort.onChange(value);
            setIsSortOpen(false);
          }}
        />
      </BottomSheet>
      <ActivityFilters
        open={areFiltersOpen}
        filterOptions={filters.sections}
        onClose={closeFilters}
        applyFilters={(changes) => {
          filters.onApply(changes);
          closeFilters();
        }}
      >
        {filters.renderMore?.(closeFilters)}
      </ActivityFilters>
    </>
  );
}
