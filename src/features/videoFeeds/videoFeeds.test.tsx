/*
 * Opens the video screens through their routes, with answers prepared in the sandbox, and then
 * acts as the user and the web view would. Answers are set in `before`, since the screens send
 * their requests as soon as they open. The tests cover partly failed loads, the search, and which
 * video plays.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { SectionList } from 'react-native';

import { sentToPages } from '#tests/device/WebView';
import { openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

const video = (title: string) => ({ type: 'YOUTUBE_VIDEO', title, video_url: 'https://youtu.be/same' });
const card = { title: 'Packing for Paris' };
/**
 * Builds a page with a single section, "Tips", that holds the given items.
 */
const answerPage = (...data: object[]) =>
  sandbox.nextAnswer('data/page', { status: 'SUCCESS', data: [{ value: [{ section: 'Tips', data }] }] });

function search(text: string) {
  fireEvent.press(screen.getByLabelText('Search'));
  fireEvent.changeText(screen.getByPlaceholderText(/search/i), text);
}

test('the trip’s own videos stay when the general ones fail, and both failing can be tried again', async () => {
  await openRoute('VideoFeeds', {
    as: 'meera',
    params: { itineraryId: 'meera-bangkok' },
    before() {
      // The trip's request fails once and the general one twice. So the first load has nothing to
      // show and offers a retry, and the second shows the trip's videos although the general ones
      // fail again.
      sandbox.nextAnswer('mobile/:itineraryId/video-feeds', 'fail');
      sandbox.nextAnswer('data/page', 'fail');
      sandbox.nextAnswer('data/page', 'fail');
    },
  });
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText('For you');
  expect(screen.queryByText('Get to know the app')).toBeNull();
});

// `VideoFeeds` copies a card's inner title to the item, so the search finds it. The pre-trip
// screen doesn't, so the same search leaves the list empty.
test.each([
  ['VideoFeeds', card, 'Packing for Paris'],
  ['PretripVideoFeedsScreen', { data: card }, 'No data'],
] as const)('on %s a search for a card’s inner title ends as it should', async (route, data, shown) => {
  await openRoute(route, {
    params: { queryValue: 'tips' },
    before: () => answerPage({ type: 'INFO_CARD', data }),
  });
  await screen.findByText('Packing for Paris');
  search('PARIS');
  expect(screen.getByText(shown)).toBeOnTheScreen();
});

test('only the first fully visible video plays and starts again, and one that fails says so', async () => {
  await openRoute('VideoFeeds', { before: () => answerPage(video('First'), video('Second')) });
  const first = await screen.findByLabelText('First');
  const list = screen.UNSAFE_getByType(SectionList);
  const [section] = list.props.sections;
  // Stands for a heading as the list reports it, with no index, and must not be taken for the
  // first visible item.
  const heading = { item: section, index: null };
  const show = (index: number) =>
    fireEvent(list, 'viewableItemsChanged', {
      viewableItems: [heading, { item: section.data[index], index }],
    });
  fireEvent(first, 'message', 'ready');

  // Drops whatever was sent while the page opened, so that the expectation counts only what
  // follows.
  sentToPages.length = 0;
  show(0);
  fireEvent(first, 'message', 'ended');
  show(1);
  fireEvent(first, 'message', 'ended');
  // The video ended twice but restarted once: by the second time the other video was the current
  // one.
  expect(sentToPages).toEqual([{ message: 'play' }, { message: 'restart' }, { message: 'pause' }]);

  fireEvent(first, 'message', 'error');
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.getByLabelText('First')).toBeOnTheScreen();
});
