/*
 * Opens the store page named in the build settings in a tab.
 */
import { buildSettings } from '#/platform/buildSettings';
import { openTab } from '#/platform/links/browserTab.web';

export async function openReview(): Promise<void> {
  openTab(buildSettings.storePage);
}
