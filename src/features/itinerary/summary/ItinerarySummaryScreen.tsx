/*
 * Loads a package or an itinerary, shows its summary and lets the user have it costed. A
 * successful load puts the record into the view model, and the page is then described from the
 * view model and the loaded reply together. Costing a package produces a copy with an id of its
 * own, which takes over as the id to load; costing an itinerary keeps the id and reloads it. While
 * a costing runs, a loading view replaces the page.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useCostCampaignItinerary } from '#/features/shared/itinerary/costing/useCostCampaignItinerary';
import { useItineraryCost } from '#/features/shared/itinerary/costing/useItineraryCost';
import { CostingHighlightBar } from '#/features/shared/itinerary/CostingHighlightBar';
import { getProdTypeFromItinerarySource } from '#/features/shared/itinerary/getProdTypeFromItinerarySource';
import { UNABLE_TO_COST, UNABLE_TO_LOAD } from '#/features/shared/itinerary/state/getCostingActions';
import { useItineraryViewModel } from '#/features/shared/itinerary/viewModel/useItineraryViewModel';
import { getLeadSource } from '#/foundation/analytics/getLeadSource';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useLoad } from '#/foundation/api/useLoad';
import { CONSTANT_itineraryCostedEvent } from '#/foundation/constants/analyticsEvents';
import { navigateBack } from '#/foundation/navigation/navigationService';
import { toastBottom } from '#/foundation/utils/toasts';
import type { RecostRequest, RequestedCostingConfig } from '#/stores/records/Costing';
import { Header } from '#/ui/common/headers/Header';
import { LoadingAnimation } from '#/ui/common/loaders/LoadingAnimation';
import { Text } from '#/ui/primitives/Text';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';

import { describeSummary } from './describeSummary';
import { ItinerarySummaryBanner } from './ItinerarySummaryBanner';
import { ItinerarySummaryBody, type ItinerarySummaryBodyProps } from './ItinerarySummaryBody';
import { loadSummary } from './loadSummary';

interface ItinerarySummaryScreenProps {
  /** The slug of a package. Ignored when there is an `itineraryId`. */
  slug?: string;
  itineraryId?: string;
  /** Sent with the analytics events. */
  sectionName?: string;
  /**
   * Only used for the `prodType` of the costing request's lead source; loading does not depend on
   * it.
   */
  itinerarySource?: string;
}

/** An itinerary on one plain page, which can have it costed. No route leads here: the catalogue shows it. */
export const ItinerarySummaryScreen = observer(function ItinerarySummaryScreen({
  slug = '',
  sectionName,
  itinerarySource,
  ...props
}: ItinerarySummaryScreenProps) {
  const itinerary = useItineraryViewModel();
  const copy = useCostCampaignItinerary();
  const recosting = useItineraryCost();
  // The copy's id comes first, so a costed package turns into an itinerary here. For a package the
  // id starts as an empty string; once the copy has one, the dependencies of the load change and
  // `loadSummary` fetches by id instead of by slug. With `||`, an empty id falls through to the
  // next choice.
  const itineraryId = copy.itineraryId || props.itineraryId || '';
  const load = useLoad(() => loadSummary(itineraryId, slug), [itineraryId, slug], {
    onSuccess: ({ record }) => itinerary.updateItinerary(record),
    onError() {
      toastBottom(UNABLE_TO_LOAD);
      navigateBack();
    },
  });

  // Works with the `itineraryId` of the render in which it was started. A false result ends it
  // quietly, with neither event nor reload, while an exception shows a toast.
  async function cost(costingConfig: RequestedCostingConfig) {
    try {
      const request: RecostRequest = {
        costingConfig,
        flightsBookedByUserAlready: false,
        itineraryId,
        costingType: 'RECOST',
        name: '',
        leadSource: { ...(await getLeadSource()), prodType: getProdTypeFromItinerarySource(itinerarySource) },
      };
      // With an id the itinerary is recosted. Without one the package's campaign itinerary is
      // copied and costed, and an empty string is passed if the package names none.
      const isDone = itineraryId
        ? await recosting.updateItineraryCost(itineraryId, request)
        : await copy.costCampaignItinerary(load.data?.campaign?.campaignItineraryId ?? '', request);
      if (!isDone) return;
      recordEvent(CONSTANT_itineraryCostedEvent.event);
      // Only needed for an itinerary: the copy of a package is loaded because its id is new.
      if (itineraryId) await load.reload();
    } catch {
      toastBottom(UNABLE_TO_COST);
    }
  }

  // Either hook may be at work, depending on whether an itinerary or a package is being costed.
  // This is tested before the load's result, so a costing hides both the page and an earlier load
  // failure.
  const isCosting = copy.isCosting || recosting.isCosting;
  // The reply and the view model are filled separately, and `describeSummary` reads both, so the
  // page waits until both are there.
  if (!isCosting && load.data && itinerary.isItineraryLoaded) {
    return (
      <Screen edges={[]}>
        <SummaryPage
          {...{ itinerary, slug, sectionName }}
          summary={describeSummary(itinerary, load.data)}
          onCost={(config) => void cost(config)}
        />
      </Screen>
    );
  }

  return (
    <Screen header={<Header />}>
      {!isCosting && load.hasFailed ? (
        <LoadFailed onRetry={load.reload} />
      ) : (
        <LoadingAnimation>
          {isCosting && <Text variant="body">Fetching the best price for you!</Text>}
        </LoadingAnimation>
      )}
    </Screen>
  );
});

/** The page of the summary. Its banner and bar show the city of the day that the list has reached. */
const SummaryPage = observer(function SummaryPage(props: Omit<ItinerarySummaryBodyProps, 'onFocusDay'>) {
  const { itinerary, summary } = props;
  // React keeps the setter the same between renders, as `onFocusDay` requires. Costing unmounts
  // this page, so the focus starts again at day 1 afterwards.
  const [focusedDay, setFocusedDay] = useState(1);
  // Without a city the bar gets no title, and the banner falls back to the summary's picture. With
  // one, the banner prefers the first of `cityImages`, then the city's single image.
  const city = itinerary.getCityByDayNum(focusedDay);

  return (
    <>
      <ItinerarySummaryBanner
        bannerImage={city?.cityImages?.[0] || city?.image || summary.picture}
        title={summary.title}
        itineraryCost={summary.price}
        displayCurrency={summary.displayCurrency}
        nights={summary.nights}
        itineraryId={summary.isBookable ? summary.itineraryId : undefined}
      />
      <CostingHighlightBar titleText={city?.cityName} containerStyle={{ marginTop: -12 }} />
      <ItinerarySummaryBody {...props} onFocusDay={setFocusedDay} />
    </>
  );
});
