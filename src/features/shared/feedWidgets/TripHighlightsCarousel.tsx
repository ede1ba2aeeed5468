/*
 * Draws a titled row of pictures that scrolls sideways, each opening its own link through
 * `openFromWidget`. One flag, `backdrop`, decides for the whole row between tiles with a band and
 * boxes with a gradient.
 */
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import type { CarouselData } from '#/stores/records/TripFeedWidget';
import { Each } from '#/ui/common/errors/Each';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_white } from '#/ui/tokens/colors';

import { colorOfBox } from './boxGradient';
import { CarouselTile } from './CarouselTile';
import { GradientBox } from './GradientBox';
import { GradientBoxCarousel } from './GradientBoxCarousel';
import { openFromWidget, type FeedWidgetProps } from './openFromWidget';
import { useFirstScroll } from './useFirstScroll';
import { WidgetTitle } from './WidgetTitle';

/** Pictures that each lead to something for the trip. */
export function TripHighlightsCarousel({
  title,
  elements,
  backdrop = false,
  containerStyle,
  ...widget
}: FeedWidgetProps & CarouselData) {
  const onScroll = useFirstScroll(analyticsEvents.tripHighlightsScroll);
  // The carousel prefers children to `data`, which is why the elements can be drawn here in either
  // form. Its margin of 24 lines up the first picture with the title.
  return (
    <Box style={containerStyle}>
      <WidgetTitle title={title} />
      <GradientBoxCarousel firstMargin={24} onScroll={onScroll}>
        <Each of={elements}>
          {({ gradientColor, backdropColor, link, modalData, ...element }, index) => {
            const action = () => openFromWidget(widget, { link, modalData });
            // Only tiles use `backdropColor`, and only boxes use `gradientColor`. An empty
            // gradient colour also falls back to `colorOfBox`, whose six colours repeat, so index
            // 6 looks like index 0.
            return backdrop ? (
              <CarouselTile
                title={element.title}
                image={element.image}
                action={action}
                width={132}
                textStyle={{ color: CONSTANT_white }}
                backdropColor={backdropColor}
              />
            ) : (
              <GradientBox
                title={element.title}
                image={element.image}
                action={action}
                gradientColor={gradientColor || colorOfBox(index)}
              />
            );
          }}
        </Each>
      </GradientBoxCarousel>
    </Box>
  );
}
