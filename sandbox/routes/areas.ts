import type { RouteTable } from '#sandbox/frame/routeTable';

import { alternativeRoutes } from './alternatives';
import { appStateRoutes } from './appState';
import { bookingRoutes } from './bookings';
import { chatRoutes } from './chat';
import { checklistRoutes } from './checklist';
import { dealRoutes } from './deals';
import { deviceRoutes } from './device';
import { documentRoutes } from './documents';
import { exploreRoutes } from './explore';
import { feedRoutes } from './feed';
import { feedbackRoutes } from './feedback';
import { fileRoutes } from './files';
import { gameRoutes } from './games';
import { itineraryRoutes } from './itineraries';
import { itineraryChangeRoutes } from './itineraryChanges';
import { itineraryGameRoutes } from './itineraryGame';
import { itinerarySummaryRoutes } from './itinerarySummary';
import { journalRoutes } from './journal';
import { offerRoutes } from './offers';
import { outsideServiceRoutes } from './outsideServices';
import { payingRoutes } from './paying';
import { pictureRoutes } from './pictures';
import { resortRoutes } from './resorts';
import { savedThingsRoutes } from './savedThings';
import { searchRoutes } from './search';
import { sessionRoutes } from './session';
import { staticFileRoutes } from './staticFiles';
import { stayRoutes } from './stays';
import { supportRoutes } from './support';
import { toolRoutes } from './tools';
import { tripPaymentRoutes } from './tripPayments';
import { tripPlannerRoutes } from './tripPlanner';
import { userRoutes } from './user';
import { videoSiteRoutes } from './videoSite';
import { visaRoutes } from './visas';
import { voucherRoutes } from './vouchers';
import { webPageRoutes } from './webPages';

/** Every area's routes. Their order does not matter: fixed paths win over those with parameters. */
export const areas: readonly ((routes: RouteTable) => void)[] = [
  alternativeRoutes,
  appStateRoutes,
  bookingRoutes,
  chatRoutes,
  checklistRoutes,
  dealRoutes,
  deviceRoutes,
  documentRoutes,
  exploreRoutes,
  feedRoutes,
  feedbackRoutes,
  fileRoutes,
  gameRoutes,
  itineraryChangeRoutes,
  itineraryGameRoutes,
  itineraryRoutes,
  itinerarySummaryRoutes,
  journalRoutes,
  offerRoutes,
  outsideServiceRoutes,
  payingRoutes,
  pictureRoutes,
  resortRoutes,
  savedThingsRoutes,
  searchRoutes,
  sessionRoutes,
  staticFileRoutes,
  stayRoutes,
  supportRoutes,
  toolRoutes,
  tripPaymentRoutes,
  tripPlannerRoutes,
  userRoutes,
  videoSiteRoutes,
  visaRoutes,
  voucherRoutes,
  webPageRoutes,
];
