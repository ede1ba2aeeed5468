import type * as TestingLibrary from '@testing-library/react-native';

import type * as Polling from '#/foundation/flow/poll';

import type * as SandboxFetch from './sandboxFetch';

// Tests call the sandbox's itineraries by their names alone.
process.env.SANDBOX_PLAIN_IDS = 'true';

// As on a phone, or the navigation would handle each change a moment after it is on the screen.
Object.assign(globalThis, { navigator: { product: 'ReactNative' } });

// Loaded with the first request, since most test files send none.
globalThis.fetch = async (input, init) => {
  const { sandboxFetch } = jest.requireActual<typeof SandboxFetch>('./sandboxFetch');
  const response = await sandboxFetch(input, init);
  if (response.status === 501) {
    const { message } = (await response.clone().json()) as { message: string };
    mockUnanswered = new Error(message);
  }
  return response;
};

// Whoever waits for a screen learns at once that the sandbox doesn't know its request. The screen itself would only
// speak of the connection.
let mockUnanswered: Error | undefined;
beforeEach(() => (mockUnanswered = undefined));
jest.mock('@testing-library/react-native/build/wait-for', () => {
  const { default: waitFor } = jest.requireActual<{ default: typeof TestingLibrary.waitFor }>(
    '@testing-library/react-native/build/wait-for',
  );
  const waitForAnswered: typeof waitFor = async (expectation, options) => {
    const result = await waitFor(() => mockUnanswered ?? expectation(), options);
    if (result instanceof Error) throw result;
    return result;
  };
  return { __esModule: true, default: waitForAnswered };
});

// The app listens for messages as long as it lives. Without its timers it ends with its tests.
const startTimer = globalThis.setTimeout;
const timers: ReturnType<typeof setTimeout>[] = [];
globalThis.setTimeout = Object.assign((...timer: Parameters<typeof startTimer>) => {
  const started = startTimer(...timer);
  timers.push(started);
  return started;
}, startTimer);
afterAll(() => timers.forEach((timer) => clearTimeout(timer)));

// React Native may clear what a test's fake clock gave it when the clock is real again. Node takes anything for an
// immediate of its own, and would then never run the next one, which every screen test waits for.
const clearNodeImmediate = globalThis.clearImmediate;
globalThis.clearImmediate = (immediate) => {
  if (immediate?.constructor.name === 'Immediate') clearNodeImmediate(immediate as NodeJS.Immediate);
};

// React asks for the time with each element it renders, and React Native's stand-in would keep a record of every call.
performance.now = Date.now;

// What takes the back end a while is asked for again almost at once, unless a test's fake clock measures the pauses.
jest.mock('#/foundation/flow/poll', () => {
  const { poll } = jest.requireActual<typeof Polling>('#/foundation/flow/poll');
  const pollOften: typeof poll = (check, { interval, signal }) =>
    poll(check, { interval: 'clock' in setTimeout ? interval : 50, signal });
  return { poll: pollOften };
});

// A finger presses a control for an instant instead of 130 ms.
jest.mock('@testing-library/react-native/build/user-event/utils/wait', () => ({
  wait: () => new Promise((resolve) => setImmediate(resolve)),
}));

// Icons find their font loaded. Otherwise each would draw itself once more when its test has moved on.
jest.mock('#/ui/fonts/useIconFont', () => ({ useIconFont: () => true }));

// A long list renders the rows that fit, and nothing has a size here.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const sized = (height: number) => () => ({ x: 0, y: 0, width: 400, height });
  return {
    ...jest.requireActual<object>('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: sized(900),
    measureFirstChildLayout: sized(900),
    measureItemLayout: sized(100),
  };
});

// Any screen may lead to one that keeps or opens files.
jest.mock('expo-file-system', () => jest.requireActual('#tests/device/fileSystem'));
jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn() }));

// What a screen waits for may take long on a busy machine. Only screen tests need the library.
if (expect.getState().testPath?.endsWith('.tsx')) {
  jest
    .requireActual<typeof TestingLibrary>('@testing-library/react-native')
    .configure({ asyncUtilTimeout: 20_000 });
}
