/*
 * Puts two filter buttons, for star and guest rating, in front of one shared bottom sheet. A
 * button first picks the criterion and then opens the sheet; a choice there goes to the parent,
 * which owns the criteria, and closes the sheet.
 */
import { useState } from 'react';

import { starOptions } from '#/features/shared/hotels/list/hotelFilters';
import { CheckBoxes } from '#/ui/common/lists/CheckBoxes';
import { FilterBarV2 } from '#/ui/common/lists/FilterBarV2';
import { BottomSheet } from '#/ui/kit/BottomSheet';

import { HOTEL_GUEST_RATING, HOTEL_STAR_RATING, type HotelCriteria } from './filterHotels';

interface ItineraryGameHotelFilterProps {
  criteria: HotelCriteria;
  onChange: (criteria: HotelCriteria) => void;
}

export function ItineraryGameHotelFilter({ criteria, onChange }: ItineraryGameHotelFilterProps) {
  // Kept when the sheet closes, so its content does not change on the way out. The initial value
  // is not seen, as each button sets its own criterion before opening.
  const [criterion, setCriterion] = useState<keyof HotelCriteria>(HOTEL_STAR_RATING);
  const [isOpen, setIsOpen] = useState(false);

  // Spread into a button's options. A button is marked active as long as its criterion holds a
  // value.
  const buttonFor = (key: keyof HotelCriteria) => ({
    active: criteria[key] !== '',
    onPress() {
      setCriterion(key);
      setIsOpen(true);
    },
  });

  // The key gives each criterion its own instance of the check boxes, so no inner state passes
  // from one to the other. Both ratings use the same star options.
  return (
    <>
      <FilterBarV2
        filterOptions={[
          { label: 'Star Rating', icon: 'StarOutline', ...buttonFor(HOTEL_STAR_RATING) },
          { label: 'Guest Rating', icon: 'Insurance', ...buttonFor(HOTEL_GUEST_RATING) },
        ]}
      />
      <BottomSheet visible={isOpen} height={380} onClose={() => setIsOpen(false)}>
        <CheckBoxes
          key={criterion}
          aria-label={criterion === HOTEL_STAR_RATING ? 'Star Rating' : 'Guest Rating'}
          isMultiple={false}
          options={starOptions}
          selectedValues={criteria[criterion] ? [criteria[criterion]] : []}
          paddingHorizontal={20}
          onSelect={(value: string) => {
            // The copy keeps the other criterion, so both ratings can apply at once.
            onChange({ ...criteria, [criterion]: value });
            setIsOpen(false);
          }}
        />
      </BottomSheet>
    </>
  );
}
