// A traveller writes, goes away and comes back, and follows messages about another trip, on a phone that ends apps.
// When the network is well and all that the screens offer has been sent:
//   - the back end holds each thing that was written and not given up;
//   - it got none of them more often than the traveller pressed the button;
//   - nothing was sent by another person, or under another trip.
import { act, cleanup } from '@testing-library/react-native';

import { followTripLink } from '#/foundation/links/followTripLink';
import { logout } from '#/foundation/session/logout';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { shownDialogs } from '#tests/device/dialog';
import { currentRoute, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

import { has, look, pass, pressBack, tap } from './surroundings/fingers';
import { networkMoves, wait } from './surroundings/moves';
import { network, type Exchange } from './surroundings/network';
import { during, killApp, passUnseen } from './surroundings/phone';
import {
  drawByWeight,
  drawKind,
  tryOut,
  type Fault,
  type Move,
  type Random,
  type Trial,
} from './surroundings/trial';
import { heldPhotos, heldText, openingsOf, PLACES, TRIPS_TO_WRITE_ABOUT, type Writer } from './writingPlaces';

const { world } = sandbox;
const { journalStore, itineraries, infoStore, userStore } = rootStore;

/** Something that was written, or a photo. */
interface Note {
  /**
   * The mark by which the note is found again in requests, in the field and in what the back end
   * holds. For a photo it is also compared with the uploaded bytes.
   */
  words: string;
  place: string;
  person: Writer;
  trip: string;
  /**
   * Raised in send, while onCarriedOut raises `arrivals`. Outside the journal, more arrivals than
   * presses is a fault.
   */
  presses: number;
  arrivals: number;
  /**
   * The note need not be held in the end. It is still checked for going to the wrong person or
   * trip, or arriving too often.
   */
  isGivenUp?: boolean;
}

interface Visit {
  person: Writer;
  /**
   * A key of PLACES, by which fieldOf knows which control to look for. goHome clears it.
   */
  place?: string;
  /** The trip that the open place is about. */
  trip?: string;
  notes: Note[];
  /** Chosen for a story that is still being created. */
  picked: Note[];
  /**
   * How many have been chosen so far. It only grows during a run, so the same photo isn't chosen
   * for two stories.
   */
  photos: number;
}

const FIRST_TRIPS = { meera: 'meera-europe', kabir: 'kabir-alps' };
const PICTURES = /^(Add images|Image 1)$/;
const CATEGORY = /^Payment$/;

/**
 * The trip selected in the store, which may differ from visit.trip after a message about another
 * one.
 */
const tripOf = () => itineraries.selectedItineraryId;
const otherTrip = () => (tripOf() === 'meera-europe' ? 'meera-bangkok' : 'meera-europe');
const placeOf = ({ place }: Visit) => PLACES[place ?? ''];
const fieldOf = (visit: Visit) => look().controls.find(({ words }) => placeOf(visit)?.field.test(words));
const typedIn = (visit: Visit): string => fieldOf(visit)?.props.value ?? '';
/**
 * The word boundary tells note1 from note12, and photo 1 from photo 12.
 */
const isIn = (text: string) => (note: Note) => new RegExp(`${note.words}\\b`).test(text);
/**
 * Only what stands in the field right now. With no place open or an empty field there are none.
 */
const notesIn = (visit: Visit) => visit.notes.filter(isIn(typedIn(visit)));
const isPhoto = ({ words }: Note) => words.startsWith('photo');
const giveUp = (notes: Note[]) => notes.forEach((note) => (note.isGivenUp = true));

const isHome = () => currentRoute().name === 'JournalHome';
const hasAlert = () => shownDialogs.length > 0;
const isFree = () => !hasAlert();
const isWriting = (visit: Visit) => isFree() && !isHome() && !!fieldOf(visit);

// What the traveller can do

/** A trip is cancelled only once. */
const isCancelled = ({ person }: Visit) =>
  Boolean(world.trips.one(world.people[person], tripOf()).refundRequest);

const openPlace = (name: string): Move<Visit> => ({
  when: (visit) =>
    isFree() &&
    isHome() &&
    PLACES[name]!.trips.includes(tripOf()) &&
    !(name === 'cancellation' && isCancelled(visit)),
  async run(visit) {
    visit.place = name;
    // Fixed on opening. Notes written here later take this trip, even if a message has changed the
    // selection meanwhile.
    visit.trip = tripOf();
    await PLACES[name]!.open();
    await pass(1000);
  },
});

const answerAlert = (index: number): Move<Visit> => ({
  when: hasAlert,
  weight: 4,
  async run(visit) {
    const { title, message, buttons } = shownDialogs.pop()!;
    const button = buttons.at(index);
    // All photo notes are given up, as the dialog doesn't tell this code which ones are missing.
    if (title === 'Some photos are missing') giveUp(visit.notes.filter(isPhoto));
    if (message.startsWith('Unable to create a new story')) {
      // These notes are removed, not just given up, so they aren't watched any longer either.
      // visit.photos stays as it is, and the next choice takes new numbers.
      visit.notes = visit.notes.filter((note) => !visit.picked.includes(note));
      visit.picked = [];
    }
    // Has to come before the press below, which may close the screen whose text is read here.
    if (/^(Proceed anyway|Go Back|Go ahead)$/.test(button?.text ?? ''))
      giveUp([...visit.notes.filter(isIn(look().text)), ...visit.picked]);
    act(() => void button?.onPress?.());
  },
});

const addNote = (visit: Visit, words: string): Note => {
  const { place = '', person, trip = tripOf() } = visit;
  const note = { words, place, person, trip, presses: 0, arrivals: 0 };
  visit.notes.push(note);
  return note;
};

async function write(visit: Visit) {
  const words = `note${visit.notes.length + 1}`;
  // New words are added behind the old: a field with note1 becomes `note1 note2`. One press then
  // sends both, and both are counted.
  const former = typedIn(visit);
  if (has(/^Give your post a heading/)) await tap(/^Give your post a heading/, { typed: 'A heading' });
  if (await tap(placeOf(visit)!.field, { typed: former ? `${former} ${words}` : words }))
    addNote(visit, words);
}

async function choosePhotos(visit: Visit) {
  const numbers = [1, 2].map((step) => visit.photos + step);
  // Photos are taken in pairs: with 2 chosen so far, these are 3 and 4. If one can't be tapped,
  // the move ends and nothing is noted or counted.
  for (const number of numbers) if (!(await tap(new RegExp(`^Photo ${number}$`)))) return;
  visit.photos += numbers.length;
  visit.picked = numbers.map((number) => addNote(visit, `photo ${number}`));
  await tap(/^Next$/);
  await pass(200);
  // In the editor the story exists, so a failed creation or a restart no longer concerns these
  // photos. They remain in visit.notes and must be kept.
  if (currentRoute().name === 'JournalTextEditor') visit.picked = [];
}

/** Sends what is in the field. */
async function send(visit: Visit, button = placeOf(visit)!.send) {
  if (!has(button)) return;
  // Counted before the tap, because the request may be carried out while the tap is still awaited,
  // and onCarriedOut would then see one press too few.
  notesIn(visit).forEach((note) => (note.presses += 1));
  await tap(button);
}

async function enter(person: Writer, trip?: string) {
  await registerTokenV2(world.people[person].token);
  // A restart gives no trip, so the app has to find its own selection again. A first entry and a
  // change of person name one.
  if (trip) await during(itineraries.selectItinerary(trip), passUnseen);
  await openRoute('JournalHome', { as: person });
  await pass(2000);
}

async function restart(visit: Visit) {
  await pass(200);
  // What was typed in a form dies with the app unless it has arrived. Notes from other places stay
  // due and must turn up in the end.
  giveUp(visit.notes.filter(({ place, arrivals }) => arrivals === 0 && PLACES[place]!.isForm));
  giveUp(visit.picked);
  visit.picked = [];
  await killApp();
  await enter(visit.person);
}

/** A logout forgets what wasn't sent. Nothing of it may turn up for the next person. */
async function changePerson(visit: Visit, person: Writer) {
  logout();
  await pass(3000);
  const warning = shownDialogs.pop();
  // Photos would be lost, and she stays. An unsaved story may go.
  if (warning?.title === 'Your journal isn’t saved.') {
    act(() => void warning.buttons.at(-1)?.onPress?.());
    await pass(3000);
  }
  // Still logged in, so the logout was held back. The person stays the same and no note is given
  // up.
  if (userStore.userDisplayDetails.userId) return;
  giveUp(visit.notes.filter(({ arrivals }) => arrivals === 0));
  // Unmounts the former person's screens before the next one's are opened.
  cleanup();
  visit.person = person;
  await enter(person, FIRST_TRIPS[person]);
}

const MOVES: Record<string, Move<Visit>> = {
  ...Object.fromEntries(Object.keys(PLACES).map((name) => [`open ${name}`, openPlace(name)])),
  write: { when: isWriting, run: write, weight: 5 },
  send: {
    when: (visit) => isWriting(visit) && has(placeOf(visit)!.send),
    run: (visit) => send(visit),
    weight: 6,
  },
  'choose a category': {
    when: () => isFree() && has(CATEGORY),
    // Choosing a category goes through send, so that it counts as a press for the notes in the
    // field.
    run: (visit) => send(visit, CATEGORY),
    weight: 3,
  },
  'open photos': { when: () => isFree() && has(PICTURES), run: () => tap(PICTURES), weight: 1.5 },
  'choose photos': {
    // Two at a time up to this limit, so Photo 12 is the last that can be chosen.
    when: (visit) => isFree() && has(/^Skip$/) && visit.photos < 12,
    run: choosePhotos,
    weight: 5,
  },
  back: {
    when: () => isFree() && !isHome(),
    async run(visit) {
      // Read before going back, since the text is gone with the screen. Notes from places other
      // than forms are not given up: a draft must survive leaving.
      const typed = visit.notes.filter(isIn(look().text));
      await pressBack();
      await pass(500);
      // Some forms ask nothing.
      if (isHome() && placeOf(visit)?.isForm) giveUp(typed);
    },
    weight: 1.5,
  },
  'arrow back': {
    when: () => isFree() && !isHome() && has(/^Back$/),
    async run(visit) {
      if (placeOf(visit)?.isForm) giveUp(notesIn(visit));
      await tap(/^Back$/);
    },
  },
  'first answer': answerAlert(0),
  'last answer': answerAlert(-1),
  ...networkMoves,
  'be killed': { when: () => true, run: restart, weight: 0.4 },
  'pick the other trip': {
    // Only for meera, because otherTrip switches between two trips of hers.
    when: ({ person }) => isFree() && isHome() && person === 'meera',
    run: () => during(itineraries.selectItinerary(otherTrip())),
    weight: 0.5,
  },
  'read a message about the other trip': {
    when: ({ person }) => isFree() && !isHome() && person === 'meera',
    async run() {
      // If the message has opened another screen, one step back returns to the writing.
      // visit.place and visit.trip stay those of the open place throughout.
      const { name } = currentRoute();
      await during(followTripLink({ link: 'PackingChecklist', itineraryId: otherTrip() }));
      await pass(1000);
      if (currentRoute().name !== name) await pressBack();
    },
    weight: 0.5,
  },
  'log in as the other person': {
    when: () => isFree() && !network.isOffline,
    run: (visit) => changePerson(visit, visit.person === 'meera' ? 'kabir' : 'meera'),
    weight: 0.2,
  },
  'wait 3 s': wait(3, 1),
  'wait 30 s': wait(30, 0.5),
};

const AT_RISK = /^(feedback|files\/uploads|mobile\/(journal|ticket\/|pelmar))/;

function drawMishap({ path, method }: Exchange, random: Random) {
  // One in ten of the matching GET requests meets a mishap, and four in ten of the others.
  if (!AT_RISK.test(path) || random() > (method === 'GET' ? 0.1 : 0.4)) return undefined;
  const kinds = ['request lost', 'reply lost', 'request late', 'reply late', '503', 'refused'] as const;
  return drawKind(path, kinds, random);
}

// Once the network is well

async function finishHere(visit: Visit) {
  // send does nothing when its button isn't there, so a category, the send button, or one after
  // the other may be pressed.
  if (has(CATEGORY)) await send(visit, CATEGORY);
  await send(visit);
  await pass(3000);
}

async function goHome(visit: Visit) {
  for (let count = 0; count < 8 && (!isHome() || hasAlert()); count += 1) {
    // A dialog is answered first. Sending is tried only in the first three rounds, so a text that
    // stays in the field can't use up all eight, and the later rounds go back.
    if (hasAlert()) act(() => void shownDialogs.pop()!.buttons[0]?.onPress?.());
    else if (notesIn(visit).length > 0 && count < 3) await finishHere(visit);
    else await pressBack();
    await pass(1000);
  }
  visit.place = undefined;
}

/** Sends all that the screens still offer, as a traveller would who looks everywhere. */
async function sendRest(visit: Visit, { person, trip, place }: Note) {
  if (visit.person !== person) await changePerson(visit, person);
  await goHome(visit);
  if (tripOf() !== trip) await during(itineraries.selectItinerary(trip));
  // Loads the pages before openingsOf reads them. Otherwise a story saved since would be missing
  // from the openings.
  await during(journalStore.getHomeScreenDetails());
  for (const open of openingsOf(place, person, trip)) {
    // Opens the same screen again until it offers nothing more, three times at most. goHome clears
    // visit.place, so it is set anew each time.
    for (let count = 0; count < 3; count += 1) {
      visit.place = place;
      await open();
      await pass(2000);
      const isOffered = notesIn(visit).length > 0;
      if (isOffered) await finishHere(visit);
      await goHome(visit);
      if (!isOffered) break;
    }
  }
}

async function findLost(visit: Visit, note: Note): Promise<Fault | undefined> {
  const { words, place, person, trip } = note;
  // Looked at before isGivenUp, so that a photo held twice is a fault even if it was given up.
  const copies = heldPhotos(person, trip).filter((photo) => photo === words).length;
  if (copies > 1) return { kind: 'photo twice', detail: words };

  // The back end tells nothing of the forms that it got.
  const isHeld = () => (PLACES[place]!.isForm ? note.arrivals > 0 : isIn(heldText(person, trip))(note));
  if (note.isGivenUp || isHeld()) return undefined;
  await sendRest(visit, note);
  // isHeld asks the back end again, now that the rest has been sent. Only a note that is missing
  // after this second chance is lost.
  return isHeld()
    ? undefined
    : { kind: `lost from ${place}`, detail: `${words}, sent ${note.presses} times` };
}

const trial: Trial<Visit> = {
  moves: MOVES,
  // Twenty-five moves at most, counts 0 to 24.
  drawMove: (visit, random, count) => (count < 25 ? drawByWeight(MOVES, visit, random) : undefined),
  drawMishap,
  // Dialogs are left open here, because answering them is a move of its own.
  afterMove: () => infoStore.resetError(),
  prepare: () => ({ person: 'meera', notes: [], picked: [], photos: 0 }),
  enter: () => enter('meera', FIRST_TRIPS.meera),

  onSent({ path, userId, text }, { notes }) {
    // A request that names none of these trips passes the trip check, but its sender is still
    // compared.
    const trip = TRIPS_TO_WRITE_ABOUT.find((id) => text.includes(id));
    for (const note of notes.filter(isIn(text))) {
      const detail = `${note.words} of ${note.person} about ${note.trip} goes to ${path}`;
      if (userId !== note.person) return { kind: 'wrong person', detail: `${detail} as ${userId}` };
      if (trip && trip !== note.trip) return { kind: 'wrong trip', detail: `${detail} for ${trip}` };
    }
  },

  onCarriedOut({ path, text }, { notes }) {
    // Requests to these paths don't count as arrivals, though they may contain the words.
    if (path === 'mobile/translate' || path.includes('event')) return;
    for (const note of notes.filter(isIn(text))) {
      note.arrivals += 1;
      // A story is saved again and again.
      if (note.arrivals > note.presses && !path.startsWith('mobile/journal'))
        return { kind: 'sent twice', detail: `${note.words} after ${note.presses} presses, to ${path}` };
    }
  },

  async judge(visit) {
    // Gives photos that are still queued 200 seconds to go up before anything is judged.
    if (journalStore.imageUploadQueue.length > 0) await pass(200_000);
    // Each round takes one dialog off the list and presses its last button, with the same giving
    // up as during the run.
    while (hasAlert()) await MOVES['last answer']!.run(visit);
    await goHome(visit);
    for (const note of visit.notes) {
      const fault = await findLost(visit, note);
      if (fault) return fault;
    }
  },
};

tryOut('what is written is kept, once, under its name', () => trial);
