/** The hotels of this city are island resorts, which are booked on a road of their own. */
export const ISLAND_CITY_ID = 49;
