/**
 * Names and values under which the back end and the analytics services know what happens in the app, letter for
 * letter. The attributes of an event show what it carries and of which kind; they are never sent themselves.
 */

export const EVENT_LOGIN_BUTTON_CLICK = 'login_button_click';
/**
 * A bare string, like the login click above; the event objects below need their `name` read first.
 * The drawer's logout click has the same text, 'logout'.
 */
export const EVENT_LOGOUT = 'logout';
/**
 * The usual form of an event: `name` is the text the services know, and the placeholders under
 * `attributes` show the kind of each value, '' for text and 0 for a number. Without `as const`
 * these objects can be changed, and everyone who imports one shares it, so build a new object for
 * the values to send.
 */
export const EVENT_STORY_OPENED = {
  name: 'Story_Opened',
  attributes: { uniqueName: '', componentName: '', screenName: '' },
};
/**
 * Capitals follow no single pattern: 'Story_Opened' but 'Story_Next_Button_clicked'. Copy a name
 * as it stands and don't compose it from its parts.
 */
export const EVENT_STORY_NEXT_BUTTON_CLICKED = {
  name: 'Story_Next_Button_clicked',
  attributes: { uniqueName: '', componentName: '', screenName: '' },
};
/**
 * Carries two links on top of the three attributes that the other story events have.
 */
export const EVENT_STORY_SWIPED_UP = {
  name: 'Story_swiped_up',
  attributes: { uniqueName: '', componentName: '', screenName: '', link: '', modalDataLink: '' },
};
/**
 * Has the same three attributes as EVENT_STORY_OPENED and the hotels flow below, so only the name
 * tells these events apart.
 */
export const EVENT_PACKAGES_FLOW_INITIATED = {
  name: 'Packages_Flow_Initiated',
  attributes: { uniqueName: '', componentName: '', screenName: '' },
};
export const EVENT_HOTELS_FLOW_INITIATED = {
  name: 'Hotels_Flow_Initiated',
  attributes: { uniqueName: '', componentName: '', screenName: '' },
};
/**
 * The travellers go as one text in `paxConfig`, whereas the pax events further down carry a list.
 */
export const EVENT_HOTELS_SEARCHED = {
  name: 'Hotels_Searched',
  attributes: { city: '', checkin: '', checkout: '', paxConfig: '' },
};
/**
 * `inclusions` and `hotelType` are lists, while `starCategories` is a single text. The keys are
 * matched letter for letter too, `sortCatogery` included.
 */
export const EVENT_HOTELS_FILTER_APPLIED = {
  name: 'Hotels_Filter_Applied',
  attributes: { sortType: '', sortCatogery: '', starCategories: '', inclusions: [], hotelType: [] },
};
/**
 * Its keys differ from the sorting keys of the filter event above: `sortName` and `valueSelected`
 * here, `sortType` there.
 */
export const EVENT_HOTELS_SORT_APPLIED = {
  name: 'Hotels_Sort_Applied',
  attributes: { sortName: '', valueSelected: '' },
};
/**
 * The itinerary events share these four attributes. `price` is text and `nights` a number, so a
 * price has to be turned into a string before it is sent.
 */
export const EVENT_ITINERARY_CARD_CLICKED = {
  name: 'Itinerary_Card_clicked',
  attributes: { title: '', sectionName: '', price: '', nights: 0 },
};
/**
 * Differs from the card click in its name alone.
 */
export const EVENT_ITINERARY_DOWNLOAD_PDF = {
  name: 'Itinerary_Download_PDF',
  attributes: { title: '', sectionName: '', price: '', nights: 0 },
};
/**
 * Adds `itineraryId` to the four shared attributes, which the card click and the download don't
 * carry.
 */
export const EVENT_ITINERARY_REQUEST_CHANGE = {
  name: 'Itinerary_Request_Change',
  attributes: { title: '', sectionName: '', price: '', nights: 0, itineraryId: '' },
};
export const EVENT_ITINERARY_SEND_ON_WHATSAPP = {
  name: 'Itinerary_Send_On_Whatsapp',
  attributes: { title: '', sectionName: '', price: '', nights: 0, message: '', itineraryId: '' },
};
/**
 * Describes the journey by departure, rooms and region, but has no `itineraryId`, unlike the two
 * events above.
 */
export const EVENT_ITINERARY_GET_LATEST_PRICE = {
  name: 'Itinerary_Get_Latest_Price',
  attributes: {
    title: '',
    sectionName: '',
    price: '',
    nights: 0,
    departingFrom: '',
    departingOn: '',
    roomDetails: '',
    regionCode: '',
  },
};
/**
 * The constant and the event have different names, so look for 'Value_Prop_Next_Clicked' when
 * tracing it in the services. The undefined `screenNo` shows the key but not its kind.
 */
export const EVENT_VALUE_PROP_SCREEN = {
  name: 'Value_Prop_Next_Clicked',
  attributes: { screenNo: undefined, timestamp: '' },
};
export const EVENT_PDG_REGION_SELECTED = { name: 'PDG_App_Region_selected', attributes: { region: '' } };
export const EVENT_PDG_MONTH_SELECTED = { name: 'PDG_App_Month_selected', month: '' };
/**
 * Not the same event as EVENT_DEPARTURE_DATE_SELECTED: that one is named
 * 'App_Departure_Date_Selected' and calls its attribute `date`.
 */
export const EVENT_PDG_DATE_SELECTED = { name: 'PDG_App_Date_selected', attributes: { travelDate: '' } };
/**
 * Here the key is `departureCity`; EVENT_DEPARTURE_CITY_SELECTED uses `city`. The attributes of
 * one don't fit the other.
 */
export const EVENT_PDG_DEPARTURE_CITY_SELECTED = {
  name: 'PDG_App_DepartureCity_selected',
  attributes: { departureCity: '' },
};
/**
 * The range goes as two numbers, not as one text.
 */
export const EVENT_PDG_DAYS_SELECTED = {
  name: 'PDG_App_Days_selected',
  attributes: { maxDays: 0, minDays: 0 },
};
/**
 * Carries a `type` beside the list, which EVENT_DEPARTURE_PAX_SELECTED doesn't.
 */
export const EVENT_PDG_PAX_SELECTED = { name: 'PDG_App_Pax_selected', attributes: { pax: [], type: '' } };
/**
 * Events without an `attributes` key carry nothing but their name; code that handles all events
 * alike must allow for the key being absent.
 */
export const EVENT_PDG_ITINERARY_CLICKED = { name: 'PDG_App_Build_Itinerary_Clicked' };
/**
 * Old and new value travel in one event, as they do for flights and trains. The order of the keys
 * differs between the three, which doesn't matter because values are matched by key.
 */
export const EVENT_ACTIVITY_CHANGED = {
  name: 'App_Activity_Changed',
  attributes: { originalActivity: '', changedActivity: '', type: '' },
};
export const EVENT_FLIGHT_CHANGED = {
  name: 'App_Flight_Changed',
  attributes: { changedFlight: '', originalFlight: '' },
};
/**
 * Reports only that a hotel was changed; unlike the activity, flight and train events it has no
 * old and new value.
 */
export const EVENT_HOTEL_CHANGED = { name: 'App_Hotel_Changed' };
export const EVENT_TRANSFER_CHANGED = { name: 'App_Transfer_Changed', attributes: { type: '' } };
export const EVENT_TRAIN_CHANGED = {
  name: 'App_Train_Changed',
  attributes: { originalTrain: '', changedTrain: '' },
};
/**
 * `true` shows that the value is a boolean; it is no default.
 */
export const EVENT_VIEW_OFFERS_CLICKED = {
  name: 'App_View_offers_clicked',
  attributes: { applyClicked: true },
};
/**
 * Both routes go as lists. Respelling 'App_Cities_Routs_Edited' or one of its keys would make it a
 * different event for the services.
 */
export const EVENT_CITY_ROUTES_EDITED = {
  name: 'App_Cities_Routs_Edited',
  attributes: { existingCities: [], updatedCityes: [] },
};
export const EVENT_PROCEED_TO_BOOK = { name: 'App_Proceed_to_book_clicked' };
export const EVENT_CONTINUE_TO_BOOK = { name: 'App_Continue_to_book_Clicked' };
export const EVENT_PASSENGER_DETAILS_ENTERED = { name: 'App_Passenger_details_entered' };
/**
 * All cities go in one text, not in a list as in EVENT_CITY_ROUTES_EDITED.
 */
export const EVENT_CITIES_SECECTED = { name: 'App_Cities_selected', attributes: { cities: '' } };
export const EVENT_APP_THEME_SELECTED = { name: 'App_Theme_selected', attributes: { theme: '' } };
/**
 * The space at the end belongs to the name, so a trimmed copy doesn't equal it. `Email` has a
 * capital and `name` has none.
 */
export const EVENT_APP_NAME_EMAIL_ENTERED = {
  name: 'App_Name_Email_entered ',
  attributes: { name: '', Email: '' },
};
/**
 * Entering the number and verifying the code are two events, neither with attributes, so the
 * number itself is not part of them.
 */
export const EVENT_APP_MOB_NO_ENTERED_OTP_VERIFICATION = { name: 'App_MobNoEnteredForOTPVerification' };
export const EVENT_APP_OTP_VERIFIED_CLICK = { name: 'App_OTP_Verified_Clicked' };
/**
 * Begins with 'Pdg_APP_' where the other events of this group begin with 'PDG_App_': a search by
 * prefix that minds capitals misses it.
 */
export const EVENT_PDG_APP_START_PLANNING = { name: 'Pdg_APP_Start_Planning' };
export const EVENT_APP_OPENED = { name: 'App_Opened' };
/**
 * `data` is an object, the other three are texts. The event has its own name beside 'App_Opened',
 * so an opening through a notification can be told from the plain one.
 */
export const EVENT_NOTIFICATION_APP_OPENED = {
  name: 'notification_app_open',
  attributes: { title: '', body: '', link: '', data: {} },
};
export const EVENT_EXPLORE_SEARCH_PLACE_CLICKED = { name: 'App_Explore_Search_Places_Clicked' };
export const EVENT_SEARCH_PLACES_CARD_CLICKED = {
  name: 'App_Search_Places_Card_Clicked',
  attributes: { region: '', theme: '' },
};
/**
 * Each entry of the bottom navigation has its own event name instead of one event with an
 * attribute, so a new entry needs a new constant.
 */
export const EVENT_BOTTOM_NAV_CHAT_CLICKED = { name: 'App_BottomNav_Chat_Clicked' };
export const EVENT_BOTTOM_NAV_EXPLORE_CLICKED = { name: 'App_BottomNav_Explore_Clicked' };
export const EVENT_BOTTOM_NAV_NOTIFICATION_CLICKED = { name: 'App_BottomNav_Notifications_Clicked' };
export const EVENT_BOTTOM_NAV_WISHLIST_CLICKED = { name: 'App_BottomNav_Wishlist_Clicked' };
export const EVENT_PACKAGES_ITINERARY_SELECTED = {
  name: 'App_Package_Itinerary_selected',
  attributes: { name: '', region: '' },
};
export const EVENT_DEPARTURE_DATE_SELECTED = {
  name: 'App_Departure_Date_Selected',
  attributes: { date: '' },
};
export const EVENT_DEPARTURE_CITY_SELECTED = {
  name: 'App_Departure_City_Selected',
  attributes: { city: '' },
};
/**
 * The event is called 'App_Pax_Selected', without the 'Departure' of the constant and of the date
 * and city events before it.
 */
export const EVENT_DEPARTURE_PAX_SELECTED = { name: 'App_Pax_Selected', attributes: { pax: [] } };
export const EVENT_PACKAGES_DESTINATION_CLICKED = {
  name: 'App_Packages_Destination_Clicked',
  attributes: { sectionName: '', slug: '' },
};
/**
 * This name is also the beginning of 'ocrUploadSuccess', so compare the whole name: a match by
 * prefix would count a success as a click too.
 */
export const EVENT_OCR_FLOW_CLICK = { name: 'ocrUpload' };
export const EVENT_OCR_FLOW_SUUCESS = { name: 'ocrUploadSuccess' };

/**
 * From here on, events are grouped: `event` names the screen or feature and `click` lists the
 * values for what was pressed. These values are real texts, not placeholders. They can't be
 * derived from their keys: openDrawer becomes 'open_drawer', but storyBook stays 'storyBook'. `as
 * const` keeps each text as its own type, so a misspelt one is found when types are checked.
 */
export const CONSTANT_drawerEvents = {
  event: 'Drawer',
  click: {
    login: 'login',
    home: 'home',
    payments: 'payments',
    about: 'about',
    storyBook: 'storyBook',
    logout: 'logout',
    openDrawer: 'open_drawer',
  },
} as const;
/**
 * `as const` gives `notificationType` the type '' and makes it read-only. Another value therefore
 * belongs in a new object, not in this one.
 */
export const CONSTANT_notificationEvents = {
  event: 'PushNotification',
  notificationType: '',
  notificationProps: {},
} as const;
/**
 * The same object is also found as `analyticsEvents.StarterScreen`, so a change here shows in both
 * places.
 */
export const CONSTANT_StarterScreen = {
  event: 'Starter',
  click: {
    findBooking: 'find_booking',
    planVacation: 'plan_vacation',
    termsAndConditions: 'terms_and_conditions',
    privacyPolicy: 'privacy_policy',
  },
} as const;
export const CONSTANT_tripToggleClickEvent = 'trip_toggle_click';
export const CONSTANT_selectBookingHeaderClick = 'select_booking_header_button_click';
/**
 * 'find_booking' is a value of the starter screen too; only together with `event` does it tell
 * where the press happened.
 */
export const CONSTANT_Home = {
  event: 'Home',
  click: {
    packageCard: 'package_card',
    startPlanningNow: 'start_planning',
    findBooking: 'find_booking',
    openProduct: 'open_product',
  },
} as const;
export const CONSTANT_appFirstLaunch = 'app_first_launch';
/**
 * Some values say more than their keys: forTheLoveBirds gives 'for_the_love_birds_card' and
 * travelBlogs gives 'travel_blogs_card'. This group is not part of `analyticsEvents` and has to be
 * imported by itself.
 */
export const CONSTANT_explore = {
  event: 'Explore',
  click: {
    recommendedForYouCard: 'recommended_for_you_card',
    pocketFriendlyDestinationsView: 'pocket_friendly_destinations_view',
    dealsFromOurPartnersCard: 'deals_from_our_partners_card',
    onGoingHolidaysView: 'on_going_holidays_view',
    dealsItineraryView: 'deals_itinerary_view',
    travellerTestimonialscard: 'traveller_testimonials_card',
    visaOnArrivalView: 'visa_on_arrival_view',
    forTheLoveBirds: 'for_the_love_birds_card',
    travelBlogs: 'travel_blogs_card',
  },
} as const;
/**
 * Although they stand under `click`, these values name pieces of data, such as 'mobile_number' and
 * 'locale', not buttons.
 */
export const CONSTANT_APP_SIGNUP = {
  event: 'AppSignup',
  click: {
    mobileNumber: 'mobile_number',
    email: 'email',
    userName: 'user_name',
    locale: 'locale',
    leadSource: 'lead_source',
    activeDeepLink: 'active_deep_link',
  },
} as const;
/**
 * Has the same six values as the sign-up group, so `event` alone separates the two. A value added
 * to one is not added to the other.
 */
export const CONSTANT_APP_SIGNIN = {
  event: 'AppSignin',
  click: {
    mobileNumber: 'mobile_number',
    email: 'email',
    userName: 'user_name',
    locale: 'locale',
    leadSource: 'lead_source',
    activeDeepLink: 'active_deep_link',
  },
} as const;
/**
 * This and the next two are objects with just an `event`, so pass on `.event` where a text is
 * wanted.
 */
export const CONSTANT_itineraryCostedEvent = { event: 'ItineraryCosted' } as const;
export const CONSTANT_requestCallbackEvent = { event: 'RequestCallBack' } as const;
export const CONSTANT_openCustomizeOnWeb = { event: 'OpenCustomizeOnWeb' } as const;

/**
 * Gathers events by screen or feature. Most entries are groups with an `event` and lists such as
 * `click`, `type`, `scroll` or `share`; others, like `userLoggedInEvent`, are bare texts, so an
 * entry can't be assumed to have an `event`. Values are unique only within their list:
 * 'select_itinerary' occurs under YourBookings and Payment, 'header' under BookedItinerary and
 * Places. Entries that refer to a constant above share its value, while the drawer, notification,
 * explore, sign-up and sign-in groups exist only as separate exports.
 */
export const analyticsEvents = {
  StarterScreen: CONSTANT_StarterScreen,
  MobileNumber: {
    event: 'MobileNumber',
    click: {
      openCountryCode: 'open_country_code',
      closeCountryCode: 'close_country_code',
      selectCountryCode: 'select_country_code',
      requestOtpUi: 'request_otp_ui',
      requestOtpKeyboard: 'request_otp_keyboard',
      resendOtp: 'resend_otp',
      verifyOtp: 'verify_otp',
    },
    type: {
      otpFailed: 'otp_failed',
    },
  },
  userLoggedInEvent: 'user_logged_in',
  userLoggedOutEvent: 'user_logged_out',
  tripToggleClickEvent: CONSTANT_tripToggleClickEvent,
  selectBookingHeaderClick: CONSTANT_selectBookingHeaderClick,
  YourBookings: {
    event: 'YourBookings',
    click: {
      closeButton: 'close_button',
      selectItinerary: 'select_itinerary',
    },
  },
  TripFeed: {
    event: 'TripFeed',
    widget: '',
    click: {
      positiveClick: 'positive_click',
      negativeClick: 'negative_click',
      submitFeedback: 'submit_feedback',
      chatOfflineContact: 'chat_offline_contact',
    },
  },
  hamburgerButtonClick: 'hamburger_click',
  Journal: {
    event: 'Journal',
    click: {
      addNewStory: 'add_new_story',
      addNewStoryFab: 'add_new_story_fab',
      viewJournal: 'view_journal',
      publishJournal: 'publish_journal',
      openShareScreen: 'open_share_journal_screen',
      shareStory: 'story_share',
      editStory: 'edit_story',
      deleteStory: 'delete_story',
      imagePickerCrop: 'image_picker_crop',
      imagePickerContain: 'image_picker_contain',
      imagePickerDelete: 'image_picker_delete',
      publishScreenShare: 'publish_screen_share',
      shareScreenShare: 'share_screen_share',
    },
    share: {
      facebook: 'facebook',
      twitter: 'twitter',
      common: 'common',
    },
  },
  Bookings: {
    event: 'Bookings',
    click: {
      accordionHeader: 'accordion_header',
      accordionVoucher: 'accordion_voucher',
      downloadAllVouchers: 'download_all_vouchers',
      calendarEventDate: 'calendar_event_date',
      calendarNoEventDate: 'calendar_no_event_date',
    },
    type: {
      flights: 'flights',
      hotels: 'hotels',
      transfers: 'transfers',
      passes: 'passes',
      activities: 'activities',
      trains: 'trains',
      ferries: 'ferries',
      rentalCars: 'rental_cars',
      visa: 'visa',
      insurance: 'insurance',
      customVouchers: 'customVouchers',
      tickets: 'tickets',
    },
  },
  Home: CONSTANT_Home,
  BookedItinerary: {
    event: 'BookedItinerary',
    scroll: {
      contentScroll: 'content_scroll',
    },
    click: {
      voucher: 'voucher',
      header: 'header',
      headerCity: 'header_city',
      exploreGuide: 'explore_guide',
    },
    type: {
      activity: 'activity',
      transfer: 'transfer',
      activityWithTransfer: 'activity_with_transfer',
      flight: 'flight',
    },
  },
  Tools: {
    event: 'Tools',
    click: {
      currencyConverter: 'currency_converter',
      placesTile: 'places_tile',
      commonPhrases: 'common_phrases',
      emergencyContacts: 'emergency_contacts',
      weatherForecast: 'weather_forecast',
      helpDesk: 'help_desk',
      passport: 'passport',
      documentsVisa: 'documents_visa',
      packingChecklist: 'packing_checklist',
      forex: 'forex',
    },
  },
  Payment: {
    event: 'Payment',
    click: {
      selectItinerary: 'select_itinerary',
      startPayment: 'start_payment',
      clearPayment: 'clear_payment',
      paymentSuccess: 'payment_success',
      paymentFailure: 'payment_failure',
      paymentFailureHelpDesk: 'payment_failure_help_desk',
      offlinePaymentLink: 'offline_payment_link',
    },
  },
  Places: {
    event: 'Places',
    click: {
      header: 'header',
      headerCity: 'header_city',
      category: 'category',
      filter: 'filter',
      sort: 'sort',
      placeDetails: 'place_details',
      placeContact: 'place_contact',
      placeDirections: 'place_directions',
    },
    scroll: {
      placesCarousel: 'places_carousel',
    },
    type: {
      allStar: 'all_star',
      threeStar: 'three_star',
      fourStar: 'four_star',
      fiveStar: 'five_star',
      ratings: 'ratings',
      location: 'location',
      hotel: 'hotel',
    },
  },
  weatherTileClick: 'weather_tile_click',
  CommonPhrases: {
    event: 'CommonPhrases',
    click: {
      playAudio: 'play_audio',
      book: 'book',
      pin: 'pin',
      unPin: 'un_pin',
      translate: 'translate',
      changeLanguage: 'change_language',
      selectLanguage: 'select_language',
    },
  },
  EmergencyContacts: {
    event: 'EmergencyContacts',
    click: {
      phoneNumber: 'phone_number',
      directions: 'directions',
    },
    type: {
      police: 'police',
      ambulance: 'ambulance',
      fire: 'fire',
      missingChildren: 'missing_children',
      embassy: 'embassy',
      nationalEmergencyNumber: 'national_emergency_number',
    },
  },
  PackingChecklist: {
    event: 'PackingChecklist',
    click: {
      selectItem: 'select_item',
      unselectItem: 'unselect_item',
      addItem: 'add_item',
      addItemKeyboard: 'add_item_keyboard',
      removeItem: 'remove_item',
    },
  },
  CurrencyConverter: {
    event: 'CurrencyConverter',
    click: {
      swap: 'swap',
      changeNative: 'change_native',
      changeForeign: 'change_foreign',
      selectCurrency: 'select_currency',
    },
  },
  Visa: {
    event: 'Visa',
    click: {
      contactHelpdesk: 'contact_helpdesk',
      getChecklist: 'get_checklist',
      emailChecklist: 'email_checklist',
      initializeVisa: 'visa_initialize',
      docsChecklistHeader: 'docs_checklist_header',
      visaSelectorList: 'visa_selector_list',
      docsChecklistWidget: 'docs_checklist_widget',
      visaHelpWidget: 'visa_help_widget',
      callAccountOwnerBar: 'call_account_owner_bar',
      callAccountOwnerFab: 'call_account_owner_fab',
      callAccountOwnerRejectedBar: 'call_account_owner_rejected_bar',
      maritalDropDownOption: 'marital_drop_down_option',
      employmentDropDownOption: 'employment_drop_down_option',
      toggleDocsCheckbox: 'toggle_docs_check_box',
      toggleDocsAccordion: 'toggle_docs_accordion',
      toggleVisaCard: 'toggle_visa_card',
      visaGranted: 'visa_granted',
      visaRejected: 'visa_rejected',
      visaExpedite: 'visa_expedite',
      emailAoFromCard: 'email_ao_from_card',
    },
  },
  Chat: {
    event: 'Chat',
    click: {
      openChat: 'open_chat',
      notifAppStart: 'notif_app_start',
      notifAppForeGround: 'notif_app_foreground',
    },
  },
  tripViewScroll: 'trip_view_scroll',
  tripViewLiteScroll: 'trip_view_lite_scroll',
  tripHighlightsScroll: 'trip_highlights_scroll',
  voucherHeaderViewVoucherClick: 'voucher_header_view_voucher_click',
  chatCallSupportClick: 'chat_call_support_click',
} as const;
