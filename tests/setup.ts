import type * as TestingLibrary from '@testing-library/react-native';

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

// In a worker that has run other files, Node can forget a single immediate. It runs it together with the next one.
const startImmediate = globalThis.setImmediate;
const alarm = setInterval(() => startImmediate?.(() => undefined), 1);
afterAll(() => clearInterval(alarm));

// Icons find their font loaded. Otherwise each would draw itself once more when its test has moved on.
jest.mock('#/ui/fonts/useIconFont', () => ({ useIconFont: () => true }));

// What a screen waits for may take long on a busy machine. Only screen tests need the library.
if (expect.getState().testPath?.endsWith('.tsx')) {
  jest
    .requireActual<typeof TestingLibrary>('@testing-library/react-native')
    .configure({ asyncUtilTimeout: 20_000 });
}
