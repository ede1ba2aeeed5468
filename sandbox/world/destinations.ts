import type { PictureKind } from './picture';
import { picture } from './picture';

/** As tall as the cards that show it. */
const card = (kind: PictureKind, name: string) => picture(kind, `${name.toLowerCase()}-480x640`);

const country = (countryId: number, name: string, regionCode: string, kind: PictureKind) => ({
  countryId,
  name,
  type: 'COUNTRY',
  regionCode,
  /** The listing of its packages. */
  preTripSlugUrl: `${name.toLowerCase()}-packages`,
  imageUrl: card(kind, name),
  mobileImage: card(kind, name),
});

const domesticRegion = (regionCode: string, regionname: string, kind: PictureKind) => ({
  regionCode,
  regionname,
  mobileImage: card(kind, regionname),
});

export const countries = [
  country(1, 'Maldives', 'mle', 'island'),
  country(2, 'Dubai', 'dxb', 'city'),
  country(3, 'Thailand', 'tha', 'temple'),
  country(4, 'Switzerland', 'eur', 'mountains'),
  country(5, 'France', 'eur', 'city'),
  country(6, 'Italy', 'eur', 'city'),
];

export const domesticRegions = [
  domesticRegion('goa', 'Goa', 'beach'),
  domesticRegion('ker', 'Kerala', 'beach'),
  domesticRegion('him', 'Himachal', 'mountains'),
  domesticRegion('raj', 'Rajasthan', 'temple'),
];
