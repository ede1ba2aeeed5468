import { actionButtonSamples } from './samples/ActionButton';
import { activityOverviewCardSamples } from './samples/ActivityOverviewCard';
import { animatedLoopSamples } from './samples/AnimatedLoop';
import { bottomButtonBarSamples, keyboardActionBarSamples } from './samples/bars';
import { bottomSheetSamples } from './samples/BottomSheet';
import { bookedTripSamples } from './samples/bookedTrip';
import { buttonSamples } from './samples/Button';
import { choiceSamples } from './samples/Choices';
import { datePickerSamples } from './samples/DatePicker';
import { dateInputBoxSamples, calendarDatePickerSamples, clickableInputBoxSamples } from './samples/dates';
import { exploreSamples } from './samples/explore/exploreSamples';
import { faqCardSamples, faqSectionSamples } from './samples/faqs';
import { activityFiltersSamples, filterAccordionSamples, groupButtonSamples } from './samples/filters';
import {
  actionSheetSamples,
  checkBoxItemSamples,
  destinationCardSamples,
  portraitImageSamples,
  sectionTitleSamples,
} from './samples/firstQuestions';
import { flightCardSamples } from './samples/FlightCard';
import { textInputFieldSamples } from './samples/forms';
import { gallerySamples } from './samples/Gallery';
import { gradientButtonSamples } from './samples/GradientButton';
import { exploreHeaderSamples, headerSamples, simpleHeaderSamples } from './samples/headers';
import { htmlViewSamples } from './samples/HtmlView';
import { iconSamples } from './samples/Icon';
import { fallbackImageSamples, progressiveImageSamples, smartImageSamples } from './samples/images';
import { inputSamples } from './samples/Input';
import { itinerarySamples } from './samples/itinerary';
import { itineraryAddonsSamples } from './samples/ItineraryAddons';
import { miniImageSliderSamples } from './samples/MiniImageSlider';
import { imageSamples, tripAdvisorPillSamples } from './samples/kitPictures';
import { loginScreenSamples } from './samples/loginScreen';
import { modalDialogSamples } from './samples/ModalDialog';
import { monthCalendarSamples } from './samples/MonthCalendar';
import { navTabSamples } from './samples/NavTab';
import { applyCouponsSamples } from './samples/offers';
import { paymentSamples } from './samples/payments';
import { parallaxScrollViewSamples } from './samples/ParallaxScrollView';
import { paxConfigSamples } from './samples/PaxConfig';
import { pillSamples } from './samples/Pill';
import { primaryButtonSamples } from './samples/PrimaryButton';
import { propertyDetailsCardSamples } from './samples/PropertyDetailsCard';
import { radioButtonListSamples } from './samples/RadioButtonList';
import { resortCardSamples } from './samples/ResortCard';
import { selectSamples } from './samples/Select';
import { speedboatTransferSamples } from './samples/SpeedboatTransfer';
import { chatOfflineBannerSamples, starRatingSamples } from './samples/support';
import { textSamples } from './samples/Text';
import { textInputSamples } from './samples/TextInput';
import { tripDetailsSamples } from './samples/tripDetails';
import { tripSummaryLineItemSamples } from './samples/TripSummaryLineItem';
import { vectorIconSamples } from './samples/vectorIcons';
import {
  checkBoxesSamples,
  collapsibleSectionsSamples,
  filterBarSamples,
  nameValueRowsSamples,
  sectionHeaderSamples,
} from './samples/lists';
import {
  circularPercentIndicatorSamples,
  fullScreenLoaderSamples,
  loadingLineSamples,
  loadingStripSamples,
  refreshScrollViewSamples,
} from './samples/loaders';
import {
  crashScreenSamples,
  emptyPlaceholderSamples,
  emptyStateSamples,
  forceUpdateSamples,
  loginRequiredSamples,
  widgetBoundarySamples,
} from './samples/placeholders';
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
    SmartImage: smartImageSamples,
    ProgressiveImage: progressiveImageSamples,
    FallbackImage: fallbackImageSamples,
    Gallery: gallerySamples,
    Header: headerSamples,
    SimpleHeader: simpleHeaderSamples,
    ExploreHeader: exploreHeaderSamples,
    ParallaxScrollView: parallaxScrollViewSamples,
    HtmlView: htmlViewSamples,
    FaqSection: faqSectionSamples,
    FaqCard: faqCardSamples,
    NameValueRows: nameValueRowsSamples,
    SectionHeader: sectionHeaderSamples,
    CollapsibleSections: collapsibleSectionsSamples,
    CheckBoxes: checkBoxesSamples,
    FilterBarV2: filterBarSamples,
    EmptyState: emptyStateSamples,
    EmptyPlaceholder: emptyPlaceholderSamples,
    ForceUpdateModalContent: forceUpdateSamples,
    LoginRequiredPlaceholder: loginRequiredSamples,
    CrashScreen: crashScreenSamples,
    WidgetBoundary: widgetBoundarySamples,
    FullScreenLoader: fullScreenLoaderSamples,
    LoadingLine: loadingLineSamples,
    LoadingStrip: loadingStripSamples,
    RefreshScrollView: refreshScrollViewSamples,
    CircularPercentIndicator: circularPercentIndicatorSamples,
    AnimatedLoop: animatedLoopSamples,
    RadioButtonList: radioButtonListSamples,
    BottomButtonBar: bottomButtonBarSamples,
    KeyboardActionBar: keyboardActionBarSamples,
    TextInputField: textInputFieldSamples,
    GradientButton: gradientButtonSamples,
    NavTab: navTabSamples,
    DateInputBox: dateInputBoxSamples,
    CalendarDatePicker: calendarDatePickerSamples,
    ClickableInputBox: clickableInputBoxSamples,
    ActivityFilters: activityFiltersSamples,
    FilterAccordion: filterAccordionSamples,
    GroupButton: groupButtonSamples,
    BookedTrip: bookedTripSamples,
  },
  Booking: { ApplyCouponsScreen: applyCouponsSamples },
  Explore: exploreSamples,
  'GCM Form Screen': { GCMBannerLayout: tripDetailsSamples },
  'Itinerary Screen': { Itinerary: itinerarySamples },
  Kit: {
    ActivityOverviewCard: activityOverviewCardSamples,
    BottomSheet: bottomSheetSamples,
    DatePicker: datePickerSamples,
    FlightCard: flightCardSamples,
    Image: imageSamples,
    Input: inputSamples,
    ItineraryAddons: itineraryAddonsSamples,
    MiniImageSlider: miniImageSliderSamples,
    PropertyDetailsCard: propertyDetailsCardSamples,
    ResortCard: resortCardSamples,
    SpeedboatTransfer: speedboatTransferSamples,
    TripAdvisorPill: tripAdvisorPillSamples,
    TripSummaryLineItem: tripSummaryLineItemSamples,
    Select: selectSamples,
    PaxConfig: paxConfigSamples,
  },
  'App Login Screen Components': loginScreenSamples,
  'Payments Story': { Payments: paymentSamples },
  Primitives: {
    Text: textSamples,
    Icon: iconSamples,
    Button: buttonSamples,
    Pill: pillSamples,
    Choices: choiceSamples,
    TextInput: textInputSamples,
    ModalDialog: modalDialogSamples,
    MonthCalendar: monthCalendarSamples,
    vectorIcons: vectorIconSamples,
  },
};
