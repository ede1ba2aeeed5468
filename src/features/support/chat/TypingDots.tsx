/*
 * Plays the given animation in a fixed square, which a screen reader meets as one element, a
 * progress bar labelled "Typing".
 */
import { Animation } from '#/ui/animations/Animation';
import type { AnimationSource } from '#/ui/animations/AnimationSource';
import { Box } from '#/ui/primitives/Box';

export function TypingDots({ source }: { source: AnimationSource }) {
  return (
    <Box accessible role="progressbar" aria-label="Typing" width={75} height={75} marginHorizontal={16}>
      <Animation autoPlay source={source} />
    </Box>
  );
}
