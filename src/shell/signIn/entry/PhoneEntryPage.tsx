import { use, useState } from 'react';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { EVENT_APP_MOB_NO_ENTERED_OTP_VERIFICATION } from '#/foundation/constants/analyticsEvents';
import { validateLoginMobileNumber } from '#/foundation/phone/isValidPhoneNumber';
import { announceInvalidFields } from '#/foundation/utils/announceInvalidFields';
import { toastCenter } from '#/foundation/utils/toasts';
import { LoginContext, type LoginReply } from '#/shell/signIn/LoginContext';
import { SubmitButton } from '#/shell/signIn/SubmitButton';
import { CountryPhoneInput } from '#/ui/common/phone/CountryPhoneInput';

import { EntryPage } from './EntryPage';
import { NameInput } from './NameInput';
import { usePhoneLogin } from './usePhoneLogin';

interface PhoneEntryPageProps {
  requestOtp: () => void;
  requestPreferredLanguage: () => void;
  /** Whether users are asked for their language when it isn't known. */
  selectPreferredLanguage?: boolean;
}

/** Indian numbers all have one length, so they needn't wait for "Continue". Elsewhere more digits may follow. */
const INDIA = { callingCode: '+91', numberLength: 10 };

export function PhoneEntryPage({
  requestOtp,
  requestPreferredLanguage,
  selectPreferredLanguage = false,
}: PhoneEntryPageProps) {
  const login = use(LoginContext);
  const { phoneNumber, countryCode, name, isNewUser } = login;
  const { isSending, send } = usePhoneLogin();
  const [isSubmitted, setIsSubmitted] = useState(false);
  const [isNameChecked, setIsNameChecked] = useState(false);
  const [openNext, setOpenNext] = useState<() => void>();
  const isBusy = isSending || openNext !== undefined;
  const isWrongNumber = isSubmitted && !validateLoginMobileNumber(countryCode + phoneNumber);

  const record = (mobileNumber: string) =>
    recordEvent(EVENT_APP_MOB_NO_ENTERED_OTP_VERIFICATION.name, {
      mobileNumber,
      regionCode: login.regionCode,
      countryPhoneCode: countryCode,
    });

  const leave = ({ preferredLanguage }: LoginReply) =>
    setOpenNext(() =>
      selectPreferredLanguage && !preferredLanguage ? requestPreferredLanguage : requestOtp,
    );

  const submit = async (mobileNumber: string) => {
    record(mobileNumber);
    setIsSubmitted(true);
    if (!validateLoginMobileNumber(countryCode + mobileNumber)) return toastCenter('Invalid Phone Number');
    const reply = await send(mobileNumber);
    if (!reply) return;
    login.updateLoginResponse(reply);
    if (reply.name === undefined) return login.updateNewUser(true);
    // A name that was typed for another number belongs to somebody else.
    login.updateName('');
    leave(reply);
  };

  const submitWithName = async () => {
    record(phoneNumber);
    setIsNameChecked(true);
    if (!name) return announceInvalidFields();
    const reply = await send(phoneNumber, name);
    if (!reply) return;
    login.updateLoginResponse(reply);
    leave(reply);
  };

  const changeNumber = (mobileNumber: string, callingCode: string) => {
    login.updatePhoneNumber(mobileNumber);
    login.updateNewUser(false);
    const isIndian = callingCode === INDIA.callingCode && countryCode === callingCode;
    // A leading 0 is taken out once the number behind it is complete.
    const isComplete = mobileNumber.length >= INDIA.numberLength && !mobileNumber.startsWith('0');
    if (isIndian && isComplete) void submit(mobileNumber);
  };

  const changeCountry = (callingCode: string, flag: string) => {
    login.updateCountryCode(callingCode);
    login.updateCountryFlag(flag);
    login.updateNewUser(false);
  };

  const proceed = () => {
    if (phoneNumber && !isBusy) void (isNewUser ? submitWithName() : submit(phoneNumber));
  };

  return (
    <EntryPage
      title="Enter mobile number to personalise your trip"
      isLeaving={openNext !== undefined}
      onLeft={() => openNext?.()}
    >
      <CountryPhoneInput
        placeholder="Mobile number"
        phoneNumber={phoneNumber}
        countryCode={countryCode}
        hasError={isWrongNumber}
        onChangeText={changeNumber}
        onCountryCodeChange={changeCountry}
        inputProps={{ autoFocus: true, onSubmitEditing: proceed }}
      />
      {isNewUser && !isWrongNumber && (
        <NameInput autoFocus isMissing={isNameChecked && !name} onSubmit={proceed} />
      )}
      <SubmitButton text="Continue" disabled={!phoneNumber} loading={isBusy} onPress={proceed} />
    </EntryPage>
  );
}
