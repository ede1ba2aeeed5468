/*
 * Offers the three listing filters and a request for a call in one bar. A filter button notes
 * which filter it stands for and opens the one sheet they share, whose check boxes start from the
 * values applied at present. Applying closes the sheet and hands the choice to the parent, which
 * owns the filters and passes them back down, and that marks the buttons as active.
 */
import { useState } from 'react';

import type { FilterKey, ListingFilterState } from '#/features/listings/Listing';
import { SCREEN_REQUEST_CALLBACK } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { rootStore } from '#/stores/rootStore';
import { CheckBoxes } from '#/ui/common/lists/CheckBoxes';
import { FilterBarV2 } from '#/ui/common/lists/FilterBarV2';
import { BottomSheet } from '#/ui/kit/BottomSheet';
import { Box } from '#/ui/primitives/Box';

import { DURATION_OPTIONS, getBudgetOptions, HOTEL_RATING_OPTIONS } from './filterOptions';

export interface FilterChange {
  type: FilterKey;
  payload: readonly string[];
}

interface ListingPageFilterBarProps {
  filters: ListingFilterState;
  slug: string;
  applyFilters: (change: FilterChange) => void;
}

/**
 * The order here is the order of the buttons. The constant types let each "type" serve as a key of
 * both the filters and the options.
 */
const FILTERS = [
  { type: 'durations', label: 'No of Days', icon: 'Calendar' },
  { type: 'hotelRatings', label: 'Hotel rating', icon: 'StarOutline' },
  { type: 'budgets', label: 'Budget', icon: 'Wallet' },
] as const;

export function ListingPageFilterBar({ filters, slug, applyFilters }: ListingPageFilterBarProps) {
  // Created once per mount, so the budget labels keep the country and language they started with.
  const [options] = useState(createOptions);
  // The type is kept when the sheet closes, so that the sheet has its content while it slides out.
  const [type, setType] = useState<FilterKey>('durations');
  const [isOpen, setIsOpen] = useState(false);

  const filterButtons = FILTERS.map(({ type: own, ...look }) => ({
    ...look,
    active: filters[own].length > 0,
    // Both changes land in one render, so the sheet opens with the right options. The check boxes
    // are keyed by type, so ticks not yet applied for one filter don't carry over to another.
    onPress() {
      setType(own);
      setIsOpen(true);
    },
  }));
  const askForCall = () => navigateTo(SCREEN_REQUEST_CALLBACK, { prodType: 'PACKAGES', slug });

  // Passes the choice on even when it is the same as before; the parent then loads again.
  function apply(payload: string[]) {
    setIsOpen(false);
    applyFilters({ type, payload });
  }

  return (
    <Box borderTopWidth={1} borderColor="divider">
      <FilterBarV2
        filterOptions={[...filterButtons, { label: 'Talk to us', icon: 'Telephone', onPress: askForCall }]}
      />
      <BottomSheet visible={isOpen} height={550} onClose={() => setIsOpen(false)}>
        <CheckBoxes
          key={type}
          aria-label={FILTERS.find((filter) => filter.type === type)?.label}
          options={options[type]}
          selectedValues={filters[type]}
          apply
          onSelect={apply}
          flexGrow={1}
          paddingHorizontal={20}
          footerStyle={flush}
        />
      </BottomSheet>
    </Box>
  );
}

const flush = { paddingHorizontal: 0 };

function createOptions() {
  const { deviceLocale, deviceLocaleCode } = rootStore.deviceLocaleStore;
  return {
    durations: DURATION_OPTIONS,
    hotelRatings: HOTEL_RATING_OPTIONS,
    budgets: getBudgetOptions(deviceLocale, deviceLocaleCode),
  };
}
