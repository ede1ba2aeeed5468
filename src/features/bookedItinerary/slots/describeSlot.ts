/*
 * Turns a planned slot into what its row needs: the look, the voucher and the link that a tap
 * follows. The slot's type picks the builder, which joins the slot's own details with the flight,
 * activity or transfer that the store finds for it. The store is read during the call, so an
 * observer that calls describeSlot while rendering follows changes to observable data.
 */
import type { VoucherRowProps } from '#/features/shared/bookedTrip/VoucherRow';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import {
  CONSTANT_activityVoucherType,
  CONSTANT_ferryVoucherType,
  CONSTANT_flightVoucherType,
  CONSTANT_rentalCarVoucherType,
  CONSTANT_trainVoucherType,
  CONSTANT_transferVoucherType,
  CONSTANT_voucherSuccessStatus,
} from '#/foundation/constants/appConstants';
import type { PlannedSlot } from '#/stores/bookedTrip/tripPlan';
import type { TransferMode } from '#/stores/records/Itinerary';
import type { Voucher } from '#/stores/records/Voucher';
import { rootStore } from '#/stores/rootStore';
import { getTransferImageUrl } from '#/ui/tokens/getTransferImageUrl';
import {
  CONSTANT_activityThumbPlaceholderIllus,
  CONSTANT_flightLogoPlaceholderIllus,
  CONSTANT_getAirlineIcon,
  CONSTANT_leisureIcon,
} from '#/ui/tokens/images';

export interface VoucherLink {
  /** Sent with the analytics event. */
  eventType: string;
  voucherType: string;
  /**
   * Undefined when the store's item has no configKey. Activities and transfers offer their link
   * even then.
   */
  costingIdentifier?: string;
}

interface SlotDescription {
  look: Pick<
    VoucherRowProps,
    'content' | 'sectionImage' | 'defaultSource' | 'isImageContain' | 'isProcessing'
  >;
  voucher?: Partial<Voucher>;
  /** The voucher that a tap opens. Missing when there is nothing more to see. */
  link?: VoucherLink;
}

const { type: eventTypes } = analyticsEvents.BookedItinerary;

/**
 * A mode that is left out here, or a missing mode, falls back to the general transfer voucher in
 * describeTransfer.
 */
const transferVoucherTypes: Partial<Record<TransferMode, string>> = {
  FLIGHT: CONSTANT_flightVoucherType,
  TRAIN: CONSTANT_trainVoucherType,
  FERRY: CONSTANT_ferryVoucherType,
  RENTALCAR: CONSTANT_rentalCarVoucherType,
};

/** What the row of a slot shows and opens. Some slots have no row. */
export function describeSlot(slot: PlannedSlot, flightKey?: string): SlotDescription | undefined {
  switch (slot.type) {
    case 'INTERNATIONAL_ARRIVE':
      return describeFlight(slot.arrivalSlotDetail?.flightCostingKey, slot.arrivalSlotDetail?.slotText);
    case 'INTERNATIONAL_DEPART':
      // The key comes from the caller, because it belongs to an earlier arrival slot and can't be
      // found from this slot alone.
      return describeFlight(flightKey, slot.departureSlotDetail?.slotText);
    case 'ACTIVITY':
      return describeActivity(slot, eventTypes.activity);
    case 'ACTIVITY_WITH_TRANSFER':
      return describeActivity(slot, eventTypes.activityWithTransfer);
    case 'INTERCITY_TRANSFER':
      return describeTransfer(slot);
    // Leisure has neither voucher nor link, so its row can't be tapped.
    case 'LEISURE':
      return {
        look: {
          content: slot.leisureSlotDetail?.text,
          sectionImage: CONSTANT_leisureIcon,
          defaultSource: CONSTANT_activityThumbPlaceholderIllus,
          isImageContain: true,
        },
      };
    default:
      return undefined;
  }
}

function describeFlight(key: string | undefined, content = ''): SlotDescription | undefined {
  // Without a key there is no flight to look up, and the slot gets no row at all, not even its
  // text.
  if (!key) return undefined;
  const { status, airlineCode, configKey, voucher } = rootStore.itineraries.getFlightById(key);
  // Only a flight with the success status has a link. Before that the row is neither processing
  // nor tappable; afterwards it counts as processing until its voucher is booked.
  const isCosted = status === CONSTANT_voucherSuccessStatus;
  return {
    look: {
      content,
      sectionImage: { uri: CONSTANT_getAirlineIcon(airlineCode) },
      defaultSource: CONSTANT_flightLogoPlaceholderIllus,
      isImageContain: true,
      isProcessing: isCosted && !voucher?.booked,
    },
    voucher,
    link: isCosted
      ? {
          eventType: eventTypes.flight,
          voucherType: CONSTANT_flightVoucherType,
          costingIdentifier: configKey,
        }
      : undefined,
  };
}

function describeActivity({ activitySlotDetail }: PlannedSlot, eventType: string): SlotDescription {
  const id = activitySlotDetail?.activityCostingIdentifier ?? '';
  // The store's title and photo win over the slot's own, which step in only for null or undefined.
  // An empty title from the store would therefore stay empty.
  const { title, mainPhoto, free, costing, voucher } = rootStore.itineraries.getActivityById(id);
  // A free activity never counts as processing, even when no voucher is booked for it.
  return {
    look: {
      content: title ?? activitySlotDetail?.title,
      sectionImage: { uri: mainPhoto ?? activitySlotDetail?.mainPhoto },
      defaultSource: CONSTANT_activityThumbPlaceholderIllus,
      isProcessing: !voucher?.booked && !free,
    },
    voucher,
    link: { eventType, voucherType: CONSTANT_activityVoucherType, costingIdentifier: costing?.configKey },
  };
}

function describeTransfer({ intercityTransferSlotDetailVO: detail }: PlannedSlot): SlotDescription {
  // Key, mode and text are read from the direct details only. Without those details all three are
  // undefined, and the fallbacks below apply.
  const { transferCostingIdenfier: key, transferMode: mode, slotText } = detail?.directTransferDetail ?? {};
  // An empty item still gives a row: with no voucher it counts as processing, and its link has no
  // costingIdentifier.
  const item = findTransfer(detail, key, mode);
  // A flight shows the airline's logo, fitted inside the frame, with a fixed placeholder. Other
  // modes use the picture of the vehicle both as image and as placeholder.
  const isFlight = mode === 'FLIGHT';
  return {
    look: {
      content: slotText,
      sectionImage: { uri: isFlight ? airlineLogoOf(key) : vehiclePicture(mode) },
      defaultSource: isFlight ? CONSTANT_flightLogoPlaceholderIllus : { uri: vehiclePicture(mode) },
      isImageContain: isFlight,
      isProcessing: !item.voucher?.booked,
    },
    voucher: item.voucher,
    link: {
      eventType: eventTypes.transfer,
      voucherType: (mode && transferVoucherTypes[mode]) ?? CONSTANT_transferVoucherType,
      costingIdentifier: item.configKey,
    },
  };
}

interface FoundTransfer {
  configKey?: string;
  voucher?: Partial<Voucher>;
}

/**
 * A key decides whenever there is one. Without it only a rental car can be found, by the order of
 * the two cities it connects. A train without a key, for example, gives an empty object, so the
 * caller can read fields without checking for undefined.
 */
function findTransfer(
  route: PlannedSlot['intercityTransferSlotDetailVO'],
  key?: string,
  mode?: TransferMode,
): FoundTransfer {
  const { getTransferFromAllById, getRentalCarByCityOrder, getCityOrderById } = rootStore.itineraries;
  if (key) return getTransferFromAllById(key);
  if (mode !== 'RENTALCAR' || !route) return {};
  return getRentalCarByCityOrder({
    fromCityOrder: getCityOrderById(route.fromCity),
    toCityOrder: getCityOrderById(route.toCity),
  });
}

function airlineLogoOf(key = ''): string | undefined {
  const { configKey, airlineCode } = rootStore.itineraries.getFlightById(key);
  // The logo is asked for only when the flight found has a configKey; otherwise the picture has no
  // address.
  return configKey && CONSTANT_getAirlineIcon(airlineCode);
}

/**
 * The picture of a rental car goes by another name: RENTALCAR becomes CAR, while TRAIN passes
 * unchanged. A missing mode becomes an empty text.
 */
const vehiclePicture = (mode = '') => getTransferImageUrl(mode === 'RENTALCAR' ? 'CAR' : mode);
