import { librarySamples } from './librarySamples';
import { actionButtonSamples } from './samples/ActionButton';
import { animatedLoopSamples } from './samples/AnimatedLoop';
import {
  agentFeedbackSamples,
  agentInfoSamples,
  bookingCompleteSamples,
  postBookingIntroSamples,
} from './samples/bookedTrip';
import {
  blockCardSamples,
  dealCardSamples,
  dealOfferCardSamples,
  exploreSectionTitleSamples,
  featuredCardSamples,
  itineraryCardSamples,
  promoCardSamples,
  promoCarouselSamples,
  routeListSamples,
  testimonialCardSamples,
} from './samples/explore/cards';
import { partnerSamples, securePartnerSamples } from './samples/explore/partners';
import { savedItineraryCardSamples, savedItineraryListSamples } from './samples/explore/savedItineraries';
import { tripFeedSamples } from './samples/feed/tripFeedSamples';
import {
  actionSheetSamples,
  checkBoxItemSamples,
  destinationCardSamples,
  portraitImageSamples,
  sectionTitleSamples,
} from './samples/firstQuestions';
import { forexSamples } from './samples/forex';
import { dismissKeyboardSamples, textInputFieldSamples } from './samples/forms';
import { exploreHeaderSamples } from './samples/headers';
import { helpDeskSamples } from './samples/helpDesk';
import { itinerarySamples } from './samples/itinerary';
import { listingFilterSamples, searchMockSamples } from './samples/listing';
import { loginScreenSamples } from './samples/loginScreen';
import { packageSamples } from './samples/packages';
import { parallaxScrollViewSamples } from './samples/ParallaxScrollView';
import { paymentSamples } from './samples/payments';
import { forceUpdateSamples } from './samples/placeholders';
import { primaryButtonSamples } from './samples/PrimaryButton';
import { radioButtonListSamples } from './samples/RadioButtonList';
import { menuSamples, promoSamples, travellerProfileSamples, tripIntensitySamples } from './samples/screens';
import { smartImageSamples } from './samples/smartImage';
import { chatOfflineBannerSamples, starRatingSamples } from './samples/support';
import { maritalStatusSamples, travelProfileSamples } from './samples/travelProfile';
import { tripDetailsSamples } from './samples/tripDetails';
import { visaSamples } from './samples/visa';
import { voucherSamples } from './samples/vouchers';
import type { SampleGroups } from './stories';

/** All that the catalogue shows, in this order. */
export const sampleGroups: SampleGroups = {
  'Chat Screen story': { ChatOfflineBanner: chatOfflineBannerSamples },
  'Common Components': {
    ActionButton: actionButtonSamples,
    StarRating: starRatingSamples,
    PrimaryButton: primaryButtonSamples,
    SectionTitle: sectionTitleSamples,
    PortraitImage: portraitImageSamples,
    DestinationCard: destinationCardSamples,
    CheckBoxItem: checkBoxItemSamples,
    InteractableActionSheet: actionSheetSamples,
    BlockCard: blockCardSamples,
    TestimonialCard: testimonialCardSamples,
    PromoCarousel: promoCarouselSamples,
    PromoCard: promoCardSamples,
    PartnerSection: partnerSamples,
    SecurePartnerLogoSection: securePartnerSamples,
    FeaturedCard: featuredCardSamples,
    ItineraryCard: itineraryCardSamples,
    DealCard: dealCardSamples,
    DismissKeyboardView: dismissKeyboardSamples,
    ForceUpdateModalContent: forceUpdateSamples,
    RouteList: routeListSamples,
    AnimatedLoop: animatedLoopSamples,
    ParallaxScrollView: parallaxScrollViewSamples,
    RadioButtonList: radioButtonListSamples,
    SavedItineraryCard: savedItineraryCardSamples,
    ExploreSectionTitle: exploreSectionTitleSamples,
    ExploreHeader: exploreHeaderSamples,
    TextInputField: textInputFieldSamples,
    BookingCompleteView: bookingCompleteSamples,
    DealOfferCard: dealOfferCardSamples,
  },
  'Trip Feed Widgets': tripFeedSamples,
  'Packages Page': packageSamples,
  Vouchers: voucherSamples,
  'Forex Story': forexSamples,
  'Payments Story': { Payments: paymentSamples },
  'Help Desk Story': helpDeskSamples,
  'Visa Story': visaSamples,
  'Smart Image': { SmartImage: smartImageSamples },
  'Post Booking Intro Components': postBookingIntroSamples,
  'Agent Feedback Screen Components': agentFeedbackSamples,
  'Agent Info Screen Components': agentInfoSamples,
  'Travel Profile Screen Components': travelProfileSamples,
  'Marital Status Screen Components': maritalStatusSamples,
  'App Login Screen Components': loginScreenSamples,
  'Listing Page Screen': { ListingFilterPanel: listingFilterSamples },
  'Saved Itinerary Screen': {
    PromoScreen: promoSamples,
    SavedItineraries: savedItineraryListSamples,
    SearchScreenMock: searchMockSamples,
  },
  'Ultimate Menu Screen': { UltimateMenuScreen: menuSamples },
  'Traveller Profile Details': travellerProfileSamples,
  'Itinerary Screen': { Itinerary: itinerarySamples },
  'GCM Form Screen': { GCMBannerLayout: tripDetailsSamples },
  'Trip Intensity Screen': { TripIntensityScreen: tripIntensitySamples },
  ...librarySamples,
};
