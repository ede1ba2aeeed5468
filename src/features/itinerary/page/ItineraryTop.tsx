/*
 * Draws the head of an itinerary page: pictures, title, nights, cities and a scrolling row of
 * badges. The texts and pictures come ready made from describeTrip, while the region and the
 * domestic flag are read from the record. It is a MobX observer because it reads the coins from
 * the root store and has to draw again when they change.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';

import { EarnCoinsBadge } from '#/features/shared/hotels/coins/EarnCoinsBadge';
import { HotelBanner } from '#/features/shared/hotels/page/HotelBanner';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { rootStore } from '#/stores/rootStore';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { IconLabel } from '#/ui/primitives/IconLabel';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { describeTrip } from './describeTrip';
import { HEADER_COLOR } from './headerColor';
import { TravelCountryRules } from './TravelCountryRules';

interface ItineraryTopProps {
  record: ItineraryDetail;
  /** The package's id, with which the user can put it on the wish list. */
  campaignItineraryId?: string;
  /**
   * Passed on to the banner as it is, undefined included.
   */
  onShare?: () => void;
  /**
   * Called when the user presses the cities next to the location icon.
   */
  onPressEditRoute: () => void;
}

/** The banner, the title, the trip's facts and its badges. */
export const ItineraryTop = observer(function ItineraryTop({
  record,
  campaignItineraryId,
  onShare,
  onPressEditRoute,
}: ItineraryTopProps) {
  // Up to three cities are all named. From four on, only the first two are named and the rest are
  // counted: five cities give two names and "+3 cities". The title falls back to the nights and
  // these cities when the itinerary has no special title.
  const { title, nightText, citiesText, remainingCities, bannerImages } = describeTrip(record);
  // The region decides whether the rules badge appears. Without an article that badge draws
  // nothing, and the row holds only the coins.
  const { regionCode, regionName, domestic } = record.itinerary;

  // The count of remaining cities is nested inside the cities' text so that it flows on in the
  // same line. The pressable may shrink, which keeps a long list of cities within the row beside
  // the nights.
  return (
    <Box backgroundColor={HEADER_COLOR}>
      <HotelBanner
        images={bannerImages}
        hideDots
        showWishList
        campaignItineraryId={campaignItineraryId}

        onShare={onShare}
      />
      <Column gap={10} paddingHorizontal={20} paddingTop={20}>
        <Text role="heading" variant="title" numberOfLines={1} color="textInverse">
          {title}
        </Text>
        <Row alignItems="center" gap={16}>
          <IconLabel
            icon="Calendar"
            label={nightText}
            iconProps={factIcon}
            labelProps={{ color: 'textInverse' }}
          />
          <Pressable
            flexDirection="row"
            flexShrink={1}
            alignItems="center"
            gap={6}
            onPress={onPressEditRoute}
          >
            <Icon name="Location" {...factIcon} />
            <Text color="textInverse">
              {`${citiesText} `}
              <Text variant="caption" color="primary012">
                {remainingCities}
              </Text>
            </Text>
          </Pressable>
        </Row>
      </Column>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.badges}>
        <TravelCountryRules regionCode={regionCode} regionName={regionName} />
        <EarnCoinsBadge
          isDomestic={domestic}
          loyaltyCoins={rootStore.loyaltyCoinsStore.loyaltyCoins}
          shortText
        />
      </ScrollView>
    </Box>
  );
});

/**
 * Shared by the calendar and the location icon so that the two facts match. The const assertion
 * keeps the fill a literal type instead of widening it to string.
 */
const factIcon = { width: 14, fill: 'primary014' } as const;

/**
 * The padding belongs to the scrolled content, so badges can slide up to the edges of the screen
 * instead of being cut off 20 points before them.
 */
const styles = StyleSheet.create({
  badges: { alignItems: 'center', gap: 8, paddingHorizontal: 20, paddingVertical: 16 },
});
