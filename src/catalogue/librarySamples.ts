import { activityOverviewCardSamples } from './samples/ActivityOverviewCard';
import { bottomButtonBarSamples, keyboardActionBarSamples } from './samples/bars';
import { bottomSheetSamples } from './samples/BottomSheet';
import { buttonSamples } from './samples/Button';
import { choiceSamples } from './samples/Choices';
import { datePickerSamples } from './samples/DatePicker';
import { calendarDatePickerSamples, clickableInputBoxSamples, dateInputBoxSamples } from './samples/dates';
import { loyaltyCoinCardSamples, referNowCardSamples } from './samples/explore/coins';
import { searchLineItemSamples } from './samples/explore/search';
import { faqCardSamples, faqSectionSamples } from './samples/faqs';
import { activityFiltersSamples, filterAccordionSamples, groupButtonSamples } from './samples/filters';
import { flightCardSamples } from './samples/FlightCard';
import { gallerySamples } from './samples/Gallery';
import { gradientButtonSamples } from './samples/GradientButton';
import { headerSamples, simpleHeaderSamples } from './samples/headers';
import { htmlViewSamples } from './samples/HtmlView';
import { iconSamples } from './samples/Icon';
import { fallbackImageSamples, progressiveImageSamples } from './samples/images';
import { inputSamples } from './samples/Input';
import { itinerarySummarySamples } from './samples/itinerary';
import { itineraryAddonsSamples } from './samples/ItineraryAddons';
import { imageSamples, tripAdvisorPillSamples } from './samples/kitPictures';
import { searchCategorySamples } from './samples/listing';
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
import { miniImageSliderSamples } from './samples/MiniImageSlider';
import { modalDialogSamples } from './samples/ModalDialog';
import { monthCalendarSamples } from './samples/MonthCalendar';
import { navTabSamples } from './samples/NavTab';
import { applyCouponsSamples } from './samples/offers';
import { paxConfigSamples } from './samples/PaxConfig';
import { pillSamples } from './samples/Pill';
import {
  crashScreenSamples,
  emptyPlaceholderSamples,
  emptyStateSamples,
  loginRequiredSamples,
  widgetBoundarySamples,
} from './samples/placeholders';
import { propertyDetailsCardSamples } from './samples/PropertyDetailsCard';
import { resortCardSamples } from './samples/ResortCard';
import { selectSamples } from './samples/Select';
import { speedboatTransferSamples } from './samples/SpeedboatTransfer';
import { textSamples } from './samples/Text';
import { textInputSamples } from './samples/TextInput';
import { tripSummaryLineItemSamples } from './samples/TripSummaryLineItem';
import { vectorIconSamples } from './samples/vectorIcons';
import type { SampleGroups } from './stories';

/** The building blocks that screens are made of. */
export const librarySamples: SampleGroups = {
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
  Widgets: {
    ProgressiveImage: progressiveImageSamples,
    FallbackImage: fallbackImageSamples,
    Gallery: gallerySamples,
    Header: headerSamples,
    SimpleHeader: simpleHeaderSamples,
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
    LoginRequiredPlaceholder: loginRequiredSamples,
    CrashScreen: crashScreenSamples,
    WidgetBoundary: widgetBoundarySamples,
    FullScreenLoader: fullScreenLoaderSamples,
    LoadingLine: loadingLineSamples,
    LoadingStrip: loadingStripSamples,
    RefreshScrollView: refreshScrollViewSamples,
    CircularPercentIndicator: circularPercentIndicatorSamples,
    BottomButtonBar: bottomButtonBarSamples,
    KeyboardActionBar: keyboardActionBarSamples,
    GradientButton: gradientButtonSamples,
    NavTab: navTabSamples,
    DateInputBox: dateInputBoxSamples,
    CalendarDatePicker: calendarDatePickerSamples,
    ClickableInputBox: clickableInputBoxSamples,
    ActivityFilters: activityFiltersSamples,
    FilterAccordion: filterAccordionSamples,
    GroupButton: groupButtonSamples,
  },
  Features: {
    ApplyCouponsScreen: applyCouponsSamples,
    ItinerarySummaryScreen: itinerarySummarySamples,
    SearchLineItem: searchLineItemSamples,
    ReferNowCard: referNowCardSamples,
    LoyaltyCoinCard: loyaltyCoinCardSamples,
    SearchCategoryPills: searchCategorySamples,
  },
};
