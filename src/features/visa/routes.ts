/*
 * Declares the visa routes twice: as parameter types for the navigator and as a table of screens
 * with their options. A route's name has to be the same in both, because a screen takes the type
 * of its props by that name. The screens are imported inside `load`, so their code isn't pulled in
 * with this table.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

/**
 * Both the id and the whole object may be missing, so a screen has to read `route.params?.visaId`
 * and supply a fallback.
 */
type OneVisa = { visaId?: string } | undefined;

/**
 * These entries merge into the shared interface. TypeScript rejects a second declaration of the
 * same route with another type.
 */
declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    Visa: undefined;
    VisaSelector: undefined;
    VisaStatus: OneVisa;
    VisaHelp: OneVisa;
    VisaDocsChecklist: OneVisa;
    VisaDocumentActionSheet: OneVisa;
    VisaChecklist: undefined;
  }
}

export const visaRoutes: FeatureRoutes = {
  ofTrip: true,
  root: {
    Visa: { load: async () => (await import('./home/VisaScreen')).VisaScreen, openToLinks: [] },
    VisaSelector: {
      load: async () => (await import('./home/VisaSelectorScreen')).VisaSelectorScreen,
      openToLinks: [],
    },
    VisaStatus: {
      load: async () => (await import('./status/VisaStatusScreen')).VisaStatusScreen,
      openToLinks: ['visaId'],
    },
    VisaHelp: {
      load: async () => (await import('./help/VisaHelpScreen')).VisaHelpScreen,
      openToLinks: ['visaId'],
    },
    VisaDocsChecklist: {
      load: async () => (await import('./checklist/VisaDocsChecklistScreen')).VisaDocsChecklistScreen,
      openToLinks: ['visaId'],
    },
    VisaDocumentActionSheet: {
      // The transparent presentation keeps the screen below visible behind the dimming layer,
      // which an ordinary card would cover.
      load: async () =>
        (await import('./checklist/VisaDocumentActionSheetScreen')).VisaDocumentActionSheetScreen,
      options: { presentation: 'transparentModal', animation: 'fade' },
      openToLinks: ['visaId'],
    },
    VisaChecklist: {
      load: async () => (await import('./checklist/VisaChecklistScreen')).VisaChecklistScreen,
      openToLinks: [],
    },
  },
};
