import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';

import { OfflineBanner } from '#/features/shared/bookedTrip/OfflineBanner';
import { PostBookingHeader } from '#/features/shared/bookedTrip/PostBookingHeader';
import { GradientBoxCarousel } from '#/features/shared/feedWidgets/GradientBoxCarousel';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { SCREEN_PLACES } from '#/foundation/constants/routeNames';
import { runDeferred } from '#/foundation/logging/runDeferred';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { isStaycation } from '#/stores/bookedTrip/isStaycation';
import type { TripCity } from '#/stores/bookedTrip/tripPlan';
import { rootStore } from '#/stores/rootStore';
import { withErrorBoundary } from '#/ui/common/errors/withErrorBoundary';
import { SectionHeader } from '#/ui/common/lists/SectionHeader';
import { Box } from '#/ui/primitives/Box';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_darkGradient } from '#/ui/tokens/colors';

import { essentials, packingTools, type Tool } from './tools';
import { ToolTile } from './ToolTile';

/** The tab with what helps before and on the selected trip. */
export const ToolsTabScreen = withErrorBoundary({ isRoot: true })(
  observer(function ToolsTabScreen({ navigation }: ScreenProps) {
    const { cities, selectedItinerary } = rootStore.itineraries;

    useEffect(() => {
      loadToolsInfo();
      return navigation.addListener('focus', () => runDeferred(loadToolsInfo));
    }, [navigation]);

    const openPlaces = ({ cityObject }: TripCity) => {
      const { event, click } = analyticsEvents.Tools;
      recordEvent(event, { click: click.placesTile });
      navigation.navigate(SCREEN_PLACES, { city: cityObject.cityId, target: 'ToolNearBy' });
    };
    const drawTool = ({ text, icon, open }: Tool) => (
      <ToolTile key={text} text={text} icon={icon} isComingSoon={!open} action={() => open?.(navigation)} />
    );

    return (
      <Screen header={<PostBookingHeader navigation={navigation} />} edges={['top']}>
        <OfflineBanner />
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: 20 }}>
          {cities.length > 0 && (
            <>
              <SectionHeader sectionName="Explore Places" containerStyle={{ marginHorizontal: 24 }} />
              <GradientBoxCarousel
                firstMargin={24}
                data={cities.map((stay) => ({
                  title: stay.city,
                  image: { uri: stay.cityObject.image },
                  gradientColor: CONSTANT_darkGradient,
                  action: () => openPlaces(stay),
                }))}
              />
            </>
          )}
          <Box paddingHorizontal={24}>
            <SectionHeader sectionName="Essentials" containerStyle={{ marginTop: 40 }} />
            {essentials({ isStaycation: isStaycation(selectedItinerary) }).map(drawTool)}
            <SectionHeader sectionName="Before packing" containerStyle={{ marginTop: 40 }} />
            {packingTools.map(drawTool)}
          </Box>
        </ScrollView>
      </Screen>
    );
  }),
);

/** What the tools show must be there before the traveller is without a network. */
function loadToolsInfo() {
  const { itineraries, appState, visaStore } = rootStore;
  if (!itineraries.selectedItineraryId) return;
  void appState.getConversionRates({ silent: true });
  void appState.loadCurrencies({ silent: true });
  void visaStore.getVisaHomeScreenDetails();
}
