import { alternativeRoutes } from '#/features/alternatives/routes';
import { bookedItineraryRoutes } from '#/features/bookedItinerary/routes';
import { bookingRoutes } from '#/features/booking/routes';
import { bookingsRoutes } from '#/features/bookings/routes';
import { callbackRoutes } from '#/features/callback/routes';
import { campaignRoutes } from '#/features/campaigns/routes';
import { checklistRoutes } from '#/features/checklist/routes';
import { consultantRoutes } from '#/features/consultant/routes';
import { currencyRoutes } from '#/features/currency/routes';
import { dealRoutes } from '#/features/deals/routes';
import { documentRoutes } from '#/features/documents/routes';
import { emergencyRoutes } from '#/features/emergency/routes';
import { exploreRoutes } from '#/features/explore/routes';
import { feedbackRoutes } from '#/features/feedback/routes';
import { forexRoutes } from '#/features/forex/routes';
import { gameRoutes } from '#/features/games/routes';
import { itineraryRoutes } from '#/features/itinerary/routes';
import { itineraryGameRoutes } from '#/features/itineraryGame/routes';
import { journalRoutes } from '#/features/journal/routes';
import { listingRoutes } from '#/features/listings/routes';
import { loyaltyRoutes } from '#/features/loyalty/routes';
import { packingRoutes } from '#/features/packing/routes';
import { paymentRoutes } from '#/features/payments/routes';
import { phraseRoutes } from '#/features/phrases/routes';
import { placeRoutes } from '#/features/places/routes';
import { plannerRoutes } from '#/features/planner/routes';
import { postBookingHomeRoutes } from '#/features/postBookingHome/routes';
import { resortRoutes } from '#/features/resorts/routes';
import { routeEditingRoutes } from '#/features/routeEditing/routes';
import { searchRoutes } from '#/features/search/routes';
import { costingWizardRoutes } from '#/features/shared/costingWizard/routes';
import { hotelRoutes } from '#/features/shared/hotels/routes';
import { passengerRoutes } from '#/features/shared/passengers/routes';
import { paymentResultRoutes } from '#/features/shared/payment/routes';
import { stayRoutes } from '#/features/stays/routes';
import { preTripChatRoutes, supportRoutes } from '#/features/support/routes';
import { testimonialRoutes } from '#/features/testimonial/routes';
import { tripDetailsRoutes } from '#/features/tripDetails/routes';
import { videoFeedRoutes } from '#/features/videoFeeds/routes';
import { visaRoutes } from '#/features/visa/routes';
import { pdfRoutes, voucherRoutes } from '#/features/vouchers/routes';
import { weatherRoutes } from '#/features/weather/routes';
import type { FeatureRoutes, RouteTable } from '#/foundation/navigation/RouteTable';

import { shellRoutes, tripHomeRoutes } from './routes';

export const featureRoutes: readonly FeatureRoutes[] = [
  shellRoutes,
  tripHomeRoutes,
  alternativeRoutes,
  bookedItineraryRoutes,
  bookingRoutes,
  bookingsRoutes,
  callbackRoutes,
  campaignRoutes,
  checklistRoutes,
  consultantRoutes,
  currencyRoutes,
  dealRoutes,
  documentRoutes,
  emergencyRoutes,
  exploreRoutes,
  feedbackRoutes,
  forexRoutes,
  gameRoutes,
  itineraryRoutes,
  itineraryGameRoutes,
  journalRoutes,
  listingRoutes,
  loyaltyRoutes,
  packingRoutes,
  paymentRoutes,
  phraseRoutes,
  placeRoutes,
  plannerRoutes,
  postBookingHomeRoutes,
  resortRoutes,
  routeEditingRoutes,
  searchRoutes,
  costingWizardRoutes,
  hotelRoutes,
  passengerRoutes,
  paymentResultRoutes,
  stayRoutes,
  supportRoutes,
  preTripChatRoutes,
  testimonialRoutes,
  tripDetailsRoutes,
  videoFeedRoutes,
  visaRoutes,
  voucherRoutes,
  pdfRoutes,
  weatherRoutes,
];

const join = (stack: 'root' | 'modal' | 'itinerary'): RouteTable =>
  Object.assign({}, ...featureRoutes.map((routes) => routes[stack]));

const namesOf = ({ root, modal }: FeatureRoutes) => Object.keys({ ...root, ...modal });

export const allRoutes = {
  root: join('root'),
  modal: join('modal'),
  itinerary: join('itinerary'),
  ofTrip: featureRoutes.filter(({ ofTrip }) => ofTrip).flatMap(namesOf),
};
