import { hydrate } from './machinery/hydrate';
import { AppOverlayStore } from './AppOverlayStore';
import { AppStateStore } from './AppStateStore';
import { ChatDetailsStore } from './ChatDetailsStore';
import { DeviceDetailsStore } from './DeviceDetailsStore';
import { DeviceLocaleStore } from './DeviceLocaleStore';
import { EmergencyContactsStore } from './EmergencyContactsStore';
import { FeedbackPromptStore } from './FeedbackPromptStore';
import { ForexStore } from './ForexStore';
import { InfoStore } from './InfoStore';
import { ItinerariesStore } from './ItinerariesStore';
import { LeadSourceStore } from './LeadSourceStore';
import { PackagesStore } from './PackagesStore';
import { PackingChecklistStore } from './PackingChecklistStore';
import { PassportDetailsStore } from './PassportDetailsStore';
import { PhrasesStore } from './PhrasesStore';
import { PlacesStore } from './PlacesStore';
import { SoFeedbackStore } from './SoFeedbackStore';
import { SupportStore } from './SupportStore';
import { ToastMessageStore } from './ToastMessageStore';
import { TripFeedStore } from './TripFeedStore';
import { UserStore } from './UserStore';
import { VisaStore } from './VisaStore';
import { VoucherStore } from './VoucherStore';
import { WeatherStore } from './WeatherStore';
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
  tripFeedStore: new TripFeedStore(),
  packagesStore: new PackagesStore(),
  forexStore: new ForexStore(),
  deviceDetailsStore: new DeviceDetailsStore(),
  feedbackPrompt: new FeedbackPromptStore(),
  chatDetailsStore: new ChatDetailsStore(),
  soFeedbackStore: new SoFeedbackStore(),
  leadSourceStore: new LeadSourceStore(),
  deviceLocaleStore: new DeviceLocaleStore(),
  toastMessageStore: new ToastMessageStore(),
  appOverlayStore: new AppOverlayStore(),
};

export type RootStore = typeof rootStore;

/** Those that outlive a restart, the first to be needed first. */
const keptStores = [
  rootStore.yourBookingsStore,
  rootStore.itineraries,
  rootStore.appState,
  rootStore.voucherStore,
  rootStore.weatherStore,
  rootStore.packingChecklistStore,
  rootStore.userStore,
  rootStore.phrasesStore,
  rootStore.emergencyContactsStore,
  rootStore.passportDetailsStore,
  rootStore.placesStore,
  rootStore.tripFeedStore,
  rootStore.packagesStore,
  rootStore.visaStore,
  rootStore.supportStore,
  rootStore.forexStore,
  rootStore.deviceDetailsStore,
  rootStore.chatDetailsStore,
  rootStore.soFeedbackStore,
  rootStore.deviceLocaleStore,
];

// Nothing waits for the restored values: a screen is drawn again when they arrive.
keptStores.forEach(hydrate);
