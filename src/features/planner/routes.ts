import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    /** With both parameters the destination is not asked for. The routes below are its steps. */
    Pdg: { region?: string; regionName?: string } | undefined;
    PdgSearch: undefined;
    PdgMonth: undefined;
    PdgDepartureDate: undefined;
    PdgDepartureCity: undefined;
    PdgDuration: undefined;
    PdgPax: undefined;
    PdgDubaiActivities: undefined;
    PdgCity: undefined;
  }
}

export const plannerRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    Pdg: {
      load: async () => (await import('./PdgScreen')).PdgScreen,
      closes: ['Pdg'],
      openToLinks: ['region', 'regionName'],
    },
  },
};
