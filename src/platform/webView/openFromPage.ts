import { openAddress } from '#/platform/links/systemLinks';
import { showToast } from '#/platform/notices/toast';

/** What a page may not have opened: files, and this app, be it by web links or its own (see app.config.ts). */
const REFUSED_SCHEMES = ['qlm', 'http', 'https', 'file', 'content'];

/** Opens an address that is no web page in the app that takes it, such as the one that a bank's page pays with. */
export function openFromPage(url: string): void {
  const address = url.startsWith('intent:') ? readIntent(url) : url;
  const scheme = /^[a-z][a-z\d+.-]*(?=:)/i.exec(address)?.[0].toLowerCase();
  if (scheme === undefined || REFUSED_SCHEMES.includes(scheme)) return;
  // Android doesn't tell beforehand: it hides the apps whose links the manifest doesn't name.
  openAddress(address).catch(() => showToast('No app on this phone can open this.'));
}

/** "upi://pay?am=5" for "intent://pay?am=5#Intent;scheme=upi;package=com.example.pay;end" */
function readIntent(url: string): string {
  const [, rest = '', settings = ''] = /^intent:(.*)#Intent;(.*)$/.exec(url) ?? [];
  const scheme = /(?:^|;)scheme=([^;]+)/.exec(settings)?.[1] ?? '';
  return `${scheme}:${rest}`;
}
