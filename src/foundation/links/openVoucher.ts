import { CONSTANT_voucherErrorStatus } from '#/foundation/constants/appConstants';
import {
  SCREEN_ACTIVITY_VOUCHER,
  SCREEN_FLIGHT_VOUCHER,
  SCREEN_HOTEL_VOUCHER,
  SCREEN_RENTAL_CAR_VOUCHER,
  SCREEN_TRANSFER_VOUCHER,
} from '#/foundation/constants/routeNames';
import {
  CONSTANT_bookingFailedText,
  CONSTANT_bookingProcessText,
  CONSTANT_tripCancelledText,
  CONSTANT_vouchersMissingText,
  CONSTANT_voucherText,
} from '#/foundation/constants/uiTexts';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { RouteParams } from '#/foundation/navigation/RouteParams';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { toastBottom } from '#/foundation/utils/toasts';

import { openUrl } from './openUrl';

/** What is read of a booked item. */
interface BookedItem {
  status?: string;
  free?: boolean;
  voucher?: { booked?: boolean; skipVoucher?: boolean; voucherUrl?: string };
}

type TransferItem = NonNullable<NonNullable<RouteParams['TransferVoucher']>['transfer']>;

interface FoundVoucher {
  item: BookedItem;
  open: () => void;
}

/** Opens the voucher of an item of the selected trip. */
export function openVoucher(voucherType: string, costingIdentifier: string): void {
  const found = findVoucher(voucherType, costingIdentifier);
  if (!found) {
    toastBottom(CONSTANT_bookingProcessText.message);
    return;
  }
  const { item, open } = found;
  if (item.status === CONSTANT_voucherErrorStatus) {
    toastBottom(CONSTANT_bookingFailedText);
  } else if (item.voucher?.skipVoucher) {
    if (item.voucher.voucherUrl) openUrl(item.voucher.voucherUrl);
    else toastBottom(CONSTANT_voucherText.voucherUnavailable);
  } else {
    open();
    const isBooked = item.voucher && (item.voucher.booked || item.free);
    if (!isBooked) toastBottom(whyUnconfirmed());
  }
}

function whyUnconfirmed(): string {
  const { itineraries, voucherStore } = storeRegistry;
  if (itineraries.selectedItinerary.itinerary?.cancelled) return CONSTANT_tripCancelledText;
  return voucherStore.areVouchersMissing ? CONSTANT_vouchersMissingText : CONSTANT_bookingProcessText.message;
}

function findVoucher(voucherType: string, id: string): FoundVoucher | null {
  const { itineraries } = storeRegistry;
  const trip = itineraries.selectedItinerary.itinerary;
  if (!trip) throw new Error('No trip is selected');
  const { openDate, orderId } = trip;

  switch (voucherType.toUpperCase()) {
    case 'FLIGHT': {
      const flight = itineraries.getFlightById(id);
      return { item: flight, open: () => navigateTo(SCREEN_FLIGHT_VOUCHER, { flight }) };
    }
    case 'HOTEL': {
      const hotel = itineraries.getHotelById(id);
      return { item: hotel, open: () => navigateTo(SCREEN_HOTEL_VOUCHER, { hotel, openDate, orderId }) };
    }
    case 'ACTIVITY': {
      const activity = itineraries.getActivityById(id);
      return { item: activity, open: () => navigateTo(SCREEN_ACTIVITY_VOUCHER, { activity, openDate }) };
    }
    case 'TRANSFER':
      return transferVoucher(itineraries.getTransferById(id));
    case 'RENTAL_CAR': {
      const rentalCar = itineraries.getRentalCarById(id);
      return { item: rentalCar, open: () => navigateTo(SCREEN_RENTAL_CAR_VOUCHER, { rentalCar }) };
    }
    case 'FERRY':
      return transferVoucher(itineraries.getFerryById(id), voucherType);
    case 'TRAIN':
      return transferVoucher(itineraries.getTrainById(id), voucherType);
    default:
      return null;
  }
}

/** `vehicle` is given for ferries and trains. Any other transfer has its own. */
function transferVoucher(item: TransferItem, vehicle?: string): FoundVoucher {
  const transfer = vehicle ? { ...item, vehicle } : item;
  return { item, open: () => navigateTo(SCREEN_TRANSFER_VOUCHER, { transfer }) };
}
