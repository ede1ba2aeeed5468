import { onDeviceEvent } from '#/platform/device/deviceEvents';

export interface AttributionLink {
  /** The address through which the app was opened. */
  uri?: string;
  params?: Record<string, unknown>;
  error?: string;
}

/** Marketing links that were clicked, also the one that started the app. */
export function onAttributionLink(tell: (link: AttributionLink) => void): void {
  onDeviceEvent('attributionLink', tell);
}
