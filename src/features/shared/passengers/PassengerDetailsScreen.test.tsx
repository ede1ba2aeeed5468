/*
 * Drives the passenger details screen as a user would, against a sandbox that stands in for the
 * back end, and checks what is shown, what is sent and what the sandbox has stored. A test opens
 * the route as one of two users, fills the sections through the helpers below, and presses
 * Continue until the price is reached. Answers that fail or come late are arranged before the
 * press that asks for them. Sections are found by slot ids such as `adult_0_1`, since their labels
 * repeat for each passenger.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import type { RouteParams } from '#/foundation/navigation/RouteParams';
import { wait } from '#/foundation/utils/wait';
import { press } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { offerDocument } from '#tests/device/documentPicker';
import { shownToasts } from '#tests/device/toast';
import { changeUser, currentRoute, goBack, goTo, openRoute } from '#tests/openRoute';
import { requestsTo, sandbox } from '#tests/sandboxFetch';

type Rooms = RouteParams['PassengerDetails']['hotelRoomConfig'];

const LEAD = 'adult_0_0';
const SECOND = 'adult_0_1';

/**
 * The itinerary has to belong to the user who is signed in, so both are chosen together. The wait
 * for "Saved contacts" ends once the contacts are loaded, and `fillFromContact` can press that
 * button at once. The params are returned so that a test can open the same route again.
 */
async function open(as: 'meera' | 'kabir', hotelRoomConfig: Rooms = [{ adultCount: 1 }]) {
  const params = {
    itineraryId: as === 'meera' ? 'meera-saved-paris' : 'kabir-saved-europe',
    hotelRoomConfig,
  };
  await openRoute('PassengerDetails', { as, params });
  await screen.findAllByText('Saved contacts');
  return params;
}

const form = (slot: string) => within(screen.getByTestId(slot));
/**
 * Reads the body of the latest save, so a test that has pressed Continue several times sees the
 * last one. It throws when nothing was sent.
 */
const savedRooms = () =>
  (requestsTo('booking/savepassengers').at(-1)?.body as { roomPassengersDetailsList: object[] })
    .roomPassengersDetailsList;
const reachesLivePrice = () => screen.findByText('FINAL PRICE');

const typeName = (slot: string, name: string) =>
  fireEvent.changeText(form(slot).getByLabelText('Enter your Given Name'), name);
const typePassport = (slot: string, number: string) =>
  fireEvent.changeText(form(slot).getByLabelText('Passport Number'), number);

/**
 * The list of contacts is closed when the name is no longer there as text. The name that was
 * filled in doesn't disturb this wait, because it is the value of an input and a text query
 * doesn't match it.
 */
async function fillFromContact(slot: string, name: string) {
  fireEvent.press(form(slot).getByRole('button', { name: 'Saved contacts' }));
  fireEvent.press(await form(slot).findByRole('radio', { name }));
  await waitFor(() => expect(form(slot).queryAllByText(name).length).toBe(0));
}

/**
 * The file is offered first, because the picker takes it as soon as "Upload a file" is pressed.
 * `tile` is looked up in the passenger's own section and the button on the whole screen. A slot
 * that already has a file is reached with the tile "Re Upload".
 */
async function attach(slot: string, tile: string, name: string, size?: number) {
  offerDocument(name, { size });
  fireEvent.press(form(slot).getByText(tile));
  const pick = await screen.findByRole('button', { name: 'Upload a file' });
  await act(async () => fireEvent.press(pick));
}

// Continue is pressed three times with `K1234567` or a wrong number in place: the first press is
// stopped by the form, the second is refused by the back end, and the third goes through.
it('sends nothing while a field is wrong, and the passengers once all is right', async () => {
  await open('kabir', [{ adultCount: 2 }]);
  await fillFromContact(LEAD, 'Kabir');
  await fillFromContact(SECOND, 'Sana');
  // `K123` is refused by the check of the form, and `K1234567` passes it further down.
  typePassport(SECOND, 'K123');
  await press('Continue');
  expect(requestsTo('booking/savepassengers')).toEqual([]);

  typePassport(SECOND, 'K1234567');
  sandbox.nextAnswer('booking/savepassengers', 'fail');
  await press('Continue');
  await waitFor(() => expect(shownToasts).toEqual(['Something went wrong']));

  // The answer is held back so that the loader can be seen while the save is under way. Without
  // this the save could be over before the query looks.
  const answer = sandbox.holdAnswer('booking/savepassengers');
  await press('Continue');
  // The loader covers the forms, so that nothing is typed that isn't sent.
  await screen.findByLabelText('Loading');
  answer();
  await reachesLivePrice();
  // The first place of a room is its lead, and the others follow in a list. The dates are sent in
  // two forms: birth and expiry as `07/Apr/1990`, the issue date as year, month and day in
  // numbers. The years of the passport are matched by pattern only.
  expect(savedRooms()).toMatchObject([
    {
      leadPassengerDetail: {
        type: 'adult',
        passengerId: 'kabir',
        birthDay: '07/Apr/1990',
        passportExpirationDate: expect.stringMatching(/^14\/Aug\/\d{4}$/),
        passportIssueDate: expect.stringMatching(/^\d{4}-08-15$/),
        passportIssuedCountry: 'IN',
      },
      otherPassengerDetailList: [{ firstName: 'Sana', passportNumber: 'K1234567' }],
    },
  ]);
});

it('offers children for the places of children, and keeps the forms while the rooms are the same', async () => {
  const params = await open('meera', [{ adultCount: 2, childAges: [9] }]);
  screen.getByText('Enter details for 2 Adults & 1 kid');
  // The index in the slot id counts on after the adults, so the child behind `adult_0_0` and
  // `adult_0_1` is `child_0_2`, while the heading counts children from 01.
  form('child_0_2').getByText('Child 01');
  await fillFromContact('child_0_2', 'Ishaan');
  form('child_0_2').getByRole('radio', { name: 'Master', checked: true });
  form('child_0_2').getByRole('button', { name: 'Issued Country, India' });

  // The clone is another array with equal content, so the screen's key, which is the rooms as
  // JSON, stays the same and "Ishaan" is still there. With the age 8 instead of 9 the key differs,
  // and the forms are mounted anew and empty.
  await goTo('PassengerDetails', structuredClone(params));
  screen.getByDisplayValue('Ishaan');
  await goTo('PassengerDetails', { ...params, hotelRoomConfig: [{ adultCount: 2, childAges: [8] }] });
  expect(screen.queryByDisplayValue('Ishaan')).toBeNull();
});

// Each row has a name, a step taken after "No surname" was confirmed, and the surname fields
// expected in the request. Only the row without a step may send `lastNameAvailable: false`; a
// surname that is typed or filled in later turns it back to true.
it.each([
  ['left empty', async () => undefined, { lastName: '', lastNameAvailable: false }],
  [
    'typed',
    async () => fireEvent.changeText(screen.getByLabelText('No surname'), 'Rao'),
    { lastName: 'Rao', lastNameAvailable: true },
  ],
  [
    'taken from a contact',
    () => fillFromContact(LEAD, 'Sana'),
    { lastName: 'Shah', lastNameAvailable: true },
  ],
])('after "No surname", sends a surname that is %s', async (_, write, leadPassengerDetail) => {
  await open('kabir');
  await fillFromContact(LEAD, 'Kabir');
  fireEvent.changeText(screen.getByLabelText('Enter your Surname'), '');
  await press('No surname?');
  await press('Confirm');
  // By now the surname field carries the label "No surname", which is how the second row finds it.
  await write();
  await press('Continue');
  await reachesLivePrice();
  expect(savedRooms()).toMatchObject([{ leadPassengerDetail }]);
});

// The question may come only when something would be lost that is neither in a saved contact nor
// in the last save. The test goes through all three ways back: the button in the footer, the one
// in the header and the hardware button.
it('asks before going back drops what was typed, and only that', async () => {
  const pressBackButton = () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));
  // The dialog is taken off the list without being answered, so the screen stays open and the next
  // check starts from an empty list.
  const expectQuestion = async () => {
    await waitFor(() =>
      expect(shownDialogs.map(({ title }) => title)).toEqual(['Sure you want to go back?']),
    );
    expect(currentRoute().name).toBe('PassengerDetails');
    return shownDialogs.pop();
  };
  const leavesAtOnce = async () => {
    await pressBackButton();
    expect(currentRoute().name).toBe('Splash');
    expect(shownDialogs).toEqual([]);
  };

  const params = await open('kabir', [{ adultCount: 2 }]);
  // None of these steps leaves anything to lose: a letter is typed and deleted, a contact is
  // filled in unchanged, and a name is altered and put right again.
  typeName(SECOND, 'S');
  typeName(SECOND, '');
  await fillFromContact(LEAD, 'Kabir');
  typeName(LEAD, 'Kabi');
  typeName(LEAD, 'Kabir');
  await leavesAtOnce();

  await goTo('PassengerDetails', params);
  await screen.findAllByText('Saved contacts');
  await fillFromContact(LEAD, 'Kabir');
  await fillFromContact(SECOND, 'Sana');
  typePassport(SECOND, 'K1234567');
  await press('Back to itinerary');
  await expectQuestion();
  // A save that failed doesn't count, so the corrected passport number still brings up the
  // question afterwards.
  sandbox.nextAnswer('booking/savepassengers', 'fail');
  await press('Continue');
  await waitFor(() => expect(shownToasts).toHaveLength(1));
  await press('Back');
  await expectQuestion();

  await press('Continue');
  await reachesLivePrice();
  await goBack();
  // After the save `K1234567` is the stored number. `K7654321` differs from it and is asked about,
  // and typing the stored number again lets the screen close at once.
  typePassport(SECOND, 'K7654321');
  await pressBackButton();
  await expectQuestion();
  typePassport(SECOND, 'K1234567');
  await leavesAtOnce();
});

describe('a saved contact', () => {
  const passportIn = (slot: string) => form(slot).getByLabelText('Passport Number').props.value;
  // The three presses go through the calendar in order, from the year to the month to the day, so
  // the date is 5 March of the given year.
  const pickDay = async (slot: string, field: RegExp, year: number) => {
    fireEvent.press(form(slot).getByRole('button', { name: field }));
    await press(String(year), /^Mar/, /^5 March/);
  };

  // Typing another name over a contact has to make a new passenger. The contact's record stays as
  // it was, and neither their details nor their attached file go along.
  it('stays who they are when somebody else is typed in their place', async () => {
    await open('kabir', [{ adultCount: 2 }]);
    await fillFromContact(LEAD, 'Kabir');
    await fillFromContact(SECOND, 'Sana');
    await attach(SECOND, 'Upload Passport front', 'sana.pdf');
    typeName(SECOND, 'Arjun');
    // None of Sana's papers may go out under his name.
    await press('Continue');
    expect(requestsTo('booking/savepassengers')).toEqual([]);

    // The dates are counted from today's year, so the passport stays valid whenever the test runs.
    // In 2030 they would be a birth in 2000, an expiry in 2035 and an issue in 2025.
    const year = new Date().getFullYear();
    fireEvent.press(form(SECOND).getByRole('radio', { name: 'Mr' }));
    fireEvent.press(form(SECOND).getByRole('radio', { name: 'Veg' }));
    fireEvent.changeText(form(SECOND).getByLabelText('Enter your Surname'), 'Rao');
    typePassport(SECOND, 'K1234567');
    fireEvent.changeText(form(SECOND).getByLabelText('Issued City'), 'Pune');
    fireEvent.changeText(form(SECOND).getByLabelText('Pan Number'), 'ABCDE1234F');
    fireEvent.press(form(SECOND).getByRole('button', { name: /^Issued Country/ }));
    fireEvent.press(await form(SECOND).findByRole('radio', { name: 'India' }));
    await pickDay(SECOND, /^Date of Birth/, year - 30);
    await pickDay(SECOND, /^Expires on/, year + 5);
    await pickDay(SECOND, /^Issued Date/, year - 5);
    await press('Continue');
    await reachesLivePrice();

    const saved = sandbox.world.travellers.of(sandbox.world.people.kabir);
    // Sana is unchanged and Arjun stands behind her as a third traveller, not in her place.
    expect(saved).toMatchObject([
      { passengerId: 'kabir', firstName: 'Kabir' },
      { passengerId: 'sana', firstName: 'Sana', lastName: 'Shah' },
      { firstName: 'Arjun', lastName: 'Rao', passportNumber: 'K1234567' },
    ]);
    // `sana.pdf` was attached before the name changed, and it must not be uploaded for Arjun.
    expect(requestsTo('assets/v1')).toEqual([]);

    await goBack();
    typeName(SECOND, 'Arjan');
    await press('Continue');
    await reachesLivePrice();
    // Changing the name of somebody who was just saved renames that traveller and adds no fourth.
    // `saved` was read before this second save, so the check relies on the sandbox changing that
    // list in place.
    expect(saved.map(({ firstName }) => firstName)).toEqual(['Kabir', 'Sana', 'Arjan']);
  });

  // "Kabi" is no longer the contact's name, so the passport number disappears. "Kabir " is his
  // name again, as the space at the end doesn't count, and what returns is the number typed
  // before, not only what the contact had.
  it('is back with all that was theirs once their name is', async () => {
    await open('kabir');
    await fillFromContact(LEAD, 'Kabir');
    typePassport(LEAD, 'K1234567');
    typeName(LEAD, 'Kabi');
    expect(passportIn(LEAD)).toBe('');
    typeName(LEAD, 'Kabir ');
    await press('Continue');
    await reachesLivePrice();
    expect(savedRooms()).toMatchObject([
      { leadPassengerDetail: { passengerId: 'kabir', lastName: 'Shah', passportNumber: 'K1234567' } },
    ]);
  });

  it('stays the same with the further names of their passport', async () => {
    await open('kabir');
    await fillFromContact(LEAD, 'Kabir');
    // All four begin with the full "Kabir", so he keeps his id and surname, even when the further
    // name is shortened again. "Kabi" in the test above falls short of that and loses them.
    ['Kabir ', 'Kabir K', 'Kabir Kumar', 'Kabir Kuma'].forEach((name) => typeName(LEAD, name));
    await press('Continue');
    await reachesLivePrice();
    expect(savedRooms()).toMatchObject([
      { leadPassengerDetail: { passengerId: 'kabir', firstName: 'Kabir Kuma', lastName: 'Shah' } },
    ]);
  });

  it('stands in one place only', async () => {
    await open('kabir', [{ adultCount: 2 }]);
    const names = () =>
      [LEAD, SECOND].map((slot) => form(slot).getByLabelText('Enter your Given Name').props.value);
    await fillFromContact(LEAD, 'Sana');
    await fillFromContact(SECOND, 'Kabir');
    // Kabir already stands in the second place, so choosing him for the first swaps the two, and
    // Sana moves to the second.
    await fillFromContact(LEAD, 'Kabir');
    expect(names()).toEqual(['Kabir', 'Sana']);

    typeName(LEAD, 'Arjun');
    await fillFromContact(SECOND, 'Kabir');
    // Typing the name of a contact who is in use elsewhere doesn't fetch his details: the lead's
    // passport stays empty, and the second place keeps the number that starts with Z.
    typeName(LEAD, 'Kabir');
    expect([passportIn(LEAD), passportIn(SECOND)]).toEqual(['', expect.stringMatching(/^Z/)]);
  });

  it('has the corrected passport when they are chosen again, and never the old one', async () => {
    await open('kabir');
    await fillFromContact(LEAD, 'Kabir');
    typePassport(LEAD, 'K1234567');
    // The contacts are loaded again after a save. Holding that answer shows the time in between,
    // in which the button for them must be gone, since the old list still has the old passport
    // number.
    const answer = sandbox.holdAnswer('user/getUserProfileDetails');
    await press('Continue');
    await reachesLivePrice();
    await goBack();
    expect(screen.queryByText('Saved contacts')).toBeNull();

    answer();
    await screen.findByText('Saved contacts');
    // Going over to Sana and back makes the form fill itself from the newly loaded contact, not
    // from what was left in it.
    await fillFromContact(LEAD, 'Sana');
    await fillFromContact(LEAD, 'Kabir');
    expect(passportIn(LEAD)).toBe('K1234567');
  });

  it('can be chosen by whoever comes back after a save, though their list came only at the second try', async () => {
    await open('kabir');
    await fillFromContact(LEAD, 'Kabir');
    // This is the reload after the save, not the first load, which `open` has waited for. Coming
    // back to the screen has to start another try, or the button would stay away.
    sandbox.nextAnswer('user/getUserProfileDetails', 'fail');
    await press('Continue');
    await reachesLivePrice();
    await goBack();
    await screen.findByText('Saved contacts');
  });

  it('doesn’t get the files of whom they replace', async () => {
    await open('kabir');
    await fillFromContact(LEAD, 'Kabir');
    await attach(LEAD, 'Upload Passport front', 'kabir.pdf');
    screen.getByText(/kabir\.pdf$/);
    await fillFromContact(LEAD, 'Sana');
    expect(screen.queryByText(/kabir\.pdf$/)).toBeNull();
  });
});

describe('documents', () => {
  // Of five files only `pan.pdf` may be uploaded: one was replaced, its successor deleted, one
  // refused for its size, and one replaced by `pan.pdf` itself.
  it('uploads those that are still attached, and records them as their passengers’', async () => {
    await open('kabir', [{ adultCount: 2 }]);
    await fillFromContact(LEAD, 'Kabir');
    await fillFromContact(SECOND, 'Sana');
    await attach(LEAD, 'Upload Passport front', 'wrong.pdf');
    await attach(LEAD, 'Re Upload', 'also-wrong.pdf');
    fireEvent.press(screen.getByLabelText('Delete Passport front'));
    // Deleting a file brings up the camera for a new one, which has to be closed before the form
    // can be used further.
    fireEvent.press(await screen.findByLabelText('Close the camera'));
    // One byte more than 10 MiB, that is 10485761 bytes, which is just over the limit.
    await attach(LEAD, 'Upload Passport back', 'huge.pdf', 10 * 1024 * 1024 + 1);
    await form(LEAD).findByText('Upload failed');
    await attach(SECOND, 'Upload PAN card front', 'blurred.pdf');
    await attach(SECOND, 'Re Upload', 'pan.pdf');

    await press('Continue');
    await reachesLivePrice();
    expect(requestsTo('assets/v1')).toHaveLength(1);
    const [kabir, sana] = sandbox.world.travellers.of(sandbox.world.people.kabir);
    expect(kabir?.documents).toEqual([]);
    expect(sana?.documents).toMatchObject([{ type: 'PANCARD', subType: 'FRONT' }]);
    // The stored content of an offered file is its own name, which tells `pan.pdf` from
    // `blurred.pdf`. Looking it up by the recorded key also proves that record and upload belong
    // together.
    const { bytes } = sandbox.world.uploads.byKey(sana?.documents[0]?.urlKey ?? '') ?? {};
    expect(new TextDecoder().decode(bytes)).toBe('pan.pdf');
  });

  it('are recorded for nobody who signs in while they are uploaded', async () => {
    await open('kabir');
    await fillFromContact(LEAD, 'Kabir');
    await attach(LEAD, 'Upload Passport front', 'kabir.pdf');
    const answer = sandbox.holdAnswer('assets/v1/:userId/:passengerId');
    await press('Continue');
    await waitFor(() => expect(requestsTo('assets/v1')).toHaveLength(1));

    await changeUser('meera');
    answer();
    // Nothing on the screen tells that a request was not made, so the test gives a wrong one 100
    // ms to appear.
    await act(() => wait(100));
    expect(requestsTo('booking/passenger-documents')).toEqual([]);
  });

  it('leave what is opened above the form free while they are uploaded', async () => {
    await open('kabir');
    await fillFromContact(LEAD, 'Kabir');
    await attach(LEAD, 'Upload Passport front', 'kabir.pdf');
    const answer = sandbox.holdAnswer('assets/v1/:userId/:passengerId');
    await press('Continue');
    await screen.findByText('Uploading documents');

    await goTo('FAQ');
    // Hidden elements are included, because the form lies hidden under the FAQ. Without that the
    // query would find nothing even if the dialog were still mounted.
    expect(screen.queryByText('Uploading documents', { includeHiddenElements: true })).toBeNull();
    await goBack();
    await screen.findByText('Uploading documents');
    answer();
    await reachesLivePrice();
  });

  it('names the passengers whose documents the back end has no place for, and goes on', async () => {
    await open('kabir', [{ adultCount: 2 }]);
    await fillFromContact(LEAD, 'Kabir');
    await fillFromContact(SECOND, 'Sana');
    await attach(LEAD, 'Upload Passport front', 'kabir.pdf');
    await attach(SECOND, 'Upload Passport front', 'sana.pdf');
    // The back end names an id for the lead and none for the other passenger, so there is nobody
    // to whom Sana's file could be uploaded. Kabir's still goes out, and the booking goes on after
    // the message.
    const data = [{ leadPassengerId: 'kabir', otherPassengersId: [] }];
    sandbox.nextAnswer('booking/savepassengers', { status: 'SUCCESS', data });
    await press('Continue');
    await waitFor(() =>
      expect(shownDialogs).toMatchObject([{ message: expect.stringContaining('documents of Sana.') }]),
    );
    expect(requestsTo('assets/v1')).toHaveLength(1);
    await reachesLivePrice();
  });

  // Each row breaks one step of the upload once: the request fails, it succeeds with an empty key,
  // or the key can't be recorded.
  it.each([
    ['an upload fails', 'assets/v1/:userId/:passengerId', 'fail'],
    [
      'an upload is answered without a key',
      'assets/v1/:userId/:passengerId',
      { status: 'SUCCESS', data: '' },
    ],
    ['they are not recorded', 'booking/passenger-documents', { status: 'ERROR' }],
  ] as const)('stays when %s, and sends them again', async (_, path, answer) => {
    await open('kabir');
    await fillFromContact(LEAD, 'Kabir');
    await attach(LEAD, 'Upload Passport front', 'front.pdf');
    sandbox.nextAnswer(path, answer);
    await press('Continue');
    await screen.findByText('Uploading failed..');
    expect(currentRoute().name).toBe('PassengerDetails');

    await press('Cancel');
    await press('Continue');
    await reachesLivePrice();
    // After the second try there is one document, so the first one left nothing behind that would
    // now be doubled.
    expect(sandbox.world.travellers.of(sandbox.world.people.kabir)[0]?.documents).toHaveLength(1);
  });
});

describe('reading a passport', () => {
  const OCR = 'assets/v1/ocr/:itineraryId/PP';

  it('fills the form from the latest photo, however late an earlier one is read', async () => {
    await open('meera');
    const answerFirst = sandbox.holdAnswer(OCR);
    const reading = {
      names: 'Zoya',
      surname: 'Khan',
      date_of_birth: '2-5-1991',
      expiration_date: '1-1-2040',
    };
    // The first request takes the held answer and the second one this reading, so the later photo
    // is read before the earlier one.
    sandbox.nextAnswer(OCR, { status: 'SUCCESS', data: { passport: reading } });

    await press('Upload Passport front');
    fireEvent.press(await screen.findByLabelText('Take a photo'));
    await waitFor(() => expect(requestsTo('assets/v1/ocr')).toHaveLength(1));
    // The camera still covers the form, so the text can be found only among hidden elements.
    screen.getByText('Uploading Passport front...', { includeHiddenElements: true });
    await press('Retake Photo');
    fireEvent.press(await screen.findByLabelText('Take a photo'));
    fireEvent.press(await screen.findByText('Submit Photo'));
    await screen.findByDisplayValue('Zoya');

    answerFirst();
    await waitFor(() => expect(requestsTo('assets/v1/ocr').map(({ status }) => status)).toEqual([200, 200]));
    // Lets React apply whatever the late answer might have set. Without it "Zoya" could be found
    // just before being overwritten.
    await act(async () => undefined);
    screen.getByDisplayValue('Zoya');
    // The reading gives day, month and year, so `2-5-1991` is the second of May and is shown as
    // `02/05/1991`.
    screen.getByRole('button', { name: 'Date of Birth, 02/05/1991' });
  });

  // Leela is chosen while Meera's passport is being read. The reading then fills the form, and
  // Leela must no longer count as chosen there, or Meera's details would be saved as hers.
  it('doesn’t make another of the contact who was chosen meanwhile', async () => {
    await open('meera');
    const answer = sandbox.holdAnswer(OCR);
    await attach(LEAD, 'Upload Passport front', 'meera.pdf');
    await fillFromContact(LEAD, 'Leela');
    answer();
    await screen.findByDisplayValue('Meera');
    await press('Saved contacts');
    await screen.findByRole('radio', { name: 'Leela', checked: false });
  });

  it('leaves the form to be typed when the passport can’t be read', async () => {
    await open('meera');
    sandbox.nextAnswer(OCR, { status: 'ERROR' });
    await attach(LEAD, 'Upload Passport front', 'front.pdf');
    await screen.findByLabelText('Enter your Given Name');
    await waitFor(() =>
      expect(shownDialogs).toMatchObject([{ message: 'Something went wrong, please try later' }]),
    );
  });

  it('fills in no date that doesn’t exist', async () => {
    await open('meera');
    const reading = { names: 'Zoya', date_of_birth: '31-02-1990', expiration_date: '1-1-2040' };
    sandbox.nextAnswer(OCR, { status: 'SUCCESS', data: { passport: reading } });
    await attach(LEAD, 'Upload Passport front', 'front.pdf');
    // February has no 31st, so the button is named without a date. A date rolled over to March
    // would be part of its name.
    await screen.findByRole('button', { name: 'Date of Birth' });
  });

  it('is given up for everybody by one passenger, once what has begun is done', async () => {
    await open('meera', [{ adultCount: 2 }]);
    const answer = sandbox.holdAnswer(OCR);
    await attach(LEAD, 'Upload Passport front', 'meera.pdf');
    fireEvent.press(form(SECOND).getByText('Enter details manually'));
    answer();
    await screen.findByDisplayValue('Meera');
    // The heading belongs to the full form, so finding it twice shows that both passengers have
    // left the passport step, though only the second asked for it.
    expect(screen.getAllByText('Upload Documents')).toHaveLength(2);
  });
});
