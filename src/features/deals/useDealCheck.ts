import { useRef, useState } from 'react';

import { useCostCampaignItinerary } from '#/features/shared/itinerary/costing/useCostCampaignItinerary';
import { fetchLivePrice } from '#/features/shared/itinerary/requests';
import { requireData } from '#/foundation/api/requireData';
import { logError } from '#/foundation/logging/logError';
import { toastBottom } from '#/foundation/utils/toasts';
import type { RecostRequest } from '#/stores/records/Costing';

import { dealErrorConfig, type DealRecord } from './dealErrorConfig';

interface DealCheck {
  /**
   * Needed while the request has no id of a copy. The id of the copy that is made is written into the
   * request.
   */
  campaignItineraryId?: string;
  request: RecostRequest;
  /** Asks for the live price only. */
  isCosted?: boolean;
  onCosted?: () => void;
}

/** Costs the user's copy of a deal, and then asks for its live price. One check runs at a time. */
export function useDealCheck(deal: DealRecord) {
  const { costCampaignItinerary } = useCostCampaignItinerary();
  const [isChecking, setIsChecking] = useState(false);
  const [found, setFound] = useState<{ record?: DealRecord; livePriceError?: boolean }>({});
  const isUnderWay = useRef(false);

  const cost = ({ campaignItineraryId = '', request }: DealCheck) =>
    costCampaignItinerary(campaignItineraryId, request).catch((error: unknown) => {
      logError(error);
      toastBottom('Unable to update latest cost');
    });

  async function run(dealCheck: DealCheck) {
    const { request, isCosted, onCosted } = dealCheck;
    if (!isCosted && !(await cost(dealCheck))) return undefined;
    onCosted?.();

    try {
      const record = { ...requireData(await fetchLivePrice(request.itineraryId ?? '')), livePrice: true };
      const isBookable = !dealErrorConfig({ itineraryInfo: record }).errorText;
      setFound({ record });
      return isBookable ? record : undefined;
    } catch (error) {
      logError(error);
      setFound({ livePriceError: true });
      return undefined;
    }
  }

  /** Resolves to the record with the live price if the deal can be booked. Never rejects. */
  async function check(dealCheck: DealCheck): Promise<DealRecord | undefined> {
    if (isUnderWay.current) return undefined;
    isUnderWay.current = true;
    setIsChecking(true);
    setFound({});
    return run(dealCheck).finally(() => {
      isUnderWay.current = false;
      setIsChecking(false);
    });
  }

  const { record = deal, livePriceError } = found;
  return { check, isChecking, livePriceError, ...dealErrorConfig({ itineraryInfo: record, livePriceError }) };
}
