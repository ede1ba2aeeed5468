import type { MapPoint } from '#/features/vouchers/frame/DirectionsContactActions';
import { CONSTANT_noTransferStatus } from '#/foundation/constants/appConstants';
import type { Coordinates } from '#/platform/position/Coordinates';

import type { ActivityItem } from './ActivityVoucherScreen';

/** Whether the travellers are fetched. The voucher knows better than the offer that was booked. */
export function hasTransfer({ selectedTourGrade, voucher }: ActivityItem): boolean {
  if (!voucher?.transferType && !selectedTourGrade) return false;
  const transferType = voucher?.transferType || selectedTourGrade?.transferType;
  return transferType?.toUpperCase() !== CONSTANT_noTransferStatus;
}

/** Where the travellers have to be, as far as it is known. */
export function findMapPoint(activity: ActivityItem): MapPoint | undefined {
  const { pickupDetail, activityLocation } = activity.voucher ?? {};
  const places = [
    pickupDetail?.[0]?.location,
    ...(hasTransfer(activity) ? [] : [activityLocation, activity]),
  ];
  const place = places.find((one): one is Coordinates => Boolean(one?.latitude && one.longitude));
  return place && { lat: place.latitude, lon: place.longitude };
}
