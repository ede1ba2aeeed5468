/*
 * Gathers the app's pictures in several forms. Bundled files come as numbers from require, either
 * while this module loads or when a function is called; remote ones come as address strings joined
 * from configured base addresses. The callback cover is a function that returns an object with a
 * uri. The form decides how a name may be used, since a number, a string and a function cannot
 * stand in for one another as an image source. Choices that depend on the device or the
 * environment are made once, at load, and stay fixed until the app restarts.
 */
import {
  CONSTANT_airlineCdn,
  CONSTANT_imgixBaseUrl,
  CONSTANT_miscImageBaseUrl,
} from '#/foundation/config/envConfig';
import { isProduction } from '#/foundation/config/environment';
import { buildSettings } from '#/platform/buildSettings';

import { isIphoneX } from './isIphoneX';

/** Pictures shipped with the app. Large or rarely shown ones are functions: they load when first asked for. */

// Itinerary game
export const CONSTANT_itineraryGameEndScreenTopImage: number = require('#assets/images/australiaCampaign/top.png');
/**
 * A direct require like this one runs as soon as any name is imported from this module, even if
 * its picture is never shown. That is the cost to weigh before adding another one for a large or
 * rarely used file.
 */
export const CONSTANT_itineraryGameEndScreenBottomImage: number = require('#assets/images/australiaCampaign/bottom.png');
export const CONSTANT_itineraryGameLeaderBoardImage: number = require('#assets/images/australiaCampaign/leaderboard.png');
export const CONSTANT_itineraryGameLine: number = require('#assets/images/australiaCampaign/line.png');
export const CONSTANT_itineraryGameExclamation: number = require('#assets/images/australiaCampaign/exclamation.png');

// Backgrounds
export const CONSTANT_lucky_draw_image: number = require('#assets/images/backgrounds/lucky-draw.png');
/**
 * The path has to be a plain string literal, because the bundler finds the files by reading the
 * code at build time. A path put together from variables would not be resolved.
 */
export const CONSTANT_PackageBg: number = require('#assets/images/backgrounds/package_bg.png');
export const CONSTANT_GreenBgCoin: number = require('#assets/images/backgrounds/coin.png');
export const CONSTANT_StrachCard: number = require('#assets/images/backgrounds/scratch_card.png');
export const CONSTANT_STORIES_BACKGROUND: number = require('#assets/images/backgrounds/stories.png');
export const CONSTANT_revisedItinerary: number = require('#assets/images/backgrounds/revised-itinerary.jpg');
export const CONSTANT_supportBanner: number = require('#assets/images/backgrounds/support_banner.png');
export const CONSTANT_loyaltyCoinEarned: number = require('#assets/images/backgrounds/loyalty_coin.png');
/**
 * Chosen once while the module loads. Both paths are literals, so both files go into the bundle
 * whichever one is used. When isIphoneX is false the file with Android in its name is taken, so a
 * new picture has to be supplied in both versions.
 */
export const CONSTANT_splashBackground: number = isIphoneX
  ? require('#assets/images/backgrounds/splashImage.webp')
  : require('#assets/images/backgrounds/splashImageAndroid.webp');
/**
 * Follows the same switch as the splash background, which keeps the two screens on matching
 * variants. If the condition changes for one, change it for the other too.
 */
export const CONSTANT_starterScreenBackground: number = isIphoneX
  ? require('#assets/images/backgrounds/starterScreenBackground.jpg')
  : require('#assets/images/backgrounds/starterScreenBackgroundAndroid.jpg');
/**
 * The top and bottom pictures of the starter screen have no variant by device, unlike the full
 * background above.
 */
export const CONSTANT_starterTopImage: number = require('#assets/images/backgrounds/starter_screen_top.jpg');
export const CONSTANT_starterBottomImage: number = require('#assets/images/backgrounds/starter_screen_bottom.jpg');
export const CONSTANT_starterBackground: number = require('#assets/images/backgrounds/starterImage.jpg');
export const CONSTANT_flightVoucherBanner: number = require('#assets/images/backgrounds/flightVoucherHeader.jpg');
export const CONSTANT_drawerBackgroundImage: number = require('#assets/images/backgrounds/side-menu-bg.png');
/**
 * The first of the pictures given as functions. Callers must write CONSTANT_agentIntroBgPattern()
 * to get the number; passing the function itself as an image source shows nothing. Calling it
 * again is cheap, as the bundler's require keeps the loaded module and returns the same number.
 */
export const CONSTANT_agentIntroBgPattern = (): number =>
  require('#assets/images/backgrounds/agent-into-bg-pattern.png');
export const CONSTANT_travelProfileWelcome = (): number =>
  require('#assets/images/backgrounds/travelprofileWelcome.png');
/**
 * Loaded on the first call, whereas CONSTANT_LoginBgImage further down is a different file that is
 * loaded with the module.
 */
export const CONSTANT_loginBackground = (): number =>
  require('#assets/images/backgrounds/loginBackground.jpg');
export const CONSTANT_FLAG_BG = (): number => require('#assets/images/backgrounds/flag-bg.png');
/**
 * A number again, not a function: the two forms are mixed within this group, so look at the
 * declaration before using a name. Turning one form into the other means changing every place that
 * uses it.
 */
export const CONSTANT_ReferBg: number = require('#assets/images/backgrounds/referral.png');
export const CONSTANT_BotBg: number = require('#assets/images/backgrounds/chat-bg.png');
export const CONSTANT_LoginBgImage: number = require('#assets/images/backgrounds/login-image.png');
export const CONSTANT_SplashImage: number = require('#assets/images/backgrounds/splash.png');
export const CONSTANT_NoFilesUploads: number = require('#assets/images/backgrounds/no-uploads.png');
export const CONSTANT_passportSample: number = require('#assets/images/backgrounds/passport-sample.png');
/**
 * Needs a call, unlike its neighbours on both sides.
 */
export const CONSTANT_AgentTeam = (): number => require('#assets/images/backgrounds/agent-mask.png');
export const CONSTANT_paymentTrustImg: number = require('#assets/images/backgrounds/payment-icons.png');

// Deal campaign
export const CONSTANT_disappearingDeals: number = require('#assets/images/dealCampaign/disappearing-deals-logo.png');
export const CONSTANT_dealCampaignBgStroke: number = require('#assets/images/dealCampaign/bg-stroke.png');
export const CONSTANT_dealCampaignBg: number = require('#assets/images/dealCampaign/deal-campaign-bg.png');
export const CONSTANT_dealStayTuned: number = require('#assets/images/dealCampaign/deal-stay-tuned.png');
export const CONSTANT_dealDone: number = require('#assets/images/dealCampaign/text-done.png');
export const CONSTANT_dealCampaignBlocked: number = require('#assets/images/dealCampaign/text-oh-no.png');
export const CONSTANT_dealCampaignDisappeared: number = require('#assets/images/dealCampaign/disappeared.png');
export const CONSTANT_dealCampaignOgImage: number = require('#assets/images/dealCampaign/OG-image.png');

// Find-the-coin campaign
export const CONSTANT_diwaliCampaignLeaderBoardImage: number = require('#assets/images/diwaliCampaign/leaderboard.png');
export const CONSTANT_diwaliCampaignTimerBg: number = require('#assets/images/diwaliCampaign/timerBg.png');

// Feedback
export const CONSTANT_user_fallback: number = require('#assets/images/feedback/user-fallback.png');
export const CONSTANT_quarts: number = require('#assets/images/feedback/quotes.png');
export const CONSTANT_infoRed: number = require('#assets/images/feedback/infoRed.png');

// Games
export const CONSTANT_spinwheel: number = require('#assets/images/games/spin-wheel.png');
export const CONSTANT_quiz: number = require('#assets/images/games/quiz.png');
/**
 * Not the same picture as CONSTANT_lucky_draw_image: both files are called lucky-draw.png, but
 * this one lies in the games folder and that one among the backgrounds.
 */
export const CONSTANT_lucky_draw: number = require('#assets/images/games/lucky-draw.png');
export const CONSTANT_crown: number = require('#assets/images/games/crown.png');

// Logos and icons
export const CONSTANT_qlmLogo: number = isProduction()
  ? require('#assets/images/icons/logo_new.png')
  : require('#assets/images/icons/logo-dev.png');
export const CONSTANT_forexPartnerLogo: number = require('#assets/images/icons/forex-partner.png');
/**
 * The regular logo in every environment. In production it is the same file as CONSTANT_qlmLogo;
 * elsewhere that constant gives logo-dev.png, so use this one where the development logo must not
 * appear.
 */
export const CONSTANT_qlmLogoNew: number = require('#assets/images/icons/logo_new.png');
export const CONSTANT_qlmLogoWhite: number = require('#assets/images/icons/quilmora-white-logo.png');
export const CONSTANT_qlmLogoBlack: number = require('#assets/images/icons/quilmora-black-logo.png');
/**
 * A function, while the other logos named CONSTANT_qlmLogo, with New, White or Black after it, are
 * numbers. Swapping this one for another of them therefore also means dropping the call.
 */
export const CONSTANT_qlmLogoIcon = (): number => require('#assets/images/icons/splash-icon.png');
export const CONSTANT_notificationIcon: number = require('#assets/images/icons/notification.png');
/**
 * A bundled picture for a user; the feedback group has its own, CONSTANT_user_fallback, and agents
 * have CONSTANT_defaultAgentImage, which must be called. The three are separate files.
 */
export const CONSTANT_defaultUserIcon: number = require('#assets/images/icons/default-user.png');
export const CONSTANT_backArrow: number = require('#assets/images/icons/left-arrow.png');
export const CONSTANT_dropDownArrow: number = require('#assets/images/icons/drop-down-arrow.png');
export const CONSTANT_leisureIcon: number = require('#assets/images/icons/leisure.png');
export const CONSTANT_chatIcon = (): number => require('#assets/images/icons/chat.png');
export const CONSTANT_mapIcon = (): number => require('#assets/images/icons/map.png');
export const CONSTANT_loginLogo = (): number => require('#assets/images/icons/login-logo.png');
export const CONSTANT_Zuppo: number = require('#assets/images/icons/zuppo.png');
export const CONSTANT_globalIcon: number = require('#assets/images/icons/global.png');
export const CONSTANT_homeCardIcon: number = require('#assets/images/icons/home.png');
export const CONSTANT_wordmarkIcon: number = require('#assets/images/icons/wordmark.png');
export const CONSTANT_chatSendIcon: number = require('#assets/images/icons/chat-send.png');
export const CONSTANT_ZuppoBotClose: number = require('#assets/images/icons/close.png');
export const CONSTANT_ZuppoBot: number = require('#assets/images/icons/zuppo-the-bot.png');
/**
 * A second send button with its own file, kept apart from CONSTANT_chatSendIcon, so that changing
 * one chat's button leaves the other alone.
 */
export const CONSTANT_PelmarChatSendIcon: number = require('#assets/images/icons/pelmar-chat-send.png');
export const CONSTANT_SpinCenter: number = require('#assets/images/icons/spin-center.png');
export const CONSTANT_twitterColorIcon: number = require('#assets/images/icons/twitter.png');
export const CONSTANT_whatsappColorIcon: number = require('#assets/images/icons/whatsapp.png');

// Illustrations
export const CONSTANT_game_fail: number = require('#assets/images/illustrations/game-fail.png');
export const CONSTANT_savedItinerariesEmpty: number = require('#assets/images/illustrations/saved-itineraries-empty.png');
export const CONSTANT_wishlistEmpty: number = require('#assets/images/illustrations/wishlist-empty.png');
/**
 * Loaded on the first call, like the other functions in this group, while most of the
 * illustrations around it are already loaded with the module.
 */
export const CONSTANT_customBlockCardBanner = (): number =>
  require('#assets/images/illustrations/banner-block-cards.png');
export const CONSTANT_noBookingsIllus: number = require('#assets/images/illustrations/no-bookings-image.png');
export const CONSTANT_leisureIllus: number = require('#assets/images/illustrations/leisure-illustration.png');
export const CONSTANT_preChatSupportIllus: number = require('#assets/images/illustrations/pre-chat-support.png');
export const CONSTANT_noStoriesIllus: number = require('#assets/images/illustrations/no-stories-illustration.jpg');
export const CONSTANT_onChatNoInternetIllus: number = require('#assets/images/illustrations/on-chat-no-internet.png');
export const CONSTANT_helpSupportIllus: number = require('#assets/images/illustrations/help-and-support-image.png');
export const CONSTANT_paymentCompleteIllus: number = require('#assets/images/illustrations/payment-complete.png');
export const CONSTANT_paymentSuccessIllus: number = require('#assets/images/illustrations/payment-success.png');
export const CONSTANT_paymentFailureIllus: number = require('#assets/images/illustrations/payment-failure.png');
/**
 * The first of four pictures for message boxes, whose files share the prefix Alert-icons. The
 * endings do not always follow the constants: the error box uses the file ending in failure, and
 * the alert box the one with no ending.
 */
export const CONSTANT_successBoxIllus: number = require('#assets/images/illustrations/Alert-icons-success.png');
export const CONSTANT_errorBoxIllus: number = require('#assets/images/illustrations/Alert-icons-failure.png');
export const CONSTANT_infoBoxIllus: number = require('#assets/images/illustrations/Alert-icons-info.png');
export const CONSTANT_alertBoxIllus: number = require('#assets/images/illustrations/Alert-icons.png');
export const CONSTANT_customTripIllus: number = require('#assets/images/illustrations/logo-custom-trip-illus.png');
/**
 * The left and right waves are two separate files, not one picture mirrored in code, so a redesign
 * has to replace both.
 */
export const CONSTANT_waveLeftIllus: number = require('#assets/images/illustrations/wave-left.png');
export const CONSTANT_waveRightIllus: number = require('#assets/images/illustrations/wave-right.png');
export const CONSTANT_visaWidgetWaveIllus: number = require('#assets/images/illustrations/visa-widget-wave.png');
export const CONSTANT_thumbsUpIllus: number = require('#assets/images/illustrations/thumbs-up.png');
export const CONSTANT_thumbsDownIllus: number = require('#assets/images/illustrations/thumbs-down.png');
export const CONSTANT_defaultAgentImage = (): number =>
  require('#assets/images/illustrations/default-agent-image.png');
export const CONSTANT_qlmHappyInsignia = (): number =>
  require('#assets/images/illustrations/happy-insignia.png');
export const CONSTANT_DealsSignupPromo = (): number =>
  require('#assets/images/illustrations/deals-signup-promo.png');
export const CONSTANT_EXPLORE_VACTION = (): number =>
  require('#assets/images/illustrations/explore-vacation.png');
export const CONSTANT_EXPLORE_HOTEL = (): number => require('#assets/images/illustrations/explore-hotel.png');
export const CONSTANT_journalComingSoonIllus: number = require('#assets/images/illustrations/coming-soon/travel-memories-coming-soon.png');

// Languages
export const CONSTANT_BengaliaPill: number = require('#assets/images/languagePills/bengali.png');
/**
 * Each language needs a line of its own, since the path cannot be built from a language code at
 * run time. Supporting another language means adding both the file and a constant here.
 */
export const CONSTANT_EnglishPill: number = require('#assets/images/languagePills/english.png');
export const CONSTANT_HindiPill: number = require('#assets/images/languagePills/hindi.png');
export const CONSTANT_KannadaPill: number = require('#assets/images/languagePills/kannada.png');
export const CONSTANT_MarathiPill: number = require('#assets/images/languagePills/marathi.png');
export const CONSTANT_OdiaPill: number = require('#assets/images/languagePills/odia.png');
export const CONSTANT_PunjabiPill: number = require('#assets/images/languagePills/punjabi.png');
export const CONSTANT_TamilPill: number = require('#assets/images/languagePills/tamil.png');
export const CONSTANT_TelunguPill: number = require('#assets/images/languagePills/telungu.png');
export const CONSTANT_MalayalamPill: number = require('#assets/images/languagePills/malayalam.png');

// Loading and speaking
export const CONSTANT_loadingIcon: number = require('#assets/images/loaders/loader.gif');
/**
 * The speaking state is an animated GIF and the resting state, next, a still PNG. A component
 * shows the change by swapping one source for the other, not by pausing the animation.
 */
export const CONSTANT_speakerAnimatedIcon: number = require('#assets/images/loaders/voice.gif');
export const CONSTANT_speakerInactiveIcon: number = require('#assets/images/loaders/voice-inactive.png');

// Membership
export const CONSTANT_Membership: number = require('#assets/images/member-card/membership-green-bg.png');
export const CONSTANT_MembershipOverview: number = require('#assets/images/member-card/membership.png');
export const CONSTANT_MembershipBenefits: number = require('#assets/images/member-card/membership-benefits.png');
/**
 * One of two coins in this folder; CONSTANT_StarCoin is the other, and CONSTANT_loyaltyCoinEarned
 * is a third picture that lies among the backgrounds.
 */
export const CONSTANT_QlmCoin: number = require('#assets/images/member-card/qlm-coin.png');
export const CONSTANT_StarCoin: number = require('#assets/images/member-card/star-coin.png');

// Travel documents
export const CONSTANT_passportFront: number = require('#assets/images/passportDocumentUpload/passportFront.png');
export const CONSTANT_passportBack: number = require('#assets/images/passportDocumentUpload/passportBack.png');
export const CONSTANT_pancardFront: number = require('#assets/images/passportDocumentUpload/pancardFront.png');
export const CONSTANT_allDocument: number = require('#assets/images/passportDocumentUpload/allDocuments.png');

// Trip planner
export const CONSTANT_pdgDurationOne: number = require('#assets/images/pdg/durationOne.png');
/**
 * The names only number the duration pictures from one to four. No trip lengths are kept here, so
 * the order matters to whoever matches them to a range of days.
 */
export const CONSTANT_pdgDurationTwo: number = require('#assets/images/pdg/durationTwo.png');
export const CONSTANT_pdgDurationThree: number = require('#assets/images/pdg/durationThree.png');
export const CONSTANT_pdgDurationFour: number = require('#assets/images/pdg/durationFour.png');
/**
 * The picture for couples is stored as honeymoon.png; the other three group pictures are stored
 * under the same word as their constant.
 */
export const CONSTANT_pdgPaxCouple: number = require('#assets/images/pdg/honeymoon.png');
export const CONSTANT_pdgPaxFamily: number = require('#assets/images/pdg/family.png');
export const CONSTANT_pdgPaxFriends: number = require('#assets/images/pdg/friends.png');
export const CONSTANT_pdgPaxSolo: number = require('#assets/images/pdg/solo.png');

// Placeholders
export const CONSTANT_flightLogoPlaceholderIllus: number = require('#assets/images/placeholder-images/flight.png');
/**
 * These placeholders are part of the bundle, so they can be shown without a network. The names
 * ending in PlaceHolder further down are addresses on a server and need a connection or a cached
 * copy.
 */
export const CONSTANT_activityThumbPlaceholderIllus: number = require('#assets/images/placeholder-images/activity.png');
export const CONSTANT_hotelThumbPlaceholderIllus: number = require('#assets/images/placeholder-images/hotel.png');
export const CONSTANT_passThumbPlaceholderIllus: number = require('#assets/images/placeholder-images/pass.png');
export const CONSTANT_visaThumbnailIllus: number = require('#assets/images/placeholder-images/visa.png');
export const CONSTANT_insuranceThumbnailIllus: number = require('#assets/images/placeholder-images/insurance.png');

// Introduction
export const CONSTANT_TRAVELLER_INTRO = (): number =>
  require('#assets/images/preTripIntroScreen/1-travellers.png');
/**
 * The introduction pictures are functions, so opening the app does not load them. Their file names
 * carry the numbers 1 to 4, in the order in which they are declared here.
 */
export const CONSTANT_CONCIERGE_SUPPORT_INTRO = (): number =>
  require('#assets/images/preTripIntroScreen/2-concierge-support.png');
export const CONSTANT_TRANSPARENT_PRICING = (): number =>
  require('#assets/images/preTripIntroScreen/3-transparent-pricing.png');
export const CONSTANT_CX_INTRO = (): number => require('#assets/images/preTripIntroScreen/4-cx.png');

// Shapes
export const CONSTANT_semiCircleShape: number = require('#assets/images/shapes/hiring_topic.png');
export const CONSTANT_headerBackgroundShape: number = require('#assets/images/shapes/banner_white.png');
export const CONSTANT_comingSoonShape: number = require('#assets/images/shapes/coming-soon.png');
export const CONSTANT_packageTrianglePink: number = require('#assets/images/shapes/package-shape-pink.png');
export const CONSTANT_packageTriangleBlue: number = require('#assets/images/shapes/package-shape-blue.png');
export const CONSTANT_packageTriangleGold: number = require('#assets/images/shapes/package-shape-gold.png');
export const CONSTANT_quotationMarkImage: number = require('#assets/images/shapes/quotation-mark.png');
export const CONSTANT_positiveBackgroundShape: number = require('#assets/images/shapes/positive-background.png');
export const CONSTANT_negativeBackgroundShape: number = require('#assets/images/shapes/negative-background.png');

// Tools of a booked trip
export const CONSTANT_weatherForecastIcon: number = require('#assets/images/toolIcons/weather-forcast.png');
export const CONSTANT_cancelTripIcon: number = require('#assets/images/toolIcons/cancel-trip.png');
export const CONSTANT_commonPhrasesIcon: number = require('#assets/images/toolIcons/common-phrases.png');
export const CONSTANT_completePaymentIcon: number = require('#assets/images/toolIcons/complete-payment.png');
export const CONSTANT_currencyCalculatorIcon: number = require('#assets/images/toolIcons/currency-calculator.png');
export const CONSTANT_forexIcon: number = require('#assets/images/toolIcons/forex.png');
export const CONSTANT_documentVisaIcon: number = require('#assets/images/toolIcons/document-visa.png');
export const CONSTANT_emergencyContactsIcon: number = require('#assets/images/toolIcons/emergency-contacts.png');
export const CONSTANT_faqIcon: number = require('#assets/images/toolIcons/faq.png');
export const CONSTANT_invitePassengersIcon: number = require('#assets/images/toolIcons/invite-co-passanger-240px.png');
export const CONSTANT_medicalCareIcon: number = require('#assets/images/toolIcons/medical-care.png');
export const CONSTANT_packageChecklistIcon: number = require('#assets/images/toolIcons/packing-checklist-480.png');
export const CONSTANT_passportDetailsIcon: number = require('#assets/images/toolIcons/passport-details.png');
export const CONSTANT_yourPickIcon: number = require('#assets/images/toolIcons/your-picks.png');

// Seals of trust
export const CONSTANT_trustIconFacebook = (): number => require('#assets/images/trust-icons/facebook.png');
/**
 * Must be called, like the other two seals: CONSTANT_trustIconGoogle() gives the number.
 */
export const CONSTANT_trustIconGoogle = (): number => require('#assets/images/trust-icons/google.png');
export const CONSTANT_trustIconIata = (): number => require('#assets/images/trust-icons/iata.png');

// Weather
export const CONSTANT_weatherGraphInactive: number = require('#assets/images/weatherPlaceholders/weather-graph-disabled.png');
/**
 * Stands in for a weather card, while CONSTANT_weatherGraphInactive is the disabled look of the
 * graph; they are separate files for separate parts.
 */
export const CONSTANT_weatherCardPlaceholder: number = require('#assets/images/weatherPlaceholders/weather-placeholder.png');

/** Background of the splash screen */
export const CONSTANT_splashBackgroundVideo = (): number => require('#assets/videos/splashscreen.mp4');

// Pictures shown until, or instead of, those of the back end
const placeholder = (file: string) => `${CONSTANT_miscImageBaseUrl}placeholders/${file}`;

/**
 * The address is joined once at load, as base, then placeholders/, then the file name. No slash is
 * put after the base, so CONSTANT_miscImageBaseUrl has to end with one. The result is a string,
 * and an image component needs it wrapped as { uri: ... }, unlike the numbers above.
 */
export const CONSTANT_airLineLogoPlaceHolder = placeholder('Airline-logo.png');
/**
 * The size in pixels is part of the file name. Activities come in three sizes, 50x50, 125x125 and
 * 640x360; the small two are square and the large one is 16:9, so a different size can also mean a
 * different crop.
 */
export const CONSTANT_activitySmallPlaceHolder = placeholder('Activity1-50x50.png');
export const CONSTANT_activityMediumPlaceHolder = placeholder('Activity1-125x125.png');
export const CONSTANT_activityLargePlaceHolder = placeholder('Activity1-640x360.png');
/**
 * Activity2 and Activity3 repeat the three sizes of the first set with other files. When changing
 * the size of one card, switch within the same set so that the picture stays in its series.
 */
export const CONSTANT_activity2SmallPlaceHolder = placeholder('Activity2-50x50.png');
export const CONSTANT_activity2MediumPlaceHolder = placeholder('Activity2-125x125.png');
export const CONSTANT_activity2LargePlaceHolder = placeholder('Activity2-640x360.png');
export const CONSTANT_activity3SmallPlaceHolder = placeholder('Activity3-50x50.png');
export const CONSTANT_activity3MediumPlaceHolder = placeholder('Activity3-125x125.png');
export const CONSTANT_activity3LargePlaceHolder = placeholder('Activity3-640x360.png');
/**
 * The large guide pictures double the small ones on both sides: 395x360 becomes 790x720 here. The
 * proportions stay the same, so either can fill the same frame.
 */
export const CONSTANT_citySmallPlaceHolder = placeholder('Guides-City-395x360.png');
export const CONSTANT_cityLargePlaceHolder = placeholder('Guides-City-790x720.png');
/**
 * Doubled in the same way, from 120x120 to 240x240.
 */
export const CONSTANT_foodSmallPlaceHolder = placeholder('Guides-Food-120x120.png');
export const CONSTANT_foodLargePlaceHolder = placeholder('Guides-Food-240x240.png');
/**
 * From 230x140 to 460x280 for the large one, again twice each side.
 */
export const CONSTANT_innerAreasSmallPlaceHolder = placeholder('Guides-InnerAreas-230x140.png');
export const CONSTANT_innerAreasLargePlaceHolder = placeholder('Guides-InnerAreas-460x280.png');
export const CONSTANT_shoppingSmallPlaceHolder = placeholder('Guides-Shopping-150x105.png');
export const CONSTANT_shoppingLargePlaceHolder = placeholder('Guides-Shopping-300x210.png');
/**
 * Hotels have four sizes, in the order small, medium, big, large. Big is 200x150, so it is smaller
 * than large, at 640x360, despite what the two words suggest.
 */
export const CONSTANT_hotelSmallPlaceHolder = placeholder('Hotel-50x50.png');
export const CONSTANT_hotelMediumPlaceHolder = placeholder('Hotel-125x125.png');
export const CONSTANT_hotelBigPlaceHolder = placeholder('Hotel-200x150.png');
export const CONSTANT_hotelLargePlaceHolder = placeholder('Hotel-640x360.png');
/**
 * Rooms keep the proportion 4:3 in both sizes, 120x90 and 240x180, the same as the big hotel
 * picture.
 */
export const CONSTANT_roomsSmallPlaceHolder = placeholder('HotelRooms-120x90.png');
export const CONSTANT_roomsLargePlaceHolder = placeholder('HotelRooms-240x180.png');

/**
 * Here the slash after the base is written in the template, so CONSTANT_imgixBaseUrl is expected
 * without one at its end, the opposite of the base used for the placeholders above.
 */
export const CONSTANT_defaultPlaceImage = `${CONSTANT_imgixBaseUrl}/images/place-holder.png`;
/** Stands where a transfer has no picture: it fails to load, and the image's own fallback is shown. */
export const CONSTANT_transferPlaceHolder = 'placeholder';

// Pictures on servers
export const CONSTANT_requestCallbackCover = () => ({
  uri: `${CONSTANT_imgixBaseUrl}/images/web_app/homepage/talk_to_us_v2.jpg`,
});
/**
 * Read from the build settings once at load, so it follows the build and not anything fetched
 * later.
 */
export const CONSTANT_ZESTImageUrl = buildSettings.emiPartnerLogo;

/**
 * Folder shared by the two pictures below. It needs sisterBrandFilesUrl to end with a slash and
 * ends with one itself, so file names can be added directly.
 */
const itineraryGamePictures = `${buildSettings.sisterBrandFilesUrl}app/campaign/image/aus-fam-2023/`;
/**
 * The file name is part of the address on the server, so changing its spelling here alone would
 * point to another file.
 */
export const CONSTANT_itineraryTransferTypeWalk = `${itineraryGamePictures}walking-activty.png`;
export const CONSTANT_itineraryTransferTypeKangaroo = `${itineraryGamePictures}kangroo-activity.png`;

/**
 * Takes the code as it arrives from flight data: ' 6E ' is trimmed and gives 6E.png, while null,
 * undefined and an empty string give placeholder.png. The case of the letters is kept, and nothing
 * checks that the server has a logo for the code, so the component showing it still needs its own
 * fallback for an image that fails to load.
 */
export const CONSTANT_getAirlineIcon = (airlineCode?: string | null) =>
  `${CONSTANT_airlineCdn}${airlineCode ? airlineCode.trim() : 'placeholder'}.png`;
