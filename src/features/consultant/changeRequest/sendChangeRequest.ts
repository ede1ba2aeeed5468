/*
 * Makes a link to the itinerary, hands it to WhatsApp with the message, and then files the message
 * as a call note. The link has to come first because it is part of the text. An error in making
 * the link or in opening WhatsApp reaches the caller, whereas one in the filing is just logged.
 */
import { sendCallNote } from '#/features/shared/itinerary/requests';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { envConfig } from '#/foundation/config/envConfig';
import { EVENT_ITINERARY_SEND_ON_WHATSAPP } from '#/foundation/constants/analyticsEvents';
import { withQuery } from '#/foundation/constants/buildPath';
import { SCREEN_ITINERARY } from '#/foundation/constants/routeNames';
import { generateFirebaseDynamicLink } from '#/foundation/links/dynamicLinks';
import { logError } from '#/foundation/logging/logError';
import type { RouteParams } from '#/foundation/navigation/RouteParams';
import { buildSettings } from '#/platform/buildSettings';
import { openAddress } from '#/platform/links/systemLinks';

/** Opens WhatsApp with the message and a link to the itinerary. Only then is the message filed with the itinerary. */
export async function sendChangeRequest(
  message: string,
  {
    whatsappNumber,
    mobileNumber,
    itineraryId = '',
    slug = '',
    eventAttributes,
  }: RouteParams['ItineraryRequestChange'] = {},
): Promise<void> {
  const link = await generateFirebaseDynamicLink({
    link: withQuery(`${envConfig.appHost}/`, { screen: SCREEN_ITINERARY, itineraryId, slug }),
  });
  const text = encodeURIComponent(`${message}. ${link}`);
  // `||` passes over empty numbers as well as missing ones.
  const phone = encodeURIComponent(whatsappNumber || mobileNumber || buildSettings.supportPhoneNumber);

  // Awaited only after the event is recorded, so the attempt is counted even if the opening is
  // rejected.
  const opening = openAddress(`whatsapp://send?text=${text}&phone=+91${phone}`);
  recordEvent(EVENT_ITINERARY_SEND_ON_WHATSAPP.name, { ...eventAttributes, message });
  await opening;
  if (itineraryId) sendCallNote(itineraryId, message).catch(logError);
}
