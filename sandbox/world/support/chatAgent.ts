import type { AgentMessage } from '#/features/support/bot/requests';
import type { OfferItem, RichItem } from '#/features/support/bot/RichItem';
import type { Clock } from '#sandbox/world/clock';
import { countPeople } from '#sandbox/world/itinerary/priceItems';
import { dealCards } from '#sandbox/world/packages/listings';
import { packages, toPackageCard } from '#sandbox/world/packages/packages';
import { picture } from '#sandbox/world/picture';

const text = (...lines: string[]): AgentMessage => ({ text: { text: lines } });
const rich = (...items: RichItem[]): AgentMessage => ({ payload: { richContent: [items] } });

const chips = (...options: (string | { text: string; link: string })[]) =>
  rich({
    type: 'chips',
    options: options.map((option) => (typeof option === 'string' ? { text: option } : option)),
  });

const deals = (clock: Clock): OfferItem[] =>
  dealCards(clock)
    .slice(0, 3)
    .map((card) => ({
      type: 'deals',
      title: card.title,
      subtitle: [
        card.destinationString,
        `${card.nights} Nights`,
        `${card.totalPAX} Pax`,
        `${card.hotelStarRating} HotelStarRating`,
        `${card.dealDiscountPercentage}% off`,
        `${card.strikedCost} StrikedCost`,
        `${card.itineraryCost} TotalCost`,
        `${card.bookingDateRange.end} OfferValidity`,
      ].join(' | '),
      rawUrl: card.image,
      actionLink: card.slug,
    }));

const SUGGESTED = ['three-cities-by-train', 'bangkok-and-krabi'];

const holidays = (clock: Clock): OfferItem[] =>
  packages
    .filter(({ slug }) => SUGGESTED.includes(slug))
    .map((one) => {
      const card = toPackageCard(one, clock);
      return {
        type: 'packages',
        title: card.title,
        subtitle: [
          `${card.cityHotelStay.map(({ cityName }) => cityName).join('-')} Intercities`,
          `${card.nights} Nights`,
          `${countPeople(one.plan.guests)} Pax`,
          `Flights-Hotels${card.visaType ? '-Visa' : ''} AmentiesIncluded`,
          `${card.itineraryCost} StartingCost`,
          `${card.tripType} TripType`,
        ].join(' | '),
        rawUrl: card.image,
        actionLink: card.slug,
      };
    });

/** What the agent says to a message that has one of the words in it. */
const answers: readonly (readonly [words: RegExp, answer: (clock: Clock) => readonly AgentMessage[]])[] = [
  [/deal/i, (clock) => [text('These are the best ones this month.'), rich(...deals(clock))]],
  [/package|holiday/i, (clock) => [text('Ready to go, and easy to change.'), rich(...holidays(clock))]],
  [/coupon/i, () => [text('Only for you:'), rich({ type: 'coupon', subtitle: 'HOLIDAY5000' })]],
  [
    /visa/i,
    () => [
      rich({
        type: 'description',
        title: 'Easy visas',
        text: ['Maldives: a stamp on arrival', 'Thailand: at the airport', 'Dubai: by e-mail in four days'],
      }),
    ],
  ],
  [
    /where|idea/i,
    () => [
      rich({
        type: 'image',
        rawUrl: picture('island', 'maldives'),
        accessibilityText: 'An island with a lagoon',
      }),
      rich({
        type: 'info',
        title: 'Maldives',
        subtitle: 'Sun, sand and nothing to do',
        image: { src: { rawUrl: picture('beach', 'maldives') } },
      }),
    ],
  ],
  [/human|person|agent/i, () => [text('One moment, please.'), rich({ type: 'freshchat' })]],
  [
    /\b(hi|hello|hey)\b/i,
    () => [
      text('Hello! Where shall we go?'),
      chips('Give me an idea', 'Deals', 'Packages', 'Visa', 'A coupon, please', 'Talk to a human', {
        text: 'Check out deals',
        link: 'StaySearch',
      }),
    ],
  ],
];

export const answerTraveller = (message: string, clock: Clock): readonly AgentMessage[] =>
  answers.find(([words]) => words.test(message))?.[1](clock) ?? [
    text('I have not learned that yet.'),
    chips('Give me an idea', 'Talk to a human'),
  ];
