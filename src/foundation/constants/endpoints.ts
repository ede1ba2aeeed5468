/*
 * Names the addresses the app requests, in three forms: plain strings, templates with open places,
 * and functions that return a finished path. Templates go through `buildPath` and functions use
 * `pathOf` or `withQuery`, so values are encoded there and callers pass them raw; encoding them
 * beforehand would turn "%20" into "%2520". The result still has to be joined to a base address,
 * except for the two full addresses made from the build settings. `apiEndpoints` offers part of
 * the list again as one object.
 */
import { buildSettings } from '#/platform/buildSettings';

import { pathOf, withQuery, type Value } from './buildPath';

/**
 * Paths of the back end, relative to the main API; those that begin with "api/" are relative to the product's
 * address. `buildPath` fills in what stands for a value (":itineraryId", "<id>", "asset_key").
 */

// One itinerary
export const CONSTANT_getCurrencyByItinerary = 'mobile/:itineraryId/currencies';
/**
 * The placeholder's name is checked by the compiler: `buildPath` reads `itineraryId` out of the
 * literal type and demands a value under that key. Annotating the constant as `string` would lose
 * the name, and a forgotten value would then leave an empty segment without any error.
 */
export const CONSTANT_getFinalVoucherDownloadUrl = 'mobile/:itineraryId/getFinalVoucherUrl';
export const CONSTANT_getPassportDetails = 'mobile/:itineraryId/passport/details';
export const CONSTANT_getPaymentInfo = 'mobile/:itineraryId/paymentInfo';
export const CONSTANT_uploadTestimonialVideo = 'mobile/:itineraryId/testimonial-videos';
export const CONSTANT_postBookingVideoFeeds = 'mobile/:itineraryId/video-feeds';

// Journal
export const CONSTANT_refreshJournalData = 'mobile/journal';
export const CONSTANT_journalImageDetails = 'mobile/journal/image';
export const CONSTANT_getStoryImageSignedUrl = 'mobile/journal/image/signedurl';
export const CONSTANT_initializeJournal = 'mobile/journal/initialize';
export const CONSTANT_publishJournal = 'mobile/journal/publish';
export const CONSTANT_getJournalScreenDetails = 'mobile/journal/screen/info/home';
export const CONSTANT_getJournalStartScreenDetails = 'mobile/journal/screen/info/setup';
export const CONSTANT_journalStoryOperations = 'mobile/journal/story';
/**
 * An undefined `storyId` is not refused: the path becomes "mobile/journal/story/", without an id.
 * Make sure there is one before sending a request.
 */
export const CONSTANT_journalDeleteStory = 'mobile/journal/story/:storyId';
export const CONSTANT_updateJournalDetails = 'mobile/journal/update';

// Visa
export const CONSTANT_updateVisaSuccessAnimationSeen = 'mobile/visa';
export const CONSTANT_getVisaDetails = 'mobile/visa/:visaId';
/**
 * Fixed names such as this one share their position with `:visaId` above, so an id of "checklist"
 * would produce this very path.
 */
export const CONSTANT_visaChecklistDetails = 'mobile/visa/checklist';
export const CONSTANT_initiateVisaProcess = 'mobile/visa/initialize';
export const CONSTANT_getVisaHomeInfo = 'mobile/visa/screen/info/home';
export const CONSTANT_sendVisaDocs = 'mobile/sendVisaDocs';

// Places, phrases, currencies and forex
export const CONSTANT_getCityPlaceCategory = 'mobile/places/categories';
export const CONSTANT_getPlaceDetails = 'mobile/places/detail/:placeId';
export const CONSTANT_googleNearBySearch = 'mobile/places/nearby';
/**
 * The search text is a segment of the path, not a query parameter. "new york" becomes "new%20york"
 * and a slash becomes "%2F", but a text that is exactly "." or ".." makes `buildPath` throw, so
 * the caller has to be ready for that.
 */
export const CONSTANT_googleTextSearch = 'mobile/places/search/:keyword';
export const CONSTANT_getAllPhrases = 'mobile/getItineraryPhraseBook';
export const CONSTANT_getLanguages = 'mobile/getLanguageOfCity';
/**
 * Paths are case-sensitive, so the lower-case "p" after "get" has to stay although the constant is
 * spelled differently.
 */
export const CONSTANT_getPinnedPhrases = 'mobile/getpinnedPhraseForUser';
export const CONSTANT_pinPhrase = 'mobile/pinnedPhrase';
export const CONSTANT_translatePhrase = 'mobile/translate';
export const CONSTANT_getCurrencyList = 'mobile/getCurrency';
export const CONSTANT_getCurrencyRates = 'mobile/getCurrencyConverterRates';
export const CONSTANT_sendUserDataToForex = 'mobile/forex';
export const CONSTANT_getForexStatus = 'mobile/forex/status';
export const CONSTANT_getForexInfoFromGuides = 'mobile/guides/survival/forex';

// Support, tickets and chat
export const CONSTANT_bank_details = 'mobile/pelmar/bank-details';
export const CONSTANT_callNote = 'mobile/pelmar/call-notes';
export const CONSTANT_GET_REFUND_REQUEST = 'mobile/pelmar/refund-ticket';
export const CONSTANT_pelmarListTickets = 'mobile/pelmar/ticketing';
export const CONSTANT_sendTicketMessage = 'mobile/ticket/msg';
export const CONSTANT_retrieveTicketMessages = 'mobile/ticket/msgs/retrieve';
export const CONSTANT_retrieveTickets = 'mobile/tickets/status';
export const CONSTANT_initiateChat = 'mobile/chat/initiate';
export const CONSTANT_setChatRestoreId = 'mobile/chat/restoreid';
export const CONSTANT_botAccessToken = 'mobile/df/accesstoken';
export const CONSTANT_getFaq = 'mobile/v2/faq';

// Other mobile paths
export const CONSTANT_appVersionCheck = 'mobile/appversion';
export const CONSTANT_checklistAssetUpload = 'mobile/assets';
export const CONSTANT_getPaymentMeta = 'mobile/booked/itinerary/paymentMetaInfo';
export const CONSTANT_getEmergencyContacts = 'mobile/city/contacts/emergency';
export const CONSTANT_retrieveJson = 'mobile/content';
/**
 * The path above with its query already filled in. `withQuery` notices the "?" and continues with
 * "&", whereas adding "?name=value" by hand would make it part of the file name.
 */
export const CONSTANT_getMaritalStatusData = 'mobile/content?jsonFile=maritalStatusData.json';
export const CONSTANT_setDeviceInfo = 'mobile/deviceinfo';
export const CONSTANT_registerDeviceToken = 'mobile/devicetoken';
export const CONSTANT_getPackingChecklist = 'mobile/displayCheckList';
export const CONSTANT_getCheckList = 'mobile/getCheckList';
export const CONSTANT_updatePackingChecklist = 'mobile/updateCheckList';
export const CONSTANT_feedWidgetClicked = 'mobile/feed/clicked';
export const CONSTANT_getTripFeed = 'mobile/feeds';
export const CONSTANT_getDaywiseFeedbackOptions = 'mobile/footers';
export const CONSTANT_getItineraryDetails = 'mobile/itineraryDetails';
export const CONSTANT_verifyOtp = 'mobile/login';
export const CONSTANT_verifyMobileNumber = 'mobile/user/verify/sendotp';
export const CONSTANT_getUserDetails = 'mobile/userdetails';
export const CONSTANT_voucherDetails = 'mobile/voucher';
export const CONSTANT_addWishList = 'mobile/wishlist/add';
export const CONSTANT_removeWishList = 'mobile/wishlist/remove';
export const CONSTANT_getYourTrips = 'mobile/yourtrips';

// Itineraries
export const CONSTANT_calculateCost = 'itinerary/:itineraryId/calculateCost';
export const CONSTANT_checkCostingStatus = 'itinerary/:itineraryId/checkCostingStatus';
export const CONSTANT_itineraryDetails = 'itinerary/:itineraryId/details';
/**
 * Same path as the next constant, so anything keyed by path, such as a cache or a mock, cannot
 * tell the two requests apart.
 */
export const CONSTANT_changeSpeedboatNightConfig = 'itinerary/:itineraryId/edit';
export const CONSTANT_editTrip = 'itinerary/:itineraryId/edit';
export const CONSTANT_getNotificationDetails = 'itinerary/:itineraryId/notifications';
export const CONSTANT_getItineraryOwnerDetails = 'itinerary/:itineraryId/owners';
export const CONSTANT_addActivity = 'itinerary/activity/add';
export const CONSTANT_removeActivity = 'itinerary/activity/remove';
export const CONSTANT_replaceActivity = 'itinerary/activity/replace';
/**
 * The value has to be passed as `campaignItineraryId`; the usual key `itineraryId` does not
 * compile here.
 */
export const CONSTANT_assignUser = 'itinerary/campaign/:campaignItineraryId/assignUser';
export const CONSTANT_changeTransfer = 'itinerary/changetransfer';
export const CONSTANT_createPdgItinerary = 'itinerary/create';
export const CONSTANT_createDubaiItinerary = 'itinerary/dubai';
export const CONSTANT_updateHotel = 'itinerary/hotel/updatehotel';
export const CONSTANT_updateHotelRoom = 'itinerary/hotel/updateroom';
export const CONSTANT_createMaldivesItinerary = 'itinerary/islandResort/mle/:resortCode';
export const CONSTANT_itineraryMagicLink = 'itinerary/magiclink';
export const CONSTANT_merge_custom_payments = 'itinerary/payment/merge-custom-payments';
export const CONSTANT_requestCallback = 'itinerary/requestcallbackuser';
export const CONSTANT_transferAlternate = 'itinerary/transfer/alternateModes';
export const CONSTANT_editRouteTransferChange = 'itinerary/transfer/modify';
export const CONSTANT_visaModification = 'itinerary/visa/modify';

// User and profile
export const CONSTANT_retrieveUserProfile = 'user/getUserDetails';
export const CONSTANT_userProfileDetails = 'user/getUserProfileDetails';
export const CONSTANT_registerNewUser = 'user/homePage/signup';
export const CONSTANT_otpLogin = 'user/otplogin';
export const CONSTANT_savedItineraryDetails = 'user/saveditineraries/v2';
export const CONSTANT_userStateDetails = 'user/state';
export const CONSTANT_travelProfile = 'user/travellerprofile';
export const CONSTANT_getEmailOtp = 'user/update/otpRequest';
export const CONSTANT_verifyEmail = 'user/update/verifyotp';
export const CONSTANT_userDetailsResource = 'user/userDetails';
export const CONSTANT_verifyOtpLogin = 'user/verifyotplogin';
export const CONSTANT_userProfile = 'user';
export const CONSTANT_userProfileData = 'userprofile';
export const CONSTANT_userProfileInfo = 'userprofile/userprofileinfo';

// Sign-in
export const CONSTANT_guestLogin = 'authentication/guestsession';
/**
 * "V2" is only in the constant's name. `CONSTANT_verifyOtp`, which is also the one in
 * `apiEndpoints`, leads to "mobile/login" instead, so the two are not interchangeable.
 */
export const CONSTANT_verifyOtpV2 = 'authentication/login';
export const CONSTANT_requestOtp = 'authentication/otp';
export const CONSTANT_verifyMobileNumberV2 = 'authentication/user';

// Hotels, packages and regions
export const CONSTANT_preCostedResortData = 'hotel/:slug';
export const CONSTANT_hotelAlternateRooms = 'hotel/alternaterooms';
export const CONSTANT_hotelAlternates = 'hotel/alternates';
export const CONSTANT_otaHotel = 'hotel/details/slug/:slug';
/**
 * Identical to the constant above; if the path moves, both have to change.
 */
export const CONSTANT_hotelDetails = 'hotel/details/slug/:slug';
export const CONSTANT_islandResorts = 'hotel/mle/costIslandResorts';
/**
 * Ends in "=", so the caller appends the value and has to encode it. `buildPath` finds no
 * placeholder here, and `withQuery` would leave `planningToolId` empty and add its parameters
 * after it.
 */
export const CONSTANT_getHotelDeal = 'ota/hotel/deals?planningToolId=';
export const CONSTANT_createItinerary = 'ota/hotel/itinerary';
export const CONSTANT_getPackagesDetails = 'packages';
export const CONSTANT_packages = 'packages';
export const CONSTANT_loadPackagesSearch = 'packages/search';
export const CONSTANT_loadPackagesSearchv2 = 'packages/search/v2';
export const CONSTANT_regionDetails = 'region/:regionCode/info';
export const CONSTANT_pdgSearch = 'region/search';
export const CONSTANT_dubaiPdgActivities = 'attraction';

// Alternatives, costing and booking
export const CONSTANT_activityAlternates = 'activity/alternates';
export const CONSTANT_flightAlternates = 'flight/alternateflights';
export const CONSTANT_updateFlight = 'flight/updateflight';
/**
 * Values are looked up by name, so the order of the keys does not matter: `{ trainIdentifier: 2,
 * itineraryId: 'i1' }` gives "train/i1/2".
 */
export const CONSTANT_changeTrain = 'train/:itineraryId/:trainIdentifier';
export const CONSTANT_trainAlternate = 'train/alternates/:itineraryId/:trainIdentifier';
export const CONSTANT_cityReplace = 'city/:cityId/options/replace';
export const CONSTANT_cityAdd = 'city/options/add';
export const CONSTANT_cityModify = 'city/options/remove';
export const CONSTANT_getCity = 'city';
export const CONSTANT_getIndianCities = 'location/indianCities';
export const CONSTANT_itineraryAlertsInfo = 'alerts/:itineraryId';
export const CONSTANT_retrievePDF = 'cost/:itineraryId/createpdf/v3';
export const CONSTANT_insuranceModification = 'insurance/:itineraryId/:configKey';
export const CONSTANT_livePrice = 'booking/liveprice';
export const CONSTANT_fileUpdate = 'booking/passenger-documents';
export const CONSTANT_savePassengers = 'booking/savepassengers';
/**
 * "razorpay_v2" is fixed text and not a placeholder, so a payment through another provider needs a
 * path of its own.
 */
export const CONSTANT_payment_verify = 'payment/verify/razorpay_v2/:itineraryId/:transactionId';
export const CONSTANT_payment_status = 'payment/status';
/**
 * The "api/" in front selects another base address than the two payment paths above use, so it
 * cannot be dropped to make them look alike.
 */
export const CONSTANT_initiatePayment = 'api/payment/initiatepayment';

// Coupons, offers and games
export const CONSTANT_getBankOffers = 'coupon/active-offers';
export const CONSTANT_createCoupon = 'coupon/create';
export const CONSTANT_getGenericOffers = 'coupon/generic';
/**
 * The closing slash leaves room for a value that the caller appends. Neither `buildPath` nor
 * `pathOf` sees that value, so pass it through `encodeSegment` first.
 */
export const CONSTANT_getLoyaltyFor = 'coupon/loyalty/projected/';
export const CONSTANT_Offers = 'coupon/offers';
export const CONSTANT_submitQuiz = 'game';
export const CONSTANT_checkGiveawayCode = 'game/giveaway/check';

// Files
export const CONSTANT_CHECKLIST_UPLOADASSETS = 'assets';
export const CONSTANT_CHECKLIST_TICKET = 'assets/ticket';
export const CONSTANT_ticketFileUpdate = 'assets/ticket/v1';
/**
 * Here the bare word `asset_key` is the placeholder. The key "a&b=c.pdf" gives
 * "assets/url?key=a%26b%3Dc.pdf"; unencoded, its "&" would start a second parameter. `buildPath`
 * replaces this word wherever it occurs, so no other template may contain it as ordinary text.
 */
export const CONSTANT_GET_ASSET_URL = 'assets/url?key=asset_key';
/**
 * The slash at the end belongs to the path; code that adds another one gets "assets/v1//".
 */
export const CONSTANT_fileUpload = 'assets/v1/';
export const CONSTANT_getOcrDetails = 'assets/v1/ocr/';

// Data, feedback and events
export const CONSTANT_uploadAssets = 'data/assets/app';
export const CONSTANT_getCountriesList = 'data/country';
export const CONSTANT_getDomesticRegionList = 'data/domesticRegions';
export const CONSTANT_TRIGGER_BULK_NOTIFCATION = 'data/notifications/bulk';
export const CONSTANT_retrieveGlobalData = 'data/page';
export const CONSTANT_AIRLINES = 'misc/airlines';
export const CONSTANT_themes = 'misc/getCategoryInterestMapping';
export const CONSTANT_regionTopCities = 'misc/getTopCities';
export const CONSTANT_PreferredLanguages = 'misc/preferredlanguages';
export const CONSTANT_feedbackInfo = 'feedback';
export const CONSTANT_feedbackUserState = 'feedback/userState';
export const CONSTANT_event = 'lead-intel/event';
export const CONSTANT_pushnotificationClicked = 'pushnotifications/clicked';
/**
 * Reading the wish list goes to the product's address, while adding and removing
 * ("mobile/wishlist/...") go to the main API.
 */
export const CONSTANT_getWishList = 'api/mobile/wishlist';

// Itinerary game, on the campaign API
export const CONSTANT_gameItineraryActivityListing = 'v1/static/kantera-board/:theme/activities?cityId=<id>';
export const CONSTANT_gameItineraryRegionCities = 'v1/static/kantera-board/:theme/cities';
export const CONSTANT_gameItineraryDuration = 'v1/static/kantera-board/:theme/durations';
/**
 * Takes two values: `theme` as a segment and `id` for the parameter `cityId`, so "beach" and 7 end
 * in "beach/hotels?cityId=7". The query needs the form "<id>" because the type behind `buildPath`
 * recognises a colon only at the start of a segment; with ":id" the compiler would reject the key.
 */
export const CONSTANT_gameItineraryHotelListing = 'v1/static/kantera-board/:theme/hotels?cityId=<id>';
export const CONSTANT_gameItineraryMonth = 'v1/static/kantera-board/:theme/months';

// Files of the static server
export const CONSTANT_postBookingIntroData = 'so-feedback/json/postBookingIntro.json';
export const CONSTANT_pocCardData = 'so-feedback/json/pocCardData.json';
export const CONSTANT_maldivesPocCardData = 'so-feedback/json/maldivesPocCardData.json';

// Names of FAQ files and pages, sent as `jsonFile` and `pageName`
export const POST_BOOKING_FAQ = 'post_booking_faq.json';
/**
 * Only a parameter value, never a path. Letters, underscores and dots pass through the encoding
 * unchanged, so the name arrives as written.
 */
export const POST_MALDIVES_BOOKING_FAQ = 'post_maldives_booking_faq.json';
export const POST_STAYCATION_BOOKING_FAQ = 'post_staycation_booking_faq.json';
export const CONSTANT_storiesData = 'mobile_stories_video';
export const CONSTANT_gamesData = 'mobile_games';
export const CONSTANT_pageDataKeys = { travelCountryRules: 'travel_country_rules' } as const;

// Addresses of their own
export const CONSTANT_googleDrivePdfViewer = `${buildSettings.documentViewerUrl}viewer?url=`;
/**
 * A complete address, not to be joined to a base. The setting has to end in a slash because
 * "pdfs/" follows directly; the same holds for the viewer above, whose document address the caller
 * must encode before appending it after "?url=".
 */
export const CONSTANT_qlmClubBenefits = `${buildSettings.sisterBrandFilesUrl}pdfs/qlmClubBenefits-compressed.pdf`;

// Paths made of values
type Values<Name extends string> = Record<Name, Value>;

/**
 * The commas between the values belong to the template and stay as they are; a single value
 * "12.5,77" would arrive as "12.5%2C77". With the key "k", 12.5, 77 and 100 the path starts
 * "forecast/k/12.5,77,100". A missing coordinate leaves a gap between the commas instead of
 * failing, so check for it beforehand.
 */
export const CONSTANT_weatherHourlyForecast = (key: string, latitude: Value, longitude: Value, time: Value) =>
  pathOf`forecast/${key}/${latitude},${longitude},${time}?exclude=flags,daily&units=si`;

/**
 * The value follows the "?", where `pathOf` only encodes it: "New York" becomes "New%20York", and
 * even ".." is accepted because it cannot change the path there.
 */
export const CONSTANT_cityAttractions = (city: Value) => pathOf`city/attractions?city=${city}`;

/**
 * The key `dealId` is compulsory but its value may be undefined, which gives
 * "faq/deals/?includeGenericFaq=true" and no error.
 */
export const CONSTANT_dealFaq = ({ dealId }: Values<'dealId'>) =>
  pathOf`faq/deals/${dealId}?includeGenericFaq=true`;

/**
 * The code is a segment and the itinerary a parameter. "50% OFF" for "i1" gives
 * "coupon/apply/50%25%20OFF?itineraryId=i1"; without encoding, the bare "%" would make the address
 * malformed.
 */
export const CONSTANT_coupon_apply = ({ coupon, itineraryId }: Values<'coupon' | 'itineraryId'>) =>
  pathOf`coupon/apply/${coupon}?itineraryId=${itineraryId}`;

/**
 * Carries no coupon code: the itinerary alone identifies what is to be removed.
 */
export const CONSTANT_coupon_remove = ({ itineraryId }: Values<'itineraryId'>) =>
  pathOf`coupon/remove/${itineraryId}`;

/** `coupon` is the number of coins to redeem. */
export const CONSTANT_loyalty_apply = ({ coupon, itineraryId }: Values<'coupon' | 'itineraryId'>) =>
  pathOf`coupon/loyalty/apply?itineraryId=${itineraryId}&redeemedAmount=${coupon}&requireUpdatedItinerary=true`;

/**
 * The itinerary is a segment here but a parameter when coins are applied, and this path does not
 * ask for the updated itinerary as that one does.
 */
export const CONSTANT_loyalty_remove = ({ itineraryId }: Values<'itineraryId'>) =>
  pathOf`coupon/loyalty/remove/${itineraryId}`;

type LoyaltyCredits = Values<'userId'> & { includeReferral?: boolean };

/**
 * The default is written out as "includeReferral=false" and not left off, so the choice is
 * explicit in each request. This path starts with "api/", the one for updates does not, so reading
 * and changing coins use different base addresses.
 */
export const CONSTANT_LOYALTY_CREDITS = ({ userId, includeReferral = false }: LoyaltyCredits) =>
  pathOf`api/user/rewards/${userId}?includeReferral=${includeReferral}`;

/**
 * The types allow both kinds of points at once, but the path built from them names at most one.
 */
interface LoyaltyCreditsUpdate {
  /**
   * Becomes a segment in the middle of the path, so a missing id gives
   * "user/rewards//app/loyalty".
   */
  userId: Value;
  customerName: string;
  internationalPoints?: number;
  /**
   * Used only when `internationalPoints` is missing or 0.
   */
  domesticPoints?: number;
  /**
   * An empty text is treated like a missing one and not sent.
   */
  reason?: string;
}

/**
 * Builds the path from the user's id first and then adds only the parameters that have something
 * to say. User 5 named Meera with 10 international points, 20 domestic points and the reason
 * "quiz" gives "user/rewards/5/app/loyalty?customerName=Meera&internationalPoints=10&reason=quiz";
 * the 20 are dropped.
 */
export function CONSTANT_LOYALTY_CREDITS_UPDATE(update: LoyaltyCreditsUpdate) {
  const { userId, customerName, internationalPoints, domesticPoints, reason } = update;
  // Tests for truth and not for presence, so 0 falls through to the next kind, while a negative
  // number counts as given. The shorthand key becomes the parameter's name, so renaming these
  // variables would change the request.
  const points = internationalPoints ? { internationalPoints } : domesticPoints ? { domesticPoints } : {};
  // The order of the keys is the order in the query. `reason` is spread in only when it has text,
  // because `withQuery` would send a key with an undefined value as "reason=".
  return withQuery(pathOf`user/rewards/${userId}/app/loyalty`, {
    customerName,
    ...points,
    ...(reason && { reason }),
  });
}

type PaymentLink = Values<'itineraryId' | 'paymentId' | 'cc'>;

/**
 * Takes the ids by name, so the two neighbouring segments cannot be swapped by mistake. An
 * undefined `cc` still leaves "?cc=" at the end, as `pathOf` never drops a parameter.
 */
export const CONSTANT_generatePaymentLink = ({ itineraryId, paymentId, cc }: PaymentLink) =>
  pathOf`mobile/pelmar/payments-link/${itineraryId}/${paymentId}?cc=${cc}`;

export const CONSTANT_userSubmittedQuiz = ({ userId, gameId }: Values<'userId' | 'gameId'>) =>
  pathOf`game/exists?userId=${userId}&gameId=${gameId}`;

export const CONSTANT_GAME_LEADERBOARD = ({ userId }: Values<'userId'>) =>
  pathOf`game/leaderboards?userId=${userId}`;

/**
 * The limit of 100 is fixed in the text; a caller that needs another number of entries has to have
 * it added as a value.
 */
export const CONSTANT_tournament = ({ userId, tournamentId }: Values<'userId' | 'tournamentId'>) =>
  pathOf`tournament/leaderboard?tournamentId=${tournamentId}&userId=${userId}&limit=100`;

/**
 * Takes the bare id and not an object, unlike its neighbours: "i1" gives "mobile/i1/checklist".
 * The result is finished and needs no `buildPath`, although the similar paths at the top do.
 */
export const CONSTANT_FETCHCHECKLIST_DETAILS = (itineraryId: Value) =>
  pathOf`mobile/${itineraryId}/checklist`;

type CityTransfer = Values<'theme' | 'fromCityId' | 'toCityId'>;

/**
 * The direction matters: from 3 to 8 ends in "fromCityId=3&toCityId=8", and exchanging the two
 * asks for the way back. Naming the values keeps them from being mixed up.
 */
export const CONSTANT_gameItineraryInterCityTransfers = ({ theme, fromCityId, toCityId }: CityTransfer) =>
  pathOf`v1/static/kantera-board/${theme}/inter-city-transfers?fromCityId=${fromCityId}&toCityId=${toCityId}`;

/**
 * For moves within one city, so a single `cityId` replaces the pair above.
 */
export const CONSTANT_gameItineraryIntraCityTransfers = ({ theme, cityId }: Values<'theme' | 'cityId'>) =>
  pathOf`v1/static/kantera-board/${theme}/intra-city-transfers?cityId=${cityId}`;

/**
 * The entries are not all used alike: those with a colon need `buildPath`, `weatherHourlyForecast`
 * has to be called, and `googleDrivePdfViewer` is already a full address. `as const` is needed for
 * the templates: it keeps their literal types, without which `buildPath` could not check the names
 * of the values. `setDaywiseFeedbackOptions` has no constant of its own and can only be reached
 * here.
 */
export const apiEndpoints = {
  verifyMobileNumber: CONSTANT_verifyMobileNumber,
  verifyOtp: CONSTANT_verifyOtp,
  getYourTrips: CONSTANT_getYourTrips,
  getItineraryDetails: CONSTANT_getItineraryDetails,
  getFinalVoucherDownloadUrl: CONSTANT_getFinalVoucherDownloadUrl,
  getPackingChecklist: CONSTANT_getPackingChecklist,
  getCheckList: CONSTANT_getCheckList,
  updatePackingChecklist: CONSTANT_updatePackingChecklist,
  voucherDetails: CONSTANT_voucherDetails,
  getCurrencyRates: CONSTANT_getCurrencyRates,
  getCurrencyList: CONSTANT_getCurrencyList,
  getCurrencyByItinerary: CONSTANT_getCurrencyByItinerary,
  googleTextSearch: CONSTANT_googleTextSearch,
  googleNearBySearch: CONSTANT_googleNearBySearch,
  getCityPlaceCategory: CONSTANT_getCityPlaceCategory,
  getPlaceDetails: CONSTANT_getPlaceDetails,
  weatherHourlyForecast: CONSTANT_weatherHourlyForecast,
  getUserDetails: CONSTANT_getUserDetails,
  getAllPhrases: CONSTANT_getAllPhrases,
  translatePhrase: CONSTANT_translatePhrase,
  getLanguages: CONSTANT_getLanguages,
  pinPhrase: CONSTANT_pinPhrase,
  getPinnedPhrases: CONSTANT_getPinnedPhrases,
  registerDeviceToken: CONSTANT_registerDeviceToken,
  getEmergencyContacts: CONSTANT_getEmergencyContacts,
  getPassportDetails: CONSTANT_getPassportDetails,
  getVisaDetails: CONSTANT_getVisaDetails,
  sendVisaDocs: CONSTANT_sendVisaDocs,
  getPaymentMeta: CONSTANT_getPaymentMeta,
  getPaymentInfo: CONSTANT_getPaymentInfo,
  getFaq: CONSTANT_getFaq,
  getTripFeed: CONSTANT_getTripFeed,
  initiatePayment: CONSTANT_initiatePayment,
  sendTicketMessage: CONSTANT_sendTicketMessage,
  retrieveTicketMessages: CONSTANT_retrieveTicketMessages,
  retrieveTickets: CONSTANT_retrieveTickets,
  getForexStatus: CONSTANT_getForexStatus,
  sendUserDataToForex: CONSTANT_sendUserDataToForex,
  getForexInfoFromGuides: CONSTANT_getForexInfoFromGuides,
  setDeviceInfo: CONSTANT_setDeviceInfo,
  initiateChat: CONSTANT_initiateChat,
  setChatRestoreId: CONSTANT_setChatRestoreId,
  getDaywiseFeedbackOptions: CONSTANT_getDaywiseFeedbackOptions,
  setDaywiseFeedbackOptions: 'mobile/v2/feedback',
  journalImageDetails: CONSTANT_journalImageDetails,
  journalStoryOperations: CONSTANT_journalStoryOperations,
  journalDeleteStory: CONSTANT_journalDeleteStory,
  getVisaHomeInfo: CONSTANT_getVisaHomeInfo,
  initiateVisaProcess: CONSTANT_initiateVisaProcess,
  visaChecklistDetails: CONSTANT_visaChecklistDetails,
  getJournalScreenDetails: CONSTANT_getJournalScreenDetails,
  getJournalStartScreenDetails: CONSTANT_getJournalStartScreenDetails,
  initializeJournal: CONSTANT_initializeJournal,
  refreshJournalData: CONSTANT_refreshJournalData,
  updateJournalDetails: CONSTANT_updateJournalDetails,
  getStoryImageSignedUrl: CONSTANT_getStoryImageSignedUrl,
  publishJournal: CONSTANT_publishJournal,
  googleDrivePdfViewer: CONSTANT_googleDrivePdfViewer,
} as const;
