/*
 * Starts the chat with the travel team and keeps the id for restoring it. Without an itinerary the
 * user gets a chat for the time before a trip; with one, the trip's start and state decide whether
 * the chat is open. A restoreId saved on the user comes back as `frid` the next time.
 */
import { buildSettings } from '#/platform/buildSettings';
import { ORIGIN } from '#sandbox/frame/origin';
import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { MINUTE_MS, toClockText, toYmd } from '#sandbox/world/dates';
import { stageOf } from '#sandbox/world/trips/createTrips';

/** Days before the departure from which the travel team chats. */
const OPENS_BEFORE = 3;
/**
 * 330 minutes are 5 hours and 30 minutes, added to the clock's time before it is turned into text.
 */
const INDIAN_TIME_OFFSET = 330 * MINUTE_MS;

const offlineContact = buildSettings.appSupportPhoneNumber;

export function chatRoutes({ api }: RouteTable) {
  api.post('mobile/chat/initiate', ({ user, world, query: { itineraryId, anonymousId = '' } }) => {
    const about = {
      feid: user.isGuest ? `guest-${anonymousId}` : user.userId,
      frid: user.chatRestoreId,
      ploveId: user.isGuest ? anonymousId : user.userId,
      name: user.name,
      email: user.email,
      ccode: user.countryPhoneCode,
      mob_num: user.mobileNumber,
      offlineContact,
      isOffHours: world.settings.isChatOffHours,
      currentTime: toClockText(world.clock.now() + INDIAN_TIME_OFFSET),
    };
    if (!itineraryId) return success({ ...about, region: ['pretrip'] });

    const trip = world.trips.one(user, itineraryId);
    // A trip that starts in 3 days can chat, one in 4 days can't, and a cancelled one never can.
    // The date in the reply is the day of opening: a start in 10 days gives day 7.
    if (trip.startsIn > OPENS_BEFORE || trip.isCancelled) {
      return {
        status: 'NOT_INITIATED',
        data: {
          departureDateMillis: world.clock.day(trip.startsIn - OPENS_BEFORE),
          displayMsg:
            'The chat opens three days before you leave. Until then the help desk is there for you.',
          offlineContact,
        },
      };
    }
    const { itinerary } = world.trips.detailsOf(trip);
    // `ploveId` has to follow the spread, so that the itinerary's id replaces the user's.
    return success({
      ...about,
      ploveId: itineraryId,
      d_date: toYmd(world.clock.day(trip.startsIn)),
      destination_region: itinerary.regionCode,
      pelmar_url: `${ORIGIN}/sandbox/`,
      product_url: `${ORIGIN}/sandbox/`,
      region: [stageOf(trip).toLowerCase()],
    });
  });

  api.put('mobile/chat/restoreid', ({ user }, { restoreId }: { restoreId: string }) => {
    user.chatRestoreId = restoreId;
    return success();
  });

  api.get('mobile/df/accesstoken', () => success({ tokenData: 'agent-token', projectId: 'travel-agent' }));
}
