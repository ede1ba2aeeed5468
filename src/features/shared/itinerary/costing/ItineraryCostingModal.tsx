import { useIsFocused, useNavigation } from '@react-navigation/native';

import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';

import { CostingAnimationModal } from './CostingAnimationModal';

/**
 * Covers the screen while the itinerary is being costed. Several screens of the stack have one, and only that
 * of the top screen is shown.
 */
export function ItineraryCostingModal() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [{ isLoading }] = useItineraryContext();
  if (!isFocused) return null;

  // Going back leaves the whole itinerary: the screen beneath would only show the same animation.
  return (
    <CostingAnimationModal
      visible={isLoading}
      onRequestClose={() => isLoading && navigation.getParent()?.goBack()}
    />
  );
}
