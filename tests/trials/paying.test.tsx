// A traveller does random things on each road to a payment, on the checkout or on the bank's page. Whatever happens:
//   - a payment that the back end opens is for what the screen showed when the button was pressed;
//   - what the app has seen paid is not paid again;
//   - once the network is well, a payment can be reached.
import dayjs from 'dayjs';

import { getHotelData } from '#/features/shared/itinerary/deals/getHotelData';
import { rootStore } from '#/stores/rootStore';
import { hotelBySlug } from '#sandbox/world/catalogue/hotels';
import { toYmd } from '#sandbox/world/dates';
import type { Transaction } from '#sandbox/world/payments/createTransactions';
import { currentRoute, goTo, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

import { HURRYING, isOnBanksPage, isPaying, PAYING_MOVES, type Mood, type PayingVisit } from './payingMoves';
import { has, look, pass } from './surroundings/fingers';
import type { Exchange } from './surroundings/network';
import {
  drawByWeight,
  drawKind,
  oneOf,
  tryOut,
  type Fault,
  type Random,
  type Trial,
} from './surroundings/trial';

const { world } = sandbox;
const PARIS = 'meera-saved-paris';

function addStay(version: 'OTA' | 'SPEEDBOAT', slug: string) {
  const wishes = { version, hotel: hotelBySlug(slug), nights: 3, guests: [{ adultCount: 2, childAges: [] }] };
  const stay = world.savedItineraries.addStay(world.people.meera, Date.parse('2027-04-10'), wishes);
  return { itineraryId: stay.itineraryId };
}

function bookParis() {
  const { transactionId } = world.transactions.start(world.people.meera, PARIS, 'INSTALMENT_1');
  world.transactions.settle(transactionId, 'SUCCESS');
  return { itineraryId: PARIS };
}

const ROADS = [
  { name: 'itinerary', route: 'Itinerary', length: 20, prepare: () => ({ itineraryId: PARIS }) },
  { name: 'stay', route: 'StayHotelDetail', length: 16, prepare: () => addStay('OTA', 'the-banyan-porch') },
  {
    name: 'resort',
    route: 'MaldivesDetailScreen',
    length: 20,
    prepare: () => addStay('SPEEDBOAT', 'coral-veli'),
  },
  {
    name: 'deal',
    route: 'DealDetail',
    length: 16,
    prepare: () => ({ link: 'weekend-at-cavelossim-bay' }),
  },
  { name: 'instalment', route: 'PaymentSummary', length: 16, prepare: bookParis },
] as const;
type Road = (typeof ROADS)[number];

// What is drawn

/** She does several things of one kind in a row. Each factor is for the weights of that kind. */
const CHANGING: Mood = { change: 6, on: 0.4, back: 0.3 };
const RETURNING: Mood = { change: 0.1, on: 0.1, back: 20 };

/** Some changes or none, then perhaps a few screens back, then on. */
const drawMoods = (random: Random): Mood[] => [
  ...Array<Mood>(oneOf([0, 1, 1, 2, 3], random)).fill(CHANGING),
  ...Array<Mood>(oneOf([0, 0, 1, 2, 3], random)).fill(RETURNING),
  ...Array<Mood>(oneOf([1, 2, 3, 4], random)).fill(HURRYING),
];

const AT_RISK =
  /apply|remove|calculateCost|CostingStatus|details$|edit$|liveprice|update|addOns|changetransfer|modify|^insurance|savepassengers|^payment|merge|^checkout|paymentInfo|assignUser/;

function drawMishap({ path }: Exchange, random: Random) {
  if (!AT_RISK.test(path) || random() > (path.endsWith('calculateCost') ? 0.8 : 0.4)) return undefined;
  return drawKind(path, ['request lost', 'reply lost', 'request late', 'reply late'], random);
}

// What must hold

/** How a payment that the back end has opened differs from what the traveller was shown. */
function differences({ amount, draft }: Transaction, { pressed, page, tripEndDate }: PayingVisit): string[] {
  const found = amount === pressed?.amount ? [] : [`₹${amount} and not the ₹${pressed?.amount} shown`];
  if (!draft || !pressed) return found;

  const details = world.savedItineraries.detailsOf(draft);
  const checkIn = dayjs(toYmd(world.clock.day(draft.startsIn)));
  const checkOut = checkIn.add(details.itinerary.nights, 'day');
  const [room] = getHotelData(details)?.roomsInHotel ?? [];
  const expectIn = (text: string | undefined, ...facts: string[]) =>
    found.push(
      ...facts.filter((fact) => !text?.includes(fact)).map((fact) => `"${fact}", which wasn't shown`),
    );

  expectIn(pressed.text, `${draft.plan.guests[0]?.adultCount} Adults`, `${details.itinerary.nights} nights`);
  if (pressed.text.includes('Dates: ')) {
    const dates = `${checkIn.format('DD MMM')} - ${checkOut.format('DD MMM')}`;
    expectIn(pressed.text, dates, `Room 1 - ${room?.name}`);
  } else {
    expectIn(tripEndDate, checkOut.format('YYYY-MM-DD'));
    if (page) expectIn(page, `${room?.name}`, `| ${room?.refundable ? '' : 'Non '}Refundable`);
  }
  return found;
}

/** The option whose payment this request begins, if it does. */
function optionBegunBy({ path, body }: Exchange) {
  if (path === 'payment/initiatepayment') return body.paymentOptionType;
  return path.endsWith('merge-custom-payments') ? 'CUSTOM' : undefined;
}

/** Whether something is left to be paid. */
function isDue({ name }: Road): boolean {
  const trips = world.trips
    .of(world.people.meera)
    .filter(({ itineraryId }) => /^itinerary-|saved/.test(itineraryId));
  return trips.every((trip) => name === 'instalment' && trip.paidInstalments < trip.instalments.length);
}

async function canReachPayment(visit: PayingVisit): Promise<boolean> {
  const possible = () => Object.keys(PAYING_MOVES).filter((name) => PAYING_MOVES[name]!.when(visit));
  const leadsOn = (name: string) => PAYING_MOVES[name]!.kind === 'on';
  const make = async (name: string) => {
    if (PAYING_MOVES[name]!.when(visit)) await PAYING_MOVES[name]!.run(visit);
    await pass(1000);
  };

  if (has(/^Close checkout/)) await make('close checkout');
  if (isOnBanksPage()) await make('page: left');
  for (let tries = 0; tries < 20 && !isPaying(); tries += 1) {
    if (!possible().some(leadsOn)) await pass(12_000);
    // A payment that is refused again and again may need something from an earlier screen.
    const goesBack = tries === 10 || tries === 11;
    await make((!goesBack && possible().find(leadsOn)) || 'back');
  }
  return isPaying();
}

function createTrial(road: Road, gateway: 'PAGE' | undefined): Trial<PayingVisit> {
  const shownAt = new WeakMap<Exchange, PayingVisit>();

  return {
    moves: PAYING_MOVES,
    drawMishap,

    prepare() {
      world.transactions.setWaitingPolls(0);
      if (gateway) world.settings.paymentGateway = gateway;
      const params = road.prepare();
      return { reopen: () => goTo(road.route, params as never), seenPaid: new Map(), moods: [], params };
    },

    async enter({ params }) {
      await openRoute(road.route, {
        as: 'meera',
        params: params as never,
        before: () => {
          rootStore.deviceLocaleStore.updateDeviceLocale('in');
          return rootStore.loyaltyCoinsStore.getLoyaltyCoins('meera');
        },
      });
      await pass(1000);
    },

    drawMove(visit, random, count) {
      while (visit.moods.length < road.length) visit.moods.push(...drawMoods(random));
      const mood = visit.moods[count] ?? HURRYING;
      if (count >= visit.moods.length + 4 || (count >= visit.moods.length && isPaying())) return undefined;
      return drawByWeight(PAYING_MOVES, visit, random, ({ weight = 1, kind = 'change' }) =>
        kind === 'other' ? weight : weight * mood[kind],
      );
    },

    onSent(exchange, visit) {
      shownAt.set(exchange, { ...visit });
      const witness = visit.seenPaid.get(`${exchange.body.itineraryId} ${optionBegunBy(exchange)}`);
      if (witness) return { kind: 'paid twice', detail: `${exchange.path} after a success from ${witness}` };
    },

    onCarriedOut(exchange) {
      if (exchange.path !== 'payment/initiatepayment') return undefined;
      const { transactionId } = exchange.reply?.data as { transactionId?: string };
      const opened = world.transactions.byId(transactionId);
      const detail = opened && differences(opened, shownAt.get(exchange)!).join('; ');
      return detail ? { kind: 'charged', detail } : undefined;
    },

    onDelivered({ path, body, reply }, { seenPaid }) {
      const paid = reply?.result
        ? world.transactions.byId(body.order_id)
        : path === 'payment/status' && reply?.status === 'SUCCESS' && body;
      if (paid) seenPaid.set(`${paid.itineraryId} ${paid.paymentOptionType}`, path);
    },

    async judge(visit): Promise<Fault | undefined> {
      if (!isDue(road) || (await canReachPayment(visit))) return undefined;
      return { kind: 'locked', detail: `on ${currentRoute().name}: ${look().text.slice(-120)}` };
    },
  };
}

// Ten seeds in a row take each road to the checkout and to the bank's page.
tryOut('what is paid is what was shown, and once', (seed) =>
  createTrial(ROADS[seed % ROADS.length]!, seed % 2 === 0 ? 'PAGE' : undefined),
);
