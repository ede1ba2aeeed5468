/*
 * Flattens the messages of a reply into one list of chat entries, in the order in which they came.
 * Texts and plain items go through `add`, offers through `gather`, and the two share the list and
 * the map of carousels that are still open.
 */
import { readRecords } from '#/foundation/utils/readRecords';

import type { AgentMessage } from './requests';
import type { BotContent, OfferItem, RichItem } from './RichItem';

const isOffer = (item: RichItem): item is OfferItem => item.type === 'deals' || item.type === 'packages';

/** The entries for a reply. Deals and packages that follow each other gather in one carousel for each kind. */
export function readAgentReply(messages: readonly AgentMessage[] | undefined): BotContent[] {
  const contents: BotContent[] = [];
  const carousels = new Map<OfferItem['type'], OfferItem[]>();

  function add(content: BotContent) {
    // Whatever isn't an offer ends the open carousels: deals, a text and more deals give two
    // carousels of deals.
    carousels.clear();
    contents.push(content);
  }

  function gather(offer: OfferItem) {
    const offers = carousels.get(offer.type) ?? [];
    // The entry holds the same array that later offers are pushed to, so a carousel still grows
    // after it is listed.
    if (offers.length === 0) contents.push({ type: 'carousel', offers });
    offers.push(offer);
    carousels.set(offer.type, offers);
  }

  for (const { text, payload } of readRecords(messages)) {
    const lines = text?.text?.join('\n');
    if (lines) add({ type: 'text', text: lines, bot: true });
    for (const item of readRecords(payload?.richContent?.flat())) {
      if (isOffer(item)) gather(item);
      else add(item);
    }
  }
  return contents;
}
