import { useState } from 'react';

import { useDealCheck } from '#/features/deals/useDealCheck';
import { toCostingDate } from '#/features/shared/itinerary/costing/costingDates';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';

/** Moves the reviewed deal to another check-in date. The review changes only with a live price for that date. */
export function useDateChange({ navigation, route }: ScreenProps<'StayHotelReviewBooking'>) {
  const { itineraryDetail, hotelSearchRequest, costCampaignItineraryRequest, onRecost } = route.params;
  const { check, isChecking, errorText } = useDealCheck(itineraryDetail);
  const [isOpen, setIsOpen] = useState(false);
  /** Whether the back end may hold another date than the one that is shown. */
  const [isUnconfirmed, setIsUnconfirmed] = useState(false);

  async function confirm(checkInDate: string) {
    if (!costCampaignItineraryRequest) return;
    const request = {
      ...costCampaignItineraryRequest,
      costingConfig: {
        ...costCampaignItineraryRequest.costingConfig,
        departureDate: toCostingDate(checkInDate),
      },
    };
    setIsUnconfirmed(true);
    onRecost?.();

    const record = await check({ request });
    if (!record || !navigation.isFocused()) return;
    navigation.setParams({
      itineraryDetail: record,
      hotelSearchRequest: { ...hotelSearchRequest, checkInDate },
    });
    onRecost?.({ record, checkInDate });
    setIsUnconfirmed(false);
    setIsOpen(false);
  }

  const confirmShownDate = () => confirm(hotelSearchRequest.checkInDate);

  function close() {
    setIsOpen(false);
    if (isUnconfirmed && !isChecking) void confirmShownDate();
  }

  return {
    isOpen,
    open: () => setIsOpen(true),
    close,
    confirm,
    confirmShownDate,
    isChecking,
    isUnconfirmed,
    errorText,
  };
}

export type DateChange = ReturnType<typeof useDateChange>;
