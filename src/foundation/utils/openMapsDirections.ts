import { logError } from '#/foundation/logging/logError';
import { buildSettings } from '#/platform/buildSettings';
import { canOpenAddress, openAddress } from '#/platform/links/systemLinks';

import { showAlert } from './showAlert';

interface Position {
  latitude: number | string;
  longitude: number | string;
}

export async function openMapsDirections({ latitude, longitude }: Position): Promise<void> {
  const address = `${buildSettings.mapsUrl}maps/dir/?api=1&destination=${latitude},${longitude}`;
  try {
    // A browser shows the page where there is no app for it, so the answer itself doesn't matter.
    await canOpenAddress(address);
  } catch (error) {
    complain('No maps found!', error);
    return;
  }
  await openAddress(address).catch((error: unknown) => complain('Unable to open maps!', error));
}

function complain(text: string, error: unknown): void {
  showAlert('', text);
  logError(error, { eventType: 'Device cannot open maps!' });
}
