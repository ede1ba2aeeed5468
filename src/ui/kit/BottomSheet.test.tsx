/*
 * Runs the sheet on fake timers and an imitation of the native animation module, so opening and
 * closing take their time only when `pass` moves the clock. `draw` renders the sheet with a shared
 * `onClose` and returns a function that draws it again with changed props. The tests then close it
 * by prop, tap, back button or drag, let the animation run out, and look at two things: whether
 * the content is still there and how often `onClose` was called. The last group calls the touch
 * handlers directly, with made-up elements, to see which touches the sheet claims.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Modal, NativeModules, Text } from 'react-native';

import { BottomSheet, type BottomSheetProps } from './BottomSheet';

jest.useFakeTimers();
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const isOpen = () => screen.queryByText('Sort by') !== null;

// The phone's own animations: each takes its time, unless another one stops it.
const running = new Map<number, (result: { finished: boolean }) => void>();
/**
 * Ends an animation once: its callback is dropped after the call, so a timeout that fires for an
 * animation already stopped finds nothing to tell. Called through `stopAnimation` it gets only the
 * id and reports `finished: false`.
 */
const stop = (id: number, finished = false) => {
  running.get(id)?.({ finished });
  running.delete(id);
};
const phone = jest.mocked(NativeModules.NativeAnimatedModule);
phone.stopAnimation.mockImplementation(stop);
phone.startAnimatingNode.mockImplementation(
  (id: number, _node: number, { frames = [] }: { frames?: number[] }, onEnd: () => void) => {
    running.set(id, onEnd);
    // One frame is a sixtieth of a second, so 18 frames end after 300 ms. An animation that comes
    // without frames ends as soon as the timers next run.
    setTimeout(() => stop(id, true), (frames.length * 1000) / 60);
  },
);

const onClose = jest.fn();
// All tests share this mock, so calls left over from one would spoil the counts of the next.
beforeEach(() => onClose.mockClear());

function draw(props: Partial<BottomSheetProps> = {}) {
  const element = (changed: Partial<BottomSheetProps>) => (
    <BottomSheet visible onClose={onClose} {...props} {...changed}>
      <Text>Sort by</Text>
    </BottomSheet>
  );
  const { rerender } = render(element({}));
  // Changes are laid over the first props, not over earlier changes: what one call changes is back
  // at its first value in the next unless it is named again.
  return (changed: Partial<BottomSheetProps>) => rerender(element(changed));
}

const touch = (pageY: number) => ({ nativeEvent: { pageX: 0, pageY } });
function drag(from: string, distance: number) {
  const touched = screen.getByText(from === 'content' ? 'Sort by' : from);
  // The touch starts at 500, so a distance of 10 moves and lifts the finger at 510. The wait after
  // the release is longer than the default closing time of 200 ms.
  fireEvent(touched, 'startShouldSetResponderCapture', touch(500));
  fireEvent(touched, 'responderMove', touch(500 + distance));
  fireEvent(touched, 'responderRelease', touch(500 + distance));
  pass(500);
}

it('says that it is closed when it is drawn closed at first, and only then', () => {
  draw({ visible: false });
  // Still within the default closing time of 200 ms, so nothing may have been said yet. The long
  // wait after it also shows that the call isn't repeated.
  pass(150);
  expect(onClose).not.toHaveBeenCalled();
  pass(1000);
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('stays when it is opened again before it has closed', () => {
  const change = draw();
  pass(400);
  change({ visible: false });
  // Half of the 200 ms that closing takes. Opening again now must cut the closing short without it
  // counting as closed.
  pass(100);
  change({ visible: true });
  pass(1000);
  expect(isOpen()).toBe(true);
  expect(onClose).not.toHaveBeenCalled();
});

it('closes as it would have when it was first drawn', () => {
  const change = draw({ closeDuration: 50 });
  const later = jest.fn();
  // The new values come in the same render that closes the sheet. If they counted, the sheet would
  // still be open after 100 ms and `later` would be the one called.
  change({ visible: false, closeDuration: 5000, onClose: later });
  pass(100);
  expect(isOpen()).toBe(false);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(later).not.toHaveBeenCalled();
});

it('can be opened again by a parent that hears of the closing', () => {
  function Parent() {
    const [visible, setVisible] = useState(true);
    return (
      <>
        <Text onPress={() => setVisible(true)}>Open</Text>
        <BottomSheet visible={visible} onClose={() => setVisible(false)}>
          <Text>Sort by</Text>
        </BottomSheet>
      </>
    );
  }
  render(<Parent />);
  // The second round shows that the parent's state has followed the sheet: had `visible` stayed
  // true there, pressing Open would change nothing and the sheet would remain closed.
  for (let round = 0; round < 2; round++) {
    act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose());
    pass(1000);
    expect(isOpen()).toBe(false);
    fireEvent.press(screen.getByText('Open'));
    pass(1000);
    expect(isOpen()).toBe(true);
  }
});

it.each<[string, Partial<BottomSheetProps>, () => void, boolean]>([
  [
    'closes by a tap beside it',
    {},
    () => fireEvent(screen.getByTestId('backdrop'), 'responderRelease'),
    true,
  ],
  [
    'closes by the back button',
    {},
    () => act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose()),
    true,
  ],
  [
    'stays at the back button when told so',
    { closeOnBackPress: false },
    () => act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose()),
    false,
  ],
  ['closes by a short drag on its content', {}, () => drag('content', 10), true],
  ['stays at a tap on its content', {}, () => drag('content', 1), false],
  ['stays when the finger comes back to where it began', {}, () => drag('content', -30), false],
  [
    'stays at a drag on its content when only the top is for that',
    { dragFromTopOnly: true },
    () => drag('content', 90),
    false,
  ],
])('%s', (_, props, act, closes) => {
  draw(props);
  pass(400);
  // This `act` is the step from the table row, which hides the library's function of the same name
  // inside this callback. The 400 ms before it let the opening of 300 ms finish.
  act();
  pass(400);
  expect(isOpen()).toBe(!closes);
  expect(onClose).toHaveBeenCalledTimes(closes ? 1 : 0);
});

describe('on Android, where a view that claims a touch stops the lists in it', () => {
  // Three nested elements, outermost first. The sheet itself lies in a scrolling screen, so a
  // search for lists upwards from the touched element has to end at the sheet, or every touch
  // would seem to be on a list.
  const screenList = { tagName: 'RN:ScrollView', parentElement: null };
  const sheet = { tagName: 'RN:View', parentElement: screenList };
  const sheetList = { tagName: 'RN:ScrollView', parentElement: sheet };

  it.each([
    ['leaves a touch on its list to the list', sheetList, false],
    ['claims any other, also when a scrolling screen has opened it', sheet, true],
  ])('%s', (_, parentElement, isClaimed) => {
    draw();
    const { props } = screen.UNSAFE_root.find((view) => 'onMoveShouldSetResponderCapture' in view.props);
    const target = { tagName: 'RN:Paragraph', parentElement };

    // This has to come first: the two questions after it are given no target, so their answers
    // rest on what was noted here.
    props.onStartShouldSetResponderCapture({ ...touch(500), target, currentTarget: sheet });
    expect(props.onStartShouldSetResponder()).toBe(isClaimed);
    expect(props.onMoveShouldSetResponderCapture(touch(540))).toBe(isClaimed);
  });
});
