/*
 * Runs the whole player against three small batches and checks what is on screen and when it ends.
 * The helpers find the rendered pictures, read which story they belong to, and fire their load or
 * error handlers by hand, since a story's time runs only once its picture has settled. The film
 * test waits in real time for a request; the others move a fake clock.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { Picture } from '#/platform/media/Picture';
import type { Story, StoryBatch } from '#/stores/records/Story';
import { sandbox } from '#tests/sandboxFetch';

import { StoryPlayer } from './StoryPlayer';

// The test's phone would end every animation at once.
jest.mock('#/platform/display/nativeAnimation', () => ({ hasNativeAnimation: false }));

const story = (id: string, duration: number, more?: Partial<Story>): Story => ({
  id,
  image: `https://pictures.example/${id}.jpg`,
  duration,
  ...more,
});
const batch = (stories: Story[], nextBatchId: string | null): StoryBatch => ({
  stories,
  meta: { currentBatchId: '', currentBatchName: '', nextBatchId },
});
/**
 * `first` leads to `second`, which ends the chain. `film` stands alone, with a video id that the
 * test expects to answer 404.
 */
const stories = {
  first: batch([story('paris', 5000), story('rome', 3000)], 'second'),
  second: batch([story('oslo', 1000)], null),
  film: batch([story('lima', 1000, { video: 'lost' })], null),
};

function openPlayer(initBatch = 'first') {
  const onEnd = jest.fn();
  const closeStory = jest.fn();
  render(
    <NavigationContainer>
      <StoryPlayer stories={stories} initBatch={initBatch} onEnd={onEnd} closeStory={closeStory} />
    </NavigationContainer>,
  );
  return { onEnd, closeStory };
}

const pictures = () => screen.UNSAFE_getAllByType(Picture);
/**
 * Takes the name before the first `.jpg` among all picture sources, so a source with `rome.jpg`
 * gives `rome`.
 */
const shown = () => /(\w+)\.jpg/.exec(JSON.stringify(pictures().map(({ props }) => props.source)))?.[1];
/**
 * Loads every mounted picture, backdrop included, because the helper doesn't tell them apart.
 */
const loadPicture = () => act(() => pictures().forEach(({ props }) => props.onLoad?.()));
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const next = () => screen.getByLabelText('Next story');
const previous = () => screen.getByLabelText('Previous story');

test('a story whose film can’t be found shows its picture instead', async () => {
  const { onEnd } = openPlayer('film');
  await waitFor(() => expect(sandbox.requests).toMatchObject([{ path: 'video/lost/config', status: 404 }]));
  // Lets the failed request reach the component's state, so that the fallback picture is mounted
  // before it is loaded.
  await act(async () => {});
  loadPicture();
  expect(shown()).toBe('lima');
  await waitFor(() => expect(onEnd).toHaveBeenCalled(), { timeout: 3000 });
});

describe('in its own time', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('a story whose picture can’t be loaded says so, and the next one follows', () => {
    openPlayer();
    act(() => pictures().forEach(({ props }) => props.onError?.()));
    expect(screen.getByText('We couldn’t load this story.')).toBeOnTheScreen();
    expect(screen.queryByLabelText('Loading')).toBeNull();

    // A failed picture still starts the story's 5000 ms, so 5100 is just past its end.
    wait(5100);
    expect(shown()).toBe('rome');
    expect(screen.queryByText('We couldn’t load this story.')).toBeNull();
  });

  test('a story waits for its picture, and goes on from where a finger has stopped it', () => {
    openPlayer();
    // Longer than the story lasts, yet nothing moves, as no picture has loaded.
    wait(9000);
    expect(shown()).toBe('paris');

    loadPicture();
    wait(2000);
    fireEvent(next(), 'longPress');
    wait(9000);
    expect(shown()).toBe('paris');

    fireEvent(next(), 'pressOut');
    // 2000 before the hold and 2900 now make 4900 of 5000; the next 200 pass the end. The 9000
    // held in between don't count.
    wait(2900);
    expect(shown()).toBe('paris');
    wait(200);
    expect(shown()).toBe('rome');
  });

  test('taps lead on and back through the batches, up to the end', () => {
    const { onEnd } = openPlayer();
    // There is nothing before the first story of the first batch, so this press changes nothing.
    fireEvent.press(previous());
    expect(shown()).toBe('paris');
    fireEvent.press(next());
    fireEvent.press(next());
    expect(shown()).toBe('oslo');
    // Going back a batch starts it from its first story, hence `paris` and not `rome`.
    fireEvent.press(previous());
    expect(shown()).toBe('paris');
    fireEvent.press(next());
    fireEvent.press(next());
    loadPicture();
    expect(onEnd).not.toHaveBeenCalled();
    wait(1100);
    expect(onEnd).toHaveBeenCalledTimes(1);
  });
});
