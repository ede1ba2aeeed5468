// A traveller ticks, pins, lists and saves things to her wishlist. When the network is well again:
//   - the screen shows what a new phone would show, which knows only the back end;
//   - both agree with what was chosen last, unless the traveller was told that it failed.
import { reaction } from 'mobx';

import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { shownDialogs } from '#tests/device/dialog';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goTo, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

import { has, look, pass, pressBack, tap } from './surroundings/fingers';
import { networkMoves, wait } from './surroundings/moves';
import type { Exchange } from './surroundings/network';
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

const { itineraries, infoStore, visaStore, toastMessageStore } = rootStore;

interface Place {
  open: () => Promise<unknown>;
  items: string[];
  isOfTrip?: boolean;
}

const PLACES: Record<string, Place> = {
  packing: { open: () => goTo('PackingChecklist'), items: ['Passport', 'Sun cream'], isOfTrip: true },
  preferences: { open: () => goTo('TravellerProfile'), items: ['2 Star', '3 Star', '4 Star'] },
  visa: {
    // As a traveller does, by the screen that loads the ticks.
    async open() {
      const params = { visaId: visaStore.visaList[0]?.visaId } as never;
      await goTo('VisaStatus', params);
      await pass(500);
      await goTo('VisaDocsChecklist', params);
    },
    items: ['Two photos', 'Passport'],
    isOfTrip: true,
  },
  phrases: { open: () => goTo('PhraseBook'), items: ['Good morning', 'Thank you very much'] },
  // Its items are told apart by their place in the list.
  wishes: {
    open: () => goTo('SearchListingPage', { searchString: 'holiday' } as never),
    items: ['0', '1'],
  },
};

interface Choice {
  place: string;
  item: string;
  /** Empty for what belongs to no trip. */
  trip: string;
  isOn: boolean;
  time: number;
}

interface Visit {
  place?: string;
  /** The latest of each item. */
  choices: Map<string, Choice>;
  ownThings: number;
}

const TRIPS = ['meera-alps', 'meera-bangkok'];
const HEART = /^(Save to|Remove from) wishlist$/;
const isHome = () => currentRoute().name === 'JournalHome';
const tripOf = (place: string) => (PLACES[place]!.isOfTrip ? itineraries.selectedItineraryId : '');

/** Whether an item is shown as chosen, if it is shown. */
async function stateOf(place: string, item: string): Promise<boolean | undefined> {
  const { controls } = look();
  if (place === 'wishes')
    return controls.filter(({ words }) => HEART.test(words))[Number(item)]?.words.startsWith('Remove');
  if (place !== 'phrases')
    return controls.find(({ words, props }) => props.role === 'checkbox' && words.startsWith(item))?.props
      .accessibilityState?.checked;
  await tap(new RegExp(`^${item}$`));
  await pass(500);
  return has(/^Unpin$/) ? true : has(/^Pin$/) ? false : undefined;
}

async function press(place: string, item: string) {
  if (place === 'wishes') await tap(HEART, { index: Number(item) });
  else if (place !== 'phrases') await tap(new RegExp(`^${item}`));
  else if (await tap(new RegExp(`^${item}$`))) await tap(/^(Pin|Unpin)$/);
}

function note({ choices }: Visit, place: string, item: string, isOn?: boolean) {
  const trip = tripOf(place);
  const key = [place, item, trip].join();
  if (isOn === undefined) choices.delete(key);
  else choices.set(key, { place, item, trip, isOn, time: Date.now() });
}

async function choose(visit: Visit, place: string, item: string) {
  const before = await stateOf(place, item);
  if (before === undefined) return;
  await press(place, item);
  await pass(100);
  const isOn = await stateOf(place, item);
  // Some show a choice only once the back end has it.
  note(visit, place, item, isOn === !before ? isOn : undefined);
}

async function addOwnThing(visit: Visit) {
  const item = `Thing ${(visit.ownThings += 1)}`;
  if ((await tap(/^Add your own item/, { typed: item })) && (await tap(/^Add item/)))
    note(visit, 'packing', item, false);
}

async function enter(trip?: string) {
  await registerTokenV2(sandbox.world.people.meera.token);
  if (trip) await during(itineraries.selectItinerary(trip), passUnseen);
  await openRoute('JournalHome', { as: 'meera' });
  await pass(2000);
}

/** What may still be under way is lost with the app, or is what the traveller was told has failed. */
const forgetNewest = ({ choices }: Visit) =>
  choices.forEach(({ time }, key) => time > Date.now() - 65_000 && choices.delete(key));

/** The app's own toasts go by themselves, sooner than some moves end. */
const ownToasts: string[] = [];
reaction(
  () => toastMessageStore.toastMessage as { props?: { text?: string } },
  ({ props }) => ownToasts.push(props?.text ?? ''),
);

function readNotices(visit: Visit) {
  const isTold = shownToasts.length + shownDialogs.length > 0 || infoStore.error.isVisible;
  if (isTold || ownToasts.some((text) => text.includes('could not be'))) forgetNewest(visit);
  ownToasts.length = 0;
  shownToasts.length = 0;
  shownDialogs.length = 0;
  infoStore.resetError();
}

const openPlace = (name: string): Move<Visit> => ({
  when: () => isHome() && (name !== 'visa' || visaStore.visaList.length > 0),
  async run(visit) {
    visit.place = name;
    await PLACES[name]!.open();
    await pass(1000);
  },
});

const isIn = (name: string) => (visit: Visit) => !isHome() && visit.place === name;

const MOVES: Record<string, Move<Visit>> = {
  ...Object.fromEntries(
    Object.entries(PLACES).flatMap(([name, { items }]) => [
      [`open ${name}`, openPlace(name)],
      ...items.map((item): [string, Move<Visit>] => [
        `${name}: ${item}`,
        { when: isIn(name), run: (visit) => choose(visit, name, item), weight: 3 },
      ]),
    ]),
  ),
  'add an own thing': { when: isIn('packing'), run: addOwnThing, weight: 3 },
  back: { when: () => !isHome(), run: pressBack },
  ...networkMoves,
  'be killed': {
    when: () => true,
    async run(visit) {
      forgetNewest(visit);
      await killApp();
      await enter();
    },
    weight: 0.2,
  },
  'pick the other trip': {
    when: isHome,
    run: () => during(itineraries.selectItinerary(TRIPS.find((trip) => trip !== tripOf('packing'))!)),
    weight: 0.5,
  },
  'wait 3 s': wait(3, 1),
  'wait 40 s': wait(40, 0.4),
};

const AT_RISK =
  /^(mobile\/(updateCheckList|displayCheckList|visa\/checklist|pinnedPhrase|getpinned)|mobile\/wishlist|user\/travellerprofile)/;

function drawMishap({ path, method }: Exchange, random: Random) {
  if (!AT_RISK.test(path) || random() > (method === 'GET' ? 0.2 : 0.4)) return undefined;
  const kinds = ['request lost', 'reply lost', 'request late', 'reply late', '503', 'refused'] as const;
  return drawKind(path, kinds, random);
}

async function openAnew(place: string, trip: string) {
  while (!isHome()) await pressBack();
  if (trip && trip !== tripOf('packing')) await during(itineraries.selectItinerary(trip));
  await PLACES[place]!.open();
  await pass(2000);
}

const trial: Trial<Visit> = {
  moves: MOVES,
  drawMove: (visit, random, count) => (count < 22 ? drawByWeight(MOVES, visit, random) : undefined),
  drawMishap,
  prepare: () => ({ choices: new Map(), ownThings: 0 }),
  enter: () => enter(TRIPS[0]),
  afterMove: readNotices,

  async judge(visit): Promise<Fault | undefined> {
    const place = isHome() ? undefined : visit.place;
    const trip = tripOf('packing');
    const shown: [string, boolean | undefined][] = [];
    for (const item of place ? PLACES[place]!.items : []) shown.push([item, await stateOf(place!, item)]);

    await killApp({ withStorage: false });
    await enter(trip);
    if (place) await openAnew(place, trip);
    for (const [item, isOn] of shown) {
      const held = await stateOf(place!, item);
      if (isOn !== undefined && held !== isOn)
        return { kind: `${place} shown wrongly`, detail: `${item} shows as ${isOn} and is held as ${held}` };
    }
    for (const choice of visit.choices.values()) {
      await openAnew(choice.place, choice.trip);
      const held = await stateOf(choice.place, choice.item);
      if (held !== choice.isOn) {
        const detail = `${choice.item} was chosen as ${choice.isOn} and is held as ${held}`;
        return { kind: `${choice.place} lost`, detail };
      }
    }
    return undefined;
  },
};

tryOut('what is chosen is kept', () => trial);
