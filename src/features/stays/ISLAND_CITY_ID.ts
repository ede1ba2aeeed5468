/** The hotels of this city are island resorts, whose booking has screens of its own. */
export const ISLAND_CITY_ID = 49;
