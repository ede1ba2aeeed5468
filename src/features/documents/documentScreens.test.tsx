/*
 * Drives the document form, the tickets, the user's own files and the passport details through
 * their visible controls, against a sandbox back end. Answers can be made to fail, get lost or be
 * held, and the tests then check the screen, the requests and what the sandbox has stored. A
 * passenger's document travels in two steps: the files go to an `assets/v1` path, and only then is
 * the document registered. A prepared answer must be set before the press that sends its request.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { documentUploads } from '#/features/shared/bookedTrip/documentUploads';
import { followTripLink } from '#/foundation/links/followTripLink';
import type { ChecklistItem } from '#/stores/records/Checklist';
import { rootStore } from '#/stores/rootStore';
import { press, pressButton } from '#tests/controls';
import { deviceCamera } from '#tests/device/camera';
import { shownDialogs } from '#tests/device/dialog';
import { offerDocument } from '#tests/device/documentPicker';
import { arriveAt, currentRoute, goBack, goTo, openRoute } from '#tests/openRoute';
import { requestsTo, sandbox } from '#tests/sandboxFetch';

const REGISTRATION = 'booking/passenger-documents';
const OWN_FILES = 'data/assets/app';
const KABIR = { as: 'kabir', trip: 'kabir-alps' } as const;
const passport: ChecklistItem = { type: 'PASSPORT', firstName: 'Sana', passengerId: 'sana' };

const paramsOf = (item: ChecklistItem) => ({ headerText: item.type, type: item.type, item });
const openForm = (item: ChecklistItem) => openRoute('CheckListDetails', { ...KABIR, params: paramsOf(item) });
/**
 * The fake files hold text that tells them apart, such as "photo 2" or "back.pdf", so a test can
 * prove which one was stored. An unknown key reads as an empty string.
 */
const contentOf = (key = '') => new TextDecoder().decode(sandbox.world.uploads.byKey(key)?.bytes);

const documentsOfSana = () =>
  sandbox.world.travellers
    .one(sandbox.world.people.kabir, 'sana')
    ?.documents.map(({ type, subType, urlKey }) => [type, subType, contentOf(urlKey)]);

/**
 * Compares the whole list, so a second dialog fails the test as well. The shared array is then
 * emptied in place; otherwise the next call would still find the old title and see two.
 */
async function expectAlert(title: string) {
  await waitFor(() => expect(shownDialogs.map((dialog) => dialog.title)).toEqual([title]));
  shownDialogs.length = 0;
}

/**
 * Takes a photo, discards it and submits the next one. With a fresh camera these are "photo 1" and
 * "photo 2".
 */
async function takeTwoPhotos(tile: string) {
  for (const text of [tile, 'Take a photo', 'Retake Photo', 'Take a photo', 'Submit Photo'])
    await press(text);
}

/**
 * The document has to be on offer before the last press, because that press asks the picker for
 * it.
 */
async function pickInto(tile: string, name: string, size?: number) {
  await press(tile);
  offerDocument(name, { size });
  await press('Upload a file');
}

const pressBackButton = () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));

/**
 * The answer is held as soon as this is called, not when the result is. The returned function lets
 * it through inside `act`, so that the updates it causes are applied before the test goes on.
 */
function holdNextAnswer(path: string) {
  const release = sandbox.holdAnswer(path);
  return () => act(async () => release());
}

// Starts the numbering of the photos afresh, which the expected contents rely on.
beforeEach(() => deviceCamera.reset());

describe("a passenger's documents", () => {
  test('the retaken front and the picked back are kept through failures, and sent once', async () => {
    await openForm(passport);
    await takeTwoPhotos('Upload Passport front');
    // One byte more than 10 MiB: 10 × 1,048,576 is 10,485,760. The refused file leaves the tile
    // with the text "Upload failed", and pressing that offers another choice.
    await pickInto('Upload Passport back', 'huge.pdf', 10_485_761);
    await screen.findByText('Upload failed');
    await pickInto('Upload failed', 'back.pdf');

    // The first step is refused here, so the document mustn't be registered.
    sandbox.nextAnswer('assets/v1/kabir/sana', { status: 'ERROR' });
    await press('Upload');
    await expectAlert('Upload failed!');
    expect(requestsTo(REGISTRATION)).toEqual([]);

    sandbox.nextAnswer(REGISTRATION, 'fail');
    await press('Upload');
    await expectAlert('Upload failed!');

    // The failed registration was the first request, the held one is the second. The press on
    // "Uploading..." mustn't add a third, which is why the count is checked again after the
    // release.
    const release = holdNextAnswer(REGISTRATION);
    await press('Upload');
    await waitFor(() => expect(requestsTo(REGISTRATION)).toHaveLength(2));
    fireEvent.press(screen.getByText('Uploading...'));
    await release();
    await arriveAt('CheckList');
    expect(requestsTo(REGISTRATION)).toHaveLength(2);
    expect(documentsOfSana()).toEqual([
      ['PASSPORT', 'FRONT', 'photo 2'],
      ['PASSPORT', 'BACK', 'back.pdf'],
    ]);
  });

  test('all photos of a PAN card go into one upload, under names without their dot', async () => {
    await openForm({ ...passport, type: 'PANCARD' });
    await takeTwoPhotos('Upload Pancard front');
    await screen.findByText('image_Pancardfront.jpeg');
    await press('Save');
    await arriveAt('CheckList');
    // Both photos are parts of a single request, hence no `others`. Their names lose the
    // underscore as well as the dot: "image_Pancardfront.jpeg" becomes "imagePancardfrontjpeg".
    // The stored document ends up with the content of the second photo.
    const [form, ...others] = requestsTo('assets/v1/kabir/sana').map(({ body }) => body as FormData);
    expect(others).toEqual([]);
    expect(form?.getAll('file').map((file) => (file as File).name)).toEqual(
      Array(2).fill('imagePancardfrontjpeg'),
    );
    expect([form?.get('userId'), form?.get('passengerId')]).toEqual(['kabir', 'sana']);
    expect(documentsOfSana()).toEqual([['PANCARD', 'FRONT', 'photo 2']]);
  });

  test('a stored page is locked until there is a reason to replace it', async () => {
    await openForm({ ...passport, files: [{ name: 'old.pdf', subType: 'BACK' }] });
    await press('old.pdf');
    expect(screen.queryByLabelText('Take a photo')).toBeNull();

    // Giving a reason unlocks the page, and the tile then asks for a new upload.
    await press('Re-upload Passport back');
    await press('Renewed Passport');
    await pickInto('Upload Passport back', 'new.pdf');
    await press('Upload');
    await arriveAt('CheckList');
    expect(documentsOfSana()).toEqual([['PASSPORT', 'BACK', 'new.pdf']]);
    // Iterating over the form yields pairs of name and value. A passport sends the bare file,
    // unlike the PAN card, whose form also has the ids of user and passenger.
    expect(
      [...(requestsTo('assets/v1/kabir/sana')[0]?.body as Iterable<[string]>)].map(([name]) => name),
    ).toEqual(['file']);
  });

  test('nothing more is sent once the user is gone', async () => {
    await openForm(passport);
    await pickInto('Upload Passport front', 'front.pdf');
    await pickInto('Upload Passport back', 'back.pdf');
    const release = holdNextAnswer('assets/v1/kabir/sana');
    await press('Upload');
    // The user goes while the first request is still unanswered. Neither the second file nor the
    // registration may follow, and the next press has to fail without a request.
    act(() => rootStore.userStore.reset());
    await release();
    await expectAlert('Upload failed!');

    await press('Upload');
    await expectAlert('Upload failed!');
    // Counts by prefix, so that a request under any other user's path would be noticed too.
    expect(sandbox.requests.filter(({ path }) => path.startsWith('assets/v1'))).toHaveLength(1);
    expect(requestsTo(REGISTRATION)).toEqual([]);
  });

  test('chosen files are only dropped after a question, an upload goes on, and the checklist shows how it stands', async () => {
    await openRoute('CheckList', KABIR);
    // The number of open documents before the upload. Handing in one must leave one less.
    const { length } = await screen.findAllByText('Upload');
    await goTo('CheckListDetails', paramsOf(passport));
    await pickInto('Upload Passport front', 'front.pdf');
    await pickInto('Upload Passport back', 'back.pdf');
    // Chosen files that aren't sent yet bring up the question, which stays unanswered, so the form
    // remains. Once the upload runs, the same button leaves without asking, and the checklist
    // shows the progress.
    await pressBackButton();
    await expectAlert('Sure you want to go back?');
    const release = holdNextAnswer(REGISTRATION);
    await press('Upload');
    await pressBackButton();
    await screen.findByRole('button', { name: 'Uploading...', disabled: true });

    await release();
    await waitFor(() => expect(screen.queryByText('Uploading...')).not.toBeOnTheScreen());
    await waitFor(() => expect(screen.getAllByText('Upload').length).toBe(length - 1));
    expect(currentRoute().name).toBe('CheckList');
  });

  test('a form whose documents went out beneath a message closes once it is back in front', async () => {
    await openRoute('CheckList', { as: 'meera', trip: 'meera-bangkok' });
    await goTo('CheckListDetails', paramsOf({ ...passport, passengerId: 'meera' }));
    await pickInto('Upload Passport front', 'front.pdf');
    const release = holdNextAnswer(REGISTRATION);
    await press('Upload');
    // The link opens a page of another trip above the form while the registration is held. When
    // the upload ends, the covered form mustn't navigate, as it would take the user away from that
    // page. It closes only when the user returns, so going back ends at the checklist.
    await act(() => followTripLink({ link: 'PackingChecklist', itineraryId: 'meera-europe' }));
    await release();
    await waitFor(() => expect(documentUploads.size).toBe(0));
    expect(currentRoute().name).toBe('PackingChecklist');

    await goBack();
    await arriveAt('CheckList');
  });

  test('a form that a message has covered keeps its files while another document is handed in', async () => {
    await openRoute('CheckList', KABIR);
    await goTo('CheckListDetails', paramsOf(passport));
    await pickInto('Upload Passport front', 'front.pdf');
    // Puts a second checklist above the form, and the form opened from there starts without the
    // first one's file. Going back twice passes that checklist and uncovers the first form, still
    // with its file.
    await act(() => followTripLink({ link: 'CheckList', itineraryId: KABIR.trip }));
    await pressButton('Upload');
    await arriveAt('CheckListDetails');
    expect(screen.queryByText(/front.pdf/)).toBeNull();

    await goBack();
    await goBack();
    expect(screen.getByText(/front.pdf/)).toBeOnTheScreen();
  });
});

test('tickets need both airlines, and are registered in the order of the list', async () => {
  const upload = 'assets/v1/kabir/itinerary/kabir-alps';
  await openForm({ type: 'TICKETS', onwardAirlines: 'Own choice' });
  await press('Add Files');
  for (const name of ['wrong.pdf', 'onward.pdf']) {
    offerDocument(name);
    await press('Upload a file');
  }
  await press('Delete wrong.pdf');
  await press('Take a picture');
  await press('Take a photo');
  await screen.findByText('image/jpeg_2.jpg');
  // Only the onward airline is known so far, so the upload isn't offered until a return airline is
  // chosen.
  expect(screen.queryByText('Upload')).toBeNull();

  await press('Return Airlines');
  // Looking up the label throws while the list is still empty, and `waitFor` repeats it until the
  // airlines have loaded.
  const airline = await waitFor(() => rootStore.airlinesStore.airlines[1]!.label);
  fireEvent.changeText(await screen.findByPlaceholderText('Search...'), 'zzz');
  await screen.findByText('Search not found');
  // The label is typed in lower case to show that the search ignores case.
  fireEvent.changeText(screen.getByPlaceholderText('Search...'), airline.toLowerCase());
  await press(airline);

  sandbox.nextAnswer(upload, 'fail');
  await press('Upload');
  await expectAlert('Something went wrong, please try later');

  const releaseFirst = holdNextAnswer(upload);
  await press('Upload');
  // Two files sent in two tries make four requests, so index 3 is the second file of the second
  // try. It is answered while the first is held, yet the tickets must be stored in the order of
  // the list and not of the answers.
  await waitFor(() => expect(requestsTo(upload)[3]?.status).toBe(200));
  await releaseFirst();
  await arriveAt('CheckList');
  const { tickets } = sandbox.world.trips.one(sandbox.world.people.kabir, 'kabir-alps');
  expect(tickets).toMatchObject({ onwardAirlines: 'Own choice', returnAirlines: airline });
  expect(tickets?.files?.map(({ url }) => contentOf(url))).toEqual(['onward.pdf', 'photo 1']);
});

test('an own file stays pending until it is accepted, and the list outlasts a refused reload', async () => {
  await openRoute('FileUpload', {
    as: 'kabir',
    before: () => sandbox.nextAnswer(`${OWN_FILES}/kabir`, 'fail'),
  });
  await press('Try again');
  await screen.findByText('You haven’t uploaded any files till now');
  // Only the last extension is cut from the shown name: "report.final.pdf" appears as
  // "report.final".
  for (const name of ['report.final.pdf', 'second.pdf']) {
    offerDocument(name);
    await press('Document');
  }

  sandbox.nextAnswer(OWN_FILES, { status: 'ERROR' });
  await press('Upload report.final');
  await expectAlert('Upload failed!');
  await press('Upload report.final');
  // A stored file offers "Delete", a pending one "Remove". The label therefore tells in which of
  // the two lists the file stands.
  await screen.findByLabelText('Delete report.final');
  await waitFor(() => expect(screen.queryByLabelText('Remove report.final')).not.toBeOnTheScreen());

  // Refuses the reload that follows the second upload. The first file must still be listed
  // afterwards, or `deleteReport` would find nothing to press.
  sandbox.nextAnswer(`${OWN_FILES}/kabir`, { status: 'ERROR' });
  await press('Upload second');
  await waitFor(() => expect(screen.queryByText('Pending uploads')).not.toBeOnTheScreen());

  async function deleteReport() {
    await press('Delete report.final');
    await waitFor(() => expect(shownDialogs).toHaveLength(1));
    // Takes the question out of the shared list, so that a following `expectAlert` meets only the
    // dialog that comes after it.
    const [question] = shownDialogs.splice(0);
    await act(async () => question?.buttons.find(({ text }) => text === 'OK')?.onPress?.());
  }

  sandbox.nextAnswer(`${OWN_FILES}/:id`, 'fail');
  await deleteReport();
  await expectAlert('Delete failed!');
  await waitFor(() => expect(screen.queryByLabelText('Deleting')).not.toBeOnTheScreen());

  await deleteReport();
  await screen.findByLabelText('Delete second');
  expect(screen.queryByText('report.final')).toBeNull();
});

test('an own file whose answer is lost is stored once, and one that is removed meanwhile not at all', async () => {
  const stored = () => sandbox.world.uploads.of(sandbox.world.people.kabir, 'own files');
  await openRoute('FileUpload', { as: 'kabir' });
  await screen.findByText('You haven’t uploaded any files till now');
  offerDocument('visa.pdf');
  await press('Document');
  // The answer to the upload gets lost, and the list that could show the stored file fails as
  // well. Pressing again mustn't store the file a second time.
  sandbox.nextAnswer(OWN_FILES, 'lost');
  sandbox.nextAnswer(`${OWN_FILES}/kabir`, 'fail');
  await press('Upload visa');
  await expectAlert('Upload failed!');
  await press('Upload visa');
  await screen.findByLabelText('Delete visa');
  expect(stored()).toHaveLength(1);

  offerDocument('ticket.pdf');
  await press('Document');
  const release = holdNextAnswer(OWN_FILES);
  await press('Upload ticket');
  // The file is removed while its upload is unanswered. The app has to delete it once the answer
  // is in, so that only the visa remains.
  await press('Remove ticket');
  await release();
  await waitFor(() => expect(sandbox.requests.map(({ method }) => method)).toContain('DELETE'));
  await waitFor(() => expect(stored()).toHaveLength(1));
});

test('going back asks before it drops own files, but not for those that are being sent', async () => {
  await openRoute('FileUpload', { as: 'kabir' });
  for (const name of ['visa.pdf', 'ticket.pdf']) {
    offerDocument(name);
    await press('Document');
  }
  const release = holdNextAnswer(OWN_FILES);
  await press('Upload visa');
  // The visa is being sent, but the ticket is still waiting and would be lost, hence the question.
  // Once the ticket is removed, nothing is left to lose and the same press leaves the screen at
  // once.
  await pressBackButton();
  await expectAlert('Sure you want to go back?');
  expect(currentRoute().name).toBe('FileUpload');

  await press('Remove ticket');
  await pressBackButton();
  expect(shownDialogs).toEqual([]);
  expect(currentRoute().name).toBe('Splash');
  await release();
});

test('passport details say "NA" for what is missing, and offer another try', async () => {
  const path = 'mobile/kabir-alps/passport/details';
  // Waits for the load that comes with the trip, then empties the store. Otherwise that load could
  // use up the failing answer or fill the screen before the failure is seen.
  const before = async () => {
    // Selecting the trip loads the passport details, too.
    await waitFor(() => expect(rootStore.passportDetailsStore.passengerCount).toBe(2));
    rootStore.passportDetailsStore.reset();
    sandbox.nextAnswer(path, 'fail');
  };
  await openRoute('PassportDetails', { ...KABIR, before });
  await screen.findByText('Try again');
  sandbox.nextAnswer(path, {
    status: 'SUCCESS',
    data: { leadPassengerDetail: { salutation: 'Mr', firstName: 'Kabir' } },
  });
  await press('Try again');
  await screen.findByText('Mr Kabir');
  // Only the given name is known, so four of the five rows are without a value.
  expect(screen.getAllByText('NA')).toHaveLength(4);
});
