/*
 * Shows the bot's offers as a row of cards that scrolls sideways. The type of an offer picks the
 * deal or the package card, and the card's facts are parsed out of the subtitle. Both kinds report
 * a tap through one function, which opens the target and records the same event. Every card has
 * its own boundary, so they are wrapped one by one and not as a whole row.
 */
import { FlatList } from 'react-native';

import { CARD_WIDTH } from '#/features/shared/packageCards/cardSizes';
import { DealOfferCard, dealPictureHeight } from '#/features/shared/packageCards/DealOfferCard';
import { ItineraryCard } from '#/features/shared/packageCards/ItineraryCard';
import { itineraryPicture, sizedPicture } from '#/features/shared/packageCards/sizedPicture';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { CONSTANT_explore } from '#/foundation/constants/analyticsEvents';
import { SCREEN_DEAL_DETAIL, SCREEN_ITINERARY, SCREEN_PRETRIP_CHAT } from '#/foundation/constants/routeNames';
import { openLink } from '#/foundation/links/openLink';
import { getCurrencySign } from '#/foundation/utils/getCurrencySign';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';

import { readDealFacts, readPackageFacts } from './offerFacts';
import type { OfferItem } from './RichItem';

export function BotCarousel({ offers }: { offers: readonly OfferItem[] }) {
  return (
    <FlatList
      horizontal
      data={offers}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: 16, padding: 20 }}
      renderItem={({ item }) => (
        <WidgetBoundary data={item}>
          {item.type === 'deals' ? <Deal {...item} /> : <Package {...item} />}
        </WidgetBoundary>
      )}
    />
  );
}

/**
 * "source" is written after the spread, so it stays "bot" even if the params hold a source of
 * their own.
 */
function open(link: string, params: object) {
  openLink({ link, screenData: { ...params, source: 'bot' } });
  recordEvent(SCREEN_PRETRIP_CHAT, { click: CONSTANT_explore.click.dealsItineraryView });
}

function Deal({ title, subtitle, rawUrl, actionLink }: OfferItem) {
  const facts = readDealFacts(subtitle);
  // Picture and card take their size from the same width, so a changed CARD_WIDTH reaches both.
  const { image, thumbnail } = sizedPicture(rawUrl, {
    width: CARD_WIDTH,
    height: dealPictureHeight(CARD_WIDTH),
  });
  // Without a price, facts.price is an empty string and the && passes that on, so no currency sign
  // is looked up for a missing amount.
  return (
    <DealOfferCard
      {...facts}
      title={title}
      width={CARD_WIDTH}
      imgSource={image}
      thumbnailSource={thumbnail}
      priceSymbol={facts.price && getCurrencySign('INR')}
      onClick={() => open(SCREEN_DEAL_DETAIL, { link: actionLink })}
    />
  );
}

function Package({ title, subtitle, rawUrl, actionLink }: OfferItem) {
  // The cost is an empty string when the subtitle has no fifth field or only its marker.
  const facts = readPackageFacts(subtitle);
  // The card can't do without a price.
  if (!facts.itineraryCost) return null;
  return (
    <ItineraryCard
      {...facts}
      {...itineraryPicture(rawUrl)}
      title={title}
      displayCurrency="INR"
      hideWishlistIcon
      containerStyle={{ width: CARD_WIDTH, flexGrow: 1 }}
      action={() => open(SCREEN_ITINERARY, { slug: actionLink, itinerarySource: 'bot' })}
    />
  );
}
