/*
 * Loads the deal named by the route's link and hands it to DealDetail, showing an animation until
 * then. A failure raises a toast and leaves the screen where possible; otherwise the retry view
 * stays.
 */
import { fetchDeal } from '#/features/deals/requests';
import { useLoad } from '#/foundation/api/useLoad';
import { CONSTANT_serverResponseErrorText } from '#/foundation/constants/uiTexts';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { toastBottom } from '#/foundation/utils/toasts';
import { Header } from '#/ui/common/headers/Header';
import { LoadingAnimation } from '#/ui/common/loaders/LoadingAnimation';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';

import { DealDetail } from './DealDetail';

export function DealDetailScreen({ navigation, route }: ScreenProps<'DealDetail'>) {
  const { link, tripData, numberOfNights } = route.params ?? {};

  // A missing link is turned into a rejection, so it takes the same path as a failed request.
  const load = useLoad(
    () => (link ? fetchDeal(link) : Promise.reject(new Error('No deal is named'))),
    [link],
    {
      onError() {
        toastBottom(CONSTANT_serverResponseErrorText);
        // A reply can fail after the user has opened another screen, and going back then would
        // close that one. With no screen to go back to, the user stays and can retry.
        if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
      },
    },
  );

  if (!load.data) {
    return (
      <Screen header={<Header />}>
        {load.hasFailed ? <LoadFailed onRetry={load.reload} /> : <LoadingAnimation speed={0.4} />}
      </Screen>
    );
  }
  return (
    <DealDetail
      navigation={navigation}
      deal={load.data}
      tripData={tripData}
      numberOfNights={numberOfNights}
    />
  );
}
