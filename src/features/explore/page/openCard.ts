import { recordEvent } from '#/foundation/analytics/recordEvent';
import { CONSTANT_explore } from '#/foundation/constants/analyticsEvents';
import { openLink, type DeepLinkTarget } from '#/foundation/links/openLink';

/** Follows the link of a card, and records the kind of the card for analytics. */
export function openCard(kind: keyof typeof CONSTANT_explore.click, link?: DeepLinkTarget | null): void {
  openLink(link ?? {});
  recordEvent(CONSTANT_explore.event, { click: CONSTANT_explore.click[kind] });
}
