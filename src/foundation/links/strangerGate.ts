import {
  SCREEN_BANK_DETAILS,
  SCREEN_BOOKING_SCREEN,
  SCREEN_EDIT_BANK_DETAILS,
  SCREEN_GAME_ITINERARY_END_SCREEN,
  SCREEN_ITINERARY_REQUEST_CHANGE,
  SCREEN_JOURNAL_PUBLISH,
  SCREEN_PAYMENT_FAILURE,
  SCREEN_PAYMENT_PROCESSING,
  SCREEN_PAYMENT_SCREEN,
  SCREEN_PAYMENT_SUCCESS,
  SCREEN_PAYMENT_SUMMARY,
  SCREEN_PDF_VIEWER,
  SCREEN_PROMO_PAGE,
  SCREEN_SHARED_ITINERARY,
  SCREEN_STORY_BOOK,
  SCREEN_TESTIMONIAL_UPLOAD_PREVIEW,
} from '#/foundation/constants/routeNames';
import { isProduction } from '#/foundation/config/environment';
import { buildSettings } from '#/platform/buildSettings';

/**
 * Anybody can write a link that opens the app. These routes run or show what such a link brings along, or act
 * as soon as they open.
 */
const CLOSED_ROUTES = [
  'InfoCardModal',
  SCREEN_JOURNAL_PUBLISH,
  // Payments, their results, and whose account a refund goes to
  SCREEN_PAYMENT_SCREEN,
  SCREEN_PAYMENT_PROCESSING,
  SCREEN_PAYMENT_SUCCESS,
  SCREEN_PAYMENT_FAILURE,
  SCREEN_PAYMENT_SUMMARY,
  SCREEN_BOOKING_SCREEN,
  SCREEN_BANK_DETAILS,
  SCREEN_EDIT_BANK_DETAILS,
  // People who seem to be from the company
  SCREEN_ITINERARY_REQUEST_CHANGE,
  SCREEN_SHARED_ITINERARY,
  // A file to upload, and points that nobody scored
  SCREEN_TESTIMONIAL_UPLOAD_PREVIEW,
  SCREEN_GAME_ITINERARY_END_SCREEN,
  ...(isProduction() ? [SCREEN_STORY_BOOK] : []),
];

/** Routes that show the document at the address in this parameter. */
const DOCUMENT_PARAMS: Record<string, string> = {
  [SCREEN_PDF_VIEWER]: 'pdfUri',
  [SCREEN_PROMO_PAGE]: 'promoData',
};

const CLOSED_PARAMS = [
  // Requests and scripts
  'apiUrl',
  'paymentScript',
  // Orders to cost a trip at once
  'costingConfig',
  'dubaiCostingInfo',
  // Screens to open next
  'parentScreen',
  'defaultBackScreen',
  'passThrough',
];

const ADDRESS = /^\s*([a-z][a-z0-9+.-]*(:|%3a))?(\/|\\|%2f|%5c){2}|^\s*(javascript|data)(:|%3a)/i;

const { productUrl, campaignApiUrl, staticFilesUrl, mediaUrl, imageCdnUrl } = buildSettings;

/** Each with its scheme and its final slash, so that no other host can begin like it. */
const OWN_ORIGINS = [productUrl, campaignApiUrl, staticFilesUrl, mediaUrl, imageCdnUrl].map(
  (url) => /^\w+:\/\/[^/]+\//.exec(url)?.[0] ?? url,
);

/**
 * Every link from outside the company passes here. Gives the parameters that it may hand on, all of them texts,
 * or null when strangers may not open the route.
 */
export function checkStrangersLink(link: string, params: object): Record<string, string> | null {
  const route = link.trim();
  const isOpen = /^\w+$/.test(route) ? !CLOSED_ROUTES.includes(route) : isOwnAddress(link);
  const texts = textsOf(params);
  const documentParam = DOCUMENT_PARAMS[route];
  if (!isOpen || (documentParam && !isOwnAddress(texts[documentParam]))) return null;

  const admitted = Object.entries(texts).filter(
    ([name, value]) =>
      !CLOSED_PARAMS.includes(name) &&
      // Navigators open the screen that this names inside of them.
      !(name === 'screen' && value !== link) &&
      (!ADDRESS.test(value) || isOwnAddress(value)),
  );
  return Object.fromEntries(admitted);
}

/** Numbers and "true" become texts, as they are in every other link. */
function textsOf(params: object): Record<string, string> {
  const values = Object.entries(params).filter(
    ([, value]) => typeof value === 'string' || typeof value === 'number' || value === true,
  );
  return Object.fromEntries(values.map(([name, value]) => [name, String(value)]));
}

function isOwnAddress(address = ''): boolean {
  return OWN_ORIGINS.some((origin) => address.startsWith(origin));
}
