/*
 * Gathers the fixed texts and numbers that screens, requests and storage code share. Each constant
 * is exported under its own name, and a large part of them is collected again in `appConstants` at
 * the end, so the same value can be reached in two ways. The module runs once on first import:
 * that is when the platform name and the build settings are read and frozen into strings. The
 * single constants have to stand above the object, because a `const` cannot be read before its
 * declaration has run.
 */
import { buildSettings } from '#/platform/buildSettings';
import { getPlatformName } from '#/platform/device/deviceFacts';

// Platforms and links
export const CONSTANT_platformIos = 'ios';
export const CONSTANT_platformAndroid = 'android';
export const CONSTANT_httpPrefix = 'http://';
export const CONSTANT_httpsPrefix = 'https://';
export const CONSTANT_customTabSupportIos = 11.5;
/**
 * Starts with "?", so it can only follow an address that has no query yet. With a platform name of
 * "ios" it reads "?cpid=mobile-app&platform=ios-app".
 */
export const CONSTANT_leadSourceMappingQueryParams = `?cpid=mobile-app&platform=${getPlatformName()}-app`;
/**
 * Includes "://" as the web prefixes do, so code that strips it from a link has to cut six
 * characters.
 */
export const CONSTANT_deepLinkPrefix = 'qlm://';
export const CONSTANT_screenLinkType = 'screen';
export const CONSTANT_voucherLinkType = 'voucher';

// Pages and paths of the product's web application
export const CONSTANT_aboutUs = 'about-us';
export const CONSTANT_termsAndConditions = 'terms-and-conditions';
export const CONSTANT_privacyPolicy = 'privacy-policy';
export const CONSTANT_cancellationPolicy = 'cancellation-policy';
export const CONSTANT_careers = 'careers';
export const CONSTANT_productCustomizePage = 'customize';
/**
 * Has no leading slash, like the page names above, so the address in front must end in one when
 * the two are joined as plain text.
 */
export const CONSTANT_getPackagesListFromProduct = 'api/packages/itineraries';
export const CONSTANT_getPackage = 'packages';

// What the back end replies
export const CONSTANT_responseSuccessStatus = 'SUCCESS';
export const CONSTANT_responseUserUnavailable = 'USER_UNAVAILABLE';
/**
 * Three constants hold "SUCCESS", one for each kind of reply, so one of them can change without
 * touching the checks of the other two.
 */
export const CONSTANT_paymentStatusSuccess = 'SUCCESS';
export const CONSTANT_paymentStatusExpired = 'EXPIRED';
export const CONSTANT_voucherSuccessStatus = 'SUCCESS';
export const CONSTANT_voucherErrorStatus = 'ERROR';
export const CONSTANT_noTransferStatus = 'NOTRANSFER';
export const CONSTANT_visaWindowNotOpenedStatus = 'WINDOW_NOT_OPENED';
export const CONSTANT_onArrivalVisaType = 'ON_ARRIVAL';
export const CONSTANT_apiRequestAbortMessage = 'Aborted';

// What a trip is made of
export const CONSTANT_hotelVoucher = 'hotel';
export const CONSTANT_flightVoucher = 'flight';
export const CONSTANT_activityVoucher = 'activity';
export const CONSTANT_transferVoucher = 'transfer';
/**
 * This set is in capitals, the one above in lower case. A strict comparison never matches "hotel"
 * with "HOTEL", so choose the set that the compared field uses.
 */
export const CONSTANT_flightVoucherType = 'FLIGHT';
export const CONSTANT_hotelVoucherType = 'HOTEL';
export const CONSTANT_trainVoucherType = 'TRAIN';
export const CONSTANT_ferryVoucherType = 'FERRY';
export const CONSTANT_rentalCarVoucherType = 'RENTAL_CAR';
export const CONSTANT_activityVoucherType = 'ACTIVITY';
export const CONSTANT_transferVoucherType = 'TRANSFER';
export const CONSTANT_flightTransferMode = 'FLIGHT';
export const CONSTANT_trainTransferMode = 'TRAIN';
export const CONSTANT_ferryTransferMode = 'FERRY';
/**
 * Written without the underscore that the voucher type "RENTAL_CAR" has; the two cannot stand in
 * for each other.
 */
export const CONSTANT_rentalCarTransferMode = 'RENTALCAR';
/**
 * Uses "CAR" where the transfer mode has "RENTALCAR". `as const` keeps the four literal types, so
 * a union of them can be derived from the object.
 */
export const CONSTANT_vehicleTypes = {
  ferry: 'FERRY',
  train: 'TRAIN',
  car: 'CAR',
  flight: 'FLIGHT',
} as const;
export const CONSTANT_reservedTrainTicketType = 'Reservation';
export const CONSTANT_openTrainTicketType = 'Open';
/**
 * Display text, not a time to calculate with: compared as strings, "02:00 pm" sorts before "11:00
 * am".
 */
export const CONSTANT_hotelDefaultCheckInTime = '02:00 pm';
export const CONSTANT_hotelDefaultCheckOutTime = '11:00 am';

// Session and device storage
export const CONSTANT_loggedInTokenName = 'jwt';
export const CONSTANT_guestTokenName = 'guest';
/**
 * Renaming a storage key leaves values already saved on devices under the old name, where code
 * that uses the new one does not find them.
 */
export const CONSTANT_tripToggleStatusStorageKey = '@Quilmora/tripToggleStatus';
export const APP_REVIEW_SUBMITTED = 'isAppReviewSubmitted';
export const APP_REVIEW_CANCELLED = 'isAppReviewCancelled';
export const RATING_RETRIGGER = 'setReTrigger';
export const NO_OF_USER_VISITS = 'userVisits';

// Everything else
/** The version of every deal; it is a staycation only in region "ind". */
export const STAYCATION_VERSION = 'DEAL';
export const OTA_VERSION = 'OTA';
/**
 * These four texts are the names Draft.js uses: capitals for inline styles (BOLD, UNDERLINE),
 * lower case with hyphens for block types (header-two, unordered-list-item).
 */
export const CONSTANT_textEditorControlBold = 'BOLD';
export const CONSTANT_textEditorControlHeading = 'header-two';
export const CONSTANT_textEditorControlUnordered = 'unordered-list-item';
export const CONSTANT_textEditorControlUnderline = 'UNDERLINE';
export const CONSTANT_customCheckListName = 'Your list';
export const CONSTANT_defaultSupportType = 'GENERAL';
/**
 * The text does not follow from the key: `singleCurrencyCard` is sent as "ONE_CURRENCY_CARD".
 */
export const CONSTANT_forexProduct = {
  cash: 'CASH',
  card: 'CARD',
  singleCurrencyCard: 'ONE_CURRENCY_CARD',
  multiCurrencyCard: 'MULTI_CURRENCY_CARD',
} as const;
export const CONSTANT_exploreFeedCardLimit = 12;
/**
 * Copied from the build settings when the module loads, and not part of `appConstants`, so it has
 * to be imported by this name.
 */
export const CONSTANT_sosNumber = buildSettings.sosPhoneNumber;
/**
 * `as const` reaches the nested objects too, so `levels.info` has the type "info" and not just
 * string.
 */
export const CONSTANT_errorLoggerEvents = {
  levels: {
    info: 'info',
  },
  categories: {
    pushNotif: 'push-notification',
    networkRequest: 'network-request',
    navigation: 'navigation',
    errorData: 'error-data',
    analytics: 'analytics-data',
  },
  messages: {
    notifReceived: 'notification-received',
    notifClicked: 'notification-clicked',
    analyticsEvent: 'analytics-event',
    errorDetails: 'error-details',
  },
} as const;
/**
 * The form has no `action` and its only control is hidden. A page that uses it has to set the
 * address and add the fields before submitting, since a form without an action posts to the page's
 * own address.
 */
export const CONSTANT_paymentFormHtml = `
  <form id="ostrel-paymentForm" method="post" name="paymentForm">
    <input type="submit" style="display: none;" />
  </form>
`;

/**
 * Not a full list: the token names, the review keys and the SOS number, for example, exist only as
 * single exports, while `getHotelList` and `getHotelRoom` exist only here.
 */
export const appConstants = {
  platformIos: CONSTANT_platformIos,
  platformAndroid: CONSTANT_platformAndroid,
  httpPrefix: CONSTANT_httpPrefix,
  httpsPrefix: CONSTANT_httpsPrefix,
  customTabSupportIos: CONSTANT_customTabSupportIos,
  leadSourceMappingQueryParams: CONSTANT_leadSourceMappingQueryParams,
  deepLinkPrefix: CONSTANT_deepLinkPrefix,
  screenLinkType: CONSTANT_screenLinkType,
  voucherLinkType: CONSTANT_voucherLinkType,

  aboutUs: CONSTANT_aboutUs,
  termsAndConditions: CONSTANT_termsAndConditions,
  privacyPolicy: CONSTANT_privacyPolicy,
  cancellationPolicy: CONSTANT_cancellationPolicy,
  careers: CONSTANT_careers,
  productCustomizePage: CONSTANT_productCustomizePage,
  getPackagesListFromProduct: CONSTANT_getPackagesListFromProduct,
  getHotelList: 'api/ota/hotel/search/v2',
  getHotelRoom: 'ota/hotel/rooms',

  responseSuccessStatus: CONSTANT_responseSuccessStatus,
  paymentStatusSuccess: CONSTANT_paymentStatusSuccess,
  paymentStatusExpired: CONSTANT_paymentStatusExpired,
  voucherSuccessStatus: CONSTANT_voucherSuccessStatus,
  voucherErrorStatus: CONSTANT_voucherErrorStatus,
  noTransferStatus: CONSTANT_noTransferStatus,
  visaWindowNotOpenedStatus: CONSTANT_visaWindowNotOpenedStatus,
  onArrivalVisaType: CONSTANT_onArrivalVisaType,

  hotelVoucher: CONSTANT_hotelVoucher,
  flightVoucher: CONSTANT_flightVoucher,
  activityVoucher: CONSTANT_activityVoucher,
  transferVoucher: CONSTANT_transferVoucher,
  flightVoucherType: CONSTANT_flightVoucherType,
  hotelVoucherType: CONSTANT_hotelVoucherType,
  trainVoucherType: CONSTANT_trainVoucherType,
  ferryVoucherType: CONSTANT_ferryVoucherType,
  rentalCarVoucherType: CONSTANT_rentalCarVoucherType,
  activityVoucherType: CONSTANT_activityVoucherType,
  transferVoucherType: CONSTANT_transferVoucherType,
  flightTransferMode: CONSTANT_flightTransferMode,
  trainTransferMode: CONSTANT_trainTransferMode,
  ferryTransferMode: CONSTANT_ferryTransferMode,
  rentalCarTransferMode: CONSTANT_rentalCarTransferMode,
  vehicleTypes: CONSTANT_vehicleTypes,
  reservedTrainTicketType: CONSTANT_reservedTrainTicketType,
  openTrainTicketType: CONSTANT_openTrainTicketType,
  hotelDefaultCheckInTime: CONSTANT_hotelDefaultCheckInTime,
  hotelDefaultCheckOutTime: CONSTANT_hotelDefaultCheckOutTime,

  tripToggleStatusStorageKey: CONSTANT_tripToggleStatusStorageKey,

  textEditorControlBold: CONSTANT_textEditorControlBold,
  textEditorControlHeading: CONSTANT_textEditorControlHeading,
  textEditorControlUnordered: CONSTANT_textEditorControlUnordered,
  textEditorControlUnderline: CONSTANT_textEditorControlUnderline,
  customCheckListName: CONSTANT_customCheckListName,
  defaultSupportType: CONSTANT_defaultSupportType,
  forexProduct: CONSTANT_forexProduct,
  errorLoggerEvents: CONSTANT_errorLoggerEvents,
  paymentFormHtml: CONSTANT_paymentFormHtml,
} as const;
