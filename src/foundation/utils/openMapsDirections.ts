import { logError } from '#/foundation/logging/logError';
import { buildSettings } from '#/platform/buildSettings';
import { canOpenAddress, openAddress } from '#/platform/systemLinks';

import { showAlert } from './showAlert';

interface Position {
  latitude: number | string;
  longitude: number | string;
}

export async function openMapsDirections({ latitude, longitude }: Position): Promise<void> {
  const address = `${buildSettings.mapsUrl}maps/dir/?api=1&destination=${latitude},${longitude}`;
  let complaint = 'No maps found!';
  try {
    // A browser shows the page where there is no app for it, so the answer itself doesn't matter.
    await canOpenAddress(address);
    complaint = 'Unable to open maps!';
    await openAddress(address);
  } catch (error) {
    showAlert('', complaint);
    logError(error, { eventType: 'Device cannot open maps!' });
  }
}
