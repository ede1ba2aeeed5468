/** A city as pickers offer it. */
export interface CityChoice {
  readonly label: string;
  /** The city's id. */
  readonly value: number;
  readonly countryCode: string;
}

/** One with an airport from which trips begin. */
export interface DepartureCity extends CityChoice {
  readonly airportCode?: string;
}

/** How the back end lists it. */
export interface IndianCity {
  /** Such as "Chennai, IN". */
  readonly cityName: string;
  readonly cityId: number;
  readonly countryCode: string;
  readonly airportCode?: string;
  readonly popular?: boolean;
}
