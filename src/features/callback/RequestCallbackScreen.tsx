import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, type TextInput } from 'react-native';

import { GCMLayout } from '#/features/shared/costingWizard/GCMLayout';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { readPhoneNumber } from '#/foundation/phone/readPhoneNumber';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import { useIsKeyboardVisible } from '#/platform/display/useIsKeyboardVisible';
import { rootStore } from '#/stores/rootStore';
import { CountryPhoneField } from '#/ui/common/forms/CountryPhoneField';
import { SelectField } from '#/ui/common/forms/SelectField';
import { TextInputField } from '#/ui/common/forms/TextInputField';
import { useIsLoggedIn } from '#/ui/common/login/useIsLoggedIn';
import { OptionPickerModal } from '#/ui/common/modals/OptionPickerModal';
import { CountryCodePicker } from '#/ui/common/phone/CountryCodePicker';
import { useConfirmedBack } from '#/ui/navigation/useConfirmedBack';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Text } from '#/ui/primitives/Text';

import { callbackFormState, contactHoursMap, findErrors, type CallbackForm } from './callbackFormState';
import { useRequestCallback } from './useRequestCallback';

const contactHours = Object.entries(contactHoursMap).map(([key, text]) => ({ value: Number(key), text }));

export const RequestCallbackScreen = observer(function RequestCallbackScreen(
  props: ScreenProps<'RequestCallback'>,
) {
  const profile = rootStore.userStore.userDisplayDetails;
  const isLoggedIn = useIsLoggedIn();
  const isKeyboardVisible = useIsKeyboardVisible();
  const [submit, isSubmitting] = useRequestCallback(props, isLoggedIn);
  // The edited fields. They are laid over the profile, which may arrive after the screen has opened.
  const [changes, setChanges] = useState<Partial<CallbackForm>>({});
  const [openList, setOpenList] = useState<'countries' | 'hours'>();
  const [wasSubmitted, setWasSubmitted] = useState(false);
  const mobileField = useRef<TextInput>(null);
  const emailField = useRef<TextInput>(null);

  const saved = callbackFormState(profile);
  const form = { ...saved, ...changes };
  const errors = findErrors(form);
  const change = (fields: Partial<CallbackForm>) => setChanges((before) => ({ ...before, ...fields }));
  const closeList = () => setOpenList(undefined);
  const wouldLose = !isSubmitting && !isDeepEqual(form, saved);
  const goBack = useConfirmedBack(wouldLose, 'journalTitleCreation', props.navigation);

  const changeNumber = (text: string) => {
    const { nationalNumber, country } = readPhoneNumber(text, form.countryPhoneCode);
    change({
      mobileNumber: nationalNumber,
      ...(country && { countryPhoneCode: country.callingCode, flag: country.emoji }),
    });
  };

  const textField = (field: keyof typeof errors) => ({
    value: form[field],
    editable: !isLoggedIn || !profile[field] || field in changes,
    hasError: isLoggedIn && wasSubmitted && errors[field] !== undefined,
    returnKeyType: 'next' as const,
    onChangeText: (text: string) => change({ [field]: text }),
  });

  return (
    <GCMLayout title="Have questions? We're here for you!" onBack={goBack}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <Text role="heading" variant="subheading" marginBottom={24} color="textPrimary">
          Enter contact details
        </Text>
        <TextInputField
          {...textField('name')}
          label="NAME"
          placeholder="Name"
          autoCapitalize="words"
          autoComplete="name"
          onSubmitEditing={() => mobileField.current?.focus()}
        />
        <CountryPhoneField
          {...textField('mobileNumber')}
          textInputRef={mobileField}
          label="MOBILE NUMBER"
          placeholder="Mobile number"
          keyboardType="phone-pad"
          autoComplete="tel-national"
          countryCode={form.countryPhoneCode}
          countryCodeEmoji={form.flag}
          onCountryCodeClick={() => setOpenList('countries')}
          onChangeText={changeNumber}
          onSubmitEditing={() => emailField.current?.focus()}
        />
        <TextInputField
          {...textField('email')}
          textInputRef={emailField}
          label="EMAIL ADDRESS"
          placeholder="Email address"
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          onSubmitEditing={() => setOpenList('hours')}
        />
        <SelectField
          label="Preferred call timings"
          placeholder="call timings"
          value={contactHoursMap[form.preferredTime]}
          onPressAction={() => setOpenList('hours')}
        />
        <FindCoinWidget />
      </ScrollView>
      {!isKeyboardVisible && (
        <Box paddingVertical={16} paddingHorizontal={24} borderTopWidth={1} borderColor="divider">
          <Button
            text="Request call back"
            width="100%"
            height={44}
            loading={isSubmitting}
            onPress={() => {
              setWasSubmitted(true);
              void submit(form);
            }}
          />
        </Box>
      )}
      <CountryCodePicker
        isVisible={openList === 'countries'}
        onClose={closeList}
        selectCountryCode={(countryPhoneCode, { emoji }) => change({ countryPhoneCode, flag: emoji })}
      />
      <OptionPickerModal
        title="Contact Hours"
        options={contactHours}
        isVisible={openList === 'hours'}
        closeModal={closeList}
        onSelectOption={({ value }) => change({ preferredTime: value })}
      />
    </GCMLayout>
  );
});

const styles = StyleSheet.create({ form: { padding: 24 } });
