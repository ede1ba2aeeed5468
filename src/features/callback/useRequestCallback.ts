import { getLeadSource } from '#/foundation/analytics/getLeadSource';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useSubmit } from '#/foundation/api/useSubmit';
import {
  CONSTANT_requestCallbackEvent,
  EVENT_APP_NAME_EMAIL_ENTERED,
} from '#/foundation/constants/analyticsEvents';
import { SCREEN_REQUEST_CALLBACK_OTP } from '#/foundation/constants/routeNames';
import { logError } from '#/foundation/logging/logError';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { readPhoneNumber } from '#/foundation/phone/readPhoneNumber';
import { announceInvalidFields } from '#/foundation/utils/announceInvalidFields';
import { showAlert } from '#/foundation/utils/showAlert';
import { toastBottom, toastLong } from '#/foundation/utils/toasts';

import { findErrors, type CallbackForm } from './callbackFormState';
import { requestCallback, type CallbackRequest } from './requests';

const showFailure = () => showAlert('Oops!', 'Unable to submit form details.');

/** Sends the form of a logged-in user. A guest is taken on to prove the number first. */
export function useRequestCallback(
  { navigation, route }: ScreenProps<'RequestCallback'>,
  isLoggedIn: boolean,
) {
  const { campaignItineraryId, itineraryId, slug = '', prodType = 'CBR' } = route.params ?? {};

  async function send(request: CallbackRequest) {
    const { status, title, message } = await requestCallback(request);
    // Of an expired session the traveller has been told already.
    if (status === 'EXPIRED') return;
    if (status !== 'SUCCESS') return title || message ? showAlert(title, message) : showFailure();
    recordEvent(CONSTANT_requestCallbackEvent.event);
    toastLong('Your dedicated travel expert will get in touch with you soon!');
    await untilFocused(navigation);
    navigation.goBack();
  }

  return useSubmit(async (form: CallbackForm) => {
    recordEvent(EVENT_APP_NAME_EMAIL_ENTERED.name, { name: form.name, Email: form.email });
    const error = Object.values(findErrors(form)).find(Boolean);
    if (error) {
      // A logged-in user sees the fields marked instead.
      if (isLoggedIn) announceInvalidFields();
      else toastBottom(error);
      return;
    }
    try {
      const request: CallbackRequest = {
        countryPhoneCode: form.countryPhoneCode,
        email: form.email.trim(),
        // The country may have been chosen after the number.
        mobileNumber: readPhoneNumber(form.mobileNumber, form.countryPhoneCode).nationalNumber,
        name: form.name.trim(),
        canSendWhatsAppMessages: true,
        preferredTime: form.preferredTime,
        pageUrl: slug,
        leadSource: { ...(await getLeadSource()), prodType },
        ...(campaignItineraryId && { campaignId: campaignItineraryId }),
        ...(itineraryId && { itineraryId }),
      };
      if (isLoggedIn) await send(request);
      else navigation.navigate(SCREEN_REQUEST_CALLBACK_OTP, request);
    } catch (failure) {
      logError(failure);
      showFailure();
    }
  });
}
