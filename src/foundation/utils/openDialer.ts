/*
 * Hands a number to the phone's dialer as a `tel:` address, after asking whether the phone can
 * open it. A refusal and an error both end in `complain`, which alerts the user and logs the
 * cause.
 */
import { logError } from '#/foundation/logging/logError';
import { canOpenAddress, openAddress } from '#/platform/links/systemLinks';

import { showAlert } from './showAlert';

export async function openDialer(phoneNumber: string): Promise<void> {
  const address = `tel:${phoneNumber}`;
  try {
    if (await canOpenAddress(address)) await openAddress(address);
    else complain('Unable to open dialer!', 'dialer url failed');
  } catch (error) {
    complain('No dialer found!', error);
  }
}

function complain(text: string, error: unknown): void {
  showAlert('Error!', text);
  logError(error, { eventType: 'Device cannot open dialer!' });
}
