import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, PermissionsAndroid, Share } from 'react-native';

import { rootStore } from '#/stores/rootStore';
import { enter, pressButton } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { devicePhotos } from '#tests/device/photos';
import { shownToasts } from '#tests/device/toast';
import { arriveAt, currentRoute, goBack, goTo, openRoute, openRouteNames } from '#tests/openRoute';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';

const { journalStore } = rootStore;

const TOWER = 'The tower said good evening';
const HEADING = 'Give your post a heading...';
const BODY = 'Write a captivating story...';
const PUBLISH = 'mobile/journal/publish';

const europe = () => sandbox.world.journals.find(sandbox.world.people.meera, 'meera-europe');
const storyTitled = (title: string) => europe()?.stories.find((story) => story.title === title);

const pick = async (number: number) => fireEvent.press(await screen.findByLabelText(`Photo ${number}`));
const pressBackButton = () => act(() => void DeviceEventEmitter.emit('hardwareBackPress'));

async function answerAlert(words: string, buttonText = 'OK') {
  await waitFor(() =>
    expect(shownDialogs.map(({ title, message }) => title + message).at(-1)).toContain(words),
  );
  const button = shownDialogs.pop()?.buttons.find(({ text }) => text === buttonText);
  expect(button).toBeDefined();
  await act(async () => button?.onPress?.());
}

async function openJournal(before?: () => unknown) {
  await openRoute('JournalHome', { as: 'meera', trip: 'meera-europe', before });
  await screen.findByText('Add new story');
}

async function openPickerForNewStory() {
  await openJournal();
  await goTo('JournalImagePicker', { activePage: journalStore.pages[0]?.pageId });
}

beforeEach(() => devicePhotos.reset());

describe('the home', () => {
  it('starts a journal, which keeps its texts through a failed save', async () => {
    await openRoute('JournalHome', { as: 'meera', trip: 'meera-bangkok' });
    const begin = sandbox.holdAnswer('mobile/journal/initialize');
    await pressButton('Start Your Journal');
    await goTo('PackingChecklist');
    begin();
    await waitFor(() => expect(journalStore.isJournalInitialized).toBe(true));
    await goBack();
    await enter('Title', 'Boats');
    expect(screen.getByText('5/60')).toBeOnTheScreen();
    expect(screen.queryByText('Continue')).toBeNull();
    await enter('Description', 'Many');
    pressBackButton();
    await answerAlert('Sure you want to go back?', 'Stay here');

    sandbox.nextAnswer('mobile/journal/update', 'fail');
    await pressButton('Continue');
    await answerAlert('Unable to create journal.');
    await pressButton('Continue');
    await screen.findByText('Upcoming');
    expect(openRouteNames()?.slice(1)).toEqual(['JournalHome', 'JournalSetup']);
    await pressButton('Back');
    expect(await screen.findByText('Post your first story')).toBeOnTheScreen();
    expect(screen.getByText('Boats')).toBeOnTheScreen();
  });

  it('keeps the description that another phone has saved while the title is changed', async () => {
    await openJournal();
    await pressButton('Cover');
    await pressButton('Edit title and description');
    await enter('Title', 'Rome');
    Object.assign(europe() ?? {}, { desc: 'Theirs' });
    await pressButton('Update');
    await arriveAt('JournalHome');
    expect(europe()).toMatchObject({ title: 'Rome', desc: 'Theirs' });
  });

  it.each(['mobile/journal/screen/info/home', 'mobile/journal'])(
    'offers no second start when %s fails',
    async (path) => {
      const before = () => sandbox.nextAnswer(path, 'fail');
      await openRoute('JournalHome', { as: 'meera', trip: 'meera-europe', before });
      await screen.findByText('Try again');
      expect(screen.queryByText('Start Your Journal')).toBeNull();
      await pressButton('Try again');
      expect(await screen.findByText(TOWER)).toBeOnTheScreen();
    },
  );

  it('deletes a story after asking, and tells when it could not', async () => {
    await openJournal();
    sandbox.nextAnswer('mobile/journal/story/:storyId', 'fail');
    await pressButton('Delete');
    await answerAlert('Delete this journal entry?', 'Confirm Deletion');
    await answerAlert('Unable to delete the story.');
    await pressButton('Delete');
    await answerAlert('Delete this journal entry?', 'Confirm Deletion');
    await waitFor(() => expect(screen.queryByText('She is smaller than you think')).not.toBeOnTheScreen());
    expect(screen.getByText(TOWER)).toBeOnTheScreen();
  });
});

describe('the picker', () => {
  it('keeps the selection when the story cannot be created, and sends it once however often Next is tapped', async () => {
    await openPickerForNewStory();
    for (const number of [3, 1, 2, 1]) await pick(number);
    jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');
    await pressButton('Crop image 2');
    await pressButton('Crop');
    await waitFor(() => expect(screen.queryByText('Edit Photo')).not.toBeOnTheScreen());

    sandbox.nextAnswer('mobile/journal/story', 'fail');
    await pressButton('Next');
    await answerAlert('Unable to create a new story.');
    const next = screen.getByRole('button', { name: 'Next' });
    fireEvent.press(next);
    fireEvent.press(next);
    await arriveAt('JournalTextEditor');
    await waitFor(() => expect(europe()?.stories.at(-1)?.images).toHaveLength(2));

    expect(bodiesSentTo('mobile/journal/story')).toHaveLength(2);
    const uploads = sandbox.world.uploads.of(sandbox.world.people.meera, 'journal');
    expect(uploads.map(({ bytes }) => Buffer.from(bytes).toString())).toEqual(['photo 3', 'photo 2']);
    expect(sandbox.requests.findLast(({ path }) => path === 'mobile/journal/image')?.body).toMatchObject({
      image: { dimensions: { x: 0, y: 160, width: 2700, height: 1680 } },
    });
  });

  it('counts the stored photos towards ten, and deletes the one that was tapped', async () => {
    await openJournal();
    await pressButton(TOWER);
    await pressButton('Image 1');
    for (let number = 1; number <= 9; number++) await pick(number);
    expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(8);
    expect(screen.getByLabelText('Photo 8')).toHaveTextContent('10');
    expect(shownToasts).toContain('You can only select upto 10 images');

    const [first] = storyTitled(TOWER)?.images ?? [];
    await pressButton('Delete image 2');
    await answerAlert('Delete this image?', 'Confirm Deletion');
    await waitFor(() => expect(screen.queryByLabelText('Delete image 2')).not.toBeOnTheScreen());
    expect(storyTitled(TOWER)?.images).toEqual([first]);
  });

  it('shows one folder', async () => {
    devicePhotos.folders = ['Camera', 'Downloads', 'Camera'];
    await openPickerForNewStory();
    await pressButton('Folder, All Photos');
    fireEvent.press(screen.getByText('Downloads'));
    await waitFor(() => expect(screen.getAllByRole('checkbox').length).toBe(1));
  });

  it('loads the next hundred photos at the end of the grid', async () => {
    devicePhotos.folders = [...Array<string>(100).fill('Camera'), 'Older'];
    await openPickerForNewStory();
    const tile = await screen.findByLabelText('Photo 1');
    await act(async () => fireEvent(tile, 'endReached'));
    await pressButton('Folder, All Photos');
    fireEvent.press(await screen.findByText('Older'));
    await waitFor(() => expect(screen.getAllByRole('checkbox').length).toBe(1));
  });

  it('can be skipped when access to the photos is refused', async () => {
    devicePhotos.isAllowed = false;
    await openPickerForNewStory();
    await answerAlert('Unable to access device files', 'Cancel');
    expect(screen.getByText('Go To Settings')).toBeOnTheScreen();
    await pressButton('Skip');
    await arriveAt('JournalTextEditor');
    expect(bodiesSentTo('mobile/journal/story')).toEqual([]);
  });
});

describe('the editor', () => {
  it('needs a heading, and creates one story even if saving has to be repeated', async () => {
    await openPickerForNewStory();
    await pressButton('Skip');
    await enter(BODY, 'One\n\nTwo');
    await pressButton('Done');
    await answerAlert('Please add a story title');

    await enter(HEADING, 'Lunch');
    sandbox.nextAnswer('mobile/journal/update', 'fail');
    await pressButton('Done');
    await answerAlert('We’re unable to publish your post right now.');
    await pressButton('Done');
    await arriveAt('JournalHome');
    expect(bodiesSentTo('mobile/journal/story')).toHaveLength(1);
    await pressButton('Lunch');
    expect(await screen.findByLabelText(BODY)).toHaveDisplayValue('One\n\nTwo');
  });

  it('keeps what was typed while photos are added', async () => {
    await openPickerForNewStory();
    await pressButton('Skip');
    await enter(HEADING, 'Lunch');
    await enter(BODY, 'Soup');
    await pressButton('Add images');
    await pick(1);
    await pressButton('Next');
    await screen.findByLabelText('Image 1');
    await pressButton('Done');
    await arriveAt('JournalHome');
    await waitFor(() => expect(storyTitled('Lunch')).toMatchObject({ richText: 'Soup', images: [{}] }));
  });

  it.each([
    ['is restored after the editor was closed for the traveller', goBack, 'Draft'],
    [
      'is dropped when the traveller chooses to leave',
      async () => {
        pressBackButton();
        await answerAlert('We haven’t saved your thoughts yet', 'Proceed anyway');
      },
      'Saved',
    ],
  ])('unsaved text %s', async (_, leave, shown) => {
    await openJournal(() => Object.assign(storyTitled(TOWER) ?? {}, { richText: 'Saved' }));
    await pressButton(TOWER);
    await enter(BODY, 'Draft');
    await leave();
    await arriveAt('JournalHome');
    await pressButton(TOWER);
    expect(await screen.findByLabelText(BODY)).toHaveDisplayValue(shown);
  });

  const saveOnOtherPhone = (texts: { title?: string; richText?: string }) =>
    Object.assign(storyTitled(TOWER) ?? {}, texts);

  it('keeps a body that was saved on another phone when only the heading is corrected here', async () => {
    await openJournal();
    saveOnOtherPhone({ richText: 'Theirs' });
    const answer = sandbox.holdAnswer('mobile/journal');
    await pressButton(TOWER);
    await enter(HEADING, 'Corrected');
    answer();
    await waitFor(() => expect(screen.getByLabelText(BODY)).toHaveDisplayValue('Theirs'));
    expect(screen.getByLabelText(HEADING)).toHaveDisplayValue('Corrected');
    saveOnOtherPhone({ richText: 'Theirs again' });
    await pressButton('Done');
    await arriveAt('JournalHome');
    expect(storyTitled('Corrected')?.richText).toBe('Theirs again');
    expect(shownDialogs).toEqual([]);
  });

  it('saves also the last words, which come after “Done”', async () => {
    await openJournal();
    await pressButton(TOWER);
    const answer = sandbox.holdAnswer('mobile/journal');
    await pressButton('Done');
    await enter(BODY, 'To the last word');
    answer();
    await arriveAt('JournalHome');
    expect(storyTitled(TOWER)?.richText).toContain('To the last word');
  });

  it('asks before it saves an unsaved text over one that was saved on another phone since', async () => {
    await openJournal();
    await pressButton(TOWER);
    await enter(BODY, 'Mine');
    await goBack();
    saveOnOtherPhone({ richText: 'Theirs' });
    await pressButton(TOWER);
    await pressButton('Done');
    await answerAlert('Changed on another phone', 'Stay here');
    expect(screen.getByLabelText(BODY)).toHaveDisplayValue('Mine');
    await pressButton('Done');
    await answerAlert('Changed on another phone', 'Use them');
    expect(screen.getByLabelText(BODY)).toHaveDisplayValue('Theirs');

    await enter(BODY, 'Mine again');
    saveOnOtherPhone({ richText: 'Newer' });
    await pressButton('Done');
    expect(storyTitled(TOWER)?.richText).toBe('Newer');
    await answerAlert('Changed on another phone', 'Replace them');
    await arriveAt('JournalHome');
    expect(storyTitled(TOWER)?.richText).toBe('Mine again');
  });

  it('takes up the unsaved text of a story that was never created, and leaves no draft once it is saved', async () => {
    await openPickerForNewStory();
    await pressButton('Skip');
    await enter(HEADING, 'Lunch');
    await enter(BODY, 'Soup');
    await goBack();
    await pick(1);
    await pressButton('Next');
    await pressButton('Done');
    await arriveAt('JournalHome');
    await waitFor(() => expect(storyTitled('Lunch')).toMatchObject({ richText: 'Soup', images: [{}] }));
    expect(rootStore.journalDraftStore.storyDrafts).toEqual([]);
  });

  it('restores what was written on after a save whose answer was lost', async () => {
    await openJournal(() => Object.assign(storyTitled(TOWER) ?? {}, { richText: 'Saved' }));
    await pressButton(TOWER);
    await enter(BODY, 'Arrived');
    sandbox.nextAnswer('mobile/journal/update', 'fail');
    await pressButton('Done');
    await answerAlert('We’re unable to publish your post right now.');
    Object.assign(storyTitled(TOWER) ?? {}, { richText: 'Arrived' });
    await enter(BODY, 'Arrived, and more');
    await goBack();
    await act(() => journalStore.refreshJournalInformation());
    await pressButton(TOWER);
    expect(await screen.findByLabelText(BODY)).toHaveDisplayValue('Arrived, and more');
    await pressButton('Done');
    await waitFor(() => expect(storyTitled(TOWER)?.richText).toBe('Arrived, and more'));
    expect(shownDialogs).toEqual([]);
  });

  it('offers the unsaved text of a story that was created, and saves it into that one', async () => {
    await openPickerForNewStory();
    await pressButton('Skip');
    await enter(HEADING, 'Lunch');
    sandbox.nextAnswer('mobile/journal/update', 'fail');
    await pressButton('Done');
    await answerAlert('We’re unable to publish your post right now.');
    await goBack();
    await pressButton('Skip');
    expect(await screen.findByLabelText(HEADING)).toHaveDisplayValue('Lunch');
    await pressButton('Done');
    await waitFor(() => expect(storyTitled('Lunch')).toBeDefined());
    expect(bodiesSentTo('mobile/journal/story')).toHaveLength(1);
  });

  it.each([
    [
      'untouched',
      '',
      '<p>A <a href="https://a.example">link</a></p>',
      '<p>A <a href="https://a.example">link</a></p>',
    ],
    ['continued', 'Not much. Yet', '<p><b>Not</b> much.</p>', '<p><b>Not</b> much. Yet</p>'],
  ])('keeps the formatting of a body that is %s', async (_, typed, richText, saved) => {
    await openJournal(() => Object.assign(storyTitled(TOWER) ?? {}, { richText }));
    await pressButton(TOWER);
    await enter(HEADING, 'Renamed');
    if (typed) await enter(BODY, typed);
    await pressButton('Done');
    await arriveAt('JournalHome');
    expect(storyTitled('Renamed')?.richText).toBe(saved);
  });
});

describe('publishing', () => {
  it('is refused while a story has no title', async () => {
    await openJournal(() => Object.assign(storyTitled(TOWER) ?? {}, { title: '' }));
    await pressButton('Publish');
    await answerAlert('One of your stories is missing a title');
    expect(currentRoute().name).toBe('JournalHome');
  });

  it('can be left while it waits, but not while its request is under way, and goes back when that fails', async () => {
    await openJournal();
    await pressButton('Publish');
    await screen.findByText(/Publishing/);
    pressBackButton();
    await arriveAt('JournalHome');

    const answer = sandbox.holdAnswer(PUBLISH);
    const openedAt = Date.now();
    await pressButton('Publish');
    await waitFor(() => expect(bodiesSentTo(PUBLISH)).toHaveLength(1));
    expect(Date.now() - openedAt).toBeGreaterThanOrEqual(5000);
    pressBackButton();
    expect(currentRoute().name).toBe('JournalPublish');

    Object.assign(europe() ?? {}, { journalId: 'unknown now' });
    await goTo('PackingChecklist');
    answer();
    await answerAlert('Unable to publish this story.', 'Okay');
    expect(currentRoute().name).toBe('PackingChecklist');
    await goBack();
    await arriveAt('JournalHome');
  });

  it('waits for the photos that are still on their way', async () => {
    await openPickerForNewStory();
    const answer = sandbox.holdAnswer('mobile/journal/image/signedurl');
    await pick(1);
    await pressButton('Next');
    await enter(HEADING, 'Lunch');
    await pressButton('Done');
    await arriveAt('JournalHome');

    const intervals = jest.spyOn(globalThis, 'setInterval');
    await pressButton('Publish');
    await screen.findByText(/Publishing/);
    const [check] = intervals.mock.calls.find(([, delay]) => delay === 5000) ?? [];
    intervals.mockRestore();
    await act(async () => check!());
    screen.getByText(/Your photos are still uploading/);
    screen.getByRole('button', { name: /Journal Home/ });
    answer();
    await screen.findByText('Published');
    const paths = sandbox.requests.map(({ path }) => path);
    expect(paths.filter((path) => path === PUBLISH || path === 'mobile/journal/image')).toEqual([
      'mobile/journal/image',
      PUBLISH,
    ]);
  });

  it('only confirms a story of a published journal, and shares its own link', async () => {
    const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
    await openJournal(() => Object.assign(europe() ?? {}, { publishedAt: Date.now() }));
    await pressButton(TOWER);
    await pressButton('Done');
    await pressButton('Share the link');
    expect(share).toHaveBeenCalledWith({
      message: `Check out my journal - "${TOWER}" ${journalStore.journalUrl}#${storyTitled(TOWER)?.storyId}`,
    });
    expect(bodiesSentTo(PUBLISH)).toEqual([]);
  });
});
