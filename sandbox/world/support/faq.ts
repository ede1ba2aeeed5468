import type { FaqCategory, FaqDocument } from '#/stores/records/Support';

type Questions = readonly (readonly [question: string, answer: string])[];

const category = (
  categoryId: number,
  categoryDisplayStr: string,
  code: string,
  questions: Questions,
): FaqCategory => ({
  categoryId,
  categoryDisplayStr,
  category: code,
  questions: questions.map(([q, a], index) => ({ id: String(index + 1), q, a: `<p>${a}</p>` })),
});

const payments: Questions = [
  [
    'When is the next instalment due?',
    'You find the day in <b>Vacation Essentials</b>. We remind you three days before.',
  ],
  ['Can I pay from abroad?', 'Yes, by credit card. Your bank decides on the exchange rate.'],
];

const app: Questions = [
  ['Does the app work without a network?', 'Your vouchers and your plan do, once you have opened them.'],
  ['How do I switch to another trip?', 'Open the menu and choose <b>My bookings</b>.'],
];

const others: Questions = [
  ['Who helps me at night?', 'The travel team answers at any hour while you are on the way.'],
];

const postBooking = (vouchers: Questions, changes: Questions, visas?: Questions): FaqDocument => ({
  ...(visas && { visa: category(100, 'Visa Related', 'VISA', visas) }),
  payment: category(101, 'Payment Related', 'PAYMENT', payments),
  voucher: category(102, 'Voucher Related', 'VOUCHER', vouchers),
  itinerary: category(103, 'Itinerary Modifications', 'ITINERARY', changes),
  app: category(104, 'App Related', 'APP', app),
  others: category(105, 'Others', 'OTHERS', others),
});

const vouchers: Questions = [
  [
    'When do I get my vouchers?',
    'Fifteen days before you leave. A turning arrow marks what is still being booked.',
  ],
  ['Must I print them?', 'No, your phone is enough. Only rental cars want the paper.'],
];

const changes: Questions = [
  ['Can I change a hotel?', 'Until it is booked, yes. Write to us, and we tell you the price.'],
  ['What if a flight is cancelled?', 'We move everything that depends on it, and call you.'],
];

/** The questions and answers, keyed by the file name that the app asks for. */
export const faqDocuments: Readonly<Record<string, FaqDocument>> = {
  'faq.json': {
    planning: category(106, 'Planning a trip', 'PLANNING', [
      [
        'How long does the plan take?',
        'A first one is ready in minutes. The perfect one takes a cup of tea.',
      ],
      ['May I change everything?', 'Everything but the weather.'],
    ]),
    payment: category(101, 'Payments', 'PAYMENT', payments),
    app: category(104, 'The app', 'APP', app),
  },
  'domestic-faq.json': {
    staying: category(107, 'Your stay', 'STAY', [
      ['What do I show at the reception?', 'An identity card with your photo, for every adult.'],
      ['May I arrive early?', 'Ask us. If the room is ready, nobody minds.'],
    ]),
    payment: category(101, 'Payments', 'PAYMENT', payments),
  },
  'post_booking_faq.json': postBooking(vouchers, changes, [
    ['Which papers do I need?', 'The list under <b>Visa</b> fits your job and your family.'],
    ['How long does it take?', 'Between four days and three weeks, depending on the country.'],
  ]),
  'post_maldives_booking_faq.json': postBooking(
    [
      ['How do I find the boat?', 'Your resort has a counter after customs. They know your name.'],
      ...vouchers,
    ],
    [
      ['Can I switch to the seaplane?', 'Up to seven days before you arrive, if you land before 3 pm.'],
      ...changes,
    ],
    [['Do I need a visa?', 'You get a free stamp at the airport.']],
  ),
  'post_staycation_booking_faq.json': postBooking(
    [['Where is my voucher?', 'Under <b>Vouchers</b>, an hour after you have paid.']],
    [['Can I come on another day?', 'Once, free of charge, up to 48 hours before.']],
  ),
};
