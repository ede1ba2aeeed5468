/*
 * Shares through the browser's own dialog, or copies the text when that fails. For a social app it
 * opens the site's share page in a tab.
 */
import { copyText } from '#/platform/device/clipboard';
import { showToast } from '#/platform/notices/toast.web';

import { openTab } from './browserTab.web';
import type { ShareContent, SocialApp } from './sharing';

export async function shareAnywhere({ message, url }: ShareContent): Promise<'shared' | 'dismissed'> {
  try {
    await navigator.share({ text: message, url });
    return 'shared';
  } catch (error) {
    // Closing the dialog rejects too, and must not end in a copy. Other errors, such as the
    // TypeError where `navigator.share` is missing, go on to the clipboard.
    if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed';
  }
  // Not every browser can share, and some only right after a click.
  await copyText(url ? `${message} ${url}` : message);
  showToast('Copied. Paste it wherever you want to share it.', { isLong: true });
  return 'shared';
}

export async function shareToApp(
  app: SocialApp,
  { message, url = '' }: ShareContent,
): Promise<'shared' | 'not installed'> {
  const page = {
    facebook: `https://www.facebook.com/sharer/sharer.php?${new URLSearchParams({ u: url })}`,
    twitter: `https://twitter.com/intent/tweet?${new URLSearchParams({ text: message, url })}`,
  };
  openTab(page[app]);
  return 'shared';
}
