import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_voucherDetails } from '#/foundation/constants/endpoints';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { Voucher, VoucherDocument } from './records/Voucher';

/** The vouchers of the traveller's trips. */
export class VoucherStore {
  /** One document for each trip, the one that came last at the end. */
  vouchers: readonly VoucherDocument[] = [];
  /** The document of the selected trip. */
  selectedVoucher: Partial<VoucherDocument> = {};
  isLoading = false;
  hasError = false;

  constructor() {
    defineStore(this, {
      persisted: ['vouchers', 'selectedVoucher'],
      ofTrip: ['selectedVoucher', 'hasError'],
    });
  }

  /** The selected trip's vouchers couldn't be loaded and none are saved, so nothing tells what is confirmed. */
  get areVouchersMissing() {
    return this.hasError && !this.selectedVoucher.itineraryId;
  }

  /** Shows the vouchers of the selected trip. Completes with whether they are there. */
  async selectVoucher(itineraryId: string): Promise<boolean> {
    const held = this.find(itineraryId);
    if (!held) return this.getVouchers(itineraryId);
    this.selectedVoucher = held;
    return true;
  }

  /** Has the vouchers of a trip on the device, whichever is selected. Completes with whether they are there. */
  async loadVoucher(itineraryId: string): Promise<boolean> {
    if (this.find(itineraryId)) return true;
    return request(this, {
      isForApp: true,
      loading: false,
      failed: false,
      send: () => fetchVouchers(itineraryId),
      onDone: (data) => this.keep({ itineraryId, ...data }),
    });
  }

  getVouchers(itineraryId: string): Promise<boolean> {
    return this.load(itineraryId, (document) => this.keep(document));
  }

  /** Loads vouchers that may have changed. */
  updateVoucher(itineraryId: string): Promise<boolean> {
    return this.load(itineraryId, (document) => {
      const others = this.vouchersOfOthers(itineraryId);
      if (others.length < this.vouchers.length) this.vouchers = [...others, document];
    });
  }

  // Items of an itinerary name their voucher by its own identifier or by the id that its kind has.

  getHotelVoucherById(id: string) {
    return find(this.selectedVoucher.hotelVouchers, id, 'hotelCostingId');
  }

  getFlightVoucherById(id: string, configKey?: string) {
    return find(this.selectedVoucher.flightVouchers, id, 'flightCostingId', configKey);
  }

  getActivityVoucherById(id: string) {
    return find(this.selectedVoucher.activityVouchers, id, 'activityCostingId');
  }

  getTransferVoucherById(id: string, configKey?: string) {
    return find(this.selectedVoucher.transferVouchers, id, 'transferCostingId', configKey);
  }

  getRentalCarVoucherById(id: string) {
    return find(this.selectedVoucher.rentalCarVouchers, id, 'rcCostingId');
  }

  getFerryVoucherById(id: string, configKey?: string) {
    return find(this.selectedVoucher.ferryVouchers, id, 'ferryCostingId', configKey);
  }

  getTrainVoucherById(id: string, configKey?: string) {
    return find(this.selectedVoucher.trainVouchers, id, 'trainCostingId', configKey);
  }

  getCoustomCostingVoucherById(id: string) {
    return find(this.selectedVoucher.customCostingVouchers, id, 'costingId');
  }

  getInsuranceVoucherById(id: string) {
    const { insuranceVoucher } = this.selectedVoucher;
    return find(insuranceVoucher && [insuranceVoucher], id, 'costingId');
  }

  reset() {
    resetStore(this);
  }

  private find(itineraryId: string) {
    return this.vouchers.find((document) => document.itineraryId === itineraryId);
  }

  private keep(document: VoucherDocument) {
    this.vouchers = [...this.vouchersOfOthers(document.itineraryId), document];
  }

  private vouchersOfOthers(itineraryId: string) {
    return this.vouchers.filter((document) => document.itineraryId !== itineraryId);
  }

  private load(itineraryId: string, keep: (document: VoucherDocument) => void) {
    return request(this, {
      isForApp: true,
      send: () => fetchVouchers(itineraryId),
      onDone: (data) => {
        const document = { itineraryId, ...data };
        keep(document);
        this.selectedVoucher = document;
      },
    });
  }
}

const fetchVouchers = (itineraryId: string) =>
  apiCall<Partial<VoucherDocument>>(CONSTANT_voucherDetails, { itineraryId });

/** The first voucher under an id, or else under the item's `configKey`; an empty one when there is none. */
function find<Kind extends Voucher>(
  vouchers: readonly Kind[] = [],
  id: string | undefined,
  idField: keyof Kind,
  configKey?: string,
): Partial<Kind> {
  if (!Array.isArray(vouchers)) return {};
  const under = (key?: string): Kind | undefined =>
    key
      ? vouchers.find((voucher?: Kind) => voucher?.identifier === key || voucher?.[idField] === key)
      : undefined;
  return under(id) ?? under(configKey) ?? {};
}
