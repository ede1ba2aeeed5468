/** One day of the weather service, in degrees Celsius. Times are seconds. */
export interface Forecast {
  readonly currently: {
    readonly time: number;
    readonly temperature: number;
    readonly apparentTemperature: number;
    readonly summary: string;
    readonly icon: string;
  };
  /** Missing where the service knows nothing. */
  readonly hourly?: { readonly data: readonly { readonly time: number; readonly temperature: number }[] };
}
