import { deepLinkRouter } from './deepLinkRouter';
import type { LinkTarget } from './deepLinkRouter';

/** The link of a card, story, notification or voucher row, as the back end writes it. */
export interface DeepLinkTarget extends LinkTarget {
  link?: string;
  screenData?: object;
}

export function openLink({ link, screenData, ...target }: DeepLinkTarget): void {
  deepLinkRouter(link, screenData, target);
}
