import type { Clock } from './clock';
import { consultantLinks } from './consultantMessages';
import type { Person } from './people';
import { picture } from './picture';
import { sampleId } from './sampleId';

interface Message {
  identifier: string;
  itineraryId: string;
  /** Empty when it cannot be opened. */
  notificationType: string;
  title: string;
  body: string;
  iconUri: string;
  /** Negative for one that is still to come. */
  hoursAgo: number;
  clicked: boolean;
  data: { link: string; modalData: object };
}

const createMessages = (clock: Clock): Record<string, Message[]> => ({
  meera: [
    {
      identifier: 'packing',
      itineraryId: sampleId('meera-alps'),
      notificationType: 'PACKING',
      title: 'Pack for the snow',
      body: 'Have you packed a warm jacket?',
      iconUri: picture('mountains', 'alps'),
      hoursAgo: 2,
      clicked: false,
      data: { link: 'PackingChecklist', modalData: { itineraryId: sampleId('meera-alps') } },
    },
    {
      identifier: 'vouchers',
      itineraryId: sampleId('meera-maldives'),
      notificationType: 'VOUCHERS',
      title: 'Your villa is waiting',
      body: 'All vouchers for the Maldives are on your phone. They open without a network, too.',
      iconUri: picture('island', 'coral-veli'),
      hoursAgo: 7,
      clicked: false,
      data: { link: 'Bookings', modalData: { itineraryId: sampleId('meera-maldives') } },
    },
    {
      identifier: 'deal',
      itineraryId: '',
      notificationType: 'DEAL',
      title: 'Goa costs less this week',
      body: 'Two nights at Cavelossim Bay, 22% off. You had it on your wishlist.',
      iconUri: picture('beach', 'cavelossim-bay'),
      hoursAgo: 27,
      clicked: false,
      data: { link: 'DealDetail', modalData: { link: 'weekend-at-cavelossim-bay' } },
    },
    {
      identifier: 'refer',
      itineraryId: '',
      notificationType: 'REFERRAL',
      title: 'Travel together',
      body: 'Invite a friend and earn coins for your next holiday.',
      iconUri: picture('woman', 'friend'),
      hoursAgo: 50,
      clicked: true,
      data: { link: 'ReferNow', modalData: {} },
    },
    {
      identifier: 'shared-itinerary',
      itineraryId: '',
      notificationType: 'ITINERARY',
      title: 'Farah has shared an itinerary',
      body: 'Your days in Paris are planned. Read what she says about them.',
      iconUri: picture('woman', 'farah'),
      hoursAgo: 72,
      clicked: true,
      data: consultantLinks(clock).oneItinerary,
    },
    {
      identifier: 'trip-details',
      itineraryId: '',
      notificationType: 'ITINERARY',
      title: 'When do you leave for Paris?',
      body: 'Look over the day and the travellers.',
      iconUri: picture('city', 'paris-evening'),
      hoursAgo: 80,
      clicked: true,
      data: consultantLinks(clock).tripDetails,
    },
    {
      identifier: 'visa',
      itineraryId: sampleId('meera-maldives'),
      notificationType: 'VISA',
      title: 'No visa to wait for',
      body: 'The Maldives stamp your passport when you land. Bring the one with the most empty pages.',
      iconUri: picture('flight', 'male'),
      hoursAgo: 99,
      clicked: true,
      data: {
        link: 'VisaStatus',
        modalData: {
          itineraryId: sampleId('meera-maldives'),
          visaId: `${sampleId('meera-maldives')}-visa_1`,
        },
      },
    },
    {
      identifier: 'payment',
      itineraryId: sampleId('meera-bangkok'),
      notificationType: 'PAYMENT',
      title: 'Thank you',
      body: 'Your second payment for Bangkok and Krabi has arrived.',
      iconUri: picture('temple', 'bangkok'),
      hoursAgo: 170,
      clicked: true,
      data: { link: 'YourBookings', modalData: {} },
    },
    {
      identifier: 'coins',
      itineraryId: '',
      notificationType: 'COINS',
      title: '500 coins for you',
      body: 'Leela has booked her first trip with your code.',
      iconUri: picture('woman', 'leela'),
      hoursAgo: 400,
      clicked: true,
      data: { link: 'LoyaltyCoin', modalData: {} },
    },
    {
      identifier: 'wheel',
      itineraryId: '',
      notificationType: 'GAME',
      title: 'One free spin',
      body: 'The wheel of winds has coupons of up to ₹2,000 on it.',
      iconUri: picture('activity', 'wheel-of-winds'),
      hoursAgo: 150,
      clicked: true,
      data: { link: 'Game', modalData: { gameId: 'wheel-of-winds' } },
    },
    {
      identifier: 'hunt',
      itineraryId: '',
      notificationType: 'GAME',
      title: 'Coins are hiding in the app',
      body: 'The giveaway code is LIGHTS. How many do you find in three minutes?',
      iconUri: picture('palace', 'coin-hunt'),
      hoursAgo: 160,
      clicked: true,
      data: { link: 'DiwaliCampaign', modalData: { gameId: 'coin-hunt' } },
    },
    {
      identifier: 'feedback',
      itineraryId: sampleId('meera-krabi'),
      notificationType: 'FEEDBACK',
      title: 'How was Krabi?',
      body: 'Two minutes of yours, and the next traveller finds the better beach.',
      iconUri: picture('beach', 'krabi'),
      hoursAgo: 1440,
      clicked: true,
      data: { link: 'YourBookings', modalData: {} },
    },
    {
      identifier: 'weather',
      itineraryId: sampleId('meera-europe'),
      notificationType: 'WEATHER',
      title: 'Sunshine tomorrow',
      body: 'A good day to see Lucerne.',
      iconUri: picture('beach', 'sunshine'),
      hoursAgo: -5,
      clicked: false,
      data: { link: 'Weather', modalData: { itineraryId: sampleId('meera-europe') } },
    },
  ],
  kabir: [
    {
      identifier: 'visa',
      itineraryId: sampleId('kabir-alps'),
      notificationType: 'VISA',
      title: 'Your visa',
      body: 'It is time to collect the papers for your visa.',
      iconUri: picture('mountains', 'alps'),
      hoursAgo: 20,
      clicked: false,
      data: { link: 'VisaChecklist', modalData: { itineraryId: sampleId('kabir-alps') } },
    },
    {
      identifier: 'price',
      itineraryId: sampleId('kabir-saved-stale'),
      notificationType: 'ITINERARY',
      title: 'Still thinking of the mountains?',
      body: 'The price of your saved trip has expired. A new one takes a few seconds.',
      iconUri: picture('mountains', 'lucerne'),
      hoursAgo: 60,
      clicked: true,
      data: {
        link: 'NotificationDetails',
        modalData: {
          itineraryId: sampleId('kabir-saved-stale'),
          lastEdited: 'Edited 16 days ago',
          departureCity: 'Mumbai',
          departureDateMillis: clock.day(45),
          costedDateMillis: clock.day(-17) + 7 * 60 * 60 * 1000,
        },
      },
    },
  ],
});

export function createNotifications(clock: Clock) {
  const messages = createMessages(clock);
  const of = (user: Person) => (messages[user.userId] ??= []);

  return {
    /** As the app reads them. */
    listFor: (user: Person) =>
      of(user).map(({ hoursAgo, ...message }) => {
        const time = clock.now() - hoursAgo * 60 * 60 * 1000;
        const isScheduled = hoursAgo < 0;
        return {
          ...message,
          creationTime: isScheduled ? clock.now() : time,
          whenToSentLamda: isScheduled ? time : -1,
        };
      }),
    markOpened(user: Person, identifier: string | undefined) {
      const opened = of(user).find((message) => message.identifier === identifier);
      if (opened) opened.clicked = true;
    },
  };
}
