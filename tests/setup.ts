import type * as SandboxFetch from './sandboxFetch';

// Loaded with the first request, since most test files send none.
globalThis.fetch = (input, init) =>
  jest.requireActual<typeof SandboxFetch>('./sandboxFetch').sandboxFetch(input, init);
