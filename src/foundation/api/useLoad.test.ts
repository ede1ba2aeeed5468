/*
 * Tests `useLoad` with requests that stay open until the test answers or fails them, so that their
 * order can be chosen freely. Each request is noted in `sent` with its abort signal, and an index
 * into that list names the first, second or later one.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useLoad } from './useLoad';

interface Props {
  city: string;
  enabled?: boolean;
  keepPreviousData?: boolean;
}

/** A hook whose requests end when the test says so. */
function renderLoad(initialProps: Props) {
  const sent: { answer: (data: string) => Promise<void>; fail: () => Promise<void>; signal: AbortSignal }[] =
    [];
  const onError = jest.fn();
  const request = ({ signal }: AbortController) =>
    new Promise<string>((resolve, reject) => {
      sent.push({
        // `act` lets the state changes that follow the answer finish before the test looks at the
        // result.
        answer: (data) => act(async () => resolve(data)),
        fail: () => act(async () => reject(new Error('No network'))),
        signal,
      });
    });
  const hook = renderHook(
    ({ city, ...options }: Props) => useLoad(request, [{ city }], { ...options, onError }),
    {
      initialProps,
    },
  );
  return { ...hook, sent, onError };
}

test.each(['answers', 'fails'])('an older request that %s last changes nothing', async (end) => {
  const { result, rerender, sent, onError } = renderLoad({ city: 'goa' });
  rerender({ city: 'bali' });
  await sent[1]!.answer('Bali');
  await (end === 'answers' ? sent[0]!.answer('Goa') : sent[0]!.fail());

  // The change of city aborted the first request; the second ended without being replaced.
  expect(sent.map(({ signal }) => signal.aborted)).toEqual([true, false]);
  expect(result.current).toMatchObject({ data: 'Bali', isLoading: false, hasFailed: false });
  expect(onError).not.toHaveBeenCalled();
});

test.each([
  [false, undefined],
  [true, 'Goa'],
])('with keepPreviousData %s, new inputs load over %s', async (keepPreviousData, data) => {
  const { result, rerender, sent } = renderLoad({ city: 'goa', keepPreviousData });
  await sent[0]!.answer('Goa');
  rerender({ city: 'bali', keepPreviousData });
  // The second request is still open, so this is the state between the two answers.
  expect(result.current).toMatchObject({ data, isLoading: true });
});

test('a failed reload keeps the data, and the next one clears the failure', async () => {
  const { result, sent, onError } = renderLoad({ city: 'goa' });
  await sent[0]!.answer('Goa');

  // Not awaited, since the reload ends only when the next line fails its request.
  act(() => void result.current.reload());
  await sent[1]!.fail();
  expect(result.current).toMatchObject({ data: 'Goa', isLoading: false, hasFailed: true });
  expect(onError).toHaveBeenCalledTimes(1);

  act(() => void result.current.reload());
  expect(result.current).toMatchObject({ data: 'Goa', isLoading: true, hasFailed: false });
});

test('nothing is sent while disabled or after unmount, and a late failure is not told', async () => {
  const { result, rerender, unmount, sent, onError } = renderLoad({ city: 'goa', enabled: false });
  // While disabled there is no running request to replace, so `reload` returns without sending.
  await act(result.current.reload);
  expect(sent).toHaveLength(0);
  expect(result.current.isLoading).toBe(false);

  rerender({ city: 'goa', enabled: true });
  unmount();
  // Unmounting cleared the running request, so this sends nothing and `sent` keeps its single
  // entry.
  await result.current.reload();
  // This request was aborted by the unmount, so its failure is swallowed before `onError`.
  await sent[0]!.fail();
  expect(sent).toHaveLength(1);
  expect(onError).not.toHaveBeenCalled();
});
