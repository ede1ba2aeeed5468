import { apiCall } from '#/foundation/api/apiCall';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_getItineraryDetails } from '#/foundation/constants/endpoints';
import { logError } from '#/foundation/logging/logError';
import { runDeferred } from '#/foundation/logging/runDeferred';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { pickInFront } from '#/foundation/navigation/tripOfScreens';
import { readRecords } from '#/foundation/utils/readRecords';
import { formatTripDay } from '#/foundation/utils/tripDays';

import * as items from './bookedTrip/bookedItems';
import type { BookedActivity, BookedInsurance } from './bookedTrip/bookedItems';
import { onItinerarySelected } from './bookedTrip/onItinerarySelected';
import type { TicketDetail } from './bookedTrip/tickets';
import * as plan from './bookedTrip/tripPlan';
import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import { switchTrip } from './machinery/trips';
import type { CostedHotel } from './records/Hotel';
import type { CustomCosting, ItineraryDetail } from './records/Itinerary';
import type { Voucher } from './records/Voucher';
import type { VoucherStore } from './VoucherStore';

/** The booked trips that were opened on this device, and the selected one with all that is read of it. */
export class ItinerariesStore {
  itineraries: readonly ItineraryDetail[] = [];
  /** Empty when none is selected. */
  selectedItinerary: Partial<ItineraryDetail> = {};
  /** What came of the downloads of vouchers, by their addresses. */
  voucherDownloadMap: Readonly<Record<string, string>> = {};
  isLoading = false;
  hasError = false;

  /** The traveller's last choice, and how its selection ends. Its trip doesn't tell it apart: see `stayWith`. */
  private choice = { itineraryId: '' };
  private selection: Promise<string | undefined> = Promise.resolve(undefined);
  /** The trip that its selection had to download. */
  private downloadedId = '';
  /** The trip that was selected before a visit. */
  private leftId?: string = undefined;

  constructor() {
    defineStore(this, {
      persisted: ['itineraries', 'selectedItinerary', 'voucherDownloadMap'],
      ofTrip: ['selectedItinerary'],
    });
  }

  /**
   * The traveller picks a trip. Completes with its id once its vouchers are there, or with nothing when they or the
   * trip can't be loaded. Overtaken by another selection, it ends as that one does.
   */
  selectItinerary(itineraryId: string, onSelected: () => void = () => undefined) {
    if (this.choice.itineraryId !== itineraryId) this.choice = { itineraryId };
    const { choice } = this;
    this.selection = this.open(choice, onSelected).then((isOpen) => {
      if (this.choice !== choice) return this.selection;
      return isOpen ? itineraryId : undefined;
    });
    return this.selection;
  }

  /** Whether the selection has just downloaded the selected trip. True only the first time that it is asked. */
  takeFreshDownload(): boolean {
    const { downloadedId } = this;
    this.downloadedId = '';
    return downloadedId !== '' && downloadedId === this.selectedItineraryId;
  }

  /**
   * Selects a trip for the screens that a message has opened, until another visit or `endVisit`. The device goes on
   * keeping the one that the traveller has picked. `loadForVisit` comes first.
   */
  visit(itineraryId: string) {
    const { selectedItineraryId, leftId = selectedItineraryId } = this;
    if (itineraryId === selectedItineraryId) return;
    this.stayWith(itineraryId);
    switchTrip({ from: selectedItineraryId, to: itineraryId, kept: leftId });
    this.leftId = itineraryId === leftId ? undefined : leftId;
    const held = this.find(itineraryId);
    if (!held) return;
    this.selectedItinerary = held;
    void storeRegistry.voucherStore.selectVoucher(itineraryId);
  }

  /** The screen in front has changed: a picked trip that comes only now would take over beneath a form. */
  giveUpLoading() {
    const { selectedItineraryId } = this;
    if (selectedItineraryId && this.choice.itineraryId !== selectedItineraryId)
      this.stayWith(selectedItineraryId);
  }

  endVisit() {
    if (this.leftId !== undefined) this.visit(this.leftId);
  }

  /** The picked trip was never opened, and is left for the one that was picked before it. */
  takeBackPick(formerId: string) {
    this.leftId = formerId;
  }

  /** The selected trip, if it is only visited. */
  get visitedId(): string | undefined {
    return this.leftId === undefined ? undefined : this.selectedItineraryId;
  }

  /** Loads what may have changed since the selected trip was last looked at. */
  refresh() {
    const { selectedItineraryId: itineraryId } = this;
    void onItinerarySelected({ itineraryId, cities: this.cities });
    if (this.takeFreshDownload()) return;
    void this.updateItineraryDetails(itineraryId);
    void storeRegistry.voucherStore.updateVoucher(itineraryId);
  }

  /** Has a trip and its vouchers on the device. Completes with whether they are there. */
  async loadForVisit(itineraryId: string): Promise<boolean> {
    const hasTrip = this.find(itineraryId) ? true : this.download(itineraryId);
    const hasVouchers = storeRegistry.voucherStore.loadVoucher(itineraryId);
    return (await hasTrip) && (await hasVouchers);
  }

  /** Loads the selected trip again. */
  updateItineraryDetails(itineraryId: string) {
    return this.load(itineraryId, {
      isKept: this.find(itineraryId) !== undefined,
      isStillWanted: () => this.selectedItineraryId === itineraryId,
      show: (trip) => {
        this.selectedItinerary = trip;
      },
    });
  }

  updateVoucherDownloadMap(url: string, result: string) {
    this.voucherDownloadMap = { ...this.voucherDownloadMap, [url]: result };
  }

  getDownloadedVoucherByUrl(url: string) {
    return this.voucherDownloadMap[url];
  }

  reset() {
    resetStore(this);
  }

  // The selected trip

  get selectedItineraryId(): string {
    return this.selectedItinerary.itinerary?.itineraryId ?? '';
  }

  /** Whether an item without a confirmed voucher is known to be still being booked. */
  get isBeingBooked(): boolean {
    return !this.selectedItinerary.itinerary?.cancelled && !storeRegistry.voucherStore.areVouchersMissing;
  }

  get regionName() {
    return this.selectedItinerary.itinerary?.regionName ?? '';
  }

  get countries() {
    return this.selectedItinerary.itinerary?.countries ?? [];
  }

  get defaultCurrency() {
    return 'INR';
  }

  get sortedDays() {
    return this.read(plan.sortedDaysOf, []);
  }

  /** The dates of its days. */
  get days() {
    return this.read(plan.datesOf, []);
  }

  /** The date of its first day; now without one. */
  get firstDay() {
    return this.days[0] ?? new Date();
  }

  get startEndDates(): Partial<plan.CalendarFrame> {
    return this.read<Partial<plan.CalendarFrame>>(plan.calendarFrameOf, {});
  }

  /** What is planned for each of its days. */
  get slots() {
    return this.read(plan.slotsOf, []);
  }

  get cities() {
    return this.read(plan.citiesOf, []);
  }

  getCityById(cityId?: number): Partial<plan.DatedCity> {
    return cityId ? plan.cityWithDates(this.cities, cityId) : {};
  }

  /** The city's place along the route, from 1. */
  getCityOrderById(cityId: number) {
    return this.read(({ itinerary }) => itinerary.cityWiseOrderMap[cityId], 0) ?? 0;
  }

  // Days by their position, from 0

  getDateSelectionMatrixSingle(dayIndex: number) {
    return this.read((trip) => plan.selectionMarksOf(trip, dayIndex), [0, 0, 0]);
  }

  numOfActivitiesByDay(dayIndex: number) {
    return this.read((trip) => plan.activityCountOf(trip, dayIndex), 0);
  }

  getTransferTypeByDay(dayIndex: number): plan.DayTransfer {
    return this.read((trip) => plan.transferOf(trip, dayIndex), undefined) ?? { mode: 'NONE', type: 'NONE' };
  }

  // Booked items with their vouchers

  get hotels() {
    return this.read(items.hotels.booked, []);
  }

  get activities() {
    return this.read(items.activitiesOf, []);
  }

  get flights() {
    return this.read(items.flights.booked, []);
  }

  get transfers() {
    return this.read(items.transfers.booked, []);
  }

  get trains() {
    return this.read(items.trains.booked, []);
  }

  get ferries() {
    return this.read(items.ferries.booked, []);
  }

  get rentals() {
    return this.read(items.rentalCars.booked, []);
  }

  get visa() {
    return this.read(items.visasOf, []);
  }

  get passes() {
    return this.read(items.passesOf, []);
  }

  get insurance(): Partial<BookedInsurance> {
    return this.read(items.insuranceOf, undefined) ?? {};
  }

  get customCostings() {
    return this.selectedItinerary.customCostings ?? [];
  }

  /** What can be opened, the earliest first. */
  get tickets(): TicketDetail[] {
    return items.sortedTicketsOf([
      ...this.hotels,
      ...this.activities,
      ...this.flights,
      ...this.transfers,
      ...this.trains,
      ...this.ferries,
      ...this.rentals,
      ...(this.insurance.required ? [this.insurance] : []),
    ]);
  }

  // One item by its reference, booked or not; an empty one when there is none

  getHotelById(id: string) {
    return this.read(items.hotels.one(id), {});
  }

  getFlightById(id: string) {
    return this.read(items.flights.one(id), {});
  }

  getTransferById(id: string) {
    return this.read(items.transfers.one(id), {});
  }

  getFerryById(id: string) {
    return this.read(items.ferries.one(id), {});
  }

  getTrainById(id: string) {
    return this.read(items.trains.one(id), {});
  }

  getRentalCarById(id: string) {
    return this.read(items.rentalCars.one(id), {});
  }

  /** Whatever takes the travellers from one place to the next. */
  getTransferFromAllById(id: string) {
    const { transfers, ferries, trains, flights, rentalCars } = items;
    const found = [transfers, ferries, trains, flights, rentalCars].map((kind) =>
      this.read<{ configKey?: string; voucher?: Partial<Voucher> }>(kind.one(id), {}),
    );
    return found.find((item) => item.configKey) ?? {};
  }

  /** Finds an activity by the reference of its costed item, or by that item's own id. */
  getActivityById(id: string): Partial<BookedActivity> {
    return this.read(items.activityOf(id), {});
  }

  getCustomCostingsById(id: string): Partial<CustomCosting> {
    return readRecords(this.customCostings).find(({ _id }) => _id === id) ?? {};
  }

  /** The hotel, booked or not, with the latest check-in on or before a day such as "05032024". */
  getHotelByDate(date: string): Partial<CostedHotel> {
    const hotels = readRecords(Object.values(this.selectedItinerary.hotelCostings?.costingById ?? {}));
    const day = date.slice(4) + date.slice(2, 4) + date.slice(0, 2);
    const [hotel] = hotels
      .filter(({ checkInTs }) => checkInTs && formatTripDay(checkInTs, 'YYYYMMDD') <= day)
      .sort((a, b) => (b.checkInTs ?? 0) - (a.checkInTs ?? 0));
    if (!hotel) logError('No Hotel found for the given date...');
    return hotel ?? {};
  }

  getRentalCarByCityOrder(drive: items.Drive) {
    return items.carFor(this.rentals, drive) ?? {};
  }

  /** A record that can't be read costs no more than what is read of it. */
  private read<Result>(
    derive: (trip: ItineraryDetail, vouchers: VoucherStore) => Result,
    otherwise: Result,
  ): Result {
    if (!this.selectedItineraryId) return otherwise;
    try {
      return derive(this.selectedItinerary as ItineraryDetail, storeRegistry.voucherStore);
    } catch (error) {
      logError(error);
      return otherwise;
    }
  }

  private async open(choice: { itineraryId: string }, onSelected: () => void): Promise<boolean> {
    const { itineraryId } = choice;
    const held = this.find(itineraryId);
    if (held) this.pick(held);
    else if (!(await this.getItineraryDetails(choice))) return false;

    onSelected();
    await new Promise<void>(runDeferred);
    return this.choice === choice && onItinerarySelected({ itineraryId, cities: this.cities });
  }

  /** Ends a selection that is still loading, and would come between, even if it is that of the same trip. */
  private stayWith(itineraryId: string) {
    this.choice = { itineraryId };
    this.selection = Promise.resolve(undefined);
  }

  private pick(trip: ItineraryDetail) {
    const { itineraryId } = trip.itinerary;
    pickInFront(itineraryId, this.leftId ?? this.selectedItineraryId);
    switchTrip({ from: this.selectedItineraryId, to: itineraryId, kept: itineraryId });
    this.leftId = undefined;
    this.selectedItinerary = trip;
  }

  private getItineraryDetails(choice: { itineraryId: string }) {
    const { itineraryId } = choice;
    return this.load(itineraryId, {
      isStillWanted: () => this.choice === choice,
      show: (trip) => {
        this.pick(trip);
        this.downloadedId = itineraryId;
      },
    });
  }

  private download(itineraryId: string) {
    const show = () => {
      this.downloadedId = itineraryId;
    };
    return this.load(itineraryId, { loading: false, failed: false, show });
  }

  private load(
    itineraryId: string,
    {
      isKept = true,
      show = () => undefined,
      ...plan
    }: {
      isKept?: boolean;
      show?: (trip: ItineraryDetail) => void;
      isStillWanted?: () => boolean;
      loading?: false;
      failed?: false;
    },
  ): Promise<boolean> {
    const keep = (trip: ItineraryDetail) => {
      const others = this.itineraries.filter((held) => idOf(held) && idOf(held) !== itineraryId);
      if (isKept) this.itineraries = [...others, trip];
    };
    return request<ItinerariesStore, ApiResponse<ItineraryDetail>>(this, {
      isForApp: true,
      send: () => apiCall(withQuery(CONSTANT_getItineraryDetails, { itineraryId })),
      onDone: (trip) => {
        if (!trip || !idOf(trip)) throw new Error('The reply holds no itinerary');
        keep(trip);
        show(trip);
      },
      onLate: (trip) => trip && idOf(trip) && keep(trip),
      ...plan,
    });
  }

  private find(itineraryId: string) {
    return this.itineraries.find((trip) => idOf(trip) === itineraryId);
  }
}

/** A reply, or a record that was saved from one, may lack its header. */
const idOf = (trip: Partial<ItineraryDetail> | null) => trip?.itinerary?.itineraryId;
