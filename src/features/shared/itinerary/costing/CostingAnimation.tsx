/*
 * Draws a looping animation in the top 80% of its height with a waiting message beneath; it keeps
 * no state, so whoever renders it decides how long it stays.
 */
import { Animation } from '#/ui/animations/Animation';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_itineraryLottie } from '#/ui/tokens/animations';

/** An animation that fills the screen while a price is being fetched. */
export function CostingAnimation() {
  return (
    <Box flex={1} backgroundColor="surface" aria-busy>
      <Box height="80%">
        <Animation source={CONSTANT_itineraryLottie} autoPlay loop />
      </Box>
      <Text role="status" paddingHorizontal={20} fontSize={15} textAlign="center">
        Hang tight! We’re fetching the best prices for you
      </Text>
    </Box>
  );
}
