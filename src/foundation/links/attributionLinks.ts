/*
 * Listens for marketing links, records a clicked one as the lead source and then opens the screen
 * it names. The screen and its parameters must first pass checkStrangersLink. If the link demands
 * a login and there is none, the login screen opens instead and carries the target along. Failures
 * on the way are logged and go no further.
 */
import { closeChat } from '#/foundation/chat/liveChat';
import { SCREEN_APP_LOGIN } from '#/foundation/constants/routeNames';
import { logError } from '#/foundation/logging/logError';
import type { LoginPassThrough } from '#/foundation/navigation/LoginPassThrough';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { isLoggedIn } from '#/foundation/session/sessionCredential';
import { onAttributionLink } from '#/platform/links/attributionLinks';
import type { AttributionLink } from '#/platform/links/attributionLinks';

import { openLink } from './openLink';
import { checkStrangersLink } from './strangerGate';

/** What is read of a marketing link. */
interface MarketingParams {
  '~referring_link'?: string;
  /** Absent when the app was opened by itself. */
  '+clicked_branch_link'?: unknown;
  screen?: string;
  authenticatedScreen?: unknown;
  /** JSON: the screen's parameters. */
  $custom_meta_tags?: string;
}

/**
 * Kept at module level, so a repeated start finds it set and adds no second listener.
 */
let isSubscribed = false;

/** Follows the company's marketing links for as long as the app runs, however often the app starts anew. */
export function subscribeBranchLinks(): void {
  if (isSubscribed) return;
  isSubscribed = true;
  onAttributionLink((link) => void follow(link));
}

async function follow({ error, uri, params }: AttributionLink): Promise<void> {
  if (error) {
    logError(error, { type: 'Unable to Deeplink with Branch' });
    return;
  }
  const marketing: MarketingParams | undefined = params;
  const address = marketing?.['~referring_link'] || uri;
  // A link without parameters counts as a click: it is still recorded as the lead source, and the
  // missing parameters are logged afterwards.
  const isClick = !marketing || marketing['+clicked_branch_link'];
  if (!address || !isClick) return;

  const { leadSourceStore } = storeRegistry;
  // The former lead source goes even if the new link turns out to open no screen.
  leadSourceStore.clear();
  leadSourceStore.setActiveDeeplink({ uri: address, type: 'DeepLinkClick', ...params });
  try {
    if (!marketing) throw new Error('The link has no parameters');
    await openScreen(marketing);
  } catch (reason) {
    logError(reason, { type: 'Unable to parse deeplink url' });
  }
}

async function openScreen(marketing: MarketingParams): Promise<void> {
  const { screen = '', authenticatedScreen, $custom_meta_tags: tags = '{}' } = marketing;
  // Without tags the default '{}' gives an empty object. Malformed JSON throws here, before the
  // chat is closed, and is logged by follow.
  const meta = checkStrangersLink(screen, JSON.parse(tags) as object);
  if (!meta) return;
  closeChat();

  // The session is looked up only when the link asks for a login.
  if (authenticatedScreen && !(await isLoggedIn())) {
    // Takes the flag out, so that the parameters handed through the login hold just what is meant
    // for the screen.
    const { authenticatedScreen: _, ...params } = meta;
    const passThrough: LoginPassThrough = { screenName: screen, params };
    openLink({ link: SCREEN_APP_LOGIN, screenData: { deeplink: true, passThrough } });
  } else {
    openLink({ link: screen, screenData: meta });
  }
}
