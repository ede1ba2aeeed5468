/*
 * Lays out an itinerary that is there: the page, the footer with its price and the costing modal.
 * It connects the shared state's actions to the buttons, and sends the user to the wizard when an
 * action first needs a price. One `PageScroll` is shared by the page, which it scrolls, and by the
 * footer and wizard callbacks that move it.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ItineraryCostingModal } from '#/features/shared/itinerary/costing/ItineraryCostingModal';
import { useItineraryGcmFlow } from '#/features/shared/itinerary/costing/useItineraryGcmFlow';
import { getCityWisePlan } from '#/features/shared/itinerary/getCityWisePlan';
import { PageScroll } from '#/features/shared/itinerary/page/PageScroll';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { isItineraryCosted, isLatestCost } from '#/features/shared/itinerary/state/ItineraryState';
import { useSubmit } from '#/foundation/api/useSubmit';
import { SCREEN_EDIT_ROUTE, SCREEN_ITINERARY_ACTIVITY_LISTING } from '#/foundation/constants/routeNames';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { useRefocus } from '#/foundation/navigation/useRefocus';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { ScreenStatusBar } from '#/ui/common/layout/ScreenStatusBar';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { Screen } from '#/ui/screen/Screen';

import { ItineraryFooter } from './footer/ItineraryFooter';
import type { ItineraryParams } from './ItineraryParams';
import { HEADER_COLOR } from './page/headerColor';
import { ItineraryV2 } from './page/ItineraryV2';
import { sharePackage } from './sharePackage';

interface LoadedItineraryProps extends Pick<ItineraryParams, 'slug' | 'itinerarySource'> {
  record: ItineraryDetail;
}

export function LoadedItinerary({ record, slug, itinerarySource }: LoadedItineraryProps) {
  const navigation = useNavigation<Navigation>();
  const { top } = useEdgeInsets();
  const [state, { editTrip, updateInterCityTransfer, catchUp }] = useItineraryContext();
  const openWizard = useItineraryGcmFlow();
  // The initializer runs once, so page and callbacks keep the same object over all renders. A new
  // one each time would lose its tie to the page.
  const [scroll] = useState(() => new PageScroll());
  // Handed to the page only when there is a `slug`. Without one the page gets no share handler.
  const [share] = useSubmit(sharePackage);
  // Runs `catchUp` when the user returns from another screen, which may have changed the
  // itinerary.
  useRefocus(catchUp);

  const isCosted = isItineraryCosted(state);
  const changeTripDetails = () => openWizard();
  // Passes a callback to the wizard, unlike `changeTripDetails`, so that the user ends up at the
  // inclusions instead of where the page was.
  const costAndShowInclusions = () => openWizard(scroll.toInclusions);

  function addActivity(slotKey: string) {
    // An activity can be added only to an itinerary whose price is up to date. Otherwise the
    // wizard opens and `slotKey` is dropped, so the user has to press again after the costing.
    if (isLatestCost(state)) navigation.navigate(SCREEN_ITINERARY_ACTIVITY_LISTING, { slotKey });
    else changeTripDetails();
  }

  function editRoute() {
    // A package belongs to everybody: only the user's own copy, which a costing makes, can be changed.
    if (!isCosted) return changeTripDetails();
    const { regionCode, interests, itineraryId } = record.itinerary;
    const cities = getCityWisePlan(record);
    // The edit screen gets the actions themselves along with the data, so its changes go through
    // this itinerary's state.
    navigation.navigate(SCREEN_EDIT_ROUTE, {
      cities,
      regionCode,
      interests,
      itineraryId,
      editTrip,
      updateInterCityTransfer,
    });
  }

  return (
    <Screen
      backgroundColor="screenBgColor"
      header={<Box height={top} backgroundColor={HEADER_COLOR} />}
      footer={
        <ItineraryFooter
          {...{ record, slug, itinerarySource }}
          onCost={costAndShowInclusions}
          onFirstPrice={scroll.toInclusions}
          onPressPax={changeTripDetails}
        />
      }
    >
      <ScreenStatusBar style="light" />
      <ItineraryV2
        {...{ record, isCosted, scroll }}
        campaignItineraryId={state.campaignItineraryDetails?.campaignItineraryId}
        onShare={slug ? () => void share(slug) : undefined}
        onPressEditRoute={editRoute}
        onAddActivity={addActivity}
        openGcm={costAndShowInclusions}
      />
      <ItineraryCostingModal />
    </Screen>
  );
}
