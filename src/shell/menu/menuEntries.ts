import { CONSTANT_productUrl } from '#/foundation/config/envConfig';
import { isProduction } from '#/foundation/config/environment';
import { CONSTANT_privacyPolicy, CONSTANT_termsAndConditions } from '#/foundation/constants/appConstants';
import {
  SCREEN_ABOUT_SCREEN,
  SCREEN_BANK_DETAILS,
  SCREEN_FILE_UPLOAD,
  SCREEN_JOURNAL_TAB,
  SCREEN_OFFER_COUPON,
  SCREEN_PAYMENT_HOME,
  SCREEN_PRETRIP_HOME_TABS,
  SCREEN_SAVED_ITINERARIES,
  SCREEN_STORY_BOOK,
  SCREEN_TRAVELLER_PROFILE,
  SCREEN_WISHLIST_COLLECTION,
  SCREEN_YOUR_BOOKINGS,
} from '#/foundation/constants/routeNames';
import type { PlainRouteName } from '#/foundation/navigation/RouteParams';

export interface MenuEntry {
  name: string;
  /** A glyph name of the app's icon font. */
  iconName: string;
  link: PlainRouteName | { url: string };
}

interface Visitor {
  isLoggedIn: boolean;
  /** Also past ones. */
  hasBookings: boolean;
  /** One of the bookings is open in the app. */
  hasSelectedTrip: boolean;
}

const terms = CONSTANT_productUrl + CONSTANT_termsAndConditions;
const privacy = CONSTANT_productUrl + CONSTANT_privacyPolicy;
const bankDetails: MenuEntry = { name: 'Bank details', iconName: 'Profile', link: SCREEN_BANK_DETAILS };

/** The places that are not on the tabs, as far as they concern the visitor. */
export function menuEntriesFor({ isLoggedIn, hasBookings, hasSelectedTrip }: Visitor): MenuEntry[] {
  const ownsTrip = isLoggedIn && hasSelectedTrip;
  const entries: (MenuEntry | false)[] = [
    { name: 'My bookings', iconName: 'pass', link: SCREEN_YOUR_BOOKINGS },
    hasBookings && { name: 'Payments', iconName: 'payment', link: SCREEN_PAYMENT_HOME },
    { name: 'Offers & Coupons', iconName: 'compass', link: SCREEN_OFFER_COUPON },
    { name: 'Plan my trip', iconName: 'compass', link: SCREEN_PRETRIP_HOME_TABS },
    isLoggedIn && { name: 'Account details', iconName: 'Profile', link: SCREEN_TRAVELLER_PROFILE },
    { name: 'Saved itineraries', iconName: 'heart1', link: SCREEN_SAVED_ITINERARIES },
    { name: 'Collections', iconName: 'heart1', link: SCREEN_WISHLIST_COLLECTION },
    { name: 'About us', iconName: 'flag-outline', link: SCREEN_ABOUT_SCREEN },
    { name: 'Terms & conditions', iconName: 'exception', link: { url: terms } },
    { name: 'Privacy Policy', iconName: 'key', link: { url: privacy } },
    isLoggedIn && { name: 'File Upload', iconName: 'image-upload', link: SCREEN_FILE_UPLOAD },
    !isProduction() && { name: 'StoryBook', iconName: 'storybook', link: SCREEN_STORY_BOOK },
    ownsTrip && { name: 'Journal', iconName: 'journal', link: SCREEN_JOURNAL_TAB },
  ];
  const shown = entries.filter((entry) => entry !== false);
  return ownsTrip ? shown.toSpliced(5, 0, bankDetails) : shown;
}
