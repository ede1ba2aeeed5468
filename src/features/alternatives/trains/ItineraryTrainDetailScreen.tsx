/*
 * Shows one train in full and, depending on `alternateFlow`, either puts it into the itinerary or
 * leads to the list of trains that could replace it. The train to show comes with the route, while
 * the itinerary context supplies the costings, the alerts and `updateTrain`. Taking a train has a
 * fixed order: the event is recorded, the update is awaited, and only then do the screens close
 * down to the itinerary. `configKey` names the place in the itinerary, not the train in it, so it
 * stays the same when the train changes.
 */
import { ScrollView } from 'react-native';

import { useBackToItinerary } from '#/features/alternatives/useBackToItinerary';
import { InformationCard } from '#/features/shared/hotels/page/InformationCard';
import { SectionContainer } from '#/features/shared/hotels/SectionContainer';
import { getItineraryAlertsInfo } from '#/features/shared/itinerary/alerts/getItineraryAlertsInfo';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { Chip } from '#/features/shared/trains/Chip';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useSubmit } from '#/foundation/api/useSubmit';
import { EVENT_TRAIN_CHANGED } from '#/foundation/constants/analyticsEvents';
import { SCREEN_ITINERARY_TRAIN_LISTING } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { joinKnown } from '#/foundation/utils/joinKnown';
import { readRecords } from '#/foundation/utils/readRecords';
import { TwoButtonBar } from '#/ui/common/bars/TwoButtonBar';
import { Each } from '#/ui/common/errors/Each';
import { BannerBack } from '#/ui/common/headers/BannerBack';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { Image } from '#/ui/kit/Image';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Screen } from '#/ui/screen/Screen';
import { getTransferImageUrl } from '#/ui/tokens/getTransferImageUrl';

import { describeTrainStops } from './describeTrainStops';
import { TrainJourney } from './TrainJourney';
import { TrainRoute } from './TrainRoute';

/**
 * Shared by the picture and the shade of `BannerBack`, so that the two keep the same height.
 */
const BANNER_HEIGHT = 240;

/** A train of the itinerary, or one that could take its place. */
export function ItineraryTrainDetailScreen({ navigation, route }: ScreenProps<'ItineraryTrainDetail'>) {
  // `trainInfo` is the train as it was when this screen was opened. It isn't read again from the
  // context, so an update of the itinerary doesn't change what is shown here.
  const { configKey, trainInfo, alternateFlow } = route.params;
  const [{ itineraryDetail, alertMessages }, { updateTrain }] = useItineraryContext();
  const backToItinerary = useBackToItinerary();
  // With a single segment both `isFirstRoute` and `isLastRoute` are true for it, so it draws the
  // start and the destination. With none the whole "All stations" section is left out.
  const segments = readRecords(trainInfo.railEuropeSegments);

  // When `updateTrain` rejects, the way back is never reached, so the screen stays open and the
  // button can be pressed again.
  const [take, isTaking] = useSubmit(async () => {
    if (!itineraryDetail) return;
    const { itinerary, trainCostings } = itineraryDetail;
    const { trainId, trainCostingId } = trainInfo;
    // Goes out before the update, so it counts each attempt, including one that is then refused.
    // The train replaced is looked up by `configKey`, the new one comes from the route.
    recordEvent(EVENT_TRAIN_CHANGED.name, {
      originalTrain: trainCostings?.costingById?.[configKey]?.trainId,
      changedTrain: trainId,
    });
    await updateTrain({ configKey, itineraryId: itinerary.itineraryId, identifier: trainId, trainCostingId });
    // Waits until this screen is in front, so that a slow update doesn't close a screen opened
    // over it in the meantime.
    await backToItinerary();
  });

  // The key is enough, because the list looks up the train to be replaced in the itinerary context
  // itself.
  const listOthers = () => navigation.navigate(SCREEN_ITINERARY_TRAIN_LISTING, { configKey });

  return (
    <Screen
      backgroundColor="screenBgColor"
      footer={
        <TwoButtonBar
          secondary={{ text: 'Back to itinerary', onPress: () => void backToItinerary() }}
          primary={
            alternateFlow
              ? {
                  text: 'Add to trip',
                  loading: isTaking,
                  loadingText: 'Updating...',
                  onPress: () => void take(),
                }
              : { text: 'Change Train', onPress: listOthers }
          }
        />
      }
    >
      <ScrollView showsVerticalScrollIndicator={false}>
        <Box>
          <Image
            source={{ image: getImgixUrl({ src: getTransferImageUrl('TRAIN') }) }}
            height={BANNER_HEIGHT}
          />
          <BannerBack shadeHeight={BANNER_HEIGHT} />
        </Box>
        <SectionContainer
          title={joinKnown([trainInfo.fromCity, trainInfo.toCity], ' to ')}
          textContainer={{ numberOfLines: 2 }}
        >
          <TrainJourney train={trainInfo} />
          <Row flexWrap="wrap" gap={8}>
            <Chip text={trainInfo.ticketType} />
            <Chip text={describeTrainStops(trainInfo.stops)} />
          </Row>
        </SectionContainer>
        {segments.length > 0 && (
          <SectionContainer title="All stations">
            <Box>
              <Each of={segments}>
                {(segment, index) => (
                  <TrainRoute
                    segment={segment}
                    isFirstRoute={index === 0}
                    isLastRoute={index === segments.length - 1}
                  />
                )}
              </Each>
            </Box>
          </SectionContainer>
        )}
        <InformationCard list={getItineraryAlertsInfo({ configKey, alerts: alertMessages.TRAIN?.alerts })} />
      </ScrollView>
    </Screen>
  );
}
