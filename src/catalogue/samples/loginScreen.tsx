/*
 * Collects the samples of the login screen: its header, the phone number, the one-time code and a
 * general input. Each input is controlled, so a small component around it keeps the text in state
 * and passes the setter back. The code section's events are answered with alerts, which makes it
 * visible when each one fires.
 */
import { useState } from 'react';

import type { SampleGroup } from '#/catalogue/stories';
import { LoginHeader } from '#/catalogue/unused/login/LoginHeader';
import { LoginInputField } from '#/catalogue/unused/login/LoginInputField';
import { OtpCodeInput } from '#/catalogue/unused/login/OtpCodeInput';
import { OtpSection } from '#/catalogue/unused/login/OtpSection';
import { PhoneNumberInput } from '#/catalogue/unused/login/PhoneNumberInput';
import { showAlert } from '#/foundation/utils/showAlert';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_passIcon } from '#/ui/tokens/glyphNames';

import { padded } from './frames';

/**
 * A constant rather than a time worked out from the clock, so the code section gets the same
 * expiry on every render.
 */
const LONG_AGO = 1580987441416;

function PhoneNumberInputSample() {
  const [phoneNumber, setPhoneNumber] = useState('');
  // Code and flag share one state because they are chosen together, so the flag cannot lag behind
  // the code. `isLoading` is always on in this sample.
  const [country, setCountry] = useState({ code: '+91', flag: '🇮🇳' });
  return (
    <PhoneNumberInput
      isLoading
      placeholder="Phone number"
      phoneNumber={phoneNumber}
      countryCode={country.code}
      emoji={country.flag}
      onChangeText={setPhoneNumber}
      onCountryCodeChange={(code, flag) => setCountry({ code, flag })}
    />
  );
}

function OtpInputSample() {
  const [code, setCode] = useState('');
  return <OtpCodeInput code={code} onInputChange={setCode} />;
}

function OtpSectionSample() {
  const [code, setCode] = useState('');
  // Starts false even though the expiry is fixed; the section itself has to report the timeout
  // through onTimedOut.
  const [isTimedOut, setIsTimedOut] = useState(false);
  return (
    <OtpSection
      code={code}
      expiryTime={LONG_AGO}
      isTimedOut={isTimedOut}
      isOtpSubmitting={false}
      updateCode={setCode}
      onCodeFilled={() => showAlert('Code Filled!')}
      onResend={() => showAlert('Resend Clicked!')}
      onTimedOut={() => {
        // Hands the timeout back to the section as a prop. Nothing here sets it to false again, so
        // it lasts until the sample is mounted anew.
        setIsTimedOut(true);
        showAlert('OTP Timed out!');
      }}
    />
  );
}

function LoginInputSample() {
  const [text, setText] = useState('');
  return (
    <LoginInputField icon={CONSTANT_passIcon} placeholder="Input Field" value={text} onChangeText={setText} />
  );
}

/**
 * The header is framed by a coloured box of its own, while the inputs get their margins from
 * padded().
 */
export const loginScreenSamples: SampleGroup = {
  LoginHeader: {
    'Agent Login Screen Title': () => (
      <Box padding={16} backgroundColor="primary007">
        <LoginHeader />
      </Box>
    ),
  },
  PhoneNumberInput: padded({ 'Phone Number Input': PhoneNumberInputSample }),
  OtpCodeInput: padded({ 'OTP Input': OtpInputSample }),
  OtpSection: padded({ 'OTP Section': OtpSectionSample }),
  LoginInputField: padded({ 'Login Screen Input': LoginInputSample }),
};
