/*
 * Turns a submitted contact into a place on the waitlist and moves on to the next screen. A
 * signed-in user goes straight to the finishing step; a guest is first signed up, or recognised as
 * an existing user, and sent through the one-time password, after which the same finishing step
 * runs. With a login-only form no entry is made and the waitlist calls are skipped.
 */
import { fullNumberOf, type Contact } from '#/features/campaigns/entry/Contact';
import { openOtpLogin } from '#/features/campaigns/entry/openOtpLogin';
import { isExistingUser, signUp } from '#/features/campaigns/entry/requests';
import { useEntryStep } from '#/features/campaigns/entry/useEntryStep';
import { getProdTypeFromItinerarySource } from '#/features/shared/itinerary/getProdTypeFromItinerarySource';
import { getLeadSource } from '#/foundation/analytics/getLeadSource';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { CONSTANT_requestCallbackEvent } from '#/foundation/constants/analyticsEvents';
import { SCREEN_DEAL_CAMPAIGN, SCREEN_DEAL_CAMPAIGN_WAITING } from '#/foundation/constants/routeNames';
import { logError } from '#/foundation/logging/logError';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { isLoggedIn } from '#/foundation/session/sessionCredential';

import { useDealCampaignContext } from './dealCampaignFlow';
import { joinWaitlist, requestCallback } from './requests';

/** What "Submit" does with valid values. A guest is signed up and in on the way. */
export function useJoinWaitlist({ navigation, route }: ScreenProps<'DealCampaignForm'>) {
  const { nextScreen, loginOnlyForm } = route.params ?? {};
  const [{ userListId }] = useDealCampaignContext();
  const [run, isJoining] = useEntryStep();

  async function join(contact: Contact, bookingStage: string) {
    const prodType = getProdTypeFromItinerarySource(SCREEN_DEAL_CAMPAIGN);
    const leadSource = { ...(await getLeadSource()), prodType, bookingStage };
    // Built once per submission, so the early entry of a guest and the one sent after the login
    // carry the same time, however long the login takes.
    const entry = loginOnlyForm
      ? undefined
      : { phoneNumber: fullNumberOf(contact), email: contact.email, durationInMilliSec: Date.now() };

    async function finish() {
      if (entry) {
        // Awaited, so that a refused entry rejects the step and leaves the visitor on the form.
        await joinWaitlist(userListId, entry);
        // Not awaited: a failed call-back request is only logged and does not hold up the move to
        // the next screen.
        requestCallback(contact, leadSource).then(
          () => recordEvent(CONSTANT_requestCallbackEvent.event),
          logError,
        );
      }
      await untilFocused(navigation);
      // The form is done with: going back to it would only invite a second entry.
      if (nextScreen) navigation.replace(nextScreen);
      else navigation.replace(SCREEN_DEAL_CAMPAIGN_WAITING, { currentUserDetail: entry });
    }

    if (await isLoggedIn()) return finish();

    // A guest keeps their place even if they never sign in. The earliest entry counts, so a second one does no harm.
    if (entry) joinWaitlist(userListId, entry).catch(logError);
    const signUpStatus = await signUp(contact, leadSource);
    // A sign-up that did not succeed may still mean that the person has an account. "EMAIL_EXISTS"
    // is checked by e-mail, and any other status, such as "MOBILE_EXISTS", by phone.
    const canSignIn =
      signUpStatus === 'SUCCESS' ||
      (await isExistingUser(contact, signUpStatus === 'EMAIL_EXISTS' ? 'email' : 'phone'));
    if (!canSignIn) throw new Error(`The sign-up answered ${signUpStatus}`);
    await untilFocused(navigation);
    openOtpLogin({
      contact,
      signUpStatus,
      defaultBackScreen: SCREEN_DEAL_CAMPAIGN,
      // The first step has ended by the time the login returns, so finishing is run as a step of
      // its own; that way its failures are shown too.
      onSignedIn: () => void run(finish),
    });
  }

  return [
    (contact: Contact, bookingStage: string) => run(() => join(contact, bookingStage)),
    isJoining,
  ] as const;
}
