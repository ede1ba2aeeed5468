/*
 * Shows the loaded itinerary, or a placeholder while it loads, needs a login or has failed.
 * `useOpenItinerary` acts on the route's parameters and reports progress, while the record comes
 * from the shared itinerary state.
 */
import { CostingAnimation } from '#/features/shared/itinerary/costing/CostingAnimation';
import { UNABLE_TO_COST } from '#/features/shared/itinerary/state/getCostingActions';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { getItineraryData } from '#/features/shared/itinerary/state/ItineraryState';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { Header } from '#/ui/common/headers/Header';
import { LoadingAnimation } from '#/ui/common/loaders/LoadingAnimation';
import { LoginRequiredPlaceholder } from '#/ui/common/login/LoginRequiredPlaceholder';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';

import { LoadedItinerary } from './LoadedItinerary';
import { useOpenItinerary } from './useOpenItinerary';

/** A package or one of the user's itineraries, and what stands in its place until it is there. */
export function ItineraryScreen({ navigation, route: { params = {} } }: ScreenProps<'itinerary/Itinerary'>) {
  const [state] = useItineraryContext();
  const { isLoading, reload, login } = useOpenItinerary(navigation, params);
  const record = getItineraryData(state);

  // The shared state can still hold the itinerary opened before, so a record alone isn't enough:
  // `isLoading` keeps the old one from showing under new parameters.
  if (record && !isLoading) {
    return <LoadedItinerary record={record} slug={params.slug} itinerarySource={params.itinerarySource} />;
  }

  function placeholder() {
    if (isLoading)
      return params.costingConfig || params.dubaiCostingInfo ? <CostingAnimation /> : <LoadingAnimation />;
    // Comes before the failure, as a guest who has to sign in has no record either and would be
    // told that loading failed.
    if (login) return <LoginRequiredPlaceholder params={login} />;
    return <LoadFailed message={state.hasCostingFailed ? UNABLE_TO_COST : undefined} onRetry={reload} />;
  }

  return <Screen header={<Header />}>{placeholder()}</Screen>;
}
