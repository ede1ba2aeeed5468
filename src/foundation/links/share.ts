import { logError } from '#/foundation/logging/logError';
import { shareAnywhere, shareToApp } from '#/platform/links/sharing';
import type { ShareContent, SocialApp } from '#/platform/links/sharing';

/** Opens the system's share sheet. Putting it away is no failure. */
export function share(content: ShareContent): Promise<void> {
  return loggingFailure(content, () => shareAnywhere(content));
}

/** Shares with one app. Nothing happens when it isn't installed. */
export function singleShare({ social, ...content }: ShareContent & { social: SocialApp }): Promise<void> {
  return loggingFailure(content, () => shareToApp(social, content));
}

async function loggingFailure(shareOptions: ShareContent, doShare: () => Promise<unknown>): Promise<void> {
  try {
    await doShare();
  } catch (error) {
    logError('Failed to Share', { error, shareOptions });
    throw error;
  }
}
