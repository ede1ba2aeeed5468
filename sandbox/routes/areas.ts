import type { RouteTable } from '#sandbox/frame/routeTable';
import { appStateRoutes } from './appState';
import { bookingRoutes } from './bookings';
import { checklistRoutes } from './checklist';
import { deviceRoutes } from './device';
import { documentRoutes } from './documents';
import { feedRoutes } from './feed';
import { fileRoutes } from './files';
import { pictureRoutes } from './pictures';
import { sessionRoutes } from './session';
import { staticFileRoutes } from './staticFiles';
import { toolRoutes } from './tools';
import { userRoutes } from './user';
import { visaRoutes } from './visas';
import { voucherRoutes } from './vouchers';

/** Every area's routes. Their order does not matter: fixed paths win over those with parameters. */
export const areas: readonly ((routes: RouteTable) => void)[] = [
  appStateRoutes,
  bookingRoutes,
  checklistRoutes,
  deviceRoutes,
  documentRoutes,
  feedRoutes,
  fileRoutes,
  pictureRoutes,
  sessionRoutes,
  staticFileRoutes,
  toolRoutes,
  userRoutes,
  visaRoutes,
  voucherRoutes,
];
