/*
 * Shows the trip details forms inside the banner layout they share: the trip form, a place search
 * and a call back request. Banner fixes the picture and the back action, and button makes the
 * submit props, so each sample spells out just its title and its fields. Field values are fixed
 * and nothing is sent anywhere; submitting raises an alert.
 */
import type { ReactNode } from 'react';

import { samplePicture } from '#/catalogue/samplePicture';
import type { Samples } from '#/catalogue/stories';
import { FormBody } from '#/features/tripDetails/FormBody';
import { GCMBannerLayout } from '#/features/tripDetails/GCMBannerLayout';
import { SearchList } from '#/features/tripDetails/SearchList';
import { showAlert } from '#/foundation/utils/showAlert';
import { CountryPhoneField } from '#/ui/common/forms/CountryPhoneField';
import { SelectField } from '#/ui/common/forms/SelectField';
import { TextInputField } from '#/ui/common/forms/TextInputField';

import { doNothing } from './doNothing';

const TRIP = '7 nights to Bangkok and Krabi';
/**
 * Returns the label together with its handler, ready to spread into FormBody. The alert repeats
 * the label, so button('Request call back') shows which form was submitted.
 */
const button = (buttonText: string) => ({ buttonText, onSubmit: () => showAlert(buttonText) });

function Banner({ title, children }: { title: string; children: ReactNode }) {
  return (
    <GCMBannerLayout title={title} bannerImage={samplePicture('beach', 'krabi')} backAction={doNothing}>
      {children}
    </GCMBannerLayout>
  );
}

/**
 * In the trip form, ROOM DETAILS has a placeholder, no value and hasError, so the error look
 * appears beside three filled fields. In the search list, describe returns the city unchanged, and
 * pressing an entry has no effect of its own.
 */
export const tripDetailsSamples: Samples = {
  'GCM Trip details form': () => (
    <Banner title={TRIP}>
      <FormBody heading="Enter trip details" {...button('View updated cost')}>
        <SelectField label="DEPARTING FROM" value="Chennai, IN" />
        <SelectField label="DEPARTING ON" value="12 Mar 2027" />
        <SelectField label="TRIP TYPE" value="👪 Family" />
        <SelectField label="ROOM DETAILS" placeholder="Room details" hasError />
      </FormBody>
    </Banner>
  ),
  'GCM Departing form': () => (
    <Banner title={TRIP}>
      <SearchList
        heading="Departing from"
        placeholder="Search for places"
        entries={[
          { name: 'Chennai', code: 'MAA' },
          { name: 'Mumbai', code: 'BOM' },
          { name: 'New Delhi', code: 'DEL' },
        ]}
        describe={(city) => city}
        onPress={doNothing}
      />
    </Banner>
  ),
  'GCM Request Call back': () => (
    <Banner title="Have questions? We’ll call you back">
      <FormBody heading="Contact details" {...button('Request call back')}>
        <TextInputField label="NAME" defaultValue="Meera Iyer" />
        <CountryPhoneField
          label="MOBILE NUMBER"
          countryCode="+91"
          countryCodeEmoji="🇮🇳"
          defaultValue="9000000001"
        />
        <SelectField label="Preferred call timings" value="Anytime" />
      </FormBody>
    </Banner>
  ),
};
