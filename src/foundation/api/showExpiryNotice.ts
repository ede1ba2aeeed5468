/*
 * Tells the traveller that the session ended; callers guard against repeats.
 */
import { showAlert } from '#/foundation/utils/showAlert';

export function showExpiryNotice(): void {
  showAlert('Oops!', 'Session Expired... Please Login again!');
}
