import { picture } from '#sandbox/world/picture';

interface Promotion {
  coverImage: string;
  html: string;
  cta: string;
}

/** Documents that links to "Promo" name. */
export const promotions: Record<string, Promotion> = {
  'monsoon.json': {
    coverImage: picture('beach', 'monsoon'),
    html: `
      <h2>The monsoon sale</h2>
      <p>While it rains at home, the sea is calm elsewhere. Book a beach until the end of the month, and we
        take care of the airport transfers.</p>
      <ul>
        <li>Free transfers on every beach holiday</li>
        <li>Change your dates once, at no cost</li>
        <li>Pay a fifth now, and the rest three weeks before you fly</li>
      </ul>
      <p>The offer holds for departures until March. <b>It can’t be combined with a coupon.</b></p>`,
    cta: 'See the beaches',
  },
};
