import { hotels } from '#sandbox/world/catalogue/hotels';
import type { Clock } from '#sandbox/world/clock';
import { DAY_MS, toYmd } from '#sandbox/world/dates';
import { picture } from '#sandbox/world/picture';

type Message = { text: { text: string[] } } | { payload: { richContent: object[][] } };

const text = (...lines: string[]): Message => ({ text: { text: lines } });
const rich = (...items: object[]): Message => ({ payload: { richContent: [items] } });

const chips = (...options: (string | { text: string; link: string })[]) =>
  rich({
    type: 'chips',
    options: options.map((option) => (typeof option === 'string' ? { text: option } : option)),
  });

const deals = (clock: Clock) =>
  hotels
    .filter(({ provider, stars }) => provider === 'DATABASE' && stars === 5)
    .slice(0, 3)
    .map((hotel) => {
      const price = hotel.nightly * 3;
      const subtitle = [
        hotel.address.split(', ').pop(),
        '3 Nights',
        '2 Pax',
        `${hotel.stars} HotelStarRating`,
        '20% off',
        `${Math.round(price / 0.8)} StrikedCost`,
        `${price} TotalCost`,
        `${toYmd(clock.now() + 30 * DAY_MS)} OfferValidity`,
      ].join(' | ');
      return {
        type: 'deals',
        title: hotel.name,
        subtitle,
        rawUrl: picture(hotel.resort ? 'island' : 'hotel', hotel.slug),
        actionLink: hotel.slug,
      };
    });

const packages = [
  {
    type: 'packages',
    title: 'Paris to Rome',
    subtitle:
      'Paris-Lucerne-Rome Intercities | 7 Nights | 2 Pax | Flights-Hotels-Visa AmentiesIncluded | 185000 StartingCost | Couple TripType',
    rawUrl: picture('city', 'paris'),
    actionLink: 'paris-to-rome',
  },
  {
    type: 'packages',
    title: 'Bangkok and Krabi',
    subtitle:
      'Bangkok-Krabi Intercities | 6 Nights | 2 Pax | Flights-Hotels AmentiesIncluded | 92000 StartingCost | Family TripType',
    rawUrl: picture('temple', 'bangkok'),
    actionLink: 'bangkok-and-krabi',
  },
];

/** What the agent says to a message that has one of the words in it. */
const answers: readonly (readonly [words: RegExp, answer: (clock: Clock) => readonly Message[]])[] = [
  [/deal/i, (clock) => [text('These are the best ones this month.'), rich(...deals(clock))]],
  [/package|holiday/i, () => [text('Ready to go, and easy to change.'), rich(...packages)]],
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

export const answerTraveller = (message: string, clock: Clock): readonly Message[] =>
  answers.find(([words]) => words.test(message))?.[1](clock) ?? [
    text('I have not learned that yet.'),
    chips('Give me an idea', 'Talk to a human'),
  ];
