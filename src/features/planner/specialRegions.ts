/** Trips to Dubai are planned by activities instead of cities. */
export const DUBAI = { regionCode: 'dxb', cityId: 20 };

/** Trips to the Maldives are not planned at all: the traveller picks a resort. */
export const MALDIVES = { regionCode: 'mle', cityId: 49 };
