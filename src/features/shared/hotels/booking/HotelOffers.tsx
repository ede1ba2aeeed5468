/*
 * Maps the booking state onto the props of `BankOffers` and keeps nothing itself. The caller's
 * props are spread last, so they win over those derived here.
 */
import type { ComponentProps } from 'react';

import { BankOffers } from '#/features/shared/offers/BankOffers';
import { getDiscountAmounts } from '#/features/shared/offers/getDiscountAmounts';

import type { HotelBookingState } from './HotelBookingState';

/**
 * `disabled` is taken out before that spread: a caller can add a reason to disable the line, but
 * can't lift the state's own.
 */
interface HotelOffersProps extends ComponentProps<typeof BankOffers> {
  state: HotelBookingState;
}

/** The offers of a one-hotel booking. Their line takes no press while the price is changing. */
export function HotelOffers({ state, disabled, ...props }: HotelOffersProps) {
  // Until an itinerary is there, its id and discounts are passed on as undefined.
  const { itineraryDetail, displayCurrency, isLoading, couponApplying } = state;
  const itinerary = itineraryDetail?.itinerary;
  return (
    <BankOffers
      {...getDiscountAmounts(itinerary?.discounts)}
      itineraryId={itinerary?.itineraryId}
      isDomestic={itinerary?.domestic}
      displayCurrency={displayCurrency}
      applying={couponApplying}
      disabled={disabled || isLoading || couponApplying}
      {...props}
    />
  );
}
