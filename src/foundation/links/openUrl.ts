import { CONSTANT_httpPrefix, CONSTANT_httpsPrefix } from '#/foundation/constants/appConstants';
import { SCREEN_PDF_VIEWER } from '#/foundation/constants/routeNames';
import { logError } from '#/foundation/logging/logError';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { parseQuery } from '#/foundation/utils/parseQuery';
import { openInAppBrowser } from '#/platform/links/inAppBrowser';
import { canOpenAddress, openAddress } from '#/platform/links/systemLinks';

/**
 * Opens any address: documents in the app's viewer, web pages in a browser over the app, and the rest with whatever
 * app takes it. A document calls neither function.
 */
export function openUrl(
  url: string,
  onSuccess: () => void = () => undefined,
  onFailure: (error?: unknown) => void = () => undefined,
): void {
  const isWebPage = url.startsWith(CONSTANT_httpPrefix) || url.startsWith(CONSTANT_httpsPrefix);
  if (isWebPage && url.includes('.pdf') && parseQuery(url).customTab !== 'false') {
    void openInPdfViewer(url);
  } else {
    (isWebPage ? openInAppBrowser(withoutMarker(url)) : openWithSystem(url)).then(onSuccess, onFailure);
  }
}

/** "customTab=false" is meant for this app alone. Left in, it would break the signature of a signed URL. */
function withoutMarker(url: string): string {
  return url.replace(/([?&])customTab=false(&|(?=#|$))/, (_, before: string, after: string) =>
    after ? before : '',
  );
}

async function openInPdfViewer(pdfUri: string): Promise<void> {
  const { closeChat } = await import('#/foundation/chat/liveChat');
  closeChat();
  navigateTo(SCREEN_PDF_VIEWER, { pdfUri });
}

async function openWithSystem(url: string): Promise<void> {
  try {
    if (!(await canOpenAddress(url))) throw new Error(`Can't handle url: ${url}`);
    await openAddress(url);
  } catch (error) {
    logError(error);
    throw error;
  }
}
