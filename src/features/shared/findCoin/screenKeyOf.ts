/*
 * Builds the key under which the coin hunt remembers a screen. The checks run from the most
 * specific to the most general: a new page, a game id, the first route of the stack, the screen's
 * own subject, and last the tab or bare name. The first that applies decides, so their order is
 * part of the result.
 */
import {
  SCREEN_ACTIVITY_DETAIL,
  SCREEN_FLIGHT_DETAIL,
  SCREEN_HOTEL_DETAIL,
  SCREEN_HOTEL_LISTING,
  SCREEN_ITINERARY,
  SCREEN_ITINERARY_ACTIVITY_LISTING,
  SCREEN_ITINERARY_FLIGHT_LISTING,
  SCREEN_MALDIVES_DETAIL,
  SCREEN_NEW_PAGE,
  SCREEN_OTA_HOTEL,
} from '#/foundation/constants/routeNames';

interface Route {
  name: string;
  params?: object;
}

/** The route parameters that tell what a screen is about. */
interface Subject {
  newPageName?: string;
  gameId?: string;
  slug?: string;
  itineraryId?: string;
  alternateFlow?: unknown;
  activitySlotKey?: string;
  activityOtherDetails?: { activityId?: string | number };
  activityId?: string | number;
  slotKey?: string;
  flightData?: { identifier?: string };
  hotelCostingKey?: string;
  hotelData?: { planningToolId?: string | number };
}

/**
 * Drops empty parts, so no key has a doubled separator: `HotelDetail`, 7, `i1` and undefined give
 * `HotelDetail__7__i1`. A numeric 0 is dropped as well.
 */
const join = (...parts: (string | number | undefined)[]) => parts.filter(Boolean).join('__');

/** Names a screen together with its subject, so that each itinerary, hotel or tab has its own chance of a coin. */
export function screenKeyOf({ name, params }: Route, stack: readonly Route[], tabName?: string): string {
  const own: Subject = params ?? {};
  if (name === SCREEN_NEW_PAGE) return own.newPageName || name;
  if (own.gameId) return join(name, own.gameId);

  // A screen alone in its stack has no parent, so it falls through to its own subject.
  const firstRoute = stack.length > 1 ? stack[0] : undefined;
  const first: Subject = firstRoute?.params ?? {};
  // The item comes before the itinerary, and `alternateFlow` keeps the two flows of one listing
  // apart.
  if (firstRoute?.name === SCREEN_ITINERARY) {
    const flow = own.alternateFlow ? 'alternateFlow' : undefined;
    return join(name, itineraryItemOf(name, own), first.itineraryId || first.slug, flow);
  }
  if (firstRoute?.name === SCREEN_MALDIVES_DETAIL || firstRoute?.name === SCREEN_OTA_HOTEL) {
    // The first route's subject wins, so `Rooms` with its own `i2` above a resort `coral` becomes
    // `Rooms__coral`.
    return join(name, first.itineraryId || first.gameId || first.slug || own.itineraryId);
  }

  const subject = own.slug || own.itineraryId;
  // A tab name replaces the screen's name entirely, and only when there is no subject.
  return subject ? join(name, subject) : tabName || name;
}

/**
 * Finds which part of the itinerary a screen shows. Other screens yield undefined, which `join`
 * leaves out, so they share one key per itinerary and flow.
 */
function itineraryItemOf(routeName: string, own: Subject) {
  switch (routeName) {
    case SCREEN_ACTIVITY_DETAIL:
      return own.activitySlotKey || own.activityOtherDetails?.activityId;
    case SCREEN_ITINERARY_ACTIVITY_LISTING:
      return own.activityId || own.slotKey;
    case SCREEN_FLIGHT_DETAIL:
    case SCREEN_ITINERARY_FLIGHT_LISTING:
      return own.flightData?.identifier;
    case SCREEN_HOTEL_LISTING:
      return own.hotelCostingKey;
    case SCREEN_HOTEL_DETAIL:
      return own.hotelData?.planningToolId;
    default:
      return undefined;
  }
}
