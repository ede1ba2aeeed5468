import type { Clock } from './clock';
import type { Person } from './people';
import { picture } from './picture';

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
  data: { link: string; modalData: Record<string, unknown> };
}

const createMessages = (): Record<string, Message[]> => ({
  meera: [
    {
      identifier: 'packing',
      itineraryId: 'meera-alps',
      notificationType: 'PACKING',
      title: 'Three days to go',
      body: 'Have you packed a warm jacket?',
      iconUri: picture('mountains', 'alps'),
      hoursAgo: 2,
      clicked: false,
      data: { link: 'PackingChecklist', modalData: { itineraryId: 'meera-alps' } },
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
      identifier: 'weather',
      itineraryId: 'meera-europe',
      notificationType: 'WEATHER',
      title: 'Sunshine tomorrow',
      body: 'A good day for the boat trip.',
      iconUri: picture('beach', 'sunshine'),
      hoursAgo: -5,
      clicked: false,
      data: { link: 'Weather', modalData: { itineraryId: 'meera-europe' } },
    },
  ],
  kabir: [
    {
      identifier: 'visa',
      itineraryId: 'kabir-alps',
      notificationType: 'VISA',
      title: 'Your visa',
      body: 'It is time to collect the papers for your visa.',
      iconUri: picture('mountains', 'alps'),
      hoursAgo: 20,
      clicked: false,
      data: { link: 'VisaChecklist', modalData: { itineraryId: 'kabir-alps' } },
    },
  ],
});

export function createNotifications(clock: Clock) {
  const messages = createMessages();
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
