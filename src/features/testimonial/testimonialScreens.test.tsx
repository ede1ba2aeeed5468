/*
 * Follows a video from the terms through the upload, with the server's answer held back, refused
 * or outrun by a cancel. `beforeEach` leads to the preview on real timers and only then fakes
 * them, so that the tests can move the progress by hand.
 */
import { act, screen } from '@testing-library/react-native';

import { DEFAULT_LOADING_NUMBER } from '#/features/shared/capture/DEFAULT_LOADING_NUMBER';
import { press } from '#tests/controls';
import { offerDocument } from '#tests/device/documentPicker';
import { currentRoute, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

jest.mock('#/platform/media/VideoPlayer', () => ({ VideoPlayer: () => null }));

const PATH = 'mobile/:itineraryId/testimonial-videos';

/**
 * Half a second at a time, each in its own `act`, so that effects can restart their timers between
 * steps; 3 seconds are 6 steps.
 */
async function pass(seconds: number) {
  for (let tick = 0; tick < seconds * 2; tick++) await act(() => jest.advanceTimersByTimeAsync(500));
}

beforeEach(async () => {
  await openRoute('TestimonialTermsAndCondition', { as: 'meera', trip: 'meera-europe' });
  offerDocument('lake.mp4', { type: 'video/mp4', size: 10 * 1024 * 1024 });
  await press('Upload video');
  await press('Gallery');
  await screen.findByText('Preview');
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
});
afterEach(() => jest.useRealTimers());

test('the progress climbs by the size of the video, waits for the server and then runs to the end', async () => {
  const answer = sandbox.holdAnswer(PATH);
  await press('Upload');
  await pass(3);
  // Ten megabytes take 300 ms a percent, so 3 seconds give about 10; a slightly late start is
  // allowed for.
  expect(screen.getByText(/^ *(8|9|10)%/)).toBeOnTheScreen();
  await pass(70);
  expect(screen.getByText(`${DEFAULT_LOADING_NUMBER}%`)).toBeOnTheScreen();

  answer();
  await pass(15);
  await screen.findByText('100 QLM Coins');
  expect(sandbox.requests.findLast(({ path }) => path.endsWith('videos'))?.path).toContain('meera-europe');
});

test('a refusal is a failure, and a cancelled upload leads nowhere', async () => {
  sandbox.nextAnswer(PATH, { status: 'ERROR' });
  await press('Upload');
  await screen.findByText('Uploading failed..');
  await press('Cancel');

  await press('Upload');
  await pass(2);
  expect(screen.getByText('Uploading video')).toBeOnTheScreen();
  await press('Cancel');
  // Long enough for a surviving upload to finish and open the success screen.
  await pass(60);
  expect(currentRoute().name).toBe('TestimonialUploadPreview');
});
