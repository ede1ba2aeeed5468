import type * as SandboxFetch from './sandboxFetch';

// Loaded with the first request, since most test files send none.
globalThis.fetch = (input, init) =>
  jest.requireActual<typeof SandboxFetch>('./sandboxFetch').sandboxFetch(input, init);

// The app listens for news as long as it lives. Without its timers it ends with its tests.
const startTimer = globalThis.setTimeout;
const timers: ReturnType<typeof setTimeout>[] = [];
globalThis.setTimeout = Object.assign((...timer: Parameters<typeof startTimer>) => {
  const started = startTimer(...timer);
  timers.push(started);
  return started;
}, startTimer);
afterAll(() => timers.forEach((timer) => clearTimeout(timer)));

// Icons find their font loaded. Otherwise each would draw itself once more when its test has moved on.
jest.mock('#/ui/fonts/useIconFont', () => ({ useIconFont: () => true }));
