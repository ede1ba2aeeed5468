/*
 * Shows a child's age on a button that opens a list of ages; the choice goes straight to onChange,
 * and the parent keeps the age.
 */
import { useState } from 'react';

import type { AgeChoice } from '#/features/tripDetails/TripDetails';
import { readRecords } from '#/foundation/utils/readRecords';
import { OptionPickerModal } from '#/ui/common/modals/OptionPickerModal';
import { Button } from '#/ui/primitives/Button';

const usualAges: readonly AgeChoice[] = [
  { text: '1 year', value: 1 },
  { text: '5 year', value: 5 },
];

interface ChildAgePickerProps {
  /** "Child 2", for screen readers. */
  child: string;
  selectedAge?: number;
  childAgeOptions?: readonly AgeChoice[];
  onChange: (age: number) => void;
}

export function ChildAgePicker({ child, selectedAge, childAgeOptions, onChange }: ChildAgePickerProps) {
  const [isOpen, setIsOpen] = useState(false);
  // The options come from a route's parameter and may be missing. When no usable one is left, the
  // modal offers usualAges instead.
  const given = readRecords(childAgeOptions);
  // Zero and undefined are both falsy, so both read "<1", while 5 reads "5".
  const age = selectedAge ? String(selectedAge) : '<1';

  return (
    <>
      <Button
        variant="outline"
        aria-label={`${child}, age ${age}`}
        text={age}
        icon="ChevronDown"
        iconPosition="right"
        width={72}
        onPress={() => setIsOpen(true)}
      />
      <OptionPickerModal
        title="Select Child Age"
        options={given.length > 0 ? given : usualAges}
        isVisible={isOpen}
        closeModal={() => setIsOpen(false)}
        onSelectOption={({ value }) => onChange(value)}
      />
    </>
  );
}
