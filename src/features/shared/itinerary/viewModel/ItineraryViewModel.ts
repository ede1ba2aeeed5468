import { computed, makeAutoObservable, observable } from 'mobx';

import { logError } from '#/foundation/logging/logError';
import { readRecords } from '#/foundation/utils/readRecords';
import {
  citiesOf,
  cityWithDates,
  datesOf,
  slotsOf,
  sortedDaysOf,
  type DatedCity,
} from '#/stores/bookedTrip/tripPlan';
import type { Activity } from '#/stores/records/Activity';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

/**
 * One itinerary, as screens read it. A part of the record that can't be read is logged, and counts as empty.
 */
export class ItineraryViewModel {
  _selectedItinerary?: Partial<ItineraryDetail>;

  constructor(record?: Partial<ItineraryDetail>) {
    this._selectedItinerary = record;
    makeAutoObservable<this, 'read' | 'activityByToolId' | 'cityByDayNum'>(
      this,
      {
        _selectedItinerary: observable.ref,
        activityByToolId: computed,
        cityByDayNum: computed,
        read: false,
        getActivityById: false,
        getCityByDayNum: false,
        getCityById: false,
      },
      { autoBind: true },
    );
  }

  updateItinerary(record: Partial<ItineraryDetail>) {
    this._selectedItinerary = record;
  }

  get isItineraryLoaded() {
    return Object.keys(this._selectedItinerary ?? {}).length > 0;
  }

  get itineraryMeta() {
    return this._selectedItinerary?.itinerary;
  }

  get costingConfig() {
    return this._selectedItinerary?.costingConfiguration;
  }

  get sortedDays() {
    return this.read(sortedDaysOf, []);
  }

  /** The date of each day. */
  get days() {
    return this.read(datesOf, []);
  }

  /** The slots of each day. */
  get slots() {
    return this.read(slotsOf, []);
  }

  get activities() {
    return this.read(({ activityById }) => readRecords(Object.values(activityById ?? {})), []);
  }

  /** The cities of all stays. A city that is visited twice is there twice. */
  get cities() {
    return this.read((record) => {
      if (!record.cityById) throw new Error('The itinerary has no cities');
      return citiesOf(record);
    }, []);
  }

  getActivityById(planningToolId: number | string): Partial<Activity> {
    return this.activityByToolId.get(Number(planningToolId)) ?? {};
  }

  /** The city with the dates of its first stay there. */
  getCityById(cityId?: number): Partial<DatedCity> {
    return cityId ? cityWithDates(this.cities, cityId) : {};
  }

  getCityByDayNum(dayNum: number) {
    return this.cityByDayNum.get(dayNum);
  }

  private get activityByToolId() {
    // Reversed, so that the first of two with the same id counts.
    return new Map(this.activities.map((one) => [Number(one.planningToolId), one] as const).reverse());
  }

  private get cityByDayNum() {
    const entries = this.read(({ iterDayByKey, iterCityByKey }) => {
      const stays = Object.values(iterCityByKey);
      return Object.entries(iterDayByKey).map(([dayKey, { dayNum }]) => {
        const stay = stays.find(({ allDayKeys }) => allDayKeys?.includes(dayKey));
        return [dayNum, stay && this.getCityById(stay.cityId)] as const;
      });
    }, []);
    return new Map(entries);
  }

  private read<Result>(derive: (record: ItineraryDetail) => Result, otherwise: Result): Result {
    if (!this.isItineraryLoaded) return otherwise;
    try {
      return derive(this._selectedItinerary as ItineraryDetail);
    } catch (error) {
      logError(error);
      return otherwise;
    }
  }
}
