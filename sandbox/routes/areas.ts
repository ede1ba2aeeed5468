import type { RouteTable } from '#sandbox/frame/routeTable';
import { appStateRoutes } from './appState';
import { bookingRoutes } from './bookings';
import { chatRoutes } from './chat';
import { checklistRoutes } from './checklist';
import { deviceRoutes } from './device';
import { documentRoutes } from './documents';
import { feedRoutes } from './feed';
import { feedbackRoutes } from './feedback';
import { fileRoutes } from './files';
import { journalRoutes } from './journal';
import { outsideServiceRoutes } from './outsideServices';
import { pictureRoutes } from './pictures';
import { sessionRoutes } from './session';
import { staticFileRoutes } from './staticFiles';
import { supportRoutes } from './support';
import { toolRoutes } from './tools';
import { userRoutes } from './user';
import { visaRoutes } from './visas';
import { voucherRoutes } from './vouchers';
import { webPageRoutes } from './webPages';

/** Every area's routes. Their order does not matter: fixed paths win over those with parameters. */
export const areas: readonly ((routes: RouteTable) => void)[] = [
  appStateRoutes,
  bookingRoutes,
  chatRoutes,
  checklistRoutes,
  deviceRoutes,
  documentRoutes,
  feedRoutes,
  feedbackRoutes,
  fileRoutes,
  journalRoutes,
  outsideServiceRoutes,
  pictureRoutes,
  sessionRoutes,
  staticFileRoutes,
  supportRoutes,
  toolRoutes,
  userRoutes,
  visaRoutes,
  voucherRoutes,
  webPageRoutes,
];
