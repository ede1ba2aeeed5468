import { FlatList } from 'react-native';

import { FloatingBack } from '#/features/campaigns/FloatingBack';
import { ExploreSection } from '#/features/explore/page/ExploreSection';
import type { PageWidget } from '#/features/explore/page/PageWidget';
import { Widgets } from '#/features/explore/page/Widgets';
import { SCREEN_DEAL_CAMPAIGN } from '#/foundation/constants/routeNames';
import { useWindowSize } from '#/platform/display/window';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Screen } from '#/ui/screen/Screen';

import { CountdownTimer } from './CountdownTimer';
import { useDealCampaignContext } from './dealCampaignFlow';
import { Backdrop, PAGE_COLOR } from './DealCampaignLayout';
import { DealCampaignLineSeparator, DealsLogo, TextLine } from './ornaments';

export function DealCampaignListing() {
  const [{ widgets, saleEndDateInMilliSec }] = useDealCampaignContext();
  const { height } = useWindowSize();
  const { top } = useEdgeInsets();

  return (
    <Screen edges={['bottom']} backgroundColor={PAGE_COLOR}>
      <FlatList
        data={widgets}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          <WidgetBoundary data={item}>
            <Deals widget={item} index={index} />
          </WidgetBoundary>
        )}
        ListHeaderComponent={
          <Column alignItems="center" gap={8} paddingTop={top + 56} paddingBottom={32} paddingHorizontal={24}>
            <Backdrop height={height * 0.56} />
            <DealsLogo />
            <DealCampaignLineSeparator />
            <TextLine role="heading" variant="title">
              Your wait is finally over!
            </TextLine>
            <TextLine>Luxurious Maldives Resorts at the best prices</TextLine>
            <TextLine marginTop={12}>Book before they disappear</TextLine>
            <CountdownTimer until={saleEndDateInMilliSec} fontSize={28} />
          </Column>
        }
      />
      <FloatingBack />
    </Screen>
  );
}

function Deals({ widget, index }: { widget: PageWidget; index: number }) {
  const { type, title, titleStyle, subTitle, rightText, link, modalData, gap } = widget;
  const untitledGap = type === 'EXPLORE_SAVED_ITINERARIES' ? 0 : 40;
  return (
    <Box paddingBottom={gap ?? (title ? 44 : untitledGap)}>
      <ExploreSection {...{ title, titleStyle, rightText, link, modalData }} />
      <Box paddingTop={title || subTitle ? 16 : 0}>
        <Widgets widgetData={widget} widgetIndex={index} screenName={SCREEN_DEAL_CAMPAIGN} />
      </Box>
    </Box>
  );
}
