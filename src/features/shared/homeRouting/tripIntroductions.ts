/*
 * Prepares the two introductions that a traveller sees before the home of a booked trip: what the
 * app does, and who looks after the trip. Both load their list from the static server and fall
 * back to the one built in here. They navigate nowhere themselves but complete with a function
 * that does, so the caller can load early and open once its screen is free. The trip has to be
 * selected beforehand, since the countdown reads its start date from the store.
 */
import dayjs from 'dayjs';

import { CONSTANT_awsJsonServer } from '#/foundation/config/envConfig';
import {
  CONSTANT_maldivesPocCardData,
  CONSTANT_pocCardData,
  CONSTANT_postBookingIntroData,
} from '#/foundation/constants/endpoints';
import { SCREEN_AGENT_INFO, SCREEN_POST_BOOKING_INTRO } from '#/foundation/constants/routeNames';
import { logError } from '#/foundation/logging/logError';
import { navigationDispatcher } from '#/foundation/navigation/navigationService';
import { resetTo } from '#/foundation/navigation/resetActions';
import { rootStore } from '#/stores/rootStore';

import { preparePostBookingHome } from './openPostBookingHome';
import { fetchAccountOwner, fetchStaticList } from './requests';

export interface IntroSlide {
  title: string;
  description: string;
  /** The address of a picture. */
  image: string;
}

/** Something that the traveller can ask the account owner for. */
export interface PocCard {
  title: string;
  description: string;
  /** A glyph name of the app's icon font. */
  iconName: string;
}

const coverImage = (number: number) =>
  `${CONSTANT_awsJsonServer}so-feedback/intro-cover-images/${number}.png`;

/**
 * Texts may hold the placeholder `:pendingDays`, which `withPendingDays` fills in. Slides from the
 * static server go through the same step and may use it too.
 */
const builtInSlides: IntroSlide[] = [
  {
    title: 'It’s vacay time! Let the fun begin!',
    description: 'You are :pendingDays days away from the best holiday ever!',
    image: coverImage(1),
  },
  {
    title: 'Live on-trip support',
    description: 'Your trip is important to us. We’ll stay on the line :)',
    image: coverImage(2),
  },
  {
    title: 'Visa assistance',
    description:
      'You do the travelling. We’ll take care of the paperwork—visa assistance every step of the way!',
    image: coverImage(3),
  },
  {
    title: 'Easy access to everything travel',
    description:
      'You’ve got all your bookings in one place—flights, hotels, activities—you tap it and it’s here!',
    image: coverImage(4),
  },
];

/**
 * Shown for all trips when the static server fails, including those to the Maldives, which
 * otherwise have a list of their own.
 */
const builtInCards: PocCard[] = [
  {
    title: 'Vouchers',
    description: 'All the travel documents you’ll need for your trip',
    iconName: 'pass',
  },
  {
    title: 'Visa assistance',
    description: 'Step-by-step assistance to ensure your visa application is perfect',
    iconName: 'visa-related',
  },
  {
    title: 'Itinerary changes',
    description: 'Any last-minute changes you want to make to your itinerary',
    iconName: 'payment',
  },
];

// Each completes with what opens the introduction.

/** What the app does for a booked trip, told once. */
export async function preparePostBookingIntro(): Promise<() => void> {
  const { startDate } = rootStore.itineraries.startEndDates;
  // Counts full days from now and drops the rest, so 11 days and 14 hours give 11. A start that
  // has passed gives 0 or less.
  const pendingDays = dayjs(startDate).diff(undefined, 'day');
  const introData = await loadList(CONSTANT_postBookingIntroData, builtInSlides, (slide) =>
    withPendingDays(slide, pendingDays),
  );
  return () => navigationDispatcher(resetTo(SCREEN_POST_BOOKING_INTRO, { introData }));
}

/** Who looks after the trip, told once. */
export async function prepareAccountOwnerIntro(
  itineraryId: string,
  isMaldives: boolean,
): Promise<() => void> {
  const pocCardData = await loadList(
    isMaldives ? CONSTANT_maldivesPocCardData : CONSTANT_pocCardData,
    builtInCards,
    (card) => card,
  );
  // A failure is logged and treated like a missing owner. The cards alone would introduce nobody,
  // so the trip's home is prepared instead.
  const owner = await fetchAccountOwner(itineraryId).catch(logError);
  if (!owner) return preparePostBookingHome();
  const { ownerName, imageUrl: ownerImage } = owner;
  const params = { itineraryId, ownerName, ownerImage, pocCardData };
  return () => navigationDispatcher(resetTo(SCREEN_AGENT_INFO, params));
}

/** The list as the static server has it, or else as it was when the app was built. */
async function loadList<Entry>(path: string, builtIn: Entry[], prepare: (entry: Entry) => Entry) {
  try {
    // Awaiting and mapping inside the `try` lets a malformed reply fall back as well: a body that
    // isn't a list, or an entry without the texts that `prepare` works on, throws here.
    return (await fetchStaticList<Entry>(path)).map(prepare);
  } catch (error) {
    logError(error);
    return builtIn.map(prepare);
  }
}

/**
 * With 19 days left, “Only :pendingDays days” becomes “Only 19 days”. Below 2, or when the number
 * is NaN, the whole description gives way to a welcome, as a count would read badly. Descriptions
 * without the placeholder stay as they are, however near the start is. Only the first placeholder
 * of a text is filled.
 */
function withPendingDays({ title, description, image }: IntroSlide, pendingDays: number): IntroSlide {
  const fill = (text: string) => text.replace(':pendingDays', String(pendingDays));
  // NaN when the start isn't known.
  const isSoon = description.includes(':pendingDays') && !(pendingDays >= 2);
  return {
    title: fill(title),
    description: isSoon ? 'Welcome to the best holiday ever!' : fill(description),
    image,
  };
}
