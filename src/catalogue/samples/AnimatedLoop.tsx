/*
 * Shows one animation that loops without end and one that is told to complete after ten seconds.
 * Both spread the same logo props, so they differ in isComplete alone.
 */
import type { Samples } from '#/catalogue/stories';
import { AnimatedLoop } from '#/catalogue/unused/AnimatedLoop';
import { useHasElapsed } from '#/ui/motion/useHasElapsed';
import { CONSTANT_qlmAnimatedLoop, CONSTANT_qlmAnimatedTick } from '#/ui/tokens/animations';
import { CONSTANT_shade1 } from '#/ui/tokens/colors';

const logo = {
  style: { alignSelf: 'center', width: 250, height: 250, backgroundColor: CONSTANT_shade1 },
  loopAnimation: CONSTANT_qlmAnimatedLoop,
  endingAnimation: CONSTANT_qlmAnimatedTick,
} as const;

/**
 * A component of its own, because the elapsed time comes from a hook.
 */
function EndingLoop() {
  const isComplete = useHasElapsed(10_000);
  return <AnimatedLoop {...logo} isComplete={isComplete} />;
}

export const animatedLoopSamples: Samples = {
  'Animated Loop': () => <AnimatedLoop {...logo} />,
  'Animated Loop ending in 10s': EndingLoop,
};
