/*
 * Shares the itinerary screen for the package that `slug` names.
 */
import { SCREEN_ITINERARY } from '#/foundation/constants/routeNames';
import { shareScreen } from '#/foundation/links/shareScreen';

export const sharePackage = (slug: string) => shareScreen({ screen: SCREEN_ITINERARY, slug });
