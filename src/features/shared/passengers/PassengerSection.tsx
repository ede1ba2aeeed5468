import { memo } from 'react';

import { Column } from '#/ui/primitives/Column';

import { PassportAutofillSection } from './documents/PassportAutofillSection';
import { PassengerForm } from './PassengerForm';
import type { PassengerFormProps } from './PassengerFormProps';
import { PassengerHeading } from './PassengerHeading';
import type { PassengerRecord } from './PassengerRecord';
import type { PassengerSlot } from './PassengerSlot';
import type { SavedContact } from './requests';
import { findPassengerErrors } from './validators';

interface PassengerSectionProps {
  slot: PassengerSlot;
  passenger: PassengerRecord;
  showsErrors: boolean;
  savedContacts?: readonly SavedContact[];
  itineraryId: string;
  tripEndDate?: string;
  readsPassports?: boolean;
  isManual: boolean;
  onChange: (slot: PassengerSlot, changes: Partial<PassengerRecord>) => void;
  onEnterManually: () => void;
}

/** Memoised, so that a keystroke renders one passenger's form and not the whole party's. */
export const PassengerSection = memo(function PassengerSection({
  slot,
  passenger,
  showsErrors,
  savedContacts = [],
  itineraryId,
  tripEndDate,
  readsPassports,
  isManual,
  onChange,
  onEnterManually,
}: PassengerSectionProps) {
  const form: PassengerFormProps = {
    place: { roomIndex: slot.roomIndex, passengerIndex: slot.passengerIndex },
    passenger,
    errors: showsErrors ? findPassengerErrors(passenger, slot.childAges, tripEndDate) : {},
    onChange: (changes) => onChange(slot, changes),
  };

  return (
    <Column testID={slot.key} gap={16} paddingHorizontal={16} paddingVertical={20}>
      <PassengerHeading number={slot.number} savedContacts={savedContacts} {...form} />
      {readsPassports ? (
        <PassportAutofillSection
          itineraryId={itineraryId}
          isManual={isManual}
          onEnterManually={onEnterManually}
          {...form}
        />
      ) : (
        <PassengerForm {...form} />
      )}
    </Column>
  );
});
