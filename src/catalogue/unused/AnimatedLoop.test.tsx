/*
 * Checks with fake timers that the loop goes on until `isComplete` is set, that the ending
 * follows, and that clearing the flag later doesn't bring the loop back.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { AnimationObject } from 'lottie-react-native';

import { AnimatedLoop } from './AnimatedLoop';

jest.useFakeTimers();
// A plain string renders as a host element, whose `source` prop `shown` can read.
jest.mock('#/ui/animations/Animation', () => ({ Animation: 'Animation' }));

const [loop, ending] = [{ nm: 'loop' }, { nm: 'ending' }] as AnimationObject[];
const shown = () => screen.UNSAFE_getByType('Animation' as never).props.source.nm;
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

it('plays the ending once it may, and then stays with it', () => {
  const draw = (isComplete: boolean) => (
    <AnimatedLoop loopAnimation={loop!} endingAnimation={ending!} isComplete={isComplete} />
  );
  const { rerender } = render(draw(false));
  pass(5000);
  expect(shown()).toBe('loop');
  rerender(draw(true));
  // A round takes 1000 ms by default, so this gives the one under way time to finish.
  pass(1000);
  expect(shown()).toBe('ending');
  rerender(draw(false));
  pass(5000);
  expect(shown()).toBe('ending');
});
