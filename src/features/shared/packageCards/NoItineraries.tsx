/*
 * Tells the user that no package matches the chosen criteria.
 */
import { EmptyState } from '#/ui/common/layout/EmptyState';

export function NoItineraries() {
  return <EmptyState text="No itineraries found matching your criteria" containerStyle={spacing} />;
}

const spacing = { marginTop: 20 };
