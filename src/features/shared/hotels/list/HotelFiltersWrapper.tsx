/*
 * Offers sorting and filters for a list of hotels, through a sheet for one filter at a time and a
 * panel with all of them. The selection belongs to the parent: each choice is merged into the
 * `selection` prop and handed to `applyFilters`, and the parent has to pass the result back for
 * the next choice to build on it. Only what is open, and which filter the sheet shows, is state
 * here. Choices made in the sheet are also recorded for analytics; those from the panel aren't
 * recorded here.
 */
import { useState } from 'react';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { EVENT_HOTELS_SORT_APPLIED } from '#/foundation/constants/analyticsEvents';
import { readRecords } from '#/foundation/utils/readRecords';
import type { AlternateHotelFilters, HotelFilterSelection } from '#/stores/records/HotelSearch';
import { ActivityFilters } from '#/ui/common/filters/ActivityFilters';
import { CheckBoxes } from '#/ui/common/lists/CheckBoxes';
import { FilterBarV2 } from '#/ui/common/lists/FilterBarV2';
import { BottomSheet } from '#/ui/kit/BottomSheet';

import {
  defaultHotelSelection,
  HOTEL_INCLUSIONS,
  HOTEL_SORTING,
  HOTEL_STAR_RATING,
  HOTEL_TYPE,
  sortOptions,
  starOptions,
  starsOf,
} from './hotelFilters';

interface HotelFiltersWrapperProps {
  /**
   * The amenities and types that can be chosen. Without them, only codes already in the selection
   * are listed.
   */
  alternateHotelFilters?: AlternateHotelFilters;
  /**
   * If the parent leaves this out, each change starts from the default selection, and the earlier
   * choices are lost.
   */
  selection?: HotelFilterSelection;
  /** Receives the whole selection with each change. `toHotelFilters` converts it to a request's filters. */
  applyFilters: (selection: HotelFilterSelection) => void;
}

/**
 * The filters with a button of their own in the bar. Hotel types can be chosen only under "All
 * filters".
 */
type Sheet = typeof HOTEL_SORTING | typeof HOTEL_STAR_RATING | typeof HOTEL_INCLUSIONS;

/** The bar under a list of hotels. It filters nothing itself: the back end does. */
export function HotelFiltersWrapper({
  alternateHotelFilters,
  selection = defaultHotelSelection,
  applyFilters,
}: HotelFiltersWrapperProps) {
  // Kept when the sheet closes, so that the sheet has its content while it slides out.
  const [sheet, setSheet] = useState<Sheet>(HOTEL_SORTING);
  // One value for both, so that the sheet and the panel can't be open together. The sheet's
  // `onClose` clears it only while it still says 'sheet', so a late call can't close the panel.
  const [open, setOpen] = useState<'sheet' | 'allFilters'>();

  // Keyed by the fields of the selection, so that one key finds both the options and the chosen
  // values.
  const options = {
    [HOTEL_SORTING]: sortOptions,
    [HOTEL_STAR_RATING]: starOptions,
    [HOTEL_INCLUSIONS]: toOptions(alternateHotelFilters?.amenities, selection.amenities),
    [HOTEL_TYPE]: toOptions(alternateHotelFilters?.types, selection.types),
  };
  // `sortingType` is a single string and `amenities` a list; wrapping and flattening turns either
  // into a list.
  const choicesOf = (key: keyof typeof options) => ({
    options: options[key],
    selectedValues: [selection[key]].flat(),
  });

  // Returns the merged selection because the `selection` prop still has the old one until the
  // parent renders again, and `recordChoice` needs the new one.
  function apply(changes: Partial<HotelFilterSelection>) {
    const changed = { ...selection, ...changes };
    applyFilters(changed);
    setOpen(undefined);
    return changed;
  }

  // `length` serves strings and lists alike: a button is active once its part of the selection
  // isn't empty.
  const sheetButton = (key: Sheet) => ({
    active: selection[key].length > 0,
    onPress() {
      // Chosen along with opening, so that the sheet comes up with the content of the button that
      // was pressed.
      setSheet(key);
      setOpen('sheet');
    },
  });

  // `CheckBoxes` has the sheet as its key and is mounted afresh for another filter, so that no
  // ticks are carried over. Inclusions allow several choices and wait for the apply button.
  return (
    <>
      <FilterBarV2
        filterOptions={[
          { label: 'Sort by', icon: 'Sort', ...sheetButton(HOTEL_SORTING) },
          { label: 'Star Rating', icon: 'StarOutline', ...sheetButton(HOTEL_STAR_RATING) },
          { label: 'Popular', icon: 'FireFill', ...sheetButton(HOTEL_INCLUSIONS) },
          {
            label: 'All filters',
            icon: 'Filter',
            active: true,
            backgroundColor: 'primary003',
            onPress: () => setOpen('allFilters'),
          },
        ]}
      />
      <BottomSheet
        aria-label="Filter"
        visible={open === 'sheet'}
        onClose={() => setOpen((current) => (current === 'sheet' ? undefined : current))}
        height={380}
        dragFromTopOnly={sheet === HOTEL_INCLUSIONS}
      >
        <CheckBoxes
          key={sheet}
          {...choicesOf(sheet)}
          isMultiple={sheet === HOTEL_INCLUSIONS}
          apply={sheet === HOTEL_INCLUSIONS}
          flex={1}
          paddingHorizontal={20}
          labelTextContainerProps={{
            justifyContent: 'flex-start',
            gap: 0,
            subLabelProps: { variant: 'bodyStrong' },
          }}
          footerStyle={{ paddingHorizontal: 0 }}
          onSelect={(choice) => recordChoice(sheet, apply({ [sheet]: choice }))}
        />
      </BottomSheet>
      <ActivityFilters
        open={open === 'allFilters'}
        onClose={() => setOpen(undefined)}
        applyFilters={apply}
        filterOptions={[
          { title: 'Star Rating', key: HOTEL_STAR_RATING, type: 'RADIO', ...choicesOf(HOTEL_STAR_RATING) },
          { title: 'Sorting', key: HOTEL_SORTING, type: 'RADIO', ...choicesOf(HOTEL_SORTING) },
          { title: 'Inclusions', key: HOTEL_INCLUSIONS, ...choicesOf(HOTEL_INCLUSIONS) },
          { title: 'Types', key: HOTEL_TYPE, ...choicesOf(HOTEL_TYPE) },
        ]}
      />
    </>
  );
}

/** A chosen code that the last reply no longer offers stays listed, or it could never be unticked. */
function toOptions(offered: AlternateHotelFilters['amenities'], chosen: readonly string[]) {
  const choices = readRecords(offered);
  // With POOL offered as "pool" and POOL and SPA chosen, SPA is missing. It is added at the end
  // under its code, which gives the labels "Pool" and "SPA".
  const missing = chosen.filter((code) => !choices.some((choice) => choice.code === code));
  return [...choices, ...missing.map((code) => ({ name: code, code }))].map(({ name, code }) => ({
    label: String(name).replace(/^./, (first) => first.toUpperCase()),
    value: code,
  }));
}

/**
 * Expects the selection after the change. Stars and inclusions are recorded even when the choice
 * was cleared.
 */
function recordChoice(sheet: Sheet, { sortingType, starRatings, amenities }: HotelFilterSelection) {
  const record = (sortName: string, valueSelected: unknown) =>
    recordEvent(EVENT_HOTELS_SORT_APPLIED.name, { sortName, valueSelected });
  if (sheet === HOTEL_STAR_RATING) return record(HOTEL_STAR_RATING, starsOf(starRatings));
  if (sheet === HOTEL_INCLUSIONS) return record('inclusions', amenities);
  // "PRICE__ASC" would be recorded as PRICE with the value ASC. A sorting without both parts isn't
  // recorded.
  const [category, direction] = sortingType.split('__');
  if (category && direction) record(category, direction.toUpperCase());
}
