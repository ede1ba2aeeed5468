/*
 * Sends the user to the store page, whose address is fixed at build time.
 */
import { openTab } from './browserTab.web';
import { buildSettings } from './buildSettings';

export async function openReview(): Promise<void> {
  openTab(buildSettings.storePage);
}
