/*
 * Checks that useSubmit sends once for two quick presses, reports the sending, and accepts a press
 * again after a failure.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useSubmit } from './useSubmit';

test('a second press before the next render is ignored, and a failure frees the button', async () => {
  let fail = () => {};
  const send = jest.fn(() => new Promise((_, reject) => (fail = () => reject(new Error('No network')))));
  const { result } = renderHook(() => useSubmit(send));

  // Both presses use the `submit` of the first render, so no re-render can help to stop the
  // second.
  const [submit] = result.current;
  act(() => {
    void submit();
    void submit();
  });
  expect(send).toHaveBeenCalledTimes(1);
  expect(result.current[1]).toBe(true);

  await act(async () => fail());
  expect(result.current[1]).toBe(false);
  act(() => void submit());
  expect(send).toHaveBeenCalledTimes(2);
});
