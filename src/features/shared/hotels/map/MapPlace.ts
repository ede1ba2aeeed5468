import type { Coordinates } from '#/platform/position/Coordinates';
import type { Hotel } from '#/stores/records/Hotel';

type CardFields = 'name' | 'stars' | 'imageURL' | 'otherImages' | 'publishedCost' | 'strikedCost';

/** A hotel, or just a place. The back end sends some coordinates as text. */
export interface MapPlace extends Partial<Pick<Hotel, CardFields>> {
  readonly lat?: number | string;
  readonly lon?: number | string;
}

export interface HotelMapParams {
  hotelData: readonly MapPlace[];
  title?: string;
  /**
   * A price that every card shows instead of its own: an amount, or a formatted text without a currency
   * symbol.
   */
  cost?: number | string;
  strikedCost?: number | string;
  displayCurrency?: string;
  hideDetailCard?: boolean;
}

/** Undefined for a place that can't be shown on a map. */
export function getCoordinates({ lat, lon }: MapPlace): Coordinates | undefined {
  const [latitude, longitude] = [parseFloat(String(lat)), parseFloat(String(lon))];
  return Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180 ? { latitude, longitude } : undefined;
}
