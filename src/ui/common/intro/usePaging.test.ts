/*
 * Plays scroll offsets into `usePaging` with fake timers, for pages 400 wide.
 */
import { act, renderHook } from '@testing-library/react-native';

import { usePaging } from './usePaging';

test('a press just after the pages have come to rest is not undone', () => {
  jest.useFakeTimers();
  const onSwipe = jest.fn();
  const { result } = renderHook(() => usePaging({ width: 400, onSwipe }));
  const slideTo = (offset: number) => act(() => result.current.scrollX.setValue(offset));

  act(() => result.current.goTo(1));
  // The first 400 reaches the destination, and the second starts the rest timer for page 1, which
  // the next `goTo` has to cancel.
  [200, 400, 400].forEach(slideTo);
  act(() => result.current.goTo(2));
  act(() => jest.advanceTimersByTime(500));
  expect(result.current.page).toBe(2);

  [600, 800, 800, 600, 400].forEach(slideTo);
  act(() => jest.advanceTimersByTime(500));
  expect(result.current.page).toBe(1);
  // Pages changed by `goTo` don't count as swipes; only the way back from 800 to 400 does.
  expect(onSwipe.mock.calls).toEqual([[2, 1]]);
});
