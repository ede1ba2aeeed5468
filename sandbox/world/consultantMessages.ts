import type { PageWidget } from '#/features/explore/page/PageWidget';
import type { RouteParams } from '#/foundation/navigation/RouteParams';

import type { Clock } from './clock';
import { DAY_MS, toDayMonthYear, toDmy } from './dates';
import { picture } from './picture';
import { sampleId } from './sampleId';
import { staff } from './staff';

const MINUTE_MS = 60_000;
const consultant = staff.SALES_OWNER;

/** What Meera's consultant has sent her, each as the link of a card or a notification. */
export function consultantLinks(clock: Clock) {
  const share = (itineraryId: string, startsIn: number, minutesAgo: number, content: string) => ({
    itineraryId,
    content,
    additionalData: {
      adminName: consultant.name,
      adminImage: consultant.imageUrl,
      departureDate: toDayMonthYear(clock.day(startsIn)),
      sharedTimeMillis: String(clock.now() - minutesAgo * MINUTE_MS),
    },
  });
  const paris = share(
    sampleId('meera-saved-paris'),
    40,
    3 * 24 * 60,
    '<p>Dear Meera,</p><p>here is Paris as we discussed it, with time left for getting lost.</p>',
  );
  const island = share(
    sampleId('meera-saved-island'),
    60,
    4 * 24 * 60,
    '<p>And in case you’d rather do nothing at all: <b>an island</b> that you can walk around before breakfast.</p>',
  );

  const link = <Name extends keyof RouteParams>(name: Name, modalData: NonNullable<RouteParams[Name]>) => ({
    link: name,
    modalData,
  });
  return {
    oneItinerary: link('SharedItinerary', paris),
    allItineraries: link('SharedItinerary', { list: [paris, island] }),
    tripDetails: link('GCM', {
      title: 'Paris for two',
      bannerImage: picture('city', 'paris-evening'),
      costingConfig: {
        departureAirport: 'BOM',
        departureDate: toDmy(clock.now() + 40 * DAY_MS),
        tripType: 'COUPLE',
        hotelGuestRoomConfigurations: [{ adultCount: 2, childAges: [] }],
      },
    }),
  };
}

export function consultantCards(clock: Clock): PageWidget[] {
  const { allItineraries, tripDetails } = consultantLinks(clock);
  return [
    {
      type: 'ALERT_CARD',
      widgetName: 'SHARED_ITINERARIES',
      data: {
        elements: [
          {
            title: 'Paris or an island?',
            message: `${consultant.name} has planned both for you.`,
            type: 'info',
            cta: 'Read her notes',
            ...allItineraries,
          },
        ],
      },
    },
    {
      type: 'ALERT_CARD_2',
      widgetName: 'TRIP_DETAILS',
      data: {
        tag: 'PARIS FOR TWO',
        title: 'Who comes along?',
        message: 'Look over the day and the travellers.',
        cta: 'Trip details',
        icon: 'compass',
        ...tripDetails,
      },
    },
  ];
}
