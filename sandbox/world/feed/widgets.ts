/*
 * Makes the cards of a trip's feed, one exported function for each card. Each takes the same
 * FeedContext and returns a widget, or undefined when that card has nothing to say, so callers
 * have to drop the gaps. The helpers at the top answer the shared questions: which stays there
 * are, which of them is the current one, and which bookings still lie ahead. Nothing is stored
 * between calls: the context alone, with its trip, its moments and its time, decides what is
 * shown, and the static tips and pictures fill in the rest.
 */
import type { TripChecklist } from '#/stores/records/Checklist';
import type { CityStay, ItineraryDetail, TransferMode } from '#/stores/records/Itinerary';
import type { TripFeedData, TripFeedWidget } from '#/stores/records/TripFeedWidget';
import { cityTips } from '#sandbox/world/catalogue/cityTips';
import { DAY_MS, toClockText, toDayAndMonth } from '#sandbox/world/dates';
import { image } from '#sandbox/world/picture';
import type { Trip } from '#sandbox/world/trips/Trip';
import { isOnArrival, visasOf } from '#sandbox/world/visas/composeVisas';

import type { BookedMoment } from './bookedMoments';

/**
 * The times of the moments and the days of the itinerary are compared with now directly, so all of
 * them have to be on the same clock. The moments have to be sorted from earliest to latest,
 * because the cards cut them by position and not by date.
 */
export interface FeedContext {
  trip: Trip;
  details: ItineraryDetail;
  checklist: TripChecklist;
  moments: readonly BookedMoment[];
  /** Local time where the travellers are, as if it were UTC. */
  now: number;
}

/** A widget, or nothing when the trip has nothing to show in it. */
export type MakeWidget = (context: FeedContext) => TripFeedWidget | undefined;

/** The type names the widget, too, when taps on it are reported. */
const widget = <Type extends keyof TripFeedData>(
  type: Type,
  name: string,
  data: TripFeedData[Type],
): TripFeedWidget => ({ type, identifier: name, widgetName: name.toUpperCase(), data }) as TripFeedWidget;

/**
 * Follows the order of allCityKeys, which the search for the current stay relies on. Keys without
 * a stay are dropped, so the result may be shorter than the list of keys, or empty.
 */
const stays = ({ itinerary, iterCityByKey }: ItineraryDetail) =>
  itinerary.allCityKeys.map((key) => iterCityByKey[key]).filter((stay) => stay !== undefined);

/**
 * A stay without days, or whose first day is not found, begins at 0. That is before any present
 * time, so such a stay counts as already begun.
 */
const firstDay = (details: ItineraryDetail, { allDayKeys }: CityStay) =>
  details.iterDayByKey[allDayKeys[0] ?? '']?.dayTs ?? 0;

/** Where the travellers are, or where they will be first. */
const currentStay = ({ details, now }: FeedContext) =>
  stays(details).findLast((stay) => firstDay(details, stay) <= now) ?? stays(details)[0];

/**
 * Takes the last stay that has begun. With stays that begin on days 1, 4 and 7, day 5 gives the
 * second one, and a time before day 1 falls back to the first. Without stays the lookup uses 0 as
 * the id, and callers have to cope with finding no city.
 */
const currentCity = (context: FeedContext) => context.details.cityById[currentStay(context)?.cityId ?? 0];

/**
 * A hired car and a car with a driver share one icon here, though their vouchers below are of
 * different types.
 */
const glyphs: Record<TransferMode, string> = {
  FLIGHT: 'flight',
  TRAIN: 'train',
  FERRY: 'ferry',
  RENTALCAR: 'car',
  BUS: 'bus',
  CAR: 'car',
};

/**
 * Translates how one travels into the voucher type that a deep link needs. The two sets of names
 * differ: RENTALCAR gains an underscore, and both BUS and CAR become TRANSFER.
 */
const voucherTypes: Record<TransferMode, string> = {
  FLIGHT: 'FLIGHT',
  TRAIN: 'TRAIN',
  FERRY: 'FERRY',
  RENTALCAR: 'RENTAL_CAR',
  BUS: 'TRANSFER',
  CAR: 'TRANSFER',
};

/**
 * One entry for each stay, for the full and the lite route card alike, so a change here shows in
 * both.
 */
const toTripView = ({ details }: FeedContext) =>
  stays(details).map((stay) => {
    const city = details.cityById[stay.cityId];
    const start = firstDay(details, stay);
    // The slot by which the travellers reach this city. A stay without one is looked up under the
    // empty key, and all that follows copes with finding no slot.
    const arrival = details.iterSlotByKey[stay.transferSlot ?? ''];
    const way = arrival?.intercityTransferSlotDetailVO?.directTransferDetail;
    // Without a direct transfer the arrival is taken to be a flight, which also sets the voucher
    // type of the link.
    const mode = way?.transferMode ?? 'FLIGHT';
    // The transfer's own reference comes first, then that of the arriving flight. When there is
    // neither, the entry gets no deepLink at all and keeps just the plain link to the itinerary.
    const reference = way?.transferCostingIdenfier ?? arrival?.arrivalSlotDetail?.flightCostingKey;
    return {
      cityName: city?.cityName ?? '',
      period: `${toDayAndMonth(start)} - ${toDayAndMonth(start + stay.nights * DAY_MS)}`,
      image: { uri: city?.image ?? '' },
      icon: glyphs[mode],
      date: String(start),
      link: 'BookedItinerary',
      ...(reference && { deepLink: { voucherType: voucherTypes[mode], costingIdentifier: reference } }),
    };
  });

export const tripView: MakeWidget = (context) =>
  widget('TRIP_VIEW', 'trip_view', { title: 'Your route', data: toTripView(context) });

export const tripViewLite: MakeWidget = (context) =>
  widget('TRIP_VIEW_LITE', 'trip_view_lite', { data: toTripView(context) });

/**
 * The first entry of a list is labelled NEXT and those after it THEN, so the index has to be the
 * position among the bookings shown. A booking without a place shows its title alone, without a
 * trailing comma.
 */
const toDayAhead = (moment: BookedMoment, index: number) => ({
  image: { uri: moment.image },
  label: index ? 'THEN' : 'NEXT',
  title: `${toDayAndMonth(moment.time)}, ${toClockText(moment.time)}`,
  text: moment.place ? `${moment.title}, ${moment.place}` : moment.title,
  voucherType: moment.voucherType,
  costingIdentifier: moment.costingIdentifier,
});

/**
 * Also marks where laterDays takes over from dayAhead, and caps the number of question cards in
 * howWasIt.
 */
const SHOWN_AHEAD = 3;

/**
 * A booking leaves this list at the moment it begins, so the cards move on by themselves as now
 * advances.
 */
const ahead = ({ moments, now }: FeedContext) => moments.filter(({ time }) => time > now);

/**
 * Shows the first three bookings to come. After the last one has begun the card disappears instead
 * of standing empty.
 */
export const dayAhead: MakeWidget = (context) => {
  const elements = ahead(context).slice(0, SHOWN_AHEAD).map(toDayAhead);
  return elements.length ? widget('DAY_AHEAD', 'day_ahead', { title: 'Coming up', elements }) : undefined;
};

/**
 * Goes on where dayAhead stops, with four more at most, so no booking is in both cards. With five
 * bookings ahead, dayAhead has the first three and this one the fourth and fifth; with three or
 * fewer there is no card.
 */
export const laterDays: MakeWidget = (context) => {
  const elements = ahead(context)
    .slice(SHOWN_AHEAD, SHOWN_AHEAD + 4)
    .map((moment) => ({ ...toDayAhead(moment, 1), label: 'LATER' }));
  return elements.length
    ? widget('DAY_AHEAD_LITE', 'day_ahead_lite', { title: 'And after that', elements })
    : undefined;
};

export const checklist: MakeWidget = (context) => widget('CHECKLIST', 'checklist', context.checklist);

/**
 * Trains and ferries share this sentence. A voucher type without an entry in the table below gets
 * no travel alert.
 */
const beThereEarly = (place: string) => `Please be at ${place} 20 minutes early.`;

/** What to mind on the way, by how one travels. */
const advice: Partial<Record<BookedMoment['voucherType'], (place: string) => string>> = {
  FLIGHT: () => 'Please be at the airport three hours before.',
  TRAIN: beThereEarly,
  FERRY: beThereEarly,
  TRANSFER: (place) => `Your driver waits at ${place}.`,
  RENTAL_CAR: (place) => `Bring your driving licence to ${place}.`,
};

/**
 * The travel alert comes first and only when there is something to announce. The two general hints
 * are there in any case, so this card, unlike many others, is made for every trip.
 */
export const alerts: MakeWidget = (context) => {
  // Skips bookings for which there is no advice. The alert may therefore be about a later booking
  // than the one dayAhead calls NEXT.
  const way = ahead(context).find(({ voucherType }) => advice[voucherType]);
  const cityName = currentCity(context)?.cityName;
  return widget('ALERT_CARD', 'alerts', {
    canDismiss: true,
    elements: [
      ...(way
        ? [
            {
              title: `${way.title}:`,
              message: `${toDayAndMonth(way.time)} at ${toClockText(way.time)}. ${advice[way.voucherType]?.(way.place)}`,
              type: 'info' as const,
              cta: 'Open the voucher',
              deepLink: { voucherType: way.voucherType, costingIdentifier: way.costingIdentifier },
            },
          ]
        : []),
      {
        title: 'Bags closed, please.',
        message: `There are pickpockets at the busy sights of ${cityName}.`,
        type: 'alert',
        cta: 'Emergency numbers',
        link: 'EmergencyContacts',
        modalData: {},
      },
      {
        title: 'Cash or card?',
        message: 'Always pay in the local currency. The other rate is worse.',
        type: 'info',
        cta: 'See the rates',
        link: 'CurrencyConverter',
        modalData: {},
      },
    ],
  });
};

/**
 * Depends on the visa references and not on the list of countries: no references, or an empty
 * list, means no card. It shares its type with the visas card, so the identifier is what tells the
 * two apart.
 */
export const borders: MakeWidget = ({ details }) => {
  const countries = details.itinerary.countries.map(({ name }) => name);
  return details.allVisaCostingRefs?.length
    ? widget('ALERT_CARD_2', 'borders', {
        tag: 'AT THE BORDER',
        title: 'Passports, please',
        message: `Have them at hand on the way through ${countries.join(', ')}.`,
        cta: 'My passport details',
        icon: 'visa',
        pattern: 'VISA_ALERT',
        link: 'PassportDetails',
        modalData: {},
      })
    : undefined;
};

export const visas: MakeWidget = ({ trip, details }) => {
  // Leaves the visas that still need work before departure: those given on arrival and those
  // already granted are out.
  const [first, ...others] = visasOf(trip, details).filter(
    (visa) => !isOnArrival(visa) && visa.step !== 'GRANTED',
  );
  // One open visa is named by its country, several are counted. With three open, others holds two
  // and the title says 3 visas to go.
  return first
    ? widget('ALERT_CARD_2', 'visas', {
        tag: 'VISA',
        title: others.length ? `${others.length + 1} visas to go` : `Visa for ${first.country}`,
        message: 'Get the list of papers that fits your job and your family by e-mail.',
        cta: 'Send me the list',
        icon: 'visa',
        pattern: 'VISA_ALERT',
        link: 'VisaChecklist',
        modalData: {},
      })
    : undefined;
};

/** Tools that nobody needs at home. */
const forAbroad = ({ details }: FeedContext) =>
  details.itinerary.domestic
    ? []
    : [
        { title: 'Say it right', image: image('thing', 'phrases'), link: 'PhraseBook', modalData: {} },
        { title: 'Foreign cash', image: image('thing', 'cash'), link: 'Forex', modalData: {} },
      ];

/**
 * The tools for abroad stand between the weather and the help entry, and a domestic trip simply
 * has a shorter row. Places opens for the current stay's city, so the entry changes its target as
 * the trip goes on.
 */
export const handyOnTheWay: MakeWidget = (context) =>
  widget('CAROUSEL', 'handy', {
    title: 'Handy on the way',
    elements: [
      {
        title: 'Places nearby',
        image: image('food', 'nearby'),
        link: 'Places',
        modalData: { city: currentStay(context)?.cityId },
      },
      { title: 'Weather', image: image('thing', 'weather'), link: 'Weather', modalData: {} },
      ...forAbroad(context),
      { title: 'Help at once', image: image('woman', 'help'), link: 'EmergencyContacts', modalData: {} },
    ],
  });

export const beforeYouGo: MakeWidget = (context) =>
  widget('CAROUSEL', 'before_you_go', {
    title: 'Before you go',
    backdrop: true,
    elements: [
      { title: 'Pack', image: image('thing', 'suitcase'), link: 'PackingChecklist', modalData: {} },
      { title: 'Weather', image: image('thing', 'weather'), link: 'Weather', modalData: {} },
      ...forAbroad(context),
    ],
  });

/**
 * Tips are kept by city id, and a city without one gets no card. The card and the modal it opens
 * are filled from the same tip and the same picture, so they cannot drift apart.
 */
export const cityTip: MakeWidget = (context) => {
  const cityId = currentStay(context)?.cityId ?? 0;
  const tip = cityTips[cityId];
  // Takes the second picture of the city, as the first has index 0. A city with fewer pictures
  // gets an empty address.
  const shown = { uri: currentCity(context)?.images?.[1] ?? '' };
  return tip
    ? widget('INFO_CARD', 'city_tip', {
        title: tip.title,
        content: tip.content,
        image: shown,
        link: 'InfoCardModal',
        modalData: {
          title: tip.title,
          content: tip.content,
          image: shown,
          quote: tip.quote,
          bulletedList: tip.points,
          actions: [{ text: 'Explore', icon: 'location', link: 'Places', screenProps: { city: cityId } }],
        },
      })
    : undefined;
};

export const cityVideo: MakeWidget = (context) => {
  // Looks forward, to the first stay that has not begun. With stays from days 1, 4 and 7, day 5
  // gives the third. During the last stay there is none, and the line below falls back to the
  // current one.
  const next = stays(context.details).find((stay) => firstDay(context.details, stay) > context.now);
  const stay = next ?? currentStay(context);
  const city = context.details.cityById[stay?.cityId ?? 0];
  // The video is part of the city's tip, so either may be absent, and then there is no card.
  const video = cityTips[stay?.cityId ?? 0]?.video;
  return video
    ? widget('EXPERIENCE_VIDEO', 'city_video', {
        title: video.title,
        content: `A first look at ${city?.cityName}.`,
        image: { uri: city?.image ?? '' },
        videoLink: { vimeoId: video.id, previewImgUrl: city?.image },
        link: 'InfoCardModal',
        modalData: { title: video.title },
      })
    : undefined;
};

/**
 * A completed trip gets another title and no date beside the icon, since the present day is no
 * longer a day of the trip.
 */
export const journal: MakeWidget = (context) => {
  const isOver = context.details.itinerary.stage === 'COMPLETED';
  return widget('BIG_IMAGE_CARD', 'journal', {
    title: isOver ? 'Write the trip down before it fades' : 'Write the day down while it is fresh',
    type: 'Your travel journal',
    image: { uri: currentCity(context)?.image ?? '' },
    icon: 'journal',
    iconText: isOver ? undefined : toDayAndMonth(context.now),
    link: 'JournalHome',
    modalData: {},
  });
};

/** Yesterday's bookings, one card each, until they are answered or swiped away. */
export const howWasIt: MakeWidget = ({ trip, moments, now }) => {
  // The window reaches 48 hours back, wider than yesterday alone. The question's name joins trip
  // and booking, and the same name is looked up in trip.answered, so its form must not change or
  // answered cards come back. Answered ones are removed before the cut, so that they don't take up
  // one of the three places, and the cut keeps the latest bookings.
  const elements = moments
    .filter(({ time }) => time < now && time > now - 2 * DAY_MS)
    .map((moment) => ({ moment, question: `CARD_${trip.itineraryId}_${moment.costingIdentifier}` }))
    .filter(({ question }) => !trip.answered?.includes(question))
    .slice(-SHOWN_AHEAD)
    .map(({ moment, question }) => ({
      url: `mobile/questions/${encodeURIComponent(question)}`,
      title: 'How did you like it?',
      text: moment.title,
    }));
  return elements.length ? widget('FEEDBACK_SWIPER', 'how_was_it', { elements }) : undefined;
};

/**
 * Needs nothing from the context, like the other cards with fixed text, but has the common type so
 * that it can be used wherever a maker is expected.
 */
export const tellUs: MakeWidget = () =>
  widget('TOOL_TIP', 'tell_us', {
    title: 'Something has changed?',
    text: 'Tell us early and we will move what can be moved.',
    quote: 'There is always another train.',
    image: image('travellers', 'couple'),
    options: [
      {
        title: 'Another flight',
        text: 'Tell us the new time',
        link: 'ContactUs',
        modalData: { type: 'GENERAL', subject: 'We take another flight' },
      },
      { title: 'Other dates', text: 'Move or cancel', link: 'RescheduleStatus', modalData: {} },
      { title: 'Help desk', text: 'Tickets and answers', link: 'SupportCenter', modalData: {} },
      { title: 'My story', text: 'Send us a video', link: 'TestimonialTermsAndCondition', modalData: {} },
    ],
  });

export const tellYourStory: MakeWidget = () =>
  widget('TOOL_TIP', 'tell_your_story', {
    title: 'How was it?',
    text: 'A short video of your trip earns you coins for the next one.',
    image: image('travellers', 'family'),
    options: [
      {
        title: 'Tell your story',
        link: 'TestimonialTermsAndCondition',
        modalData: {},
        color: 'rgba(0,198,132,1)',
      },
    ],
  });

/**
 * The date in the title is the first day of the first stay, so a trip without stays gets no card.
 * The trip type in lower case picks the picture of the travellers.
 */
export const getReady: MakeWidget = ({ trip, details }) => {
  const [first] = stays(details);
  if (!first) return undefined;
  return widget('TOOL_TIP', 'get_ready', {
    title: `You leave on ${toDayAndMonth(firstDay(details, first))}`,
    text: 'We take care of the bookings. You may start looking forward to it.',
    image: image('travellers', trip.plan.tripType.toLowerCase()),
    options: [
      { title: 'Start packing', link: 'PackingChecklist', modalData: {}, color: 'rgba(0,198,132,1)' },
    ],
  });
};

export const needHelp: MakeWidget = () =>
  widget('TOOL_TIP', 'need_help', {
    title: 'Any questions?',
    text: 'Read our answers, write to us, and see what became of your tickets.',
    image: image('travellers', 'solo'),
    options: [{ title: 'Help desk', link: 'SupportCenter', modalData: {}, color: 'rgba(0,198,132,1)' }],
  });

/**
 * The data is an empty object, as this widget type takes nothing from the trip.
 */
export const referFriends: MakeWidget = () => widget('REFER_MEMBER', 'refer_friends', {});
