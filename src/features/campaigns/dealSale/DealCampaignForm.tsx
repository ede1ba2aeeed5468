import { useState } from 'react';

import { knownContact, type Contact } from '#/features/campaigns/entry/Contact';
import { findContactErrors } from '#/features/campaigns/entry/findContactErrors';
import { PhoneFields } from '#/features/campaigns/entry/PhoneFields';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { announceInvalidFields } from '#/foundation/utils/announceInvalidFields';
import { CampaignFormField } from '#/ui/common/forms/CampaignFormField';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';

import { DealCampaignLayout } from './DealCampaignLayout';
import { DealsLogo, TextLine } from './ornaments';
import { useJoinWaitlist } from './useJoinWaitlist';

const BOOKING_STAGE_OPTIONS = [
  { value: 1, label: 'Flights booked' },
  { value: 2, label: 'Booking trip in a week' },
  { value: 3, label: 'Just browsing' },
];

interface Values extends Contact {
  bookingStage: number | '';
}

const findErrors = (values: Values) => ({
  ...findContactErrors(values),
  bookingStage: values.bookingStage === '',
});

export function DealCampaignForm(screen: ScreenProps<'DealCampaignForm'>) {
  const isLoginOnly = screen.route.params?.loginOnlyForm;
  const [values, setValues] = useState<Values>(() => ({ ...knownContact(), bookingStage: '' }));
  const [errors, setErrors] = useState({
    name: false,
    phoneNumber: false,
    email: false,
    bookingStage: false,
  });
  const [join, isJoining] = useJoinWaitlist(screen);
  const { bookingStage, ...contact } = values;
  const stage = BOOKING_STAGE_OPTIONS.find(({ value }) => value === bookingStage);

  /** Only a field that is marked is checked while it is edited. */
  function edit(field: keyof typeof errors, change: Partial<Values>) {
    const changed = { ...values, ...change };
    setValues(changed);
    if (errors[field]) setErrors(findErrors(changed));
  }

  function submit() {
    const found = findErrors(values);
    setErrors(found);
    if (stage && !Object.values(found).includes(true)) void join(contact, stage.label);
    else announceInvalidFields();
  }

  return (
    <DealCampaignLayout>
      <DealsLogo width={129} height={132} />
      <TextLine role="heading" variant="title">
        {isLoginOnly ? 'Get Notified' : 'Give in your details & sign up now'}
      </TextLine>
      <TextLine>
        {isLoginOnly
          ? 'But first, we’ll need your details.'
          : 'You’ll be one among the select few who will avail this incredible deal.'}
      </TextLine>
      <Column alignSelf="stretch" gap={16} marginTop={8}>
        <CampaignFormField
          label="Name"
          autoCapitalize="words"
          autoComplete="name"
          value={contact.name}
          error={errors.name}
          onChangeText={(name) => edit('name', { name })}
        />
        <PhoneFields
          contact={contact}
          error={errors.phoneNumber}
          onChange={(change) => edit('phoneNumber', change)}
        />
        <CampaignFormField
          label="Email ID"
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          value={contact.email}
          error={errors.email}
          onChangeText={(text) => edit('email', { email: text.trim() })}
        />
        <CampaignFormField
          type="select"
          label="Booking stage"
          options={BOOKING_STAGE_OPTIONS}
          selectedValues={stage ? [stage] : []}
          error={errors.bookingStage}
          onSelect={(chosen) => edit('bookingStage', { bookingStage: chosen })}
        />
        <Button
          text="Submit"
          alignSelf="stretch"
          height={48}
          marginTop={8}
          loading={isJoining}
          onPress={submit}
        />
      </Column>
    </DealCampaignLayout>
  );
}
