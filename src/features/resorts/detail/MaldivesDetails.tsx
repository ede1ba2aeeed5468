import type { ResortRecord } from '#/features/resorts/requests';
import { useMaldivesContext } from '#/features/resorts/state/resortFlow';
import { isHotelSoldOut } from '#/features/shared/hotels/booking/HotelBookingState';
import { getHotelData } from '#/features/shared/itinerary/deals/getHotelData';
import { useLoad } from '#/foundation/api/useLoad';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { readRecords } from '#/foundation/utils/readRecords';
import { Header } from '#/ui/common/headers/Header';
import { LoadingAnimation } from '#/ui/common/loaders/LoadingAnimation';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';

import { ResortActionBar } from './ResortActionBar';
import { ResortPage } from './ResortPage';
import { useResortAlerts } from './useResortAlerts';
import { useResortStay } from './useResortStay';

export function MaldivesDetails({ navigation, route }: ScreenProps<'resort/MaldivesDetailScreen'>) {
  const { slug, itineraryId = '' } = route.params;
  const [{ itineraryDetail, preCostedHotelData, costingConfig, isLoading }, actions] = useMaldivesContext();
  const { checkAvailability, openWizard } = useResortStay(navigation);
  const alertMessages = useResortAlerts(itineraryDetail);

  const load = useLoad(async () => {
    if (!slug) return actions.getItinerary(itineraryId);
    await actions.getPreCostedHotelData(slug);
    if (costingConfig.departureDate) await checkAvailability();
  }, []);

  const hotel = getHotelData(itineraryDetail);
  const resort: ResortRecord | undefined = hotel ?? preCostedHotelData;
  const rooms = isHotelSoldOut(itineraryDetail) ? [] : readRecords(hotel?.roomsInHotel);

  const isWaiting = load.isLoading || (isLoading && !itineraryDetail);
  if (isWaiting || !resort) {
    return (
      <Screen header={<Header />}>
        {isWaiting ? <LoadingAnimation speed={0.4} /> : <LoadFailed onRetry={load.reload} />}
      </Screen>
    );
  }

  return (
    <Screen
      footer={
        <ResortActionBar
          navigation={navigation}
          hasRooms={rooms.length > 0}
          alertMessages={alertMessages}
          onCheckAvailability={() => void checkAvailability()}
          onChangeStay={openWizard}
        />
      }
    >
      <ResortPage
        resort={resort}
        rooms={rooms}
        slug={slug}
        alertMessages={alertMessages}
        onChangeStay={openWizard}
      />
    </Screen>
  );
}
