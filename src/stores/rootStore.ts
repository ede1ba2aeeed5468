/*
 * Creates one instance of each store while the module is first evaluated and gathers them in one
 * object, so everything that imports `rootStore` shares the same instances and their state. The
 * constructors run from top to bottom and take no arguments: none is handed another store, and
 * `rootStore` itself has no value until the last one has returned, because the constant is
 * assigned after the whole literal is built. Property order is the order of writing, so moving an
 * entry changes both when its store is created and its turn in the reset.
 */
import { AirlinesStore } from './AirlinesStore';
import { AppOverlayStore } from './AppOverlayStore';
import { AppStateStore } from './AppStateStore';
import { ChatDetailsStore } from './ChatDetailsStore';
import { CitiesStore } from './CitiesStore';
import { CouponAppliedStore } from './CouponAppliedStore';
import { DeviceDetailsStore } from './DeviceDetailsStore';
import { DeviceLocaleStore } from './DeviceLocaleStore';
import { EmergencyContactsStore } from './EmergencyContactsStore';
import { FeedbackPromptStore } from './FeedbackPromptStore';
import { ForexStore } from './ForexStore';
import { GamesStore } from './GamesStore';
import { InfoStore } from './InfoStore';
import { ItinerariesStore } from './ItinerariesStore';
import { ItineraryGameStore } from './ItineraryGameStore';
import { JournalDraftStore } from './JournalDraftStore';
import { JournalStore } from './JournalStore';
import { LeadSourceStore } from './LeadSourceStore';
import { LoyaltyCoinsStore } from './LoyaltyCoinsStore';
import { MessageDraftStore } from './MessageDraftStore';
import { NotificationStore } from './NotificationStore';
import { OtaHotelStore } from './OtaHotelStore';
import { PackagesStore } from './PackagesStore';
import { PackingChecklistStore } from './PackingChecklistStore';
import { PassportDetailsStore } from './PassportDetailsStore';
import { PdgStore } from './PdgStore';
import { PhrasesStore } from './PhrasesStore';
import { PlacesStore } from './PlacesStore';
import { SoFeedbackStore } from './SoFeedbackStore';
import { StoriesStore } from './StoriesStore';
import { SupportStore } from './SupportStore';
import { ToastMessageStore } from './ToastMessageStore';
import { TravelProfileStore } from './TravelProfileStore';
import { TripFeedStore } from './TripFeedStore';
import { UserFlowTransitionStore } from './UserFlowTransitionStore';
import { UserStore } from './UserStore';
import { VisaStore } from './VisaStore';
import { VoucherStore } from './VoucherStore';
import { WeatherStore } from './WeatherStore';
import { WelcomeStateStore } from './WelcomeStateStore';
import { WishListStore } from './WishListStore';
import { YourBookingsStore } from './YourBookingsStore';

/** Every store under its key. Logging out resets them in this order. */
export const rootStore = {
  userStore: new UserStore(),
  yourBookingsStore: new YourBookingsStore(),
  appState: new AppStateStore(),
  itineraries: new ItinerariesStore(),
  weatherStore: new WeatherStore(),
  packingChecklistStore: new PackingChecklistStore(),
  voucherStore: new VoucherStore(),
  phrasesStore: new PhrasesStore(),
  infoStore: new InfoStore(),
  emergencyContactsStore: new EmergencyContactsStore(),
  passportDetailsStore: new PassportDetailsStore(),
  visaStore: new VisaStore(),
  placesStore: new PlacesStore(),
  supportStore: new SupportStore(),
  messageDraftStore: new MessageDraftStore(),
  tripFeedStore: new TripFeedStore(),
  packagesStore: new PackagesStore(),
  forexStore: new ForexStore(),
  deviceDetailsStore: new DeviceDetailsStore(),
  feedbackPrompt: new FeedbackPromptStore(),
  chatDetailsStore: new ChatDetailsStore(),
  journalStore: new JournalStore(),
  journalDraftStore: new JournalDraftStore(),
  userFlowTransitionStore: new UserFlowTransitionStore(),
  soFeedbackStore: new SoFeedbackStore(),
  travelProfileStore: new TravelProfileStore(),
  welcomeStateStore: new WelcomeStateStore(),
  leadSourceStore: new LeadSourceStore(),
  deviceLocaleStore: new DeviceLocaleStore(),
  otaHotelStore: new OtaHotelStore(),
  citiesStore: new CitiesStore(),
  airlinesStore: new AirlinesStore(),
  loyaltyCoinsStore: new LoyaltyCoinsStore(),
  wishListStore: new WishListStore(),
  toastMessageStore: new ToastMessageStore(),
  couponAppliedStore: new CouponAppliedStore(),
  storiesStore: new StoriesStore(),
  gamesStore: new GamesStore(),
  notificationStore: new NotificationStore(),
  appOverlayStore: new AppOverlayStore(),
  itineraryGameStore: new ItineraryGameStore(),
  pdgStore: new PdgStore(),
};

/**
 * Taken from the object itself, so an entry added, renamed or removed above changes the type with
 * no second list to keep. `keyof RootStore` is the union of the keys, and
 * `RootStore['itineraries']` is the class `ItinerariesStore`. Being a type, it is erased when
 * compiled: a module that needs only the shape can use `import type` and doesn't set off the
 * construction of the stores, which matters to a store that would otherwise import the module that
 * creates it.
 */
export type RootStore = typeof rootStore;
