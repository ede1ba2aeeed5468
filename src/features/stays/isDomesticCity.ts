/** Decides which kind of coins a stay earns and takes. A city without a country counts as Indian. */
export const isDomesticCity = (city?: { countryCode?: string | null }) =>
  !city?.countryCode || city.countryCode.toLowerCase() === 'ind';
