/*
 * Holds the wording that the app shows, as plain strings, as groups of strings for one dialog or
 * screen, and as functions where a name, count or platform goes into the sentence. The uiTexts
 * object at the end gathers many of these constants under shorter keys. It refers to the same
 * objects, except for its own starter screen texts and a shallow copy of the payment texts with
 * another success title. Constants left out of it, such as the referral text, can only be imported
 * by themselves.
 */
import { envConfig } from '#/foundation/config/envConfig';
import { CONSTANT_platformIos } from '#/foundation/constants/appConstants';
import { buildSettings } from '#/platform/buildSettings';
import { getPlatformName } from '#/platform/device/deviceFacts';

// Starter, About, travel profile and referral
export const CONSTANT_starterScreenText = {
  mainButton: 'Find your bookings',
  exploreButton: 'Plan a holiday',
};
/**
 * The rights notice is read from the build settings once, when this module loads. The version text
 * ends in "v." and contains no number, so it is incomplete until one is put after it.
 */
export const CONSTANT_aboutUsText = {
  title: 'About Us',
  content: buildSettings.rightsNotice,
  versionText: 'App version v.',
};
/**
 * Not part of uiTexts, so it has to be imported directly.
 */
export const CONSTANT_travelProfileFailureText = {
  header: 'Something went wrong',
  message: 'Unable to load data from the server. Please check your internet connection or try again later',
};
/**
 * Because of ||, an empty link falls back to the host just as a missing one does; ?? would leave
 * the sentence ending in "at ". With 'MEERA' and '' the text ends in the value of
 * envConfig.appHost, which is read on each call. The amount of 500 is fixed wording, not taken
 * from a setting.
 */
export const CONSTANT_referralText = (referralCode: string, link?: string) =>
  `Hello:) Enjoy a flat 500 off on your vacation booking with Quilmora with my referral code - ${referralCode}. Download the app here at ${link || envConfig.appHost}`;

// Failures and connectivity
export const CONSTANT_serverErrorText = 'Unable to connect to the server';
export const CONSTANT_serverResponseErrorText = 'Something went wrong with the server';
/**
 * The key in uiTexts has the same spelling, so a rename has to cover both places and their users.
 */
export const CONSTANT_noInernetText = 'No internet connection. Some features may not work.';
export const CONSTANT_pdfViewerErrorText = 'Unable to load pdf!';
/**
 * Both texts end in two line breaks, which leave an empty line before anything appended to them.
 * Trimming them would close that gap.
 */
export const CONSTANT_appCrashText = {
  reload: 'We feel awful :(\n\nPlease close the app and try launching it again?\n\n',
  goBack: 'Yikes, our bad\n\nGo back and reload this page again please\n\n',
};
/**
 * The texts sit one level deeper than in most groups: a caller reads logOutError.title, not title.
 */
export const CONSTANT_logOutText = {
  logOutError: {
    title: 'Unable to log out!',
    message: 'Please check your internet connection or try again after some time...',
    actionText: 'Okay!',
  },
};

// Vouchers and bookings
export const CONSTANT_voucherText = {
  freeTransferInfo:
    'This is a self exploration activity. You will need to manage your transport to and from this location. Reach the meeting point 30 minutes prior to avoid last minute hassle.',
  openTrainTicketInfo:
    'You have an open train ticket as part of your journey. Kindly arrive at the station 30 minutes prior to departure to reserve seats for a small fee.',
  directionsDisclaimerText:
    'The exact meeting point can be a few meters away from the actual location. If you need more assistance, reach out to the number given or leave a message in the support group.',
  hotelAmenitiesDisclaimer:
    'Hotel amenities are subject to availability and providing it is at the discretion of the hotel',
  sharedTransferInfo:
    'As the transfer is on shared basis, the arrival time of transfer could vary plus or minus 15 - 30 minutes depending on traffic.',
  freeBreakfastInfoText:
    'Please note that you’ve already prebooked and paid for breakfast. Kindly reach out to our support team for further assistance',
  securityDepositText:
    'Kindly note that a security deposit might be collected at the reception during check-in and refunded back during your check-out.',
  rentalCarMinBalanceText:
    'Please note that the lead driver must have a minimum credit card balance of Rs 1.5 lakhs in INR.',
  webCheckinUnavailableHeader: 'Web checkin not yet available',
  webCheckinUnavailableText: 'Web checkin will be available only 48 hrs prior to the trip.',
  webCheckinInfoText: 'Web checkin may not be available for flights with airline code share',
  conditionsApplyText: 'Cancellation terms & conditions apply',
  hotelTimingConditionText:
    'Check in and check out time are provisionally mentioned and can be changed at the discretion of the hotel. For early check-in, confirmation is based on the room availability.',
  voucherUnavailable: 'Voucher currently unavailable',
};
/**
 * Three outcomes with their own title and message. almostThere has no actionText, so code that
 * treats the three alike must supply a button label for it.
 */
export const CONSTANT_downloadVoucherText = {
  error: {
    title: 'Unable to Download!',
    message: 'Internal Server Error!',
    actionText: 'Okay',
  },
  offline: {
    title: 'Unable to Download!',
    message: 'No internet connection. Please try again when you are back online.',
    actionText: 'Okay',
  },
  almostThere: {
    title: 'Almost There!',
    message: 'You will be able to download vouchers once all your pending bookings will be completed.',
  },
};
/**
 * This and the cancellation text below are missing from uiTexts and are reached by their own names
 * only.
 */
export const CONSTANT_vouchersMissingText =
  'We couldn’t load your vouchers. Please check your internet connection.';
export const CONSTANT_tripCancelledText = 'Your vacation has been cancelled.';

/**
 * The label is 'Okay!' with an exclamation mark, while the download texts use 'Okay'. Tests that
 * look up a button by its label have to tell them apart.
 */
export const CONSTANT_bookingProcessText = {
  title: 'Almost there!',
  message: 'Your booking is in progress.',
  actionText: 'Okay!',
};
export const CONSTANT_insuranceComingSoonText = {
  title: 'Work in Progress...',
  message:
    'We are working hard to bring your insurance details to mobile app. Keep a lookout on this section for future updates!',
  actionText: 'Okay!',
};
/**
 * The wording speaks of a missing voucher, although the name speaks of a failed booking. Check the
 * sentence, not the name, before using it elsewhere.
 */
export const CONSTANT_bookingFailedText = 'No Voucher available';
export const CONSTANT_noBookingsTitle = 'No active bookings';
export const CONSTANT_noBookingsText = 'Lets zelvorune.';
export const CONSTANT_exploreItinerariesText = 'Plan a trip';
/**
 * Also left out of uiTexts.
 */
export const CONSTANT_maldivesCostingFailText = 'This resort is unavailable for the selected dates';

// Payments
export const CONSTANT_paymentText = {
  failureTitle: 'We are sorry!',
  paymentUpdateConditions:
    'Please note that your payment will take atleast 48 hours to get updated in our system',
  failureMessage:
    'We are unable to process your payment. Please try again or contact our helpdesk for further assistance.',
  contactHelpdesk: 'Contact helpdesk',
  successTitle: 'Yeh! Payment successful',
  successMessage: 'We got your payment! Please note the below transaction ID for further references.',
  noPaymentsText: 'No Payments available',
  // The name goes in unchanged, and an empty one gives "Hi , here’s your payment summary." The 7
  // days are part of the wording, so a change of that term is made here.
  paymentSummaryText: (name: string) =>
    `Hi ${name}, here’s your payment summary. Your consolidated trip invoice will be generated within 7 days of your return`,
  // Repeats the greeting of paymentSummaryText but leaves out the sentence about the invoice. The
  // two are separate strings, so a change to the greeting has to be made in both.
  gstInvoiceText: (name: string) => `Hi ${name}, here’s your payment summary.`,
  gstInvoiceDownloadText: 'Download Consolidated GST Invoice',
  // The s is added above 1 only: 2 gives "2 scheduled payments", while 1 and 0 give "payment". The
  // tests expect exactly this for 0.
  noOfInstallmentsText: (count: number) => `You have ${count} scheduled payment${count > 1 ? 's' : ''}`,
};

// On-trip tools
export const CONSTANT_currencyConverterText = {
  conversionRateError: {
    title: 'Oh no!',
    message: 'Unable to fetch the latest conversion rates...',
    actionText: 'Go Back',
  },
  currencyDetailsError: {
    title: 'Oops!',
    message: 'We are currently unable to fetch the currency details...',
    actionText: 'Go Back',
  },
};
/**
 * A group with one text, so callers go through unableToGetWeatherText; the translation failure
 * below is a plain string.
 */
export const CONSTANT_weatherText = {
  unableToGetWeatherText: 'Unable to retrieve latest weather information...',
};
export const CONSTANT_phrasesTranslationFailedText = 'Unable to translate...';
/**
 * The partner's name is written out in both forexSubmittedText and providerInfo, so a change of
 * partner touches both.
 */
export const CONSTANT_forexText = {
  howMuchToCarryText: 'How much Forex should I carry?',
  forexSubmittedText:
    'We have passed on your request to our Forex Partner - Halvenmor. A representative will get in touch with you soon.',
  requestIdInfoText: 'Your Request ID:',
  providerTitle: 'Bang for your Buck!',
  requestExistsText: 'A request already exits with the given mobile number',
  unableToSubmitRequest: 'Unable to process your request',
  providerInfo: 'In partnership with Halvenmor',
  failedToFetchCurrency: 'Unable to retrieve currency details',
};

// Visa
export const CONSTANT_visaScreenText = {
  visaDetailsUnavilable: 'Visa details are unavailable for this country',
  failedToLoadVisaData: 'Unable to fetch visa details',
  failedToLoadLatestData: 'Unable to fetch latest visa details',
  failedToLoadChecklistData: 'Unable to fetch latest checklist data',
  failedToUpdateData: 'Unable to communicate with the server',
  visaRejected: 'It’s unfortunate that your visa got rejected. But we have got your back.',
  visaTimeDisclaimerText: 'The dates might change based on processing time',
};

// Support and chat
export const CONSTANT_preTripChatText =
  'Chat will be activated three days before your departure. Meanwhile, please visit our help desk if you have questions or clarifications.';
/** ":time" stands for the time in India. */
export const CONSTANT_chatOfflineMessage = 'It’s :time Indian time. We’re currently offline!';
/**
 * The leading blank keeps this fragment apart from the words placed before it, and the small first
 * letter lets it continue a sentence. Trimming it would join the words, and the spelling test
 * would fail.
 */
export const CONSTANT_chatOfflineAction = ' in case of an emergency';
/**
 * faqNotFoundText has the curly apostrophe U+2019, which the spelling test writes as an escape.
 * Typing a straight one looks much the same on screen but fails that test.
 */
export const CONSTANT_helpDeskText = {
  faqNotFoundText: 'Couldn’t find what you are looking for?',
  queryOpenText: 'This query is open now',
  queryClosedText: 'You can reopen this anytime',
};

// Feedback
export const CONSTANT_feedBackCollectionToastText = {
  message: 'Please input your feedback',
};
export const CONSTANT_feedbackFooterText = {
  submitSuccessful: 'Thanks for your feedback!',
  submitFailed: 'Unable to record feedback.',
};
/**
 * The apostrophes in this group are straight, U+0027, unlike those in the help desk and journal
 * texts. The spelling test pins the one in returnConfirmationPostiveInfo, and through that import
 * the key's spelling too.
 */
export const CONSTANT_feedbackPromptText = {
  returnConfirmationTitle: 'Thanks for your feedback!',
  returnConfirmationPostiveInfo: "We're glad you had a good time",
  requestFeedback: 'Please add your feedback before submitting',
  returnConfirmationNegativeInfo: "We're sorry your experience wasn't up to the mark",
  returnCta: 'Okay, got it',
  cancelReturnCta: 'Continue editing',
  defaultPositiveFeedbackDesc: 'Pick your favourite moments of the day',
  defaultNegativeFeedbackDesc: 'Where did it go wrong?',
};

// Travel journal
export const CONSTANT_journalText = {
  noStoriesTitle: 'Post your first story',
  noStoriesMessage: 'Add inspiring photo-stories from your travels and share them with your friends.',
};
/**
 * The default replaces undefined only. Without a title the quotation marks stay, giving: Check out
 * my journal - "".
 */
const journalMessage = (title = '') => `Check out my journal - "${title}"`;
/**
 * commonMessage is journalMessage itself, not a wrapper, so a change to that helper alters both
 * share texts.
 */
export const CONSTANT_journalShareMessages = {
  // An undefined title is passed on, and the default of journalMessage takes effect there. For
  // 'Bali' the result is the common message, a blank, the social handle from the build settings
  // and three hashtags. The handle is read on each call.
  twitterMessage: (title?: string) =>
    `${journalMessage(title)} ${buildSettings.socialHandle} #travelstories #quilmora #zelvorune`,
  commonMessage: journalMessage,
};
/**
 * All entries are strings except userDeniedImagePermission, which has to be called. Code that
 * picks a message by key must allow for both kinds.
 */
export const CONSTANT_journalFailureMessages = {
  title: 'Oops! Something went wrong :(',
  failedToStartJournal:
    'Unable to create your journal. Please check your internet connection and try again after some time.',
  failedToSubmitJournalTitle:
    'Unable to create journal. Please check your internet connection and try again after some time.',
  failedToSubmitJournalStory:
    'We’re unable to publish your post right now. Please check your internet connection and try again after some time',
  failedToCreateNewStory:
    'Unable to create a new story. Please check your internet connection and try again after some time.',
  failedToPublishJournal:
    'Unable to publish this story. Please check your internet connection and try again after some time.',
  failedToDeleteImage:
    'Unable to delete the image. Please check your internet connection and try again after some time.',
  failedToDeleteStory:
    'Unable to delete the story. Please check your internet connection and try again after some time.',
  // A function, so that the platform is asked for when the message is needed and not when the
  // module loads. iOS gives "photos"; every other platform name gives "storage".
  userDeniedImagePermission: () =>
    `To select and upload your images, please grant access to your ${getPlatformName() === CONSTANT_platformIos ? 'photos' : 'storage'}.`,
};
/**
 * Supplies the title and labels shared by the dialogs below, which differ in message only. Mind
 * the direction: "positive" means staying on the page and "negative" means leaving, although the
 * title asks about going back. A handler that treats positive as a yes would drop the user's work.
 */
const sureToGoBack = (message: string) => ({
  title: 'Sure you want to go back?',
  message,
  positive: 'Stay here',
  negative: 'Proceed anyway',
});
/**
 * The last two messages have the same words but come from separate calls, so either can be
 * reworded without touching the other.
 */
export const CONSTANT_journalBackConfirmation = {
  imagePicker: sureToGoBack(
    'You’ll lose your selection if you choose to go back. Would you still like to proceed?',
  ),
  textEditor: sureToGoBack(
    'We haven’t saved your thoughts yet and we’d hate to have to delete them. Still want to go back?',
  ),
  journalTitleCreation: sureToGoBack(
    'We won’t be able to save your data if you choose to go back. Are you sure you want to proceed?',
  ),
  journalEditingTitle: sureToGoBack(
    'We won’t be able to save your data if you choose to go back. Are you sure you want to proceed?',
  ),
};
/**
 * The groups differ in shape. Most hold plain strings, but the header and message of logout are
 * functions. changedElsewhere has three choices, replace, use and stay, in place of confirm and
 * cancel, and the two missing-title alerts have no button labels.
 */
export const CONSTANT_journalAlertMessages = {
  removeImage: {
    header: 'Delete this image?',
    message:
      'Are you sure you want to delete this beautiful photograph? We won’t be able to undo this action.',
    confirm: 'Confirm Deletion',
    cancel: 'Keep',
  },
  logout: {
    // Photos take precedence: with 2 photos and 3 stories the header speaks of images only, and
    // the message names both. The header about the journal appears when the photo count is 0.
    header: (photos: number) => (photos ? 'Your images are being uploaded.' : 'Your journal isn’t saved.'),
    // Expects at least one count above 0. With both at 0 nothing is left to name, and the sentence
    // has a gap before "of your journal", so the caller should check the counts before it asks.
    message: (photos: number, stories: number) => {
      // A count of 0 makes && yield the number 0 instead of a phrase, and the filter below removes
      // it. One item gets an article, as in "a photo"; from 2 on the number is written out.
      const lost = [
        photos && (photos === 1 ? 'a photo' : `${photos} photos`),
        stories && (stories === 1 ? 'an unsaved story' : `${stories} unsaved stories`),
      ];
      // " and " appears only when both phrases remain. For 2 photos and 1 story the middle reads
      // "2 photos and an unsaved story"; for 0 and 1 it is just "an unsaved story".
      return `If you log out now, ${lost.filter(Boolean).join(' and ')} of your journal will be lost.`;
    },
    confirm: 'Log out anyway',
    cancel: 'Stay logged in',
  },
  noTitleForStory: {
    header: 'Please add a story title',
    message: 'You cannot create a story without title',
  },
  changedElsewhere: {
    header: 'Changed on another phone',
    message:
      'Other words were saved here since you began to write. Would you like to replace them with yours, or to use them instead?',
    replace: 'Replace them',
    use: 'Use them',
    stay: 'Stay here',
  },
  oneStoryMissingTitle: {
    header: 'One of your stories is missing a title',
    message: 'Make sure you have added title to all your stories',
  },
  removeStory: {
    header: 'Delete this journal entry?',
    message:
      'Are you sure you want to delete this entry? It’s a great memory :( We won’t be able to undo this action.',
    confirm: 'Confirm Deletion',
    cancel: 'Keep',
  },
};
/**
 * Both sentences give the reason for a permission, so they have to be kept in step with what the
 * journal does with images.
 */
export const CONSTANT_permissionsInfoText = {
  readFile: 'This permission is needed to add images from your device to the journal',
  writeFile: 'This permission is needed to crop images before you add them to your journal',
};

// Not shown by any screen
export const CONSTANT_mobileNumberScreenText = {
  unregisteredNumberText: 'This number is not registered with us',
};
export const CONSTANT_journalComingSoonText = {
  title: 'Coming soon',
  message: 'Your travel journal is on its way.',
};
export const CONSTANT_homeText = {
  customTripTitle: 'A trip made for you',
  customTripBody: 'Tell us where you want to go and we plan the rest.',
  openProductText: 'Start planning',
  findBookingText: 'Find your booking',
};
export const CONSTANT_onChatNoInternetText = 'Chat needs an internet connection.';
/**
 * Stops after "the" and is completed by the link text below: "You can also reach us through the
 * help desk". A new wording of either has to fit the other.
 */
export const CONSTANT_chatAlternativeText = 'You can also reach us through the';
export const CONSTANT_chatAlternativeLink = 'help desk';
export const CONSTANT_onChatFailedToInitialize = 'Unable to start the chat';
export const CONSTANT_leisureText = 'A day at leisure';
export const CONSTANT_explorePlacesText = 'Explore places nearby';
/**
 * Has a third text, invalidRoute, besides the header and message that the next two groups share
 * with it. None of the three groups is in uiTexts.
 */
export const CONSTANT_postBookingLoadFailureText = {
  header: 'Unable to open your trip',
  message: 'Please check your internet connection and try again.',
  invalidRoute: 'This page does not exist',
};
export const CONSTANT_openSOFeedbackLoadFailureText = {
  header: 'Unable to load the feedback page',
  message: 'Please check your internet connection and try again.',
};
/**
 * The message is the same sentence as in the two groups above, written out each time, so rewording
 * it means three edits.
 */
export const CONSTANT_openOPSIntroLoadFailureText = {
  header: 'Unable to load your trip manager',
  message: 'Please check your internet connection and try again.',
};
export const CONSTANT_fileDownload = 'Downloading your file...';
/**
 * The country is inserted as given, so the caller passes a name fit for display and not a code:
 * 'Japan' gives "Your visa for Japan is granted!".
 */
export const CONSTANT_visaSuccessTitleFn = (country: string) => `Your visa for ${country} is granted!`;

/** The starter screen's buttons and the title of a successful payment differ from the constants above. */
export const uiTexts = {
  starterScreenText: { mainButton: 'Or, find your booking', exploreButton: 'Explore itineraries' },
  aboutUsText: CONSTANT_aboutUsText,

  serverErrorText: CONSTANT_serverErrorText,
  serverResponseErrorText: CONSTANT_serverResponseErrorText,
  noInernetText: CONSTANT_noInernetText,
  pdfViewerErrorText: CONSTANT_pdfViewerErrorText,
  appCrashText: CONSTANT_appCrashText,
  logOutText: CONSTANT_logOutText,

  voucherText: CONSTANT_voucherText,
  downloadVoucherText: CONSTANT_downloadVoucherText,
  bookingProcessText: CONSTANT_bookingProcessText,
  insuranceComingSoonText: CONSTANT_insuranceComingSoonText,
  bookingFailedText: CONSTANT_bookingFailedText,
  noBookingsTitle: CONSTANT_noBookingsTitle,
  noBookingsText: CONSTANT_noBookingsText,
  exploreItinerariesText: CONSTANT_exploreItinerariesText,

  paymentText: { ...CONSTANT_paymentText, successTitle: 'Booking is successful!' },

  currencyConverterText: CONSTANT_currencyConverterText,
  weatherText: CONSTANT_weatherText,
  phrasesTranslationFailedText: CONSTANT_phrasesTranslationFailedText,
  forexText: CONSTANT_forexText,

  visaScreenText: CONSTANT_visaScreenText,

  preTripChatText: CONSTANT_preTripChatText,
  helpDeskText: CONSTANT_helpDeskText,

  feedBackCollectionToastText: CONSTANT_feedBackCollectionToastText,
  feedbackFooterText: CONSTANT_feedbackFooterText,
  feedbackPromptText: CONSTANT_feedbackPromptText,

  journalText: CONSTANT_journalText,
  journalShareMessages: CONSTANT_journalShareMessages,
  journalFailureMessages: CONSTANT_journalFailureMessages,
  journalBackConfirmation: CONSTANT_journalBackConfirmation,
  journalAlertMessages: CONSTANT_journalAlertMessages,
  permissionsInfoText: CONSTANT_permissionsInfoText,

  mobileNumberScreenText: CONSTANT_mobileNumberScreenText,
  journalComingSoonText: CONSTANT_journalComingSoonText,
  homeText: CONSTANT_homeText,
  onChatNoInternetText: CONSTANT_onChatNoInternetText,
  chatAlternativeText: CONSTANT_chatAlternativeText,
  chatAlternativeLink: CONSTANT_chatAlternativeLink,
  onChatFailedToInitialize: CONSTANT_onChatFailedToInitialize,
  leisureText: CONSTANT_leisureText,
  explorePlacesText: CONSTANT_explorePlacesText,
};
