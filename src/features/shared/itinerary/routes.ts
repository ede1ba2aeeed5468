import type { RouteTable } from '#/foundation/navigation/RouteTable';

import type { BeforeYouBookInfoParams } from './alerts/BeforeYouBookInfoScreen';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    BeforeYouBookInfo: BeforeYouBookInfoParams;
  }
}

/** Part of every stack that leads on to a booking. */
export const beforeYouBookRoutes: RouteTable = {
  BeforeYouBookInfo: {
    load: async () => (await import('./alerts/BeforeYouBookInfoScreen')).BeforeYouBookInfoScreen,
  },
};
