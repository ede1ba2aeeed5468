import { forgetUserDetails, setUserDetails } from '#/foundation/analytics/userDetails';
import { apiCall } from '#/foundation/api/apiCall';
import {
  CONSTANT_getUserDetails,
  CONSTANT_retrieveUserProfile,
  CONSTANT_userDetailsResource,
} from '#/foundation/constants/endpoints';
import { crashlyticsSetUserData } from '#/foundation/logging/crashReporting';
import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { setSmartLookUserIdentifier } from '#/foundation/recording/sessionRecording';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import { returnWork } from './machinery/unfinishedWork';
import type { UserDisplayDetails, UserRecord } from './records/User';

type ProfileChanges = Pick<UserDisplayDetails, 'name' | 'email' | 'cityOfDeparture' | 'dateOfBirth'>;

/** Who the app is talking to. */
export class UserStore {
  /** The profile; a guest has one, too. */
  userDisplayDetails: UserDisplayDetails = {};
  _user: UserRecord = {};
  /** Signed in with the one-time password of testers. */
  isTesterUser = false;

  /** The newest request for the profile, unless it has failed. */
  private profileRequest: Promise<boolean> | undefined = undefined;

  constructor() {
    defineStore(this, { persisted: ['userDisplayDetails', '_user', 'isTesterUser'], items: ['_user'] });
  }

  /** What forms are filled in with. */
  get userDetails() {
    return this._user;
  }

  updateTestUser(isTesterUser: boolean) {
    this.isTesterUser = isTesterUser;
  }

  /** Completes with whether the profile has come, and what waited for this user is back. */
  async getUserDisplayDetails(): Promise<boolean> {
    const sent = request(this, {
      about: 'profile',
      send: () => apiCall<UserDisplayDetails>(CONSTANT_retrieveUserProfile, {}, 'GET'),
      onDone: (profile) => {
        if (!profile || !hasTexts(profile)) throw new Error('The reply holds no profile');
        this.userDisplayDetails = profile;
        if (isLoggedIn(profile)) welcome(profile);
      },
    }).then(async (isDone) => {
      if (isDone && isLoggedIn(this.userDisplayDetails)) await returnWork(this.userDisplayDetails.userId);
      return isDone;
    });
    this.profileRequest = sent;
    const isDone = await sent;
    if (!isDone && this.profileRequest === sent) this.profileRequest = undefined;
    return isDone;
  }

  /** Asks once in a start, whoever needs the profile. Not for after a change, which that reply may predate. */
  getUserDisplayDetailsShared(): Promise<boolean> {
    return this.profileRequest ?? this.getUserDisplayDetails();
  }

  /** Completes with whether the back end has taken the changes; they show once the profile is loaded again. */
  updateUserDisplayDetails(changes: ProfileChanges): Promise<boolean> {
    return request(this, {
      send: () => apiCall(CONSTANT_userDetailsResource, changes, 'PATCH'),
      onDone: () => void this.getUserDisplayDetails(),
    });
  }

  getUserDetails() {
    return request(this, {
      about: 'user',
      send: () => apiCall<UserRecord>(CONSTANT_getUserDetails),
      onDone: (user = {}) => {
        this._user = user;
      },
    });
  }

  reset() {
    resetStore(this);
    sayGoodbye();
  }
}

/** Paths and forms are built from these, and take them for texts. */
const hasTexts = ({ userId, name, email }: UserDisplayDetails) =>
  [userId, name, email].every((text) => typeof (text ?? '') === 'string');

const isLoggedIn = (profile: UserDisplayDetails): profile is UserDisplayDetails & { userId: string } =>
  profile.loggedIn !== false && Boolean(profile.userId);

/** Loads what belongs to a logged-in user and tells the services that measure who it is. */
function welcome({ userId = '', name = '', email = '', mobileNumber = '' }: UserDisplayDetails) {
  storeRegistry.loyaltyCoinsStore.getLoyaltyCoins(userId);
  storeRegistry.wishListStore.getWishList(userId);
  const identity = { id: mobileNumber, name, email, phoneNumber: mobileNumber };
  setUserDetails(identity);
  crashlyticsSetUserData(identity).catch(logError);
  setSmartLookUserIdentifier({ userId, name, email, mobileNumber });
}

/** The next visitor isn't measured as this user. */
function sayGoodbye() {
  forgetUserDetails();
  crashlyticsSetUserData({ id: '', name: '', email: '', phoneNumber: '' }).catch(logError);
  setSmartLookUserIdentifier({ userId: '', name: '', email: '', mobileNumber: '' });
}
