import type { Coordinates } from '#/platform/position/Coordinates';
import type { Hotel } from '#/stores/records/Hotel';

type CardFields = 'name' | 'stars' | 'imageURL' | 'otherImages' | 'publishedCost' | 'strikedCost';

/** A hotel, or just a spot. The back end sends some degrees as text. */
export interface MapPlace extends Partial<Pick<Hotel, CardFields>> {
  readonly lat?: number | string;
  readonly lon?: number | string;
}

export interface HotelMapParams {
  hotelData: readonly MapPlace[];
  title?: string;
  /** Amounts or formatted texts without a symbol, which every card shows instead of its own. */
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
