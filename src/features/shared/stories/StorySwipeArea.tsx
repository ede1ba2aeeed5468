import { useDrag } from '#/ui/motion/useDrag';
import { Box } from '#/ui/primitives/Box';
import { Pressable } from '#/ui/primitives/Pressable';

import { StoryLink } from './StoryLink';
import { useStory } from './StoryProvider';
import { StoryView } from './StoryView';

/** In points: how far a finger may stray in a tap, and how far to the side in a swipe up. */
const LONGEST_TAP = 5;
const STRAIGHT = 80;

/** The lowest speed of a swipe, in points per millisecond. */
const SWIPE_SPEED = 0.2;

/** Takes the story's gestures: taps lead on and back, a long press holds it, and a swipe up follows its link. */
export function StorySwipeArea({ isFocused }: { isFocused: boolean }) {
  const { story, index, isHeld, setHeld, moveNext, movePrev, followLink } = useStory();
  const swiping = useDrag({
    isDrag: ({ fingers, right, down }) =>
      fingers === 1 && (Math.abs(right) >= LONGEST_TAP || Math.abs(down) >= LONGEST_TAP),
    onEnd: ({ right, down, downSpeed }) => {
      if (Math.abs(downSpeed) > SWIPE_SPEED && Math.abs(right) < STRAIGHT && down < 0) followLink();
    },
  });

  const half = {
    width: '50%',
    height: '100%',
    pressedStyle: {},
    // Hides the focus outline, which would only frame one half of the screen.
    outlineStyle: 'solid',
    outlineWidth: 0,
    onLongPress: () => setHeld(true),
    onPressOut: () => setHeld(false),
  } as const;
  return (
    <Box {...swiping} flex={1}>
      <StoryView key={index} isPaused={isHeld || !isFocused} />
      <Box position="absolute" top={0} right={0} bottom={0} left={0} flexDirection="row">
        <Pressable {...half} aria-label="Previous story" onPress={movePrev} />
        <Pressable {...half} aria-label="Next story" onPress={() => moveNext({ nextClicked: true })} />
      </Box>
      {story.link ? <StoryLink text={story.linkText} onPress={followLink} /> : null}
    </Box>
  );
}
