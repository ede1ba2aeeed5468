import { hydrate } from './machinery/hydrate';
import { AppOverlayStore } from './AppOverlayStore';
import { AppStateStore } from './AppStateStore';
import { DeviceLocaleStore } from './DeviceLocaleStore';
import { InfoStore } from './InfoStore';
import { ItinerariesStore } from './ItinerariesStore';
import { LeadSourceStore } from './LeadSourceStore';
import { ToastMessageStore } from './ToastMessageStore';
import { UserStore } from './UserStore';
import { VoucherStore } from './VoucherStore';
import { YourBookingsStore } from './YourBookingsStore';

/** Every store under its key. Logging out resets them in this order. */
export const rootStore = {
  userStore: new UserStore(),
  yourBookingsStore: new YourBookingsStore(),
  appState: new AppStateStore(),
  itineraries: new ItinerariesStore(),
  voucherStore: new VoucherStore(),
  infoStore: new InfoStore(),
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
  rootStore.userStore,
  rootStore.deviceLocaleStore,
];

// Nothing waits for the restored values: a screen is drawn again when they arrive.
keptStores.forEach(hydrate);
