import { useState } from 'react';

import { useSubmit } from '#/foundation/api/useSubmit';
import { CONSTANT_forexProduct } from '#/foundation/constants/appConstants';
import { isValidPhoneNumber } from '#/foundation/phone/isValidPhoneNumber';
import { readPhoneNumber } from '#/foundation/phone/readPhoneNumber';
import { announceInvalidFields } from '#/foundation/utils/announceInvalidFields';
import { isValidEmail } from '#/foundation/utils/isValidEmail';
import type { ForexRequest } from '#/stores/records/Forex';
import { rootStore } from '#/stores/rootStore';

const HOME_CALLING_CODE = '+91';

type Fields = Omit<ForexRequest, 'itineraryId'> & { callingCode: string };

/** The fields of the quote request and their errors. For an `observer`: it reads stores. */
export function useForexForm() {
  const { forexStore, userStore, itineraries } = rootStore;
  const { selectedItineraryId: itineraryId } = itineraries;
  const user = userStore.userDetails;
  const currencies = forexStore.getCurrencyListByItineraryId(itineraryId);

  // Only the fields that were edited. Any other follows the stores, and one that was emptied stays empty.
  const [edits, setEdits] = useState<Partial<Fields>>({});
  const [wasAttempted, setWasAttempted] = useState(false);

  const fields: Fields = {
    name: user.name ?? '',
    email: user.email ?? '',
    callingCode: HOME_CALLING_CODE,
    mobileNumber: (user.ccode === HOME_CALLING_CODE && user.mob_num) || '',
    forexType: CONSTANT_forexProduct.cash,
    amount: '',
    requiredCurrency: currencies[0] ?? '',
    ...edits,
  };
  const { callingCode, ...quote } = fields;
  const errors = {
    name: !quote.name.trim(),
    mobileNumber: !isValidPhoneNumber(callingCode + quote.mobileNumber),
    email: !isValidEmail(quote.email),
    amount: !quote.amount,
  };

  const [submit] = useSubmit(async () => {
    setWasAttempted(true);
    if (!itineraryId || Object.values(errors).includes(true)) return announceInvalidFields();
    // Without a list of currencies nothing can be sent, and no field says why.
    if (!quote.requiredCurrency) return forexStore.loadForexCurrencyByItineraryId();
    await forexStore.submitForexData({ itineraryId, ...quote });
  });

  const edit = (field: keyof Fields) => (value: string) =>
    setEdits((before) => ({ ...before, [field]: value }));

  return {
    fields,
    currencies,
    hasError: (field: keyof typeof errors) => wasAttempted && errors[field],
    edit,
    editNumber(text: string) {
      const { nationalNumber, country } = readPhoneNumber(text, callingCode);
      edit('mobileNumber')(nationalNumber);
      if (country) edit('callingCode')(country.callingCode);
    },
    submit,
  };
}
