/*
 * Draws the banner of an itinerary summary: a photo under a dark gradient, with a back button, the
 * title, the price per person and, if there is an id, a "Book now" button. The size is worked out
 * from the window and the top inset, and the same numbers are used to request the photo. A press
 * on the button sends a call note, records an event and then opens the itinerary through a magic
 * link.
 */
import { StyleSheet } from 'react-native';

import { sendCallNote } from '#/features/shared/itinerary/requests';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useSubmit } from '#/foundation/api/useSubmit';
import { CONSTANT_openCustomizeOnWeb } from '#/foundation/constants/analyticsEvents';
import { logError } from '#/foundation/logging/logError';
import { formatPrice } from '#/foundation/utils/formatPrice';
import { useWindowSize } from '#/platform/display/window';
import { HeaderBack } from '#/ui/common/headers/HeaderBack';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { LinearGradient } from '#/ui/kit/LinearGradient';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_darkOverlayAlpha } from '#/ui/tokens/colors';

import { openItineraryMagicLink } from './openItineraryMagicLink';

interface ItinerarySummaryBannerProps {
  bannerImage?: string;
  title: string;
  /**
   * The price and the nights share one line, so a missing or zero cost hides both. Decimals are
   * cut off and not rounded: 1234.9 is formatted as 1234.
   */
  itineraryCost?: number;
  displayCurrency: string;
  nights: number;
  /** The itinerary that the button "Book now" opens. Without it there is no button. */
  itineraryId?: string;
}

export function ItinerarySummaryBanner(props: ItinerarySummaryBannerProps) {
  const { bannerImage, title, itineraryCost, displayCurrency, nights, itineraryId } = props;
  const { width } = useWindowSize();
  const { top } = useEdgeInsets();
  // The inset is added on top of the 0.56 ratio, so the photo reaches under the status bar without
  // losing visible height. A width of 375 with an inset of 47 gives 210 + 47 = 257.
  const height = Math.round(width * 0.56) + top;

  // The id comes in as an argument because the prop is optional. The button exists only when it is
  // set, so `book` is not called without one.
  const [book] = useSubmit((id: string) => {
    // The note is not awaited. If it fails, the error is logged and the traveller still gets to
    // the booking.
    sendCallNote(id, 'Customer clicked on the "Book Now"').catch(logError);
    recordEvent(CONSTANT_openCustomizeOnWeb.event);
    // Returned so that `useSubmit` receives the outcome of opening the link, which the note above
    // has no part in.
    return openItineraryMagicLink(id);
  });

  return (
    <Box height={height}>
      <SmartImage
        source={{ uri: getImgixUrl({ src: bannerImage, imgFactor: `h=${height}&w=${width}&crop=fit` }) }}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient
        colors={[CONSTANT_darkOverlayAlpha(0.2), CONSTANT_darkOverlayAlpha(0.75)]}
        flex={1}
        alignItems="flex-start"
        justifyContent="space-between"
        paddingTop={top + 12}
        paddingBottom={28}
        paddingHorizontal={24}
      >
        <HeaderBack fill="textInverse" />
        <Row alignSelf="stretch" alignItems="flex-end" gap={12}>
          <Column flex={1} gap={4}>
            <Text role="heading" variant="title" numberOfLines={2} color="textInverse">
              {title}
            </Text>
            {itineraryCost ? (
              <Text color="textInverse">
                <Text variant="subheading">{formatPrice(Math.trunc(itineraryCost), displayCurrency)}</Text>
                {` /person - ${nights} nights`}
              </Text>
            ) : null}
          </Column>
          {itineraryId ? (
            <Button
              text="Book now"
              icon="ArrowRight"
              iconPosition="right"
              alignSelf="flex-end"
              paddingHorizontal={12}
              onPress={() => void book(itineraryId)}
            />
          ) : null}
        </Row>
      </LinearGradient>
    </Box>
  );
}
