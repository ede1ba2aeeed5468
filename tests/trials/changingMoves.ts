// What a traveller can do to a saved trip.
import { act } from '@testing-library/react-native';

import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { shownDialogs } from '#tests/device/dialog';
import { currentRoute, openRouteNames } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

import { layOutItinerary } from './payingMoves';
import { has, look, pass, pressBack, shows, tap, taps } from './surroundings/fingers';
import { wait } from './surroundings/moves';
import type { Move } from './surroundings/trial';

/** A press on a control that changes the trip. */
interface Press {
  what: string;
  /** What must be true of the held itinerary once a message says that it is done. */
  wish?: { key: string; holds: () => boolean };
}

export interface ChangingVisit {
  trip: string;
  /** How often its page was opened. Each visit of a package makes a copy of it when it is costed. */
  openings: number;
  reopen: () => Promise<void>;
  presses: Press[];
  /** The changes that the back end has made. */
  changes: string[];
}

const { world } = sandbox;

export const PACKAGE = 'paris-for-two';
export const paramsOf = (trip: string) => (trip === PACKAGE ? { slug: trip } : { itineraryId: trip });

/** The copies of the package that its costings have made. */
export const copiesOf = () =>
  world.savedItineraries
    .listFor(world.people.kabir)
    .filter(({ itineraryId }) => /^itinerary-/.test(itineraryId));

/** The trip that is open, as the back end has it whenever this is called. A package is held once it is costed. */
function watchHeldTrip({ trip }: ChangingVisit): () => ItineraryDetail | undefined {
  const itineraryId = trip === PACKAGE ? copiesOf()[0]?.itineraryId : trip;
  return () => {
    const draft = world.savedItineraries.find(world.people.kabir, itineraryId);
    return draft && world.savedItineraries.detailsOf(draft);
  };
}

export const heldTrip = (visit: ChangingVisit) => watchHeldTrip(visit)();

const at = (...names: string[]) => names.includes(currentRoute().name ?? '');
const isOnPage = () => at('Itinerary') && !look().modal && shows('Day wise plan');

async function commit(visit: ChangingVisit, control: RegExp, press: Press) {
  visit.presses.push(press);
  if (!(await tap(control))) visit.presses.splice(visit.presses.indexOf(press), 1);
}

const press = (control: RegExp, weight = 1, run?: Move<ChangingVisit>['run']): Move<ChangingVisit> => ({
  when: () => has(control),
  run: run ?? (() => tap(control)),
  weight,
});

const onPage = (run: Move<ChangingVisit>['run'], weight = 1): Move<ChangingVisit> => ({
  when: isOnPage,
  weight,
  async run(visit) {
    await layOutItinerary();
    return run(visit);
  },
});

const onPageTaps = (weight: number, ...controls: Parameters<typeof taps>) =>
  onPage(() => taps(...controls), weight);

const otherHotel = (stay: number, card: number) =>
  onPageTaps(0.6, [/^Change Hotel/, stay], [/(hotel|resort) \| /, card]);

const wizard = (day: number, change?: RegExp) =>
  onPage(async () => {
    if (!(await tap(has(/^\d+ pax/) ? /^\d+ pax/ : /^(View latest price|Change dates)/))) return;
    await pass(600);
    if (!has(/^15 April/)) await tap(/^Next month/);
    if (!(await taps(new RegExp(`^${day} April`), /^(Mumbai|Delhi|New Delhi)/))) return;
    if (change) await tap(change);
    await tap(/^Next$/);
  }, 0.8);

const otherRide = (index: number, type: 'shared' | 'private') =>
  onPage(async (visit) => {
    const held = watchHeldTrip(visit);
    const rides = () => held()?.transferCostings?.costingById ?? {};
    const key = held()?.allTransferCostingRefs?.filter((ref) => rides()[ref]?.alternateAvailable)[index];
    if (!(await tap(/^Travel type/, { index }))) return;
    const button = look().controls.find(({ words }) => words === `Change to ${type}`);
    if (!button || (button.props.accessibilityState?.checked ?? button.props['aria-checked'])) {
      await tap(/^Close$/);
      return;
    }
    await commit(visit, new RegExp(`^Change to ${type}`), {
      what: `ride ${type}`,
      wish: key ? { key: `ride ${key}`, holds: () => rides()[key]?.type === type.toUpperCase() } : undefined,
    });
  });

/** What the open detail screen offers, and where the trip has it afterwards. */
function wishOnDetailScreen(visit: ChangingVisit): Press['wish'] {
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  const params = currentRoute().params as Record<string, any>;
  const held = watchHeldTrip(visit);
  if (at('HotelDetail')) {
    const { configKey: key, name } = params.hotelData;
    return { key, holds: () => held()?.hotelCostings?.costingById?.[key]?.name === name };
  }
  if (at('ActivityDetail')) {
    const { title } = params.activityData;
    return {
      key: `slot ${params.activitySlotKey}`,
      holds: () => JSON.stringify(held()?.activityById).includes(title),
    };
  }
  if (at('ItineraryTrainDetail')) {
    const key = params.configKey;
    const { trainId } = params.trainInfo;
    return { key, holds: () => held()?.trainCostings?.costingById?.[key]?.trainId === trainId };
  }
  return undefined;
}

const TAKE = /^Add to (itinerary|trip)$/;
const CONFIRM_ROOM = /^Confirm room/;
const room = { what: 'room' };

const inRouteEditor = (control: RegExp, index = 0): Move<ChangingVisit> => ({
  when: () => at('EditRoute') && !look().modal && has(control),
  run: () => tap(control, { index }),
});

export const answer = () => act(() => void shownDialogs.pop()!.buttons.at(-1)?.onPress?.());

export const CHANGING_MOVES: Record<string, Move<ChangingVisit>> = {
  ...Object.fromEntries(
    [0, 1, 2].flatMap((stay) => [1, 2, 3].map((card) => [`hotel ${stay}: ${card}`, otherHotel(stay, card)])),
  ),
  take: press(TAKE, 8, (visit) =>
    commit(visit, TAKE, { what: `take on ${currentRoute().name}`, wish: wishOnDetailScreen(visit) }),
  ),
  'other room': {
    when: () => at('HotelDetail') && has(/^Change room/),
    weight: 2,
    run: async (visit) =>
      (await taps(/^Change room/, [/^Select option/, -1])) && commit(visit, CONFIRM_ROOM, room),
  },
  'confirm room': {
    when: () => at('StayHotelRoomList') && has(CONFIRM_ROOM),
    weight: 3,
    run: (visit) => commit(visit, CONFIRM_ROOM, room),
  },
  'own hotel': onPageTaps(1, /^\d nights? in /),
  'other flight': onPageTaps(1.5, /^Change Flight/, [/Higher|Lesser/, 1]),
  'other train': onPageTaps(1.5, /^Change Train/, [/Higher|Lesser/, 1]),
  'last train': onPageTaps(1, /^Change Train/, [/Higher|Lesser/, -1]),
  'other activity': onPageTaps(1, [/^Edit Activity/, 1], /^Change activity/, / tour \| /),
  'yet another activity': onPageTaps(1, [/^Edit Activity/, 3], /^Change activity/, [/ tour \| /, 1]),
  'add activity': onPageTaps(1, /Add activity$/, / tour \| /),
  'add another activity': onPageTaps(1, [/Add activity$/, 1], [/ tour \| /, 1]),
  'delete activity': onPage(
    async (visit) =>
      (await taps(/^Edit Activity/)) && commit(visit, /^Delete activity/, { what: 'delete activity' }),
    1.5,
  ),
  'first ride shared': otherRide(0, 'shared'),
  'first ride private': otherRide(0, 'private'),
  'second ride shared': otherRide(1, 'shared'),
  'second ride private': otherRide(1, 'private'),
  visa: onPage((visit) => commit(visit, /^(Add|Delete) Visa/, { what: 'visa' }), 1.5),
  insurance: onPage((visit) =>
    commit(visit, /^(Add|Delete) (?!Visa|activity).*(insur|cover)/i, { what: 'insurance' }),
  ),
  'other insurance': onPage(
    async (visit) =>
      (await taps(/^Change .*(insur|cover)/i, /^Select /)) && commit(visit, /^Add to trip/, { what: 'plan' }),
  ),

  'edit route': onPageTaps(2, /^Edit cities/),
  'night more': inRouteEditor(/^One night more/),
  'night less': inRouteEditor(/^One night less/),
  'first city away': inRouteEditor(/^Remove /),
  'last city away': inRouteEditor(/^Remove /, -1),
  'city in': {
    when: () => at('EditRoute') && !look().modal,
    run: () => taps(/^Add City after/, [/^[A-Z][a-z]+$/, 1]),
  },
  'save route': { when: () => at('EditRoute') && has(/^Save$/), weight: 6, run: () => tap(/^Save$/) },
  'other mode': {
    when: () => at('EditRoute') && has(/Change transfer$/),
    async run() {
      if (!(await taps(/Change transfer$/))) return;
      const isOther = ({ props }: { props: Record<string, unknown> }) => props['aria-checked'] === false;
      const other = look().controls.find(isOther);
      if (other) await tap(new RegExp(`^${other.words.replace(/[^\w ].*/, '')}`));
    },
  },

  answer: { when: () => shownDialogs.length > 0, weight: 9, run: async () => answer() },
  '15th': wizard(15),
  '30th, one more': wizard(30, /^Add adult/),
  '22nd, one less': wizard(22, /^Remove adult/),
  'latest price': {
    when: () => isOnPage() && has(/^View latest price/),
    weight: 3,
    run: () => tap(/^View latest price/),
  },
  back: { when: () => openRouteNames()!.length > 1 && !isOnPage(), run: pressBack, weight: 2 },
  leave: { when: isOnPage, run: pressBack, weight: 0.5 },
  'back to itinerary': press(/^Back to itinerary/, 0.7),
  reopen: {
    when: () => !openRouteNames()?.includes('Itinerary'),
    weight: 15,
    run: (visit) => visit.reopen(),
  },
  'wait 3 s': wait(3, 1),
  'wait 30 s': wait(30, 0.5),
};
