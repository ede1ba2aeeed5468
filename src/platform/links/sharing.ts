/*
 * Shares a text with an optional link, either through the system's sheet or straight into one app.
 * For an app, the content becomes an address in that app's own scheme, which is opened only when
 * the system reports that it can be.
 */
import { Share } from 'react-native';

import { canOpenAddress, openAddress } from './systemLinks';

export interface ShareContent {
  message: string;
  url?: string;
}

export type SocialApp = 'facebook' | 'twitter';

/** Opens the system's share sheet. Android never tells that it was dismissed. */
export async function shareAnywhere(content: ShareContent): Promise<'shared' | 'dismissed'> {
  const { action } = await Share.share({ message: asOneText(content) });
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
}

export async function shareToApp(app: SocialApp, content: ShareContent): Promise<'shared' | 'not installed'> {
  const address = addressIn[app](content);
  if (!(await canOpenAddress(address))) return 'not installed';
  await openAddress(address);
  return 'shared';
}

const addressIn: Record<SocialApp, (content: ShareContent) => string> = {
  twitter: (content) => `twitter://post?message=${encodeURIComponent(asOneText(content))}`,
  // This app only takes links, and only through its own browser.
  facebook({ url = '' }) {
    // Encoded twice, because one address sits inside another: a ":" in the link is "%3A" in `page`
    // and "%253A" in the result.
    const page = `https://m.facebook.com/sharer.php?u=${encodeURIComponent(url)}`;
    return `fb://faceweb/f?href=${encodeURIComponent(page)}`;
  },
};

function asOneText({ message, url }: ShareContent): string {
  return url ? `${message} ${url}` : message;
}
