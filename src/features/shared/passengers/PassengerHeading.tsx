import { useState } from 'react';

import { twoDigits } from '#/foundation/utils/twoDigits';
import { Pill } from '#/ui/primitives/Pill';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { FormLink } from './fields/FormLink';
import { FormSheet } from './fields/FormSheet';
import { RadioList } from './fields/RadioList';
import type { PassengerFormProps } from './PassengerFormProps';
import type { SavedContact } from './requests';
import { fieldsOfContact, typeOfContact } from './savedContacts';

interface PassengerHeadingProps extends PassengerFormProps {
  number: number;
  savedContacts: readonly SavedContact[];
}

/** "Adult 01", and the way to fill that passenger's form from a saved contact. */
export function PassengerHeading({
  number,
  savedContacts,
  place,
  passenger,
  onChange,
}: PassengerHeadingProps) {
  const [isChoosing, setIsChoosing] = useState(false);
  const contacts = savedContacts.filter((contact) => typeOfContact(contact) === passenger.type);

  return (
    <Row alignItems="center" justifyContent="space-between" gap={8}>
      <Row alignItems="center" gap={8}>
        <Text role="heading" variant="subheading" color="textPrimary">
          {`${passenger.type === 'adult' ? 'Adult' : 'Child'} ${twoDigits(number)}`}
        </Text>
        {place.passengerIndex === 0 && (
          <Pill variant="livePrice" text="Primary contact" paddingVertical={3} />
        )}
      </Row>
      {contacts.length > 0 && <FormLink text="Saved contacts" onPress={() => setIsChoosing(true)} />}
      <FormSheet
        title="Saved contacts"
        height={400}
        visible={isChoosing}
        onClose={() => setIsChoosing(false)}
      >
        <RadioList
          items={contacts}
          labelOf={({ firstName }) => firstName ?? ''}
          isSelected={({ passengerId }) => passengerId === passenger.passengerId}
          onSelect={(contact) => {
            setIsChoosing(false);
            onChange(fieldsOfContact(contact));
          }}
        />
      </FormSheet>
    </Row>
  );
}
