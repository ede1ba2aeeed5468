import type { FeatureRoutes, RouteTable } from '#/foundation/navigation/RouteTable';

import type { CityStepParams, DateStepParams, GCMParams, PaxStepParams } from './GCMParams';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    'wizard/GCM': GCMParams | undefined;
    DatePicker: DateStepParams | undefined;
    CitySelection: CityStepParams | undefined;
    PaxConfig: PaxStepParams | undefined;
  }
}

/** Each flow that asks for dates and travellers has the wizard in its own stack. */
export const wizardRoute: RouteTable = {
  'wizard/GCM': { load: async () => (await import('./GCMScreenV2')).GCMScreenV2 },
};

export const costingWizardRoutes: FeatureRoutes = { ofTrip: false, itinerary: wizardRoute };
