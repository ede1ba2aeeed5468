import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';
import type { FaqEntry } from '#/stores/records/Support';
import type { DropDownOption } from '#/ui/common/forms/DropDown';

interface ContactUsParams {
  /** The subject chosen at first. "GENERAL" lets the traveller type one. */
  type?: string;
  subject?: string;
  /** The subjects to choose from, in place of the categories of the FAQs. */
  optionList?: readonly DropDownOption[];
  /** What the traveller has to agree to. */
  checkboxList?: readonly { label: string }[];
}

interface PelmarChatParams {
  /** The id of an existing ticket to go on with. */
  ticket_id?: number | string;
  /** The category of a new ticket. "Other" lets the traveller pick one. */
  type?: string;
  itineraryId?: string;
}

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    SupportCenter: { parentScreen?: string } | undefined;
    YourTickets: undefined;
    TicketsConversation: { title?: string; status?: 'Open' | 'Closed'; ticketId?: string } | undefined;
    ContactUs: ContactUsParams | undefined;
    FAQ: { title: string; itineraryId?: string; disableMessaging?: boolean } | undefined;
    NotificationFaq: { isDomestic?: boolean } | undefined;
    NotificationsAnswer: { title: string; getFaqByType?: (title: string) => FaqEntry[] } | undefined;
    PelmarChat: PelmarChatParams | undefined;
    PreTripChat: undefined;
  }
}

export const supportRoutes: FeatureRoutes = {
  ofTrip: true,
  root: {
    SupportCenter: {
      load: async () => (await import('./helpDesk/SupportCenterScreen')).SupportCenterScreen,
      openToLinks: [],
    },
    YourTickets: {
      load: async () => (await import('./tickets/YourTicketsScreen')).YourTicketsScreen,
      openToLinks: [],
    },
    TicketsConversation: {
      load: async () => (await import('./tickets/TicketsConversationScreen')).TicketsConversationScreen,
      openToPushes: ['title', 'status', 'ticketId'],
    },
    ContactUs: {
      load: async () => (await import('./tickets/ContactUsScreen')).ContactUsScreen,
      openToLinks: [],
    },
    FAQ: {
      load: async () => (await import('./faq/FaqScreen')).FaqScreen,
      openToPushes: ['title', 'disableMessaging'],
    },
    NotificationFaq: {
      load: async () => (await import('./faq/NotificationFaqScreen')).NotificationFaqScreen,
      openToLinks: [],
      openToPushes: ['isDomestic'],
    },
    NotificationsAnswer: {
      load: async () => (await import('./faq/NotificationsAnswerScreen')).NotificationsAnswerScreen,
    },
    PelmarChat: {
      load: async () => (await import('./backOffice/PelmarChatScreen')).PelmarChatScreen,
      openToLinks: ['ticket_id'],
    },
  },
};

export const preTripChatRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    PreTripChat: {
      load: async () => (await import('./bot/PreTripChatScreen')).PreTripChatScreen,
      openToLinks: [],
    },
  },
};
