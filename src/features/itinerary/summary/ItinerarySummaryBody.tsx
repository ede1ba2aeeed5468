/*
 * Renders an itinerary's days as a list above a bar with two buttons. Scrolling tells the parent
 * which day is at the top, so that the parent can change what it shows above the list. The right
 * button depends on `summary.isBookable`: it either opens the PDF or leads through the
 * trip-details screen to `onCost`. The analytics events share one set of attributes taken from the
 * summary, and the costing event adds the chosen trip to them.
 */
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { FlatList, type ViewToken } from 'react-native';

import { useSalesOwner } from '#/features/itinerary/useSalesOwner';
import { CoinsOffBanner } from '#/features/shared/hotels/coins/CoinsOffBanner';
import { getPaxConfigText } from '#/features/shared/itinerary/getPaxConfigText';
import type { ItineraryViewModel } from '#/features/shared/itinerary/viewModel/ItineraryViewModel';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { CONSTANT_apiServerUrl } from '#/foundation/config/envConfig';
import {
  EVENT_ITINERARY_DOWNLOAD_PDF,
  EVENT_ITINERARY_GET_LATEST_PRICE,
  EVENT_ITINERARY_REQUEST_CHANGE,
} from '#/foundation/constants/analyticsEvents';
import { buildPath } from '#/foundation/constants/buildPath';
import { CONSTANT_retrievePDF } from '#/foundation/constants/endpoints';
import {
  SCREEN_APP_LOGIN,
  SCREEN_GCM,
  SCREEN_ITINERARY_REQUEST_CHANGE,
} from '#/foundation/constants/routeNames';
import { openLink } from '#/foundation/links/openLink';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { isLoggedIn } from '#/foundation/session/sessionCredential';
import type { RequestedCostingConfig } from '#/stores/records/Costing';
import { BottomButtonBar } from '#/ui/common/bars/BottomButtonBar';
import { BlankSpacer } from '#/ui/common/layout/BlankSpacer';
import { Icon } from '#/ui/primitives/Icon';

import type { Summary } from './describeSummary';
import { ItineraryBodyContainer } from './ItineraryBodyContainer';
import { ItineraryDaySummary } from './ItineraryDaySummary';

export interface ItinerarySummaryBodyProps {
  itinerary: ItineraryViewModel;
  summary: Summary;
  slug: string;
  sectionName?: string;
  /** Receives the number of the day at the top of the list. The function must not change between renders. */
  onFocusDay: (dayNum: number) => void;
  /**
   * Called with the details the user submitted. The parent does the costing; this component only
   * reports the request.
   */
  onCost: (costingConfig: RequestedCostingConfig) => void;
}

const arrowDown = {
  element: <Icon name="ArrowDown" width={14} fill="textInverse" />,
  position: 'right',
} as const;
/**
 * A day counts as visible once 1 percent of it shows, so a day that is almost scrolled away still
 * leads the viewable items. It lives outside the component because FlatList does not support a
 * viewability config that changes between renders.
 */
const ANY_PART = { itemVisiblePercentThreshold: 1 };

export const ItinerarySummaryBody = observer(function ItinerarySummaryBody({
  itinerary,
  summary,
  slug,
  sectionName,
  onFocusDay,
  onCost,
}: ItinerarySummaryBodyProps) {
  // A package has no id in its summary. The empty default then makes `useSalesOwner` skip its
  // request and return an empty object.
  const { title, price, nights, itineraryId = '', displayCurrency } = summary;
  const { itineraryMeta: meta, costingConfig, slots } = itinerary;
  const salesOwner = useSalesOwner(itineraryId);
  const eventAttributes = { title, sectionName, price, nights };

  // List indexes start at 0 and day numbers at 1, so index 2 reports day 3. When no day is
  // viewable, `first` is undefined and the parent keeps the last reported day. The callback keeps
  // its identity for as long as `onFocusDay` does, which the list relies on.
  const follow = useCallback(
    ({ viewableItems: [first] }: { viewableItems: ViewToken[] }) =>
      first && onFocusDay((first.index ?? 0) + 1),
    [onFocusDay],
  );

  function requestChanges() {
    recordEvent(EVENT_ITINERARY_REQUEST_CHANGE.name, eventAttributes);
    // The owner's fields are spread first, so the named values win if a key is the same. Before
    // the owner has loaded, the spread adds nothing.
    navigateTo(SCREEN_ITINERARY_REQUEST_CHANGE, { ...salesOwner, itineraryId, slug, eventAttributes });
  }

  // Passed to the trip-details screen as a parameter and called from there. The event is recorded
  // before `onCost`, so it counts requests for a price, whether or not the costing then succeeds.
  function onSubmit(config: RequestedCostingConfig) {
    recordEvent(EVENT_ITINERARY_GET_LATEST_PRICE.name, {
      ...eventAttributes,
      departingFrom: config.departureAirport,
      departingOn: config.departureDate,
      tripType: config.tripType,
      roomDetails: getPaxConfigText(config.hotelGuestRoomConfigurations, { withRooms: true }),
    });
    onCost(config);
  }

  // Login is checked at the time of the press. A guest goes to the login screen with the same
  // target screen and parameters in `passThrough`, `onSubmit` included, so the request is not lost
  // on the way.
  async function askForTripDetails() {
    const params = {
      bannerImage: summary.picture ?? '',
      title,
      costingConfig,
      onSubmit,
    };
    if (await isLoggedIn()) navigateTo(SCREEN_GCM, params);
    else navigateTo(SCREEN_APP_LOGIN, { passThrough: { screenName: SCREEN_GCM, params } });
  }

  function downloadPdf() {
    recordEvent(EVENT_ITINERARY_DOWNLOAD_PDF.name, eventAttributes);
    openLink({ link: CONSTANT_apiServerUrl + buildPath(CONSTANT_retrievePDF, { itineraryId }) });
  }

  // Spread into the bar below, so both cases must use the bar's own prop names. The `void` drops
  // the promise, because the button does not wait for the navigation.
  const rightButton = summary.isBookable
    ? { rightButtonName: 'Download PDF', rightButtonIcon: arrowDown, rightButtonAction: downloadPdf }
    : { rightButtonName: 'Get latest price', rightButtonAction: () => void askForTripDetails() };

  return (
    <ItineraryBodyContainer>
      <FlatList
        data={slots}
        viewabilityConfig={ANY_PART}
        onViewableItemsChanged={follow}
        ListFooterComponent={<BlankSpacer height={166} />}
        renderItem={({ item, index }) => <ItineraryDaySummary dayNum={index + 1} slots={item} />}
      />
      <BottomButtonBar
        leftButtonName="Request changes"
        leftButtonAction={requestChanges}
        {...rightButton}
        aboveFooterElement={
          meta && (
            <CoinsOffBanner
              displayCurrency={displayCurrency}
              totalCost={meta.totalCost}
              isDomesticItinerary={meta.domestic}
            />
          )
        }
      />
    </ItineraryBodyContainer>
  );
});
