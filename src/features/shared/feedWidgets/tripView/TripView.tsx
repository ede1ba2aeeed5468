/*
 * Each stay is drawn as a picture box, and from the second one on it also carries a round button
 * for the way that leads to it. A tap on the box goes to `openStay`, a tap on the button to
 * `openWay`, both with the widget's remaining props. The carousel reports its first scroll through
 * `useFirstScroll`.
 */
import { StyleSheet } from 'react-native';

import { CARD_SHADOW } from '#/features/shared/feedWidgets/cardShadow';
import { GradientBox } from '#/features/shared/feedWidgets/GradientBox';
import { GradientBoxCarousel } from '#/features/shared/feedWidgets/GradientBoxCarousel';
import type { FeedWidgetProps } from '#/features/shared/feedWidgets/openFromWidget';
import { useFirstScroll } from '#/features/shared/feedWidgets/useFirstScroll';
import { WidgetTitle } from '#/features/shared/feedWidgets/WidgetTitle';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import type { TripFeedData } from '#/stores/records/TripFeedWidget';
import { Each } from '#/ui/common/errors/Each';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_darkGradient } from '#/ui/tokens/colors';

import { IconCircle } from './IconCircle';
import { openStay, openWay } from './tripViewTaps';

/**
 * `Partial` lets the widget be rendered before or without its data and title.
 */
type TripViewProps = FeedWidgetProps & Partial<TripFeedData['TRIP_VIEW']>;

/** The route: a picture for each city, and between two of them how one gets there. */
export function TripView({ data, title, containerStyle, ...widget }: TripViewProps) {
  // Becomes undefined after the first scroll, so the event is recorded once per mount. A stay's
  // `icon` and `deepLink` describe the way into its city, which is why index 0 gets no button.
  // Without a `deepLink` the action is undefined and `IconCircle` disables itself.
  const onScroll = useFirstScroll(analyticsEvents.tripViewScroll);
  return (
    <Box style={containerStyle}>
      <WidgetTitle title={title} />
      <GradientBoxCarousel firstMargin={24} onScroll={onScroll}>
        <Each of={data}>
          {(stay, index) => (
            <Box>
              <GradientBox
                size={136}
                title={stay.cityName}
                helpText={stay.period}
                image={stay.image}
                gradientColor={CONSTANT_darkGradient}
                action={() => openStay(widget, stay)}
              />
              {index > 0 && (
                <IconCircle
                  icon={stay.icon ?? ''}
                  label={`Way to ${stay.cityName}`}
                  action={stay.deepLink && (() => openWay(widget, stay))}
                  style={styles.way}
                />
              )}
            </Box>
          )}
        </Each>
      </GradientBoxCarousel>
    </Box>
  );
}

/**
 * The button is 32 high in a box of 136, so a top of 52, half of the remaining 104, centres it.
 * From -20 it reaches 12 into its own box, with its centre 4 to the left of the edge. Changing
 * either size means changing these numbers.
 */
const styles = StyleSheet.create({
  /** Lays the button for the way to a city across the gap between two boxes. */
  way: { position: 'absolute', top: 52, left: -20, boxShadow: CARD_SHADOW },
});
