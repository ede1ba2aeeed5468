/** The names under which screens are registered. Links of the back end use them too, so they never change. */

// App shell, sign-in, onboarding and profile
export const SCREEN_APP_LOGIN = 'AppLogin';
export const SCREEN_STARTER = 'Starter';
export const SCREEN_TRAVEL_PROFILE_WELCOME = 'TravelProfileWelcome';
export const SCREEN_TRAVEL_COUNTRY_PICKER = 'TravelCountryPicker';
export const SCREEN_TRAVEL_MARITAL_STATUS = 'TravelMaritalStatus';
export const SCREEN_MODAL_STACK = 'ModalStack';
export const SCREEN_ULTIMATE_MENU = 'UltimateMenu';
export const SCREEN_TRAVELLER_PROFILE = 'TravellerProfile';
export const SCREEN_EDIT_TRAVELLER_PROFILE = 'EditTravellerProfile';
export const SCREEN_TRIP_INTENSITY = 'TripIntensity';
export const SCREEN_BUDGET_PREFERENCES = 'BudgetPreferences';
export const SCREEN_PRE_TRIP_INTRO = 'PreTripIntro';
/**
 * The value is plain 'About'. A name worked out from the constant would be 'AboutScreen', which
 * matches no route here.
 */
export const SCREEN_ABOUT_SCREEN = 'About';
export const SCREEN_ACTION_SHEET = 'ActionSheet';
/**
 * Nothing in the value recalls rewards, and 'StoryBook' near the end is a different route. The
 * spelling test holds this string in place.
 */
export const SCREEN_REWARDS_EARNED = 'StoryScreen';
export const SCREEN_SPLASH = 'Splash';
export const SCREEN_FORCE_NOTIFICATION = 'ForceNotification';

// Explore, notifications, listings and wishlists
export const SCREEN_PRETRIP_HOME_TABS = 'PreTripHomeTabs';
export const SCREEN_EXPLORE_TAB = 'ExploreTab';
export const SCREEN_SEARCH_TAB = 'SearchTab';
/**
 * The value drops the word "cards". It stays distinct from 'ListingPage' and 'PackagesListing', so
 * the three must not be swapped when a link is built.
 */
export const SCREEN_SEARCH_LISTING_CARDS_PAGE = 'SearchListingPage';
export const SCREEN_NOTIFICATION_TAB = 'NotificationTab';
export const SCREEN_NOTIFICATION_DETAILS = 'NotificationDetails';
export const SCREEN_PROMO_PAGE = 'Promo';
export const SCREEN_LISTING_PAGE = 'ListingPage';
export const SCREEN_SAVED_ITINERARIES = 'SavedItineraries';
export const SCREEN_WISHLIST_COLLECTION = 'WishListCollection';
/**
 * Both wish list names have a capital L inside the word, which the constants' names do not show.
 * 'Wishlist' would be a different string.
 */
export const SCREEN_WISHLIST = 'WishList';
export const SCREEN_NEW_PAGE = 'NewPage';
export const SCREEN_PACKAGES_LISTING = 'PackagesListing';
/**
 * Here "Pretrip" has a small t, while 'PreTripIntro', 'PreTripHomeTabs' and 'PreTripChat' have a
 * capital one. 'VideoFeeds' is a separate route further down.
 */
export const SCREEN_PRETRIP_VIDEOS = 'PretripVideoFeedsScreen';

// Itinerary view
export const SCREEN_ITINERARY = 'Itinerary';
export const SCREEN_BEFORE_YOU_BOOK_INFO = 'BeforeYouBookInfo';
export const SCREEN_INSURANCE_LISTING = 'InsuranceListing';

// Trip-details wizard, alternatives and route editing
export const SCREEN_GCM = 'GCM';
/**
 * 'GCM' is a route by itself and also the start of three others, so a test with startsWith would
 * match all four. Compare the whole name.
 */
export const SCREEN_GCM_CITY_PICKER = 'GCMCityPicker';
export const SCREEN_GCM_NATIONALITY_PICKER = 'GCMNationalityPicker';
export const SCREEN_GCM_ROOM_CONFIG = 'GCMRoomConfig';
export const SCREEN_ITINERARY_REQUEST_CHANGE = 'ItineraryRequestChange';
export const SCREEN_EDIT_ROUTE = 'EditRoute';
export const SCREEN_SHARED_ITINERARY = 'SharedItinerary';
export const SCREEN_PAX_CONFIG = 'PaxConfig';
export const SCREEN_DATEPICKER = 'DatePicker';
/**
 * Other names for picking a city are 'GCMCityPicker', 'PdgCity' and 'ItineraryGamePdgCity'. Each
 * belongs to its own flow, and this one has no prefix to tell them apart.
 */
export const SCREEN_CITY_SELECTION = 'CitySelection';
export const SCREEN_ACTIVITY_DETAIL = 'ActivityDetail';
export const SCREEN_FLIGHT_DETAIL = 'FlightDetail';
export const SCREEN_HOTEL_DETAIL = 'HotelDetail';
/**
 * Ends in "Listing", while the hotel stay route is 'StayHotelList'. Swapping the endings gives
 * names that are not defined here.
 */
export const SCREEN_HOTEL_LISTING = 'HotelListing';
/**
 * The activity, flight and train listings carry the prefix "Itinerary", but 'HotelListing',
 * 'ActivityDetail' and 'FlightDetail' do not. For trains, the detail route has it as well.
 */
export const SCREEN_ITINERARY_ACTIVITY_LISTING = 'ItineraryActivityListing';
export const SCREEN_ITINERARY_FLIGHT_LISTING = 'ItineraryFlightListing';
export const SCREEN_ITINERARY_TRAIN_LISTING = 'ItineraryTrainListing';
export const SCREEN_ITINERARY_TRAIN_DETAIL = 'ItineraryTrainDetail';

// Booking, payments and changes
export const SCREEN_EDIT_BANK_DETAILS = 'EditBankDetailsScreen';
/**
 * Both bank routes end in "Screen", which their constants do not mention. Of the payment routes
 * below, just 'PaymentScreen' has that ending.
 */
export const SCREEN_BANK_DETAILS = 'BankDetailsScreen';
export const SCREEN_PAYMENT_HOME = 'PaymentHome';
export const SCREEN_PAYMENT_SUMMARY = 'PaymentSummary';
export const SCREEN_PAYMENT_SCREEN = 'PaymentScreen';
export const SCREEN_PAYMENT_SUCCESS = 'PaymentSuccess';
export const SCREEN_PAYMENT_FAILURE = 'PaymentFailure';
export const SCREEN_OFFER_COUPON = 'OfferCoupon';
/**
 * The value is plural although the constant is singular; 'OfferCoupon' above is singular in both.
 */
export const SCREEN_APPLY_COUPON = 'ApplyCoupons';
export const SCREEN_RESCHEDULE_REQUEST = 'RescheduleRequest';
export const SCREEN_RESCHEDULE_STATUS = 'RescheduleStatus';
export const SCREEN_PASSENGER_DETAILS = 'PassengerDetails';
/**
 * The value begins with "Itinerary", which sets it apart from the voucher tab 'Bookings' and from
 * 'YourBookings'.
 */
export const SCREEN_BOOKING_SCREEN = 'ItineraryBookingScreen';
export const SCREEN_ITINERARY_PAYMENT_DETAILS = 'ItineraryPaymentDetails';
export const SCREEN_PAYMENT_PROCESSING = 'PaymentProcessing';

// Post-booking home, trip feed and booked itinerary
export const SCREEN_POST_BOOKING_HOME = 'BookedItineraryTabs';
/**
 * TAB in a constant does not foretell the value: this one ends in "Home", the next two are bare
 * words, and 'ExploreTab' keeps the ending.
 */
export const SCREEN_TRIP_FEED_TAB = 'TripFeedHome';
export const SCREEN_SUPPORT_TAB = 'Support';
export const SCREEN_TOOLS_TAB = 'Tools';
export const SCREEN_YOUR_BOOKINGS = 'YourBookings';
export const SCREEN_POST_BOOKING_INTRO = 'PostBookingIntro';
export const SCREEN_AGENT_INFO = 'AgentInfo';
export const SCREEN_LEISURE = 'LeisureScreen';
/**
 * This is also the beginning of 'BookedItineraryTabs', the route that holds the post-booking home.
 * Code that matches on a prefix would take one for the other.
 */
export const SCREEN_BOOKED_ITINERARY = 'BookedItinerary';
/**
 * Written with a capital L, as are the two detail routes that start with it. The visa and packing
 * routes spell it 'Checklist', so a search for one form misses the other.
 */
export const SCREEN_CHECKLIST = 'CheckList';
export const SCREEN_ITINERARY_PHASE = 'ItineraryPhase';

// Vouchers
export const SCREEN_BOOKING_TAB = 'Bookings';
export const SCREEN_TRANSFER_VOUCHER = 'TransferVoucher';
export const SCREEN_ACTIVITY_VOUCHER = 'ActivityVoucher';
export const SCREEN_HOTEL_VOUCHER = 'HotelVoucher';
export const SCREEN_FLIGHT_VOUCHER = 'FlightVoucher';
export const SCREEN_PASS_VOUCHER = 'PassVoucher';
export const SCREEN_CUSTOM_BLOCK_CARD_VOUCHER = 'CustomBlockCardVoucher';
/**
 * A route name only. The voucher type 'RENTAL_CAR', the transfer mode 'RENTALCAR' and the
 * analytics type 'rental_cars' are separate strings, and none of them can replace it.
 */
export const SCREEN_RENTAL_CAR_VOUCHER = 'RentalCarVoucher';
export const SCREEN_PDF_VIEWER = 'PDFViewerScreen';

// Hotel stays and resort deals
export const SCREEN_STAY_SEARCH = 'StaySearch';
export const SCREEN_STAY_HOTEL_LIST = 'StayHotelList';
export const SCREEN_STAY_HOTEL_DETAIL = 'StayHotelDetail';
export const SCREEN_OTA_HOTEL = 'OTAHotel';
export const SCREEN_STAY_HOTEL_ROOM_LIST = 'StayHotelRoomList';
/**
 * The value adds "Booking" at the end, so it cannot be derived from the constant the way
 * 'StayHotelRoomList' can.
 */
export const SCREEN_STAY_HOTEL_REVIEW = 'StayHotelReviewBooking';
export const SCREEN_DEAL_DETAIL = 'DealDetail';
export const SCREEN_HOTEL_MAP = 'HotelMap';
/**
 * Ends in "Screen", unlike 'MaldivesTransferChange' below.
 */
export const SCREEN_MALDIVES_DETAIL = 'MaldivesDetailScreen';
export const SCREEN_MALDIVES_TRANSFER_CHANGE = 'MaldivesTransferChange';

// Visa and travel documents
export const SCREEN_VISA_DOCUMENT_ACTION_SHEET = 'VisaDocumentActionSheet';
export const SCREEN_CHECKLIST_DETAILS = 'CheckListDetails';
export const SCREEN_CHECKLIST_FLIGHT_DETAILS = 'CheckListFlightDetails';
export const SCREEN_PASSPORT_DETAILS = 'PassportDetails';
export const SCREEN_VISA = 'Visa';
export const SCREEN_VISA_SELECTOR = 'VisaSelector';
export const SCREEN_VISA_CHECKLIST = 'VisaChecklist';
/**
 * One word apart from 'VisaChecklist' above; both are routes, so a mix-up opens the wrong one
 * without a type error, as both are plain strings.
 */
export const SCREEN_VISA_DOCS_CHECKLIST = 'VisaDocsChecklist';
export const SCREEN_VISA_STATUS = 'VisaStatus';
export const SCREEN_VISA_HELP = 'VisaHelp';
export const SCREEN_FILE_UPLOAD = 'FileUpload';

// On-trip tools
export const SCREEN_CURRENCY_CONVERTER = 'CurrencyConverter';
export const SCREEN_PHRASE_BOOK = 'PhraseBook';
export const SCREEN_PACKING_CHECKLIST = 'PackingChecklist';
export const SCREEN_EMERGENCY_CONTACTS = 'EmergencyContacts';
export const SCREEN_WEATHER = 'Weather';
export const SCREEN_PLACES = 'Places';
export const SCREEN_NEAR_BY = 'NearBy';
export const SCREEN_FOREX = 'Forex';

// Support, chat, feedback and testimonials
export const SCREEN_PRETRIP_CHAT = 'PreTripChat';
export const SCREEN_NOTIFICATION_FAQ = 'NotificationFaq';
/**
 * Begins with the plural "Notifications", while 'NotificationFaq' and 'NotificationDetails' use
 * the singular.
 */
export const SCREEN_NOTIFICATION_ANSWER = 'NotificationsAnswer';
/**
 * Has no leading blank, unlike its OTP counterpart below. Once trimmed, that one reads
 * 'RequestCallbackOtp', which equals neither constant.
 */
export const SCREEN_REQUEST_CALLBACK = 'RequestCallback';
export const SCREEN_VIDEO_FEEDS = 'VideoFeeds';
export const SCREEN_AGENT_FEEDBACK = 'AgentFeedback';
export const SCREEN_FEEDBACK_PROMPT = 'FeedbackPrompt';
export const SCREEN_FAQ = 'FAQ';
export const SCREEN_CONTACT_US = 'ContactUs';
export const SCREEN_YOUR_TICKETS = 'YourTickets';
export const SCREEN_TICKETS_CONVERSATION = 'TicketsConversation';
/**
 * Not the same route as 'Support', the value of the support tab's constant.
 */
export const SCREEN_SUPPORT_CENTER = 'SupportCenter';
export const SCREEN_PELMAR_CHAT = 'PelmarChat';
/**
 * "FeedBack" has a capital B here, while 'AgentFeedback' and 'FeedbackPrompt' have a small one.
 */
export const SCREEN_ONTRIP_DAILY_FEEDBACK = 'OnTripDailyFeedBack';
/**
 * The value ends in "State", which the constant leaves out; the spelling test fails if it is
 * dropped.
 */
export const SCREEN_FEEDBACK_SUCCESS = 'FeedbackSuccessState';
/** Begins with a blank, which links and `navigateTo` cut off: only a screen's own navigator opens it. */
export const SCREEN_REQUEST_CALLBACK_OTP = ' RequestCallbackOtp';
export const SCREEN_TESTIMONIAL_TERMS_AND_CONDITION = 'TestimonialTermsAndCondition';
export const SCREEN_TESTIMONIAL_UPLOAD_PREVIEW = 'TestimonialUploadPreview';
export const SCREEN_TESTIMONIAL_UPLOAD_SUCCESS = 'TestimonialUploadSuccess';

// Travel journal
export const SCREEN_JOURNAL_TAB = 'JournalHome';
export const SCREEN_JOURNAL_START = 'JournalStart';
export const SCREEN_JOURNAL_SETUP = 'JournalSetup';
export const SCREEN_JOURNAL_DAY_SELECTOR = 'JournalDaySelector';
export const SCREEN_JOURNAL_IMAGE_PICKER = 'JournalImagePicker';
export const SCREEN_JOURNAL_TEXT_EDITOR = 'JournalTextEditor';
export const SCREEN_JOURNAL_PUBLISH = 'JournalPublish';
export const SCREEN_JOURNAL_SHARE = 'JournalShare';

// Games, campaigns and loyalty
export const SCREEN_LOYALTY_COIN = 'LoyaltyCoin';
export const SCREEN_DEAL_CAMPAIGN = 'DealCampaign';
export const SCREEN_DEAL_CAMPAIGN_LANDING = 'DealCampaignLanding';
export const SCREEN_DEAL_CAMPAIGN_FORM = 'DealCampaignForm';
export const SCREEN_DEAL_CAMPAIGN_WAITING = 'DealCampaignWaiting';
export const SCREEN_DEAL_CAMPAIGN_STATIC = 'DealCampaignStatic';
export const SCREEN_GAME = 'Game';
/**
 * The value is the bare campaign name, without "Game" or "Landing". It is also the start of the
 * leaderboard route below, so the two need a full comparison.
 */
export const SCREEN_DIWALI_CAMPAIGN_GAME_LANDING = 'DiwaliCampaign';
export const SCREEN_DIWALI_CAMPAIGN_LEADERBOARD = 'DiwaliCampaignLeaderboard';
/**
 * One of three leaderboard routes: the Diwali campaign and the itinerary game have their own, and
 * the game's ends in "Screen".
 */
export const SCREEN_LEADERBOARD = 'Leaderboard';
export const SCREEN_TERMS_AND_CONDITION = 'TermsAndCondition';

// Trip-planner wizard and itinerary game
export const SCREEN_PDG = 'Pdg';
export const SCREEN_PDG_SEARCH = 'PdgSearch';
export const SCREEN_PDG_MONTH = 'PdgMonth';
export const SCREEN_PDG_DURATION = 'PdgDuration';
export const SCREEN_PDG_CITY = 'PdgCity';
export const SCREEN_PDG_DEPARTURE_DATE = 'PdgDepartureDate';
/**
 * The last word of this identifier is in mixed case, as in SCREEN_PDG_Pax below. Identifiers are
 * case-sensitive, so an import in capitals throughout does not compile.
 */
export const SCREEN_PDG_DEPARTURE_City = 'PdgDepartureCity';
export const SCREEN_PDG_Pax = 'PdgPax';
export const SCREEN_PDG_DUBAI_ACTIVITIES = 'PdgDubaiActivities';
/**
 * The constants say GAME_ITINERARY but the values say "ItineraryGame". Search for both orders when
 * tracing a route from a link to its constant.
 */
export const SCREEN_GAME_ITINERARY_PDG = 'ItineraryGamePdg';
export const SCREEN_GAME_ITINERARY_PDG_MONTH = 'ItineraryGamePdgMonth';
export const SCREEN_GAME_ITINERARY_PDG_DURATION = 'ItineraryGamePdgDuration';
export const SCREEN_GAME_ITINERARY_PDG_CITY = 'ItineraryGamePdgCity';
/**
 * Every route name that starts with "ItineraryGame" also matches this one as a prefix, the planner
 * steps above included. Test for equality to single out the game's main route.
 */
export const SCREEN_GAME_ITINERARY = 'ItineraryGame';
export const SCREEN_GAME_ITINERARY_HOTEL_LISTING = 'ItineraryGameHotelListing';
export const SCREEN_GAME_ITINERARY_HOTEL_DETAIL = 'ItineraryGameHotelDetail';
/**
 * The value leaves out "Hotel", although the hotel listing and detail routes before it contain it.
 */
export const SCREEN_GAME_ITINERARY_ROOM_LIST = 'ItineraryGameRoomList';
export const SCREEN_GAME_ITINERARY_ACTIVITY_LISTING = 'ItineraryGameActivityListing';
export const SCREEN_GAME_ITINERARY_ACTIVITY_DETAIL = 'ItineraryGameActivityDetail';
export const SCREEN_GAME_ITINERARY_EDIT_ROUTE = 'ItineraryGameEditRoute';
export const SCREEN_GAME_ITINERARY_TRANSFER_LISTING = 'ItineraryGameTransferListing';
export const SCREEN_GAME_ITINERARY_END_SCREEN = 'ItineraryGameEndScreen';
export const SCREEN_GAME_ITINERARY_LEADERBOARD = 'ItineraryGameLeaderboardScreen';
/**
 * Stands with the itinerary game but lacks its prefix, so a check for "ItineraryGame" passes over
 * it.
 */
export const SCREEN_GAME_ITINERARY_QUIZ = 'QuizGame';

// Component catalogue
export const SCREEN_STORY_BOOK = 'StoryBook';

// Without a screen
export const SCREEN_DEALS_TAB = 'DealsTab';
/**
 * Differs from 'Itinerary', the route of the itinerary view, by its ending alone. Both constants
 * are strings, so the compiler accepts either one.
 */
export const SCREEN_ITINERARY_SCREEN = 'ItineraryScreen';
export const SCREEN_PDG_THEME = 'PdgTheme';
/**
 * Mirrors the hotel, activity and transfer listings of the game, but is kept in this group rather
 * than with them.
 */
export const SCREEN_GAME_ITINERARY_FLIGHT_LISTING = 'ItineraryGameFlightListing';
export const SCREEN_VISA_SUCCESS = 'VisaSuccess';
export const SCREEN_DIALOGFLOW_CHAT = 'DialogFlowChat';
export const SCREEN_MALDIVES_NAVIGATOR = 'MaldivesNavigator';
