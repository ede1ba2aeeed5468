import { hydrateItems } from './machinery/hydrate';
import { AppOverlayStore } from './AppOverlayStore';
import { AppStateStore } from './AppStateStore';
import { DeviceLocaleStore } from './DeviceLocaleStore';
import { InfoStore } from './InfoStore';
import { LeadSourceStore } from './LeadSourceStore';
import { ToastMessageStore } from './ToastMessageStore';

/** Every store under its key. Logging out resets them in this order. */
export const rootStore = {
  appState: new AppStateStore(),
  infoStore: new InfoStore(),
  leadSourceStore: new LeadSourceStore(),
  deviceLocaleStore: new DeviceLocaleStore(),
  toastMessageStore: new ToastMessageStore(),
  appOverlayStore: new AppOverlayStore(),
};

export type RootStore = typeof rootStore;

// Nothing waits for the restored values: a screen is drawn again when they arrive.
[rootStore.appState, rootStore.deviceLocaleStore].forEach(hydrateItems);
