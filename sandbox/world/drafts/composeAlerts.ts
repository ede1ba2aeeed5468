import type { CostedItem, Costings } from '#/stores/records/CostedItem';
import type { ItineraryAlert, ItineraryAlerts, ItineraryDetail } from '#/stores/records/Itinerary';
import { cityById } from '#sandbox/world/catalogue/cities';

const onCard = (message: string): ItineraryAlert => ({ message });
const beforeBooking = (message: string): ItineraryAlert => ({ message, inventory: ['BEFORE_YOU_BOOK'] });
const everywhere = (message: string): ItineraryAlert => ({
  message,
  inventory: ['LINE_ITEM_CARD', 'BEFORE_YOU_BOOK'],
});

function groupOf<Item extends CostedItem>(
  costings: Costings<Item> | undefined,
  alertsOf: (item: Item) => readonly (ItineraryAlert | false)[],
) {
  const entries = Object.values(costings?.costingById ?? {})
    .filter(({ status }) => status === 'SUCCESS')
    .map((item) => [item.configKey, alertsOf(item).filter((alert) => alert !== false)] as const);
  return { alerts: Object.fromEntries(entries.filter(([, alerts]) => alerts.length)) };
}

/** What travellers should know of the trip and its items. Groups with nothing to say are left out. */
export function composeAlerts(details: ItineraryDetail): ItineraryAlerts {
  const passport = beforeBooking('Passports must be valid for six months after your return.');
  const groups = {
    ITINERARY: { alerts: { ...(!details.itinerary.domestic && { itinerary: [passport] }) } },
    FLIGHT: groupOf(details.flightCostings, ({ refundable, trips }) => [
      !refundable && everywhere('This fare is not refunded if you cancel.'),
      Object.values(trips).some(({ routes }) => routes.length > 1) &&
        beforeBooking('You change planes on the way. Your bags go through.'),
    ]),
    HOTEL: groupOf(details.hotelCostings, ({ cityId, refundable, resortCode }) => [
      cityById(cityId).regionCode === 'eur' && everywhere('A city tax for each night is paid at the hotel.'),
      !!resortCode && everywhere('Boats and seaplanes leave for the island by daylight only.'),
      !refundable && beforeBooking('This rate is not refunded if you cancel.'),
    ]),
    ACTIVITY: groupOf(details.activityCostings, ({ activityId }) => {
      const activity = details.activityById?.[activityId];
      return [
        activity?.selectedTourGrade?.durationType === 'FULL' &&
          onCard('A long day out. Take water and good shoes.'),
        activity?.refundable === false &&
          beforeBooking('Tickets are for this day only and are not refunded.'),
      ];
    }),
    TRAIN: groupOf(details.trainCostings, ({ stops, railEuropeSegments }) => [
      !!stops && everywhere(`You change trains at ${railEuropeSegments?.[0]?.destinationStation}.`),
    ]),
    RENTAL_CAR: groupOf(details.rentalCarCostings, () => [
      beforeBooking('The driver needs an international driving permit and a credit card.'),
    ]),
  };
  return Object.fromEntries(Object.entries(groups).filter(([, { alerts }]) => Object.keys(alerts).length));
}
