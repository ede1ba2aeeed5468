import { memo } from 'react';
import { View } from 'react-native';

import { ExploreSection } from '#/features/explore/page/ExploreSection';
import type { PageWidget } from '#/features/explore/page/PageWidget';
import { Widgets } from '#/features/explore/page/Widgets';
import { SCREEN_EXPLORE_TAB } from '#/foundation/constants/routeNames';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Box } from '#/ui/primitives/Box';

import { useTurn } from './useTurn';

interface PageSectionProps {
  widget: PageWidget;
  /** The widget's position in the page. */
  index: number;
  /** The route of the screen that shows the page. */
  screenName?: string;
  /** Whether a `gap` of 0 counts. The usual gap takes its place otherwise. */
  allowsNoGap?: boolean;
}

/** A widget with its heading. One that can't be drawn takes its heading with it. */
export const PageSection = memo(function PageSection(props: PageSectionProps) {
  const hasTurn = useTurn(props.index < 3);
  if (!hasTurn) return <Box height={500} />;
  return (
    <WidgetBoundary data={props.widget}>
      <Section {...props} />
    </WidgetBoundary>
  );
});

function Section({ widget, index, screenName = SCREEN_EXPLORE_TAB, allowsNoGap }: PageSectionProps) {
  const { type, title, subTitle, rightText, link, modalData, gap } = widget;
  const usualGap = type === 'EXPLORE_SAVED_ITINERARIES' ? 0 : 40;
  return (
    <View style={{ paddingBottom: allowsNoGap && gap === 0 ? 0 : gap || (title ? 44 : usualGap) }}>
      <ExploreSection title={title} rightText={rightText} link={link} modalData={modalData} />
      {title || subTitle ? <Box height={16} /> : null}
      <Widgets widgetData={widget} widgetIndex={index} screenName={screenName} />
    </View>
  );
}
