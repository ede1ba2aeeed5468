/*
 * Shows the signed-in user's name, email, birthday and phone as read-only fields, and offers Save
 * when the stored name, email or birthday differs from what the form opened with. The outer
 * component keys the form by user ID, so another user's details mount a new form with a new
 * snapshot. Saving sends the snapshot through the user store, shows a toast and then goes back.
 */
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { useSubmit } from '#/foundation/api/useSubmit';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { showAlert } from '#/foundation/utils/showAlert';
import { toastBottom } from '#/foundation/utils/toasts';
import { LogOutButton } from '#/shell/LogOutButton';
import { rootStore } from '#/stores/rootStore';
import { PrimaryButton } from '#/ui/common/buttons/PrimaryButton';
import { ClickableInputBox } from '#/ui/common/dates/ClickableInputBox';
import { DateInputBox } from '#/ui/common/dates/DateInputBox';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { Input } from '#/ui/kit/Input';
import { Box } from '#/ui/primitives/Box';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_GCMDateFormat } from '#/ui/tokens/dateFormats';

import { formatBirthday } from './formatBirthday';

/** The look of fields that can't be changed here. */
const faded = { opacity: 0.8 };

/** Begins anew once the profile has come, and with another user: what it held before would be saved over theirs. */
export const EditTravellerProfileScreen = observer(function EditTravellerProfileScreen(props: ScreenProps) {
  return <AccountForm key={rootStore.userStore.userDisplayDetails.userId} {...props} />;
});

/** The account, as it was when the form opened. When something else has changed it since, it can be put back. */
const AccountForm = observer(function AccountForm({ navigation }: ScreenProps) {
  const { userStore } = rootStore;
  const stored = userStore.userDisplayDetails;
  // Read anew on each render, unlike the snapshot below: a city changed in the meantime is sent
  // back as it now is. The empty default keeps "undefined" out of the phone field.
  const { countryPhoneCode = '', mobileNumber, cityOfDeparture } = stored;
  // `useState` keeps the object of the first render, and there is no setter, so later store
  // updates don't reach these three values.
  const [{ name = '', email = '', dateOfBirth }] = useState(stored);

  // Opened with "Meera Nair" while the store now says "M. Nair", this is true and Save appears. A
  // missing name or email counts as equal to an empty one.
  const hasChanged =
    name !== (stored.name ?? '') || email !== (stored.email ?? '') || dateOfBirth !== stored.dateOfBirth;

  const [save, isSaving] = useSubmit(async () => {
    // An absent birthday is passed on as it is, because `dayjs(undefined)` would mean the present
    // moment.
    const isSaved = await userStore.updateUserDisplayDetails({
      name,
      email,
      cityOfDeparture,
      dateOfBirth: dateOfBirth && dayjs(dateOfBirth).toISOString(),
    });
    // The form stays open after a failure, so the user can press Save again.
    if (!isSaved) return showAlert('Error', 'Unable to update user details!');
    toastBottom('Details Updated Successfully!');
    // The user may leave while the save is under way. Going back at once could then close a screen
    // they have moved on to.
    await untilFocused(navigation);
    navigation.goBack();
  });

  // The email field passes its own `inputProps`, which replaces this whole object, so `editable:
  // false` has to be repeated there.
  const readOnly = { animated: true, width: '100%', inputProps: { editable: false }, ...faded } as const;
  return (
    <Screen
      header={renderStackHeader({
        leftAction: navigation.goBack,
        headerText: 'Account details',
        rightElement: <LogOutButton position="absolute" right={20} />,
      })}
      footer={
        hasChanged && (
          <PrimaryButton
            text="Save"
            disable={isSaving}
            clickAction={() => void save()}
            buttonStyle={{ height: 52, margin: 20 }}
          />
        )
      }
    >
      <ScrollView contentContainerStyle={{ gap: 16, padding: 20 }}>
        <Input {...readOnly} placeholder="Name" value={name} />
        {email ? (
          <Input
            {...readOnly}
            placeholder="Email"
            value={email}
            inputProps={{ editable: false, keyboardType: 'email-address', autoCapitalize: 'none' }}
          />
        ) : null}
        {dateOfBirth ? (
          <Box {...faded}>
            <DateInputBox
              label="Date of birth (DD/MM/YYYY)"
              date={formatBirthday(dateOfBirth)}
              dateFormat={CONSTANT_GCMDateFormat}
              maxDate={new Date()}
              labelVisible
              disabled
            />
          </Box>
        ) : null}
        {mobileNumber ? (
          <ClickableInputBox
            label="Phone"
            value={`${countryPhoneCode} ${mobileNumber}`}
            labelVisible
            disabled
            height={56}
            containerProps={faded}
          />
        ) : null}
      </ScrollView>
    </Screen>
  );
});
