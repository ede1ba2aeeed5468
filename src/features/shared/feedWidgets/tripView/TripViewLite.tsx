/*
 * The same stays as in `TripView`, drawn as short tokens with the way into each city in front of
 * it. Taps share `openStay` and `openWay` with the larger widget, and the first scroll is recorded
 * under an event of its own.
 */
import { GradientBoxCarousel } from '#/features/shared/feedWidgets/GradientBoxCarousel';
import type { FeedWidgetProps } from '#/features/shared/feedWidgets/openFromWidget';
import { useFirstScroll } from '#/features/shared/feedWidgets/useFirstScroll';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import type { TripFeedData } from '#/stores/records/TripFeedWidget';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Each } from '#/ui/common/errors/Each';
import { Row } from '#/ui/primitives/Row';

import { CityToken } from './CityToken';
import { IconCircle } from './IconCircle';
import { openStay, openWay } from './tripViewTaps';

/**
 * Only `data` is taken from the record, as this form shows no title.
 */
type TripViewLiteProps = FeedWidgetProps & Partial<Pick<TripFeedData['TRIP_VIEW_LITE'], 'data'>>;

/** The route in one line. */
export function TripViewLite({ data, containerStyle, ...widget }: TripViewLiteProps) {
  // There is no outer box, so the carousel takes `containerStyle` itself. The first token has no
  // button before it, and a way without a `deepLink` shows a disabled one. The token shows three
  // letters only, so the touchable carries the full city name as its label.
  const onScroll = useFirstScroll(analyticsEvents.tripViewLiteScroll);
  return (
    <GradientBoxCarousel firstMargin={24} containerStyle={containerStyle} onScroll={onScroll}>
      <Each of={data}>
        {(stay, index) => (
          <Row alignItems="center" gap={8}>
            {index > 0 && (
              <IconCircle
                icon={stay.icon ?? ''}
                label={`Way to ${stay.cityName}`}
                action={stay.deepLink && (() => openWay(widget, stay))}
              />
            )}
            <Touchable aria-label={stay.cityName} activeOpacity={0.9} onPress={() => openStay(widget, stay)}>
              <CityToken text={stay.cityName} />
            </Touchable>
          </Row>
        )}
      </Each>
    </GradientBoxCarousel>
  );
}
