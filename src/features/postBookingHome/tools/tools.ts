import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import {
  SCREEN_CHECKLIST,
  SCREEN_CURRENCY_CONVERTER,
  SCREEN_EMERGENCY_CONTACTS,
  SCREEN_PACKING_CHECKLIST,
  SCREEN_PASSPORT_DETAILS,
} from '#/foundation/constants/routeNames';
import type { PlainRouteName } from '#/foundation/navigation/RouteParams';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import {
  CONSTANT_currencyCalculatorIcon,
  CONSTANT_documentVisaIcon,
  CONSTANT_emergencyContactsIcon,
  CONSTANT_invitePassengersIcon,
  CONSTANT_packageChecklistIcon,
  CONSTANT_passportDetailsIcon,
  CONSTANT_weatherForecastIcon,
  CONSTANT_yourPickIcon,
} from '#/ui/tokens/images';

type Navigation = Pick<ScreenProps['navigation'], 'navigate'>;

export interface Tool {
  text: string;
  icon: number;
  /** Missing while the tool is still to come. */
  open?: (navigation: Navigation) => void;
}

const { event, click } = analyticsEvents.Tools;

const opening = (route: PlainRouteName, clicked: string) => (navigation: Navigation) => {
  recordEvent(event, { click: clicked });
  navigation.navigate(route);
};

const abroadTools: readonly Tool[] = [
  {
    text: 'Currency Calculator',
    icon: CONSTANT_currencyCalculatorIcon,
    open: opening(SCREEN_CURRENCY_CONVERTER, click.currencyConverter),
  },
  {
    text: 'Emergency Contacts',
    icon: CONSTANT_emergencyContactsIcon,
    open: opening(SCREEN_EMERGENCY_CONTACTS, click.emergencyContacts),
  },
];

const everydayTools: readonly Tool[] = [
  { text: 'Weather Forecast', icon: CONSTANT_weatherForecastIcon },
  {
    text: 'Checklist',
    icon: CONSTANT_currencyCalculatorIcon,
    open: ({ navigate }) => navigate(SCREEN_CHECKLIST),
  },
];

/** Nobody on a staycation needs money changed. */
export const essentials = (trip: { isStaycation: boolean }) =>
  trip.isStaycation ? everydayTools : [...abroadTools, ...everydayTools];

export const packingTools: readonly Tool[] = [
  {
    text: 'Packing Checklist',
    icon: CONSTANT_packageChecklistIcon,
    open: opening(SCREEN_PACKING_CHECKLIST, click.packingChecklist),
  },
  {
    text: 'Passport Details',
    icon: CONSTANT_passportDetailsIcon,
    open: opening(SCREEN_PASSPORT_DETAILS, click.passport),
  },
  {
    text: 'Documents & Visa',
    icon: CONSTANT_documentVisaIcon,
    open(navigation) {
      recordEvent(event, { click: click.documentsVisa });
      rootStore.visaStore.visaOpener(navigation);
    },
  },
  { text: 'Invite Co-passengers', icon: CONSTANT_invitePassengersIcon },
  { text: 'Your Picks', icon: CONSTANT_yourPickIcon },
];
