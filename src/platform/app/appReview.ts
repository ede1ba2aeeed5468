import { requestReview } from 'expo-store-review';

import { buildSettings } from '#/platform/buildSettings';
import { openAddress } from '#/platform/links/systemLinks';

/** Lets the user rate the app without leaving it or, where the store can't do that, on the app's page there. */
export async function openReview(): Promise<void> {
  try {
    await requestReview();
  } catch {
    await openAddress(`market://details?id=${buildSettings.androidPackage}`);
  }
}
