import { useIsFocused, useNavigation } from '@react-navigation/native';

import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';

import { CostingAnimationModal } from './CostingAnimationModal';

/** Shows while the itinerary is being costed. Several screens of the stack hold one: only the top one's is there. */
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
