// A traveller goes back and forth between two trips, by messages and by My Bookings, while trips load slowly and their
// list fails. Whatever is sent names the trip that its screen shows.
import { act } from '@testing-library/react-native';

import { followTripLink } from '#/foundation/links/followTripLink';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { shownDialogs } from '#tests/device/dialog';
import { currentRoute, goTo, openRoute, shownNavigators } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

import { has, look, pass, pressBack, tap, taps } from './surroundings/fingers';
import { wait } from './surroundings/moves';
import type { Exchange } from './surroundings/network';
import { during, passUnseen } from './surroundings/phone';
import { drawByWeight, drawKind, tryOut, type Move, type Random, type Trial } from './surroundings/trial';

const { itineraries, journalStore, infoStore, yourBookingsStore } = rootStore;
const { world } = sandbox;

/** Those with messages. */
const TRIPS = { europe: 'meera-europe', alps: 'meera-alps' };
/**
 * The keys double as the `about` value in a message's params, which shownTrip turns back into the
 * trip's id.
 */
type TripName = keyof typeof TRIPS;

interface Form {
  /**
   * Given to the screen on opening. openForm passes them to goTo as they are, and readMessage adds
   * `about` to them.
   */
  params?: object;
  /** What has to be filled in besides the words. */
  fillRest?: () => Promise<unknown>;
  field: RegExp;
  send: RegExp;
}

/** By their routes. */
const FORMS: Record<string, Form> = {
  RescheduleRequest: {
    fillRest: () => taps(/^Request Type/, /^Cancellation$/),
    field: /^Remarks/,
    send: /^Submit$/,
  },
  EditBankDetailsScreen: {
    async fillRest() {
      for (const field of [/^Account Number/, /^Account Name/, /^IFSC/]) await tap(field, { typed: '1' });
      await taps(/^Account Type/, /^Savings$/);
    },
    field: /^Remarks/,
    send: /^Save$/,
  },
  ContactUs: {
    params: { type: 'GENERAL', subject: 'A question' },
    field: /^Type your message/,
    send: /^Send$/,
  },
  AgentFeedback: {
    params: { fbType: 'ON_TRIP_SUPPORT' },
    fillRest: () => tap(/^4 stars/),
    field: /^Write review/,
    send: /^Submit$/,
  },
  JournalTextEditor: {
    fillRest: () => tap(/^Give your post a heading/, { typed: 'A heading' }),
    field: /^Write a captivating/,
    send: /^Done$/,
  },
};

interface Visit {
  /** The root stack, with the trip that each screen has shown first. */
  screens: { key: string; trip: string }[];
  /** The trip of all that no message has led to. */
  picked: string;
  /** The words that were written, with the trip that their screen shows. */
  notes: { words: string; trip: string }[];
  /**
   * Trips whose publishing page was opened. onSent accepts a publish request only for the journal
   * of one of these.
   */
  published: Set<string>;
}

/**
 * Of the screen in front: that of its message, or of the screen that has led to it. To be asked before anything that is
 * late can arrive.
 */
function shownTrip(visit: Visit): string {
  const [{ routes, index } = { routes: [], index: 0 }] = shownNavigators();
  const isOpen = ({ key }: Visit['screens'][number]) => routes.some((route) => route.key === key);
  // Once none of the remembered screens is open, the stack is a new one and nothing is carried
  // over from the old.
  const former = visit.screens.some(isOpen) ? visit.screens : [];
  // While a visitedId is set, the selection is left alone here, so `picked` keeps the trip from
  // before the visit.
  if (itineraries.visitedId === undefined) visit.picked = itineraries.selectedItineraryId;
  visit.screens = [];
  for (const [place, { key, params }] of routes.entries()) {
    const { about } = (params ?? {}) as { about?: TripName };
    // A screen whose key is gone but whose place is taken again was replaced, and its trip passes
    // to the newcomer. With former [A: europe, B: alps] and routes [A, C], C stands in B's place
    // and gets alps unless its params say otherwise.
    const replaced = former.slice(place, place + 1).find((screen) => !isOpen(screen));
    // A new front screen was opened from the last one remembered. A new screen further down takes
    // after the one just beneath it, which this loop has already pushed.
    const opener = replaced ?? (place === index ? former : visit.screens).at(-1);
    const first = about ? TRIPS[about] : (opener?.trip ?? visit.picked);
    // A key that is already known keeps its first trip, even if the selection has changed since.
    // That is what makes a later mismatch visible to onSent.
    visit.screens.push({ key, trip: former.find((screen) => screen.key === key)?.trip ?? first });
  }
  return visit.screens[index]?.trip ?? '';
}

const form = () => FORMS[currentRoute().name ?? ''];
const isIn = (...routes: string[]) => routes.includes(currentRoute().name ?? '');
const isHome = () => isIn('TripFeedHome', 'ExploreTab');
const typed = ({ field }: Form): string =>
  look().controls.find(({ words }) => field.test(words))?.props.value ?? '';

async function open(visit: Visit, route: string, params: object = {}) {
  await goTo(route as 'ContactUs', params);
  // Noted before any time passes. After the pass below, a late reply could have changed the
  // selection, and the new screen would be remembered under the wrong trip.
  shownTrip(visit);
  await pass(1000);
}

const openForm = (route: string): Move<Visit> => ({
  // Forms are left by `back` or by messages, so a traveller in the middle of writing doesn't
  // wander off to another form by this move.
  when: () => !form() && !isIn('YourBookings', 'JournalPublish'),
  run: (visit) => open(visit, route, FORMS[route]?.params),
});

const readMessage = (about: TripName, link: string, isNewTrip = false): Move<Visit> => ({
  // A message may come on any screen, also over a half-filled form.
  when: () => true,
  async run() {
    const itineraryId = TRIPS[about];
    if (isNewTrip) {
      // The list on the phone is from before the booking.
      const others = yourBookingsStore._upcomingItineraries.filter(
        (trip) => trip.itineraryId !== itineraryId,
      );
      yourBookingsStore._upcomingItineraries = others;
    }
    // Not awaited, so that the next moves can happen while the trip of the message is still
    // loading. `about` travels in the params for shownTrip to read.
    void followTripLink({ link, itineraryId, params: { ...FORMS[link]?.params, about } });
    await pass(200);
  },
  weight: 0.2,
});

const LINKS = ['RescheduleRequest', 'EditBankDetailsScreen', 'AgentFeedback', 'JournalHome'];
/**
 * Two trips, four links and two variants make 16 moves. At 0.2 each they weigh 3.2 together, less
 * than `write` alone with 5.
 */
const messages = (['europe', 'alps'] as const).flatMap((about) =>
  LINKS.flatMap((link) => [
    [`message about ${about}: ${link}`, readMessage(about, link)],
    [`message about ${about}, just booked: ${link}`, readMessage(about, link, true)],
  ]),
);

/**
 * The names are the steps of a run. On a replay, play looks them up here and asks `when` again, so
 * a step that has become impossible is passed over.
 */
const MOVES: Record<string, Move<Visit>> = {
  ...Object.fromEntries(
    ['RescheduleRequest', 'EditBankDetailsScreen', 'ContactUs', 'AgentFeedback', 'JournalHome'].map(
      (route) => [`open ${route}`, openForm(route)],
    ),
  ),
  ...Object.fromEntries(messages),
  write: {
    when: () => Boolean(form() && has(form()!.field)),
    async run(visit) {
      const { field, fillRest } = form()!;
      // Numbered by the notes so far: with two notes the next is note3. If the tap fails, no note
      // is added and the number is used again.
      const words = `note${visit.notes.length + 1}`;
      // Asked before the rest is filled in, because the taps there may give a late reply time to
      // arrive.
      const trip = shownTrip(visit);
      await fillRest?.();
      if (await tap(field, { typed: words })) visit.notes.push({ words, trip });
    },
    weight: 5,
  },
  send: {
    // Needs text in the field, so a form that nobody has written in isn't sent by this move.
    when: () => Boolean(form() && typed(form()!) && has(form()!.send)),
    run: () => tap(form()!.send),
    weight: 8,
  },
  'write a story': {
    when: () => isIn('JournalHome') && journalStore.pages.length > 0,
    run: (visit) => open(visit, 'JournalTextEditor', { activePage: journalStore.pages[0]!.pageId }),
    weight: 3,
  },
  publish: {
    when: () => isIn('JournalHome') && journalStore.pages.length > 0,
    async run(visit) {
      // The trip is noted before the page opens, while the journal is still in front, and so that
      // it is in the set before a publish request can be witnessed.
      visit.published.add(shownTrip(visit));
      await open(visit, 'JournalPublish');
    },
    weight: 3,
  },
  'message to My Bookings': {
    when: () => Boolean(form()),
    async run() {
      // Not awaited, like the other messages. This one names no trip, so the new screen inherits
      // that of its opener.
      void followTripLink({ link: 'YourBookings' });
      await pass(1000);
    },
  },
  'open My Bookings': {
    when: () => !form() && !isIn('YourBookings', 'JournalPublish'),
    run: (visit) => open(visit, 'YourBookings'),
    weight: 3,
  },
  ...Object.fromEntries(
    ['Paris to Rome', 'Lakes, peaks', 'Bangkok', 'Weekend at', 'Island days'].map((title) => [
      `pick ${title}`,
      {
        when: () => isIn('YourBookings') && has(new RegExp(title)),
        run: () => tap(new RegExp(title)),
        weight: 0.8,
      },
    ]),
  ),
  'close My Bookings': { when: () => isIn('YourBookings'), run: () => tap(/^Close$/), weight: 6 },
  back: { when: () => !isHome(), run: pressBack, weight: 1.5 },
  'wait 3 s': wait(3, 1),
  'wait 12 s': wait(12, 0.5),
};

const SLOW = /^mobile\/(itineraryDetails|voucher|yourtrips|journal)|^feedback/;

/**
 * Other paths return before a number is drawn. Of the matching requests about half meet a mishap.
 */
function drawMishap({ path }: Exchange, random: Random) {
  if (!SLOW.test(path) || random() > 0.5) return undefined;
  // `reply late` stands twice among five kinds, so it is drawn with a chance of 2 in 5 and the
  // others with 1 in 5.
  return drawKind(path, ['request late', 'reply late', 'reply late', 'request lost', '503'], random);
}

const journalOf = (trip: string) => world.journals.find(world.people.meera, trip)?.journalId;

const trial: Trial<Visit> = {
  moves: MOVES,
  // Counts 0 to 29 draw a move and count 30 ends the run. Mishaps among the steps don't use up
  // this number.
  drawMove: (visit, random, count) => (count < 30 ? drawByWeight(MOVES, visit, random) : undefined),
  drawMishap,
  // A new Visit for each play, replays while shrinking included. The trial object itself is shared
  // by all seeds and must hold no state of a run.
  prepare: () => ({ screens: [], picked: '', notes: [], published: new Set() }),

  // Nothing goes wrong in here: play draws mishaps only once a first step has been taken.
  async enter(visit) {
    const { meera } = world.people;
    world.journals.begin(meera, TRIPS.alps);
    await registerTokenV2(meera.token);
    await during(itineraries.selectItinerary(TRIPS.europe), passUnseen);
    await openRoute('BookedItineraryTabs', { as: 'meera' });
    // Records the first screens and sets `picked`, which is empty until then.
    shownTrip(visit);
    await pass(2000);
  },

  afterMove(visit) {
    infoStore.resetError();
    // splice empties the list before the first button of each dialog is pressed, so a dialog
    // opened by a press stays in the list for the next call.
    for (const { buttons } of shownDialogs.splice(0)) act(() => void buttons[0]?.onPress?.());
    shownTrip(visit);
  },

  onSent({ path, text }, { notes, published }) {
    const journal = /journalId=([\w-]+)/.exec(text)?.[1];
    // The whole set is searched, not just the latest trip, since a request may go out after
    // another journal's page was opened.
    if (path === 'mobile/journal/publish' && ![...published].some((trip) => journalOf(trip) === journal))
      return { kind: 'wrong journal', detail: `${journal} is published` };

    const named = /meera-[a-z]+/.exec(text)?.[0];
    // The word boundary keeps note1 from matching a text with note12.
    const note = notes.find(({ words }) => new RegExp(`${words}\\b`).test(text));
    // A text that holds a note but names no trip is a fault as well, because `named` is then
    // undefined.
    if (note && named !== note.trip)
      return { kind: 'wrong trip', detail: `${note.words} about ${note.trip} goes to ${path} for ${named}` };
  },

  /** On the way back, all forms that are still open are sent. */
  async judge(visit) {
    // At most 12 rounds, so a screen that can't be left doesn't hang the run. `when` is asked anew
    // before each of the three, as sending may already have closed the form.
    for (let count = 0; count < 12 && !isHome(); count += 1) {
      for (const move of ['write', 'send', 'back'])
        if (MOVES[move]!.when(visit)) await MOVES[move]!.run(visit);
      await pass(1000);
      // These moves don't go through play's own steps, so the dialogs and screens have to be dealt
      // with here.
      trial.afterMove?.(visit);
    }
    // No verdict of its own: a wrong request sent during these rounds is caught by onSent, whose
    // fault play keeps.
    return undefined;
  },
};

tryOut('what is sent names the trip that its screen shows', () => trial);
