/*
 * Lets the traveller pick a country, an occupation and a group type, and asks the server to e-mail
 * the matching visa checklist. The three choices are local state, while the countries come from
 * the selected trip in the store. Sending ends in one of two ways: an error message with the
 * screen left open, or a success message and a step back.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LayoutAnimation, ScrollView } from 'react-native';

import { recordVisaClick } from '#/features/visa/recordVisaClick';
import { emailChecklist } from '#/features/visa/requests';
import { useSubmit } from '#/foundation/api/useSubmit';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { rootStore } from '#/stores/rootStore';
import { ActionButton } from '#/ui/common/buttons/ActionButton';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import type { ChoiceOption } from '#/ui/common/lists/ChoiceRow';
import { FullScreenLoader } from '#/ui/common/loaders/FullScreenLoader';
import { Box } from '#/ui/primitives/Box';
import { RadioButton } from '#/ui/primitives/RadioButton';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_black1, CONSTANT_white } from '#/ui/tokens/colors';

/**
 * The label is shown and the value is sent to the server, so a label can be reworded freely but a
 * value can't.
 */
const OCCUPATIONS = [
  { label: 'Salaried', value: 'SALARIED' },
  { label: 'Self employed', value: 'SELF_EMPLOYED' },
];

const GROUP_TYPES = [
  { label: 'Couple', value: 'COUPLE' },
  { label: 'Family', value: 'FAMILY' },
  { label: 'Solo', value: 'SOLO' },
  { label: 'Single', value: 'SINGLE' },
  { label: 'Married', value: 'MARRIED' },
];

/** Has the checklist for one of the trip's countries sent by e-mail. */
export const VisaChecklistScreen = observer(function VisaChecklistScreen({
  navigation,
}: ScreenProps<'VisaChecklist'>) {
  const { itineraries, infoStore } = rootStore;
  // Read from the store inside an observer, so the options follow the trip when its countries
  // change.
  const countries = itineraries.countries.map(({ name, countryId }) => ({ label: name, value: countryId }));
  // Stays undefined until the traveller taps a country. The one in effect is `countryId` below.
  const [chosenCountryId, setCountryId] = useState<number>();
  const [occupationType, setOccupationType] = useState('SALARIED');
  const [groupType, setGroupType] = useState('COUPLE');
  // Falls back to the first country when nothing is chosen or the choice is no longer on the trip.
  // With countries 3 and 7, no choice gives 3 and a tap on the other gives 7; if 7 then leaves the
  // trip, it is 3 again. It is undefined only for a trip without countries.
  const countryId = (countries.find(({ value }) => value === chosenCountryId) ?? countries[0])?.value;

  const [send, isSending] = useSubmit(async () => {
    // Recorded before the request, so attempts that fail are counted too.
    recordVisaClick('emailChecklist');
    const choice = { itineraryId: itineraries.selectedItineraryId, occupationType, groupType };
    // A missing country and a failed request both end as `undefined`. The check below then handles
    // them together with replies of another status, and nothing is sent without a country.
    const reply =
      countryId === undefined
        ? undefined
        : await emailChecklist({ ...choice, countryId }).catch(() => undefined);
    if (reply?.status !== 'SUCCESS') {
      // Returning here keeps the screen and its choices, so the traveller can simply press the
      // button again.
      return infoStore.setError({
        title: 'Unable to Send Email!',
        message: 'Please try again after some time...',
      });
    }
    infoStore.setSuccess({
      title: 'Email Sent!',
      message: 'Visa Documents have been sent to your email address.',
    });
    // Going back waits until `untilFocused` has resolved, instead of following the message at
    // once. The loader stays for that time if `isSending` lasts as long as this function.
    await untilFocused(navigation);
    navigation.goBack();
  });

  return (
    <Screen
      header={<SimpleHeader title="Visa checklist" navigation={navigation} />}
      footer={
        <Box paddingHorizontal={24} paddingVertical={12} borderTopWidth={1} borderColor="divider">
          <ActionButton
            text="Email Checklist"
            textColor={CONSTANT_white}
            containerStyle={{ width: '100%', height: 48 }}
            action={() => void send()}
          />
        </Box>
      }
    >
      <ScrollView contentContainerStyle={{ gap: 24, padding: 24 }}>
        <RadioGroup title="Country" options={countries} selected={countryId} onSelect={setCountryId} />
        <RadioGroup
          title="Occupation"
          options={OCCUPATIONS}
          selected={occupationType}
          onSelect={setOccupationType}
        />
        <RadioGroup title="Group Type" options={GROUP_TYPES} selected={groupType} onSelect={setGroupType} />
      </ScrollView>
      <FullScreenLoader isVisible={isSending} />
    </Screen>
  );
});

/**
 * `Value` ties the options, the selection and the callback together, so country ids stay numbers
 * while the other groups use strings.
 */
interface RadioGroupProps<Value> {
  title: string;
  options: readonly ChoiceOption<Value>[];
  selected: Value | undefined;
  onSelect: (value: Value) => void;
}

/**
 * Holds no selection of its own: a tap only reports the value, and the mark moves when the parent
 * passes a new `selected`. Labels serve as keys and so must be unique within a group.
 */
function RadioGroup<Value>({ title, options, selected, onSelect }: RadioGroupProps<Value>) {
  return (
    <Box role="radiogroup" aria-label={title}>
      <Text role="heading" variant="heading" marginBottom={4} color={CONSTANT_black1}>
        {title}
      </Text>
      {options.map(({ label, value }) => (
        <Touchable
          key={label}
          role="radio"
          aria-checked={value === selected}
          flexDirection="row"
          alignItems="center"
          gap={12}
          minHeight={44}
          onPress={() => {
            // Has to come before `onSelect`, because it animates the next layout change, which is
            // the one that the selection causes.
            LayoutAnimation.easeInEaseOut();
            onSelect(value);
          }}
        >
          <RadioButton checked={value === selected} fill={value === selected ? 'brand' : 'outline'} />
          <Text variant="body" color={CONSTANT_black1}>
            {label}
          </Text>
        </Touchable>
      ))}
    </Box>
  );
}
