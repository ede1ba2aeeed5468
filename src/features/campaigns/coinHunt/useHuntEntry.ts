import { useState } from 'react';

import { fullNumberOf, knownContact, type Contact } from '#/features/campaigns/entry/Contact';
import { findContactErrors } from '#/features/campaigns/entry/findContactErrors';
import { openOtpLogin } from '#/features/campaigns/entry/openOtpLogin';
import { isExistingUser, signUp } from '#/features/campaigns/entry/requests';
import { useEntryStep } from '#/features/campaigns/entry/useEntryStep';
import { getProdTypeFromItinerarySource } from '#/features/shared/itinerary/getProdTypeFromItinerarySource';
import { getLeadSource } from '#/foundation/analytics/getLeadSource';
import { useLoad } from '#/foundation/api/useLoad';
import {
  SCREEN_DIWALI_CAMPAIGN_GAME_LANDING,
  SCREEN_TERMS_AND_CONDITION,
} from '#/foundation/constants/routeNames';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { isLoggedIn } from '#/foundation/session/sessionCredential';
import { announceInvalidFields } from '#/foundation/utils/announceInvalidFields';
import { rootStore } from '#/stores/rootStore';

import { huntLoginLook } from './huntLook';
import { enterHunt, fetchEntryPage, isGiveawayCode } from './requests';

/** The values of the hunt's form, and the way from "Play Game" to the terms. */
export function useHuntEntry(gameId: string, navigation: Navigation) {
  const entryPage = useLoad(fetchEntryPage, []);
  const [contact, setContact] = useState(knownContact);
  const [coupon, setCoupon] = useState(rootStore.gamesStore.findAndClickGameCoupon);
  const [marked, setMarked] = useState({ coupon: false, phoneNumber: false, name: false, email: false });
  /** A guest whose number is unknown is asked for a name and an address, too. */
  const [isNewcomer, setIsNewcomer] = useState(false);
  const [run, isLoading] = useEntryStep();
  const wrong = findContactErrors(contact);
  const code = coupon.trim();

  async function enter() {
    const entry = {
      phoneNumber: fullNumberOf(contact),
      email: contact.email,
      timeInMilliSec: Date.now(),
      coupon: code,
      gameId,
    };
    await enterHunt(entryPage.data?._id, entry);
    rootStore.gamesStore.setFindAndClickGameCoupon(code);
    await untilFocused(navigation);
    navigation.replace(SCREEN_TERMS_AND_CONDITION, { gameId });
  }

  async function signIn(signUpStatus?: string) {
    await untilFocused(navigation);
    openOtpLogin({
      ...huntLoginLook,
      contact,
      signUpStatus,
      defaultBackScreen: SCREEN_DIWALI_CAMPAIGN_GAME_LANDING,
      onSignedIn: () => void run(enter),
    });
  }

  async function play() {
    const found = {
      coupon: code === '' || !(await isGiveawayCode(gameId, code)),
      phoneNumber: wrong.phoneNumber,
      name: isNewcomer && wrong.name,
      email: isNewcomer && wrong.email,
    };
    setMarked(found);
    if (Object.values(found).includes(true)) return announceInvalidFields();

    if (await isLoggedIn()) return enter();
    if (isNewcomer) {
      const prodType = getProdTypeFromItinerarySource(SCREEN_DIWALI_CAMPAIGN_GAME_LANDING);
      return signIn(await signUp(contact, { ...(await getLeadSource()), prodType, coupon: code }));
    }
    if (await isExistingUser(contact, 'phone')) await signIn();
    else setIsNewcomer(true);
  }

  return {
    contact,
    editContact: (change: Partial<Contact>) => setContact((before) => ({ ...before, ...change })),
    coupon,
    setCoupon,
    /** A corrected code stays marked until the next "Play Game", because only the back end can check it. */
    errors: {
      coupon: marked.coupon,
      phoneNumber: marked.phoneNumber && wrong.phoneNumber,
      name: marked.name && wrong.name,
      email: marked.email && wrong.email,
    },
    isNewcomer,
    isLoading,
    play: () => void run(play),
  };
}
