// A traveller changes a saved trip. Whatever happens:
//   - the back end makes no more changes than were asked for;
//   - each press that changes the trip ends in one message, and what was said to be done is done;
//   - once the network is well, the open screens show what the back end holds.
import { StackActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import dayjs from 'dayjs';

import type * as Flow from '#/features/shared/itinerary/state/itineraryFlow';
import type { ItineraryState } from '#/features/shared/itinerary/state/ItineraryState';
import { navigationDispatcher } from '#/foundation/navigation/navigationService';
import { composeAlerts } from '#sandbox/world/drafts/composeAlerts';
import { shownDialogs } from '#tests/device/dialog';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goTo, openRoute, openRouteNames } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

import {
  answer,
  CHANGING_MOVES,
  copiesOf,
  heldTrip,
  PACKAGE,
  paramsOf,
  type ChangingVisit,
} from './changingMoves';
import { look, pass, pressBack } from './surroundings/fingers';
import type { Exchange } from './surroundings/network';
import { drawByWeight, drawKind, tryOut, type Fault, type Random, type Trial } from './surroundings/trial';

/** The state that the screens of each itinerary were last drawn with. */
const mockShown = new Map<string, ItineraryState>();
jest.mock('#/features/shared/itinerary/state/itineraryFlow', () => {
  const actual = jest.requireActual<typeof Flow>('#/features/shared/itinerary/state/itineraryFlow');
  const useItineraryContext: typeof actual.useItineraryContext = () => {
    const flow = actual.useItineraryContext();
    const id = flow[0].itineraryDetail?.itinerary.itineraryId;
    if (id) mockShown.set(id, flow[0]);
    return flow;
  };
  return { ...actual, useItineraryContext };
});

const TRIPS = ['kabir-saved-europe', PACKAGE, 'kabir-saved-stale', 'kabir-saved-grand-tour'];

const AT_RISK =
  /calculateCost|assignUser|CostingStatus|details$|edit$|update|alternate|replace$|activity\/(add|remove)|changetransfer|modify|^insurance|^train|^alerts/;
const CHANGES =
  /updatehotel|updateroom|activity\/(add|remove|replace)$|updateflight|changetransfer|visa\/modify|^insurance\/:id\/|^train\/:id/;
const DONE =
  /^(Updated hotel|Room updated|Activity (added|is removed|is replaced)|Flight updated|Transfer Changed|Train updated|Visa (added|removed).*|Travel insurance.*)$/;
const COST_FAILED = 'Unable to update latest cost';
const FAILED = /^(Failed|Unable to update train)$/;
const LIST_FAILED = 'We couldn’t update the list. Please try again.';
const LISTS = [
  'HotelListing',
  'ItineraryFlightListing',
  'ItineraryTrainListing',
  'ItineraryActivityListing',
  'InsuranceListing',
];

function drawMishap({ path }: Exchange, random: Random) {
  if (!AT_RISK.test(path) || random() > 0.35) return undefined;
  if (path.startsWith('alerts')) return drawKind(path, ['reply late'], random);
  // After a lost or late answer only the back end could keep a package from being copied again.
  if (path.endsWith('assignUser')) return drawKind(path, ['request lost', 'refused'], random);
  const kinds = ['request lost', 'reply lost', 'request late', 'reply late'] as const;
  // A refused status would say that the costing has failed, and this one goes on.
  return drawKind(path, path.endsWith('CostingStatus') ? kinds : [...kinds, 'refused'], random);
}

/** As the app would get it. */
const asReply = <Data,>(data: Data): Data =>
  JSON.parse(JSON.stringify(data).replaceAll('{origin}', 'http://localhost:4100'));

/** Where two records differ, up to three places. */
function differences(shown: unknown, held: unknown, path = '', found: string[] = []): string[] {
  if (found.length > 2 || shown === held || (shown == null && held == null)) return found;
  if (typeof shown !== 'object' || typeof held !== 'object' || !shown || !held) {
    const [is, was] = [held, shown].map((value) => JSON.stringify(value)?.slice(0, 60));
    found.push(`${path}: shows ${was}, is ${is}`);
    return found;
  }
  for (const key of new Set([...Object.keys(shown), ...Object.keys(held)]))
    differences(shown[key as never], held[key as never], `${path}.${key}`, found);
  return found;
}

const fault = (kind: string, details: string | string[]): Fault | undefined =>
  details.length > 0 ? { kind, detail: [details].flat().join('; ') } : undefined;

/** Each press ends in a message, and the last of those about one thing tells the truth. */
function judgeMessages({ trip, presses }: ChangingVisit): Fault | undefined {
  const told = shownToasts.filter((text) => DONE.test(text) || FAILED.test(text));
  const costFailures = shownToasts.filter((text) => text === COST_FAILED).length;
  const pressed = presses.map(({ what }) => what);
  // A stale trip is costed before it is changed, and a press ends there if that fails.
  const isTold = told.length <= presses.length && told.length + costFailures >= presses.length;
  if (!isTold && !trip.endsWith('stale'))
    return fault('told', `${pressed.join(', ')} ended in ${JSON.stringify(shownToasts)}`);
  if (costFailures > 0 || told.length !== presses.length) return undefined;

  const isOtherRoute = sandbox.requests.some(({ path }) => /\/edit$|transfer\/modify/.test(path));
  const latest = new Map(presses.map(({ wish }, index) => [wish?.key, index]));
  for (const index of latest.values()) {
    const { wish, what } = presses[index]!;
    const isUndone = isOtherRoute || pressed.slice(index + 1).some((later) => /room|activity/i.test(later));
    if (wish && !isUndone && DONE.test(told[index]!) && !wish.holds())
      return fault(`not as wished: ${what}`, `${wish.key}, though told "${told[index]}"`);
  }
  return undefined;
}

/** A list that is open shows what it would show if it were opened now. */
async function judgeList(): Promise<Fault | undefined> {
  const { name = '', params } = currentRoute();
  if (!LISTS.includes(name) || look().modal) return undefined;
  const shown = look().text;
  act(() => navigationDispatcher(StackActions.push(name, params)));
  await pass(3000);
  const fresh = look().text;
  await pressBack();
  const isKnownToBeOld = shown.includes('We couldn’t load') || shownToasts.includes(LIST_FAILED);
  if (shown === fresh || isKnownToBeOld) return undefined;
  const place = [...shown].findIndex((letter, index) => letter !== fresh[index]);
  const [was, is] = [shown, fresh].map((text) => text.slice(Math.max(0, place - 60), place + 60));
  return fault(`stale ${name}`, `"${was}" is "${is}"`);
}

function judgeItinerary(visit: ChangingVisit): Fault | undefined {
  const held = heldTrip(visit);
  const state = mockShown.get(held?.itinerary.itineraryId ?? '');
  if (!held || !state) return undefined;
  if (state.isLoading) return fault('loads for ever', look().text.slice(0, 100));
  const { itineraryDetail, alertMessages, costingConfig } = asReply(state);
  // Its own words say that the price is out of date.
  if (state.hasCostingFailed || state.hasNewConfig || itineraryDetail?.itinerary.staleCost) return undefined;

  const wishes = {
    departureDate: dayjs(state.costingConfig.departureDate).format('DD/MMM/YYYY'),
    rooms: costingConfig.hotelGuestRoomConfigurations,
  };
  const config = held.costingConfiguration;
  const heldWishes = config && {
    departureDate: config.departureDate,
    rooms: config.hotelGuestRoomConfigurations,
  };
  return (
    fault('stale itinerary', differences(itineraryDetail, asReply(held))) ??
    fault('other dates or travellers', heldWishes ? differences(wishes, heldWishes) : []) ??
    fault('stale alerts', differences(alertMessages, asReply(composeAlerts(held))))
  );
}

const createTrial = (trip: string): Trial<ChangingVisit> => ({
  moves: CHANGING_MOVES,
  drawMove: (visit, random, count) => (count < 14 ? drawByWeight(CHANGING_MOVES, visit, random) : undefined),
  drawMishap,

  prepare() {
    mockShown.clear();
    const visit: ChangingVisit = {
      trip,
      openings: 1,
      presses: [],
      changes: [],
      reopen() {
        mockShown.clear();
        visit.openings += 1;
        return goTo('Itinerary', paramsOf(trip));
      },
    };
    return visit;
  },

  async enter() {
    await openRoute('Itinerary', { as: 'kabir', params: paramsOf(trip) });
    await pass(1500);
  },

  onCarriedOut({ path, reply }, { changes, presses }) {
    // The plans are asked for under the path that changes them, and come as a list.
    if (!CHANGES.test(path) || Array.isArray(reply?.data)) return undefined;
    changes.push(path);
    if (changes.length <= presses.length) return undefined;
    return fault('made twice', `${changes.join()} after ${presses.map(({ what }) => what).join()}`);
  },

  async judge(visit) {
    // A change may have to wait for a costing.
    await pass(75_000);
    const misled = judgeMessages(visit);
    if (misled) return misled;
    while (shownDialogs.length > 0) answer();
    if (!openRouteNames()?.includes('Itinerary')) return undefined;
    const copies = copiesOf();
    return (
      (await judgeList()) ??
      (copies.length > visit.openings
        ? fault('copied twice', `${copies.length} copies`)
        : judgeItinerary(visit))
    );
  },
});

tryOut('a changed trip is shown as it is held', (seed) => createTrial(TRIPS[seed % TRIPS.length]!));
