import type { PageWidget } from '#/features/explore/page/PageWidget';
import { ORIGIN } from '#sandbox/frame/origin';
import { cities, cityById } from '#sandbox/world/catalogue/cities';
import { cityTips } from '#sandbox/world/catalogue/cityTips';
import { hotels } from '#sandbox/world/catalogue/hotels';
import type { Clock } from '#sandbox/world/clock';
import { consultantCards } from '#sandbox/world/consultantMessages';
import { DAY_MS, toDayAndMonth } from '#sandbox/world/dates';
import { campaignGames } from '#sandbox/world/games/campaignGames';
import { image, picture } from '#sandbox/world/picture';
import { circleNameOf } from '#sandbox/world/stories';

import { blogPosts } from './blogPosts';
import { staffPicks } from './staffPicks';

const animation = (name: string) => `${ORIGIN}/animations/${name}.json`;
/** An upright picture, for cards that don't crop theirs. */
const tallPoster = (name: string) => `${picture('poster', name)}?w=312&h=424`;
const toListing = (slug: string) => ({ link: 'ListingPage', modalData: { slug } });

const cityStories: PageWidget = {
  type: 'STORIES_CARD',
  data: {
    title: 'Cities our customers love',
    items: cities.map(({ cityId, name, pictures }) => ({
      name,
      image: pictures[0] ?? '',
      batchId: `city-${cityId}`,
    })),
  },
};

const offers: PageWidget = {
  type: 'HERO_BANNER',
  items: [
    {
      imageUrl: picture('poster', 'island-escapes-from-four-nights'),
      deepLinking: {
        link: 'NewPage',
        screenData: { newPageName: 'island_escapes', pageTitle: 'Island escapes' },
      },
    },
    {
      imageUrl: picture('poster', 'the-monsoon-beach-sale'),
      deepLinking: {
        link: 'Promo',
        screenData: { slug: 'beach-packages', promoData: `${ORIGIN}/promotions/monsoon.json` },
      },
    },
    {
      imageUrl: picture('poster', 'first-snow-with-the-family'),
      deepLinking: { link: 'ListingPage', screenData: { slug: 'family-packages' } },
    },
  ],
};

const savedItineraries: PageWidget = { type: 'EXPLORE_SAVED_ITINERARIES', data: {} };

const destinations: PageWidget = {
  type: 'COUNTRY_CARDS',
  title: 'Where to next?',
  link: 'PackagesListing',
  apiUrl: 'explore/destinations',
};

const packages = (key: string, title: string): PageWidget => ({
  type: 'PACKAGE_ITINERARY_CARDS',
  title,
  ...toListing(key),
  apiUrl: 'packages',
  httpMethod: 'POST',
  requestPayload: { key, limit: 12 },
  sectionName: title,
});

const deals: PageWidget = {
  type: 'DEALS_CARDS',
  title: 'Gone soon',
  rightText: 'Search',
  link: 'SearchTab',
  apiUrl: 'explore/deals',
};

const coins: PageWidget = {
  type: 'COINS_HIGHTLIGHT_CARDS',
  title: 'Coins for your next trip',
  link: 'LoyaltyCoin',
  data: {
    items: [
      { type: 'MEMBERSHIP_COINS' },
      { type: 'REFER_NOW' },
      {
        type: 'LOTTIE',
        lottieUrl: animation('coinAnimation'),
        link: 'LoyaltyCoin',
        backgroundColor: '#FFE8B8',
      },
      { type: 'IMAGE', image: picture('poster', 'who-leads-the-draw'), link: 'Leaderboard' },
    ],
  },
};

const moods = (clock: Clock): PageWidget => ({
  type: 'IMAGE_CARD',
  title: 'What are you in the mood for?',
  data: {
    destinationCard: true,
    items: [
      { image: tallPoster('barefoot'), ...toListing('beach-packages') },
      { image: tallPoster('snow'), ...toListing('adventure-packages') },
      { image: tallPoster('street-food'), ...toListing('thailand-packages') },
      {
        image: tallPoster('a-film-first'),
        link: 'PretripVideoFeedsScreen',
        modalData: { queryValue: 'pre_trip_videos', title: 'Places in motion' },
      },
      { image: tallPoster('our-own-wishlist'), link: 'WishList', modalData: staffPicks(clock) },
    ],
  },
});

const onHolidayNow: PageWidget = {
  type: 'BOOKED_ITINERARY_CARDS',
  title: 'On holiday right now',
  link: 'PackagesListing',
  apiUrl: 'explore/travelling-now',
};

const SALE_COLOUR = '#3E2598';

const saleAhead = (clock: Clock): PageWidget => ({
  type: 'HIGHLIGHT_CARD',
  data: {
    link: 'DealCampaign',
    paddingBottom: 8,
    backgroundColor: SALE_COLOUR,
    data: [
      { type: 'IMAGE', imageUrl: picture('poster', 'the-sale-of-lights'), height: 240 },
      {
        type: 'ALERT_CARD_2',
        data: {
          tag: 'TWO DAYS ONLY',
          title: `From ${toDayAndMonth(clock.day(1))}, midnight`,
          message: 'Every deal is there until somebody takes it.',
          icon: 'offer',
          backgroundColor: SALE_COLOUR,
          link: 'DealCampaign',
        },
      },
    ],
  },
});

const testimonials: PageWidget = {
  type: 'TESTIMONIAL_CARDS',
  title: 'Back home, and already missing it',
  link: 'TestimonialTermsAndCondition',
  rightText: 'Tell yours',
  apiUrl: 'packages',
  httpMethod: 'POST',
  requestPayload: { key: 'honeymoon-packages', limit: 0 },
};

const resortStories: PageWidget = {
  type: 'STORIES_CARD',
  title: 'Resorts from the inside',
  data: {
    title: 'Resorts worth the flight',
    items: hotels
      .filter(({ resort }) => resort)
      .map(({ slug, name }) => ({
        name: circleNameOf(name),
        image: picture('island', slug),
        batchId: `resort-${slug}`,
      })),
  },
};

const celebrityStories: PageWidget = {
  type: 'STORIES_CARD',
  title: 'Spotted on holiday',
  data: {
    title: 'Where celebrities unwind',
    items: [
      { name: 'Tara', image: picture('woman', 'tara'), batchId: 'resort-moonlight-baa' },
      { name: 'Aditya', image: picture('man', 'aditya'), batchId: 'city-11' },
      { name: 'Maya', image: picture('woman', 'maya'), batchId: 'city-12' },
    ],
  },
};

const games = (clock: Clock): PageWidget => ({
  type: 'CAROUSEL',
  title: 'Play for your holiday',
  widgetName: 'GAMES',
  data: {
    // The tournament's quiz has a card of its own.
    elements: Object.entries(campaignGames(clock))
      .filter(([gameId]) => !gameId.startsWith('australia_tour'))
      .filter(([, { gameEndDate = 0 }]) => gameEndDate > clock.now())
      .map(([gameId, { gameType, title = '' }]) => ({
        title,
        image: image('activity', gameId),
        link: gameType === 'FIND_COIN' ? 'DiwaliCampaign' : 'Game',
        modalData: { gameId },
      })),
  },
});

const australia = (clock: Clock): PageWidget => {
  const tournamentId = 'australia-tour';
  return {
    type: 'TOOL_TIP',
    widgetName: 'AUSTRALIA_TOUR',
    data: {
      title: 'Win a tour of Australia',
      text: 'Plan the best route you can, and answer what comes up on the way.',
      quote: 'There is a kangaroo in every city.',
      image: image('travellers', 'friends'),
      options: [
        {
          title: 'Plan the route',
          text: 'Ten minutes',
          link: 'ItineraryGamePdg',
          modalData: {
            gameId: 'australia_tour_itinerary_2',
            tournamentId,
            theme: 'adventure',
            gameStartDate: clock.day(-7),
            gameEndDate: clock.day(7),
            scoreConstant: 3,
          },
        },
        {
          title: 'Take the quiz',
          text: 'Four questions',
          link: 'QuizGame',
          modalData: { gameId: 'australia_tour_quiz_2', tournamentId },
        },
      ],
    },
  };
};

const tip: PageWidget = {
  type: 'INFO_CARD',
  widgetName: 'CITY_TIP',
  data: {
    title: cityTips[10]?.title ?? '',
    content: cityTips[10]?.content,
    image: image('city', 'paris-evening'),
    link: 'InfoCardModal',
    modalData: {
      title: cityTips[10]?.title,
      content: cityTips[10]?.content,
      quote: cityTips[10]?.quote,
      bulletedList: cityTips[10]?.points,
      image: image('city', 'paris-evening'),
    },
  },
};

/** A route with three nights in each city. */
const routeThrough = (cityIds: readonly number[], icon: string) =>
  cityIds.map((cityId, index) => {
    const { name, pictures } = cityById(cityId);
    return {
      cityName: name,
      period: `Days ${index * 3 + 1} to ${index * 3 + 3}`,
      image: { uri: pictures[0] ?? '' },
      icon,
      date: '',
      link: 'PackagesListing',
    };
  });

const classicRoute: PageWidget = {
  type: 'TRIP_VIEW',
  title: 'Nine days, three cities, one rail pass',
  widgetName: 'CLASSIC_ROUTE',
  data: { data: routeThrough([10, 11, 12], 'train') },
};

const warmRoute: PageWidget = {
  type: 'TRIP_VIEW_LITE',
  title: 'Rather warm all the way?',
  widgetName: 'WARM_ROUTE',
  data: { data: routeThrough([20, 30, 31], 'flight') },
};

const goodToKnow: PageWidget = {
  type: 'ALERT_CARD',
  widgetName: 'GOOD_TO_KNOW',
  data: {
    canDismiss: true,
    elements: [
      {
        title: 'No visa, no waiting:',
        message: 'Thailand and the Maldives stamp your passport when you land.',
        type: 'info',
        cta: 'See the trips',
        ...toListing('beach-packages'),
      },
      {
        title: 'Six months left?',
        message: 'Most countries turn passports away that run out sooner.',
        type: 'alert',
        cta: 'What else they ask for',
        link: 'InfoCardModal',
        modalData: {
          title: 'Before you fly',
          content: 'Look at your passport today. A new one takes three weeks.',
          bulletedList: [
            'Valid for six months after your return',
            'Two empty pages, side by side',
            'No torn cover and no notes of your own',
          ],
        },
      },
      {
        title: 'Windows or aisles?',
        message: 'Tell us once how you like to travel.',
        type: 'info',
        cta: 'My travel profile',
        link: 'EditTravellerProfile',
        modalData: { authenticatedScreen: true },
      },
    ],
  },
};

const travelProfile: PageWidget = {
  type: 'ALERT_CARD_2',
  widgetName: 'TRAVEL_PROFILE',
  data: {
    tag: 'TWO MINUTES',
    title: 'Beach person or museum person?',
    message: 'Five questions, and this page knows what to show you.',
    cta: 'Answer them',
    icon: 'compass',
    pattern: 'VISA_ALERT',
    link: 'TravelProfileWelcome',
    modalData: {},
  },
};

const storyOfTheWeek: PageWidget = {
  type: 'BIG_IMAGE_CARD',
  widgetName: 'STORY_OF_THE_WEEK',
  data: {
    title: 'A palace by candlelight',
    type: 'Story of the week',
    image: image('palace', 'candlelight'),
    link: 'Story',
    modalData: { batchId: 'palace-by-candlelight' },
    height: 240,
  },
};

const nextSteps = (clock: Clock): PageWidget => ({
  type: 'DAY_AHEAD',
  title: 'From here to the beach',
  widgetName: 'HOW_IT_WORKS',
  data: {
    elements: [
      {
        image: image('thing', 'map'),
        label: 'TODAY',
        title: 'Ten minutes',
        text: 'Tell the planner when, where and with whom',
        link: 'Pdg',
        voucherType: '',
        costingIdentifier: '',
      },
      {
        image: image('woman', 'nisha'),
        label: 'TOMORROW',
        title: 'One call',
        text: 'Somebody who has been there goes through it with you',
        link: 'RequestCallback',
        voucherType: '',
        costingIdentifier: '',
      },
      {
        image: image('beach', 'krabi'),
        label: 'SOON',
        title: `From ${toDayAndMonth(clock.now() + 21 * DAY_MS)}`,
        text: 'Vouchers, visas and the first coconut',
        link: 'PackagesListing',
        voucherType: '',
        costingIdentifier: '',
      },
    ],
  },
});

const festivals = (clock: Clock): PageWidget => ({
  type: 'DAY_AHEAD_LITE',
  title: 'Worth a detour',
  widgetName: 'FESTIVALS',
  data: {
    elements: [
      { place: 'Bangkok', what: 'Lanterns on the river', slug: 'thailand-packages', in: 18 },
      { place: 'Lucerne', what: 'Drums and masks in the old town', slug: 'switzerland-packages', in: 33 },
      { place: 'Goa', what: 'Boats full of music', slug: 'goa-packages', in: 47 },
    ].map(({ place, what, slug, in: days }) => ({
      image: image('city', place.toLowerCase()),
      label: place.toUpperCase(),
      title: toDayAndMonth(clock.day(days)),
      text: what,
      ...toListing(slug),
      voucherType: '',
      costingIdentifier: '',
    })),
  },
});

const partners: PageWidget = {
  type: 'PROMOTED_CARDS',
  title: 'From our partners',
  link: 'SearchTab',
  items: [
    {
      imageUrl: picture('room', 'marina-pearl'),
      text: 'Marina Pearl, with breakfast',
      cost: 8900,
      deepLinking: { link: 'StaySearch', screenData: { cityId: 20, slug: 'marina-pearl' } },
    },
    {
      imageUrl: picture('food', 'dinner-in-the-desert'),
      text: 'Dinner in the desert',
      cost: 4200,
      deepLinking: { link: 'ListingPage', screenData: { slug: 'dubai-packages' } },
    },
    {
      imageUrl: picture('vehicle', 'train-panorama'),
      text: 'Four days of trains, all over Switzerland',
      cost: 18400,
      deepLinking: { link: 'ListingPage', screenData: { slug: 'switzerland-packages' } },
    },
  ],
};

const blogs: PageWidget = {
  type: 'BLOG_CARDS',
  title: 'Read on the way to work',
  link: `${ORIGIN}/blog`,
  items: blogPosts.map(({ slug, topic, title, colour }) => ({
    type: topic,
    blogText: title,
    bgColor: colour,
    deepLinking: { link: `${ORIGIN}/blog/${slug}` },
  })),
};

const referFriends: PageWidget = { type: 'REFER_MEMBER', data: {} };

/** The explore home from top to bottom: every type of widget has its place. */
export const explorePage = (clock: Clock, hasConsultant = false): readonly PageWidget[] => [
  cityStories,
  offers,
  savedItineraries,
  ...(hasConsultant ? consultantCards(clock) : []),
  destinations,
  packages('honeymoon-packages', 'Honeymoons worth the wait'),
  coins,
  deals,
  saleAhead(clock),
  moods(clock),
  onHolidayNow,
  testimonials,
  classicRoute,
  warmRoute,
  packages('family-packages', 'Big pools, early dinners'),
  games(clock),
  goodToKnow,
  resortStories,
  australia(clock),
  partners,
  celebrityStories,
  storyOfTheWeek,
  nextSteps(clock),
  festivals(clock),
  travelProfile,
  tip,
  blogs,
  referFriends,
];

/** The page that the first offer of the explore home opens. */
export const islandEscapes: readonly PageWidget[] = [
  resortStories,
  packages('maldives-packages', 'In the Maldives'),
  packages('beach-packages', 'Other good beaches'),
  referFriends,
];
