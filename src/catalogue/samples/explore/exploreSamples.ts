/*
 * Collects the sample maps of the neighbouring modules into one group, keyed by component name. It
 * renders nothing itself, so a new map shows up in this group only once it is added here.
 */
import type { SampleGroups } from '#/catalogue/stories';

import {
  blockCardSamples,
  dealOfferCardSamples,
  featuredCardSamples,
  itineraryCardSamples,
  promoCardSamples,
  promoCarouselSamples,
  routeListSamples,
  savedItineraryCardSamples,
  testimonialCardSamples,
} from './cards';
import { loyaltyCoinCardSamples, referNowCardSamples } from './coins';
import { searchLineItemSamples } from './search';

/**
 * The entry for FeaturedCardTypeOne also brings the type two sample, as both live in
 * featuredCardSamples.
 */
export const exploreSamples: SampleGroups[string] = {
  ItineraryCard: itineraryCardSamples,
  RouteList: routeListSamples,
  DealOfferCard: dealOfferCardSamples,
  SavedItineraryCard: savedItineraryCardSamples,
  TestimonialCard: testimonialCardSamples,
  PromoCard: promoCardSamples,
  PromoCarousel: promoCarouselSamples,
  FeaturedCardTypeOne: featuredCardSamples,
  BlockCard: blockCardSamples,
  SearchLineItem: searchLineItemSamples,
  ReferNowCard: referNowCardSamples,
  LoyaltyCoinCard: loyaltyCoinCardSamples,
};
