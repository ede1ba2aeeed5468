import { useRef, useState } from 'react';

import type { DealRecord } from '#/features/deals/dealErrorConfig';
import { useDealCheck } from '#/features/deals/useDealCheck';
import { toCostingDate } from '#/features/shared/itinerary/costing/costingDates';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';

/** Moves the reviewed deal to another check-in date. The review changes only with a live price for that date. */
export function useDateChange({ navigation, route }: ScreenProps<'StayHotelReviewBooking'>) {
  const { itineraryDetail, hotelSearchRequest, costCampaignItineraryRequest, onRecost } = route.params;
  const { check, isChecking, errorText } = useDealCheck(itineraryDetail);
  const [isOpen, setIsOpen] = useState(false);
  /** Whether the back end may hold another date than the one that is shown. */
  const [isUnconfirmed, setIsUnconfirmed] = useState(false);
  /** The date that was saved last, perhaps while another was still checked. */
  const saved = useRef('');

  async function confirm(checkInDate: string): Promise<void> {
    if (!costCampaignItineraryRequest) return;
    saved.current = checkInDate;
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
    // The calendar stands above a page that was opened meanwhile, too.
    if (record && saved.current === checkInDate) setIsOpen(false);
    await untilFocused(navigation);
    if (saved.current !== checkInDate) return confirm(saved.current);
    if (!record) return;
    show(record, checkInDate);
    setIsUnconfirmed(false);
  }

  function show(record: DealRecord, checkInDate: string) {
    navigation.setParams({
      itineraryDetail: record,
      hotelSearchRequest: { ...hotelSearchRequest, checkInDate },
    });
    onRecost?.({ record, checkInDate });
  }

  const confirmShownDate = () => confirm(hotelSearchRequest.checkInDate);

  /** Loads the price again. The deal is costed only if the back end no longer has it for what is shown. */
  async function reloadPrice() {
    if (!costCampaignItineraryRequest) return;
    const record = await check({ request: costCampaignItineraryRequest, isCosted: true });
    const isAsShown = isDeepEqual(record?.costingConfiguration, itineraryDetail.costingConfiguration);
    if (!record || !isAsShown || record.itinerary.staleCost) return confirmShownDate();
    await untilFocused(navigation);
    show(record, hotelSearchRequest.checkInDate);
    setIsUnconfirmed(false);
  }

  function close() {
    setIsOpen(false);
    if (isUnconfirmed && !isChecking) void confirmShownDate();
  }

  return {
    isOpen,
    open: () => setIsOpen(true),
    close,
    confirm,
    reloadPrice,
    isChecking,
    isUnconfirmed,
    errorText,
  };
}

export type DateChange = ReturnType<typeof useDateChange>;
