// What a traveller can do on the roads to a payment.
import { act, fireEvent, screen } from '@testing-library/react-native';

import { openLinkedScreen } from '#/foundation/links/followDynamicLinks';
import type { Transaction } from '#sandbox/world/payments/createTransactions';
import { shownDialogs } from '#tests/device/dialog';
import { currentRoute, openRouteNames } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

import { has, look, pass, pressBack, shows, tap, taps } from './surroundings/fingers';
import { wait } from './surroundings/moves';
import type { Move } from './surroundings/trial';

/**
 * Builds the table of moves that a trial draws from: each pairs a `when`, which reads the screen
 * or the route, with a `run`, which taps, waits or settles a transaction in the sandbox world.
 * Small factories make moves of one shape, and kind and weight steer how often each is drawn.
 * Moves share one PayingVisit: paying notes what the screen showed before the press, and the
 * bank's page notes the successes it has told. The trial compares those notes with the requests
 * that the app sends afterwards, so each note has to be made before the tap or the address change
 * that can send one.
 */
const { world } = sandbox;

/** Factors for the weights of the moves of each kind. */
export type Mood = Record<'change' | 'on' | 'back', number>;
/**
 * Proceeding, of weight 4, counts as 80 here, while a change of weight 1 counts as 0.1. It also
 * serves when a visit's moods have run out.
 */
export const HURRYING: Mood = { change: 0.1, on: 20, back: 0.1 };

export interface PayingVisit {
  params: object;
  /**
   * One for each move, by its number in the visit. It starts empty and is filled at the first
   * draw.
   */
  moods: Mood[];
  reopen: () => Promise<void>;
  /** What the app has seen paid, and from whom it heard so. */
  seenPaid: Map<string, string>;
  /** The trip's page when it was left for the booking. The later screens name no rooms. */
  page?: string;
  /** Which the passengers' form was given. The later screens name no dates. */
  tripEndDate?: string;
  /** At the latest press of a button that pays. */
  pressed?: { text: string; amount: number };
}

interface PayingMove extends Move<PayingVisit> {
  /** "on" brings the payment nearer. A change unless given. */
  kind?: keyof Mood | 'other';
}

const press = (control: RegExp, rest: Partial<PayingMove> = {}): PayingMove => ({
  when: () => has(control),
  run: () => tap(control),
  ...rest,
});

// The trip

const ROUTES = ['Itinerary', 'StayHotelDetail', 'MaldivesDetailScreen', 'DealDetail', 'PaymentSummary'];
/**
 * Looks through all open routes, not only the front one, so going back stays possible on the later
 * screens. Reopening is for when none of these is left.
 */
const isOnRoad = () => ROUTES.some((route) => openRouteNames()?.includes(route));

const OFFERS = /^(Get upto|Save with a coupon)/;
const offer = (run: () => Promise<unknown>): PayingMove => ({
  when: () => has(OFFERS) || has(/^Enter coupon code/),
  // When the coupon field is already there and no offer link is, the first tap is skipped. If the
  // link can't be tapped, the offer isn't tried.
  run: async () => (!has(OFFERS) || (await tap(OFFERS))) && run(),
});

const WIZARD = /^(Edit trip details|\d pax - )/;
/**
 * With [15, 17] a stay period gets both days, but a departure date only the 15th. No days leaves
 * the dates as they are.
 */
const inWizard = (days: number[], changeTravellers = false): PayingMove => ({
  when: () => has(WIZARD),
  weight: 0.7,
  async run() {
    if (!(await tap(WIZARD))) return;
    await pass(500);
    const isPeriod = shows('Select stay period');
    if (!isPeriod && !shows('Select departure date')) return;
    await taps(...days.slice(0, isPeriod ? 2 : 1).map((day) => new RegExp(`^${day} April`)));
    // After a departure day is picked, the next tap is the city, without Next. With no day picked,
    // Next is needed to get there.
    if (isPeriod || days.length === 0) await tap(/^Next$/);
    if (!isPeriod) await tap(/^Mumbai/);
    await pass(500);
    // Repeated moves swing between adding an adult to two and removing one again.
    if (changeTravellers) await tap(shows('2 adults') ? /^Add adult/ : /^Remove adult/);
    await tap(/^Next$/);
  },
});

/** A list renders only its first rows until it knows its size. */
export async function layOutItinerary(): Promise<void> {
  const page = screen.queryByTestId('itinerary page');
  // The travel type is among the rows that come late, so seeing it means that the list is laid out
  // already.
  if (!page || shows('Travel type')) return;
  fireEvent(page, 'layout', { nativeEvent: { layout: { width: 400, height: 800 } } });
  fireEvent(page, 'contentSizeChange', 400, 20_000);
  // The screen is drawn when an `act` ends: one pass of 500 ms would draw once, five short ones
  // draw five batches.
  for (let batch = 0; batch < 5; batch += 1) await pass(100);
}

const onItineraryPage = (control: RegExp): PayingMove => ({
  when: () => shows('Day wise plan'),
  weight: 0.7,
  async run() {
    await layOutItinerary();
    await tap(control);
    const other = look().controls.find(
      ({ words, props }) => /^Change to/.test(words) && !props.accessibilityState.checked,
    );
    if (other) await tap(new RegExp(other.words));
  },
});

/**
 * The index goes to `tap`, which counts from the end if it is negative, so -1 is the last option.
 */
const otherRoom = (index: number): PayingMove => ({
  when: () => has(/^Change room/),
  weight: 0.5,
  run: () => taps(/^Change room/, [/^Select option/, index], /^Confirm room/, /^Confirm$/),
});

const dealDay = (day: number): PayingMove => ({
  when: () => has(/^Edit dates/) || has(/^Save$/),
  weight: 0.7,
  run: async () =>
    (!has(/^Edit dates/) || (await tap(/^Edit dates/))) && taps(new RegExp(`^${day} March`), /^Save$/),
});

/** Opens her own page of the trip above the booking, by a link, and changes what it costs there. */
async function changeOfferByLink() {
  const drafts = world.savedItineraries.listFor(world.people.meera).map(({ itineraryId }) => itineraryId);
  const itineraryId = drafts.find((id) => /^itinerary-/.test(id));
  if (!itineraryId) return;
  await act(async () => openLinkedScreen({ screen: 'Itinerary', itineraryId }));
  await pass(3000);
  // The tap tells whether an offer was there to remove. If not, a coupon is applied, so that the
  // price is changed either way.
  const isRemoved = await tap(/^(Coupon applied|\d+ coins applied)/);
  if (!isRemoved) await taps(OFFERS, /^Apply HOLIDAY5000/);
  await pass(500);
  // A press may close only a modal, so one isn't always enough. It stops once the trip's page is
  // no longer in front.
  for (let tries = 0; tries < 4 && openRouteNames()?.at(-1) === 'Itinerary'; tries += 1) await pressBack();
}

const BOOKING_ROUTES = ['OTAHotel', 'StayHotelReviewBooking', 'LivePriceSceen', 'ItineraryPaymentDetails'];

// The travellers

async function fillPassengers(visit: PayingVisit) {
  const count = (words: string) => look().controls.filter((control) => control.words === words).length;
  // Starts after those already filled in: with one passport number and two contact buttons, only
  // index 1 is done. The same index picks the person, so no two passengers get the same one, and
  // there are names for three.
  for (let index = count('Passport Number'); index < count('Saved contacts'); index += 1) {
    await tap(/^Saved contacts/, { index });
    await tap([/^Meera/, /^Vikram/, /^Leela/][index]!);
    await pass(2000);
  }
  // Read before Continue, which may change the current route and its params.
  visit.tripEndDate = (currentRoute().params as { tripEndDate?: string }).tripEndDate;
  await tap(/^Continue/);
}

/**
 * Does nothing where no such date is asked for, so `pay` can call it on any screen.
 */
async function fillGuest() {
  if (!has(/^Date of birth \(/)) return;
  await tap(/^Ms$/);
  await tap(/^Name$/, { typed: 'Meera' });
  await tap(/^Phone$/, { typed: '9876543210' });
  await tap(/^Email$/, { typed: 'meera@example.com' });
  await taps(/^Date of birth/, /^2005/, /^Mar/, /^5 March/);
  await pass(1000);
}

// The payment

const amountIn = (text: string, after = '') =>
  Number(new RegExp(`${after}.*?₹ ?([\\d,.]+)`).exec(text)?.[1]?.replaceAll(',', ''));

/** Presses a button that pays, after choosing one of the options if there are any, and notes what was shown. */
const pay = (
  button: RegExp,
  { option, ...rest }: Partial<PayingMove> & { option?: number } = {},
): PayingMove => ({
  // Disabled controls aren't seen, so the options count too: the button may become enabled only
  // after one is chosen.
  when: () => has(button) || (option !== undefined && has(/% payment/)),
  kind: 'on',
  weight: 2,
  async run(visit) {
    await fillGuest();
    if (option !== undefined && has(/% payment/)) await tap(/% payment/, { index: option });
    // Read after the option is chosen and before the press, so it is the screen she agrees to.
    const { controls, text } = look();
    const pressed = controls.find(({ words }) => button.test(words));
    if (!pressed) return;
    const chosen = controls.find(
      ({ words, props }) => words.includes('% payment') && props.accessibilityState.checked,
    );
    // The only option of a trip that is partly paid is for what is left.
    const left = chosen ? NaN : amountIn(text, 'is paid,');
    const totals = ['Initial amount', 'Total \\|', 'TOTAL COST'].map((label) => amountIn(text, label));
    const amounts = [left, amountIn((chosen ?? pressed).words), ...totals];
    // The first amount above zero wins: what is left, the chosen option or the button, then the
    // totals. A label that isn't there gives NaN, which is passed over; "₹ 42,500" gives 42500. If
    // nothing is found, NaN equals no amount, so any payment opened counts as a difference.
    visit.pressed = { text, amount: amounts.find((amount) => amount > 0) ?? NaN };
    await tap(button);
  },
  ...rest,
});

const PAY = /^Proceed to payment/;
const PROCEED = /^(Proceed to book|Proceed$|Pay only|View latest price|Continue$)/;

// The bank's page

export const isOnBanksPage = () => currentRoute().name === 'PaymentScreen';
export const isPaying = () => has(/^Close checkout/) || isOnBanksPage();

/**
 * Needs the bank's page in front, since the trip is taken from that route's params.
 */
function latestTransaction(): Transaction {
  const { payment } = currentRoute().params as { payment: { itineraryId: string } };
  return world.transactions.latest(world.people.meera, payment.itineraryId)!;
}

/** What the page's address tells the app. */
const visitUrl = (url: string) =>
  act(async () =>
    fireEvent(screen.getByLabelText('Payment page'), 'urlChange', `https://shop.example/${url}`),
  );

/**
 * The default is looked up at the call, so a call that comes later, when the page may be gone,
 * must pass its transaction.
 */
const settle = (outcome: 'SUCCESS' | 'FAILURE', { transactionId } = latestTransaction()) =>
  world.transactions.settle(transactionId, outcome);

function tellPaid({ seenPaid }: PayingVisit, { itineraryId, paymentOptionType }: Transaction) {
  // Noted first, since the address change may make the app send requests at once. The key is the
  // one that the trial looks up when a request is sent.
  seenPaid.set(`${itineraryId} ${paymentOptionType}`, 'the page');
  return visitUrl('payment/success');
}

async function leavePage() {
  // Emptied so that the first dialog is the one this press brings up.
  shownDialogs.length = 0;
  await pressBack();
  await act(async () => shownDialogs[0]?.buttons.find(({ text }) => text === 'Leave')?.onPress?.());
}

const onPage = (weight: number, run: PayingMove['run']): PayingMove => ({
  when: isOnBanksPage,
  kind: 'other',
  weight,
  run,
});

export const PAYING_MOVES: Record<string, PayingMove> = {
  'page: paid': onPage(3, async (visit) => {
    const paid = settle('SUCCESS');
    // The page follows the outcome that comes back, not the one asked for.
    await (paid.outcome === 'SUCCESS' ? tellPaid(visit, paid) : visitUrl('payment/failure'));
  }),
  'page: paid, the bank tells later': onPage(2, async (visit) => {
    const transaction = latestTransaction();
    if (transaction.outcome) return;
    await tellPaid(visit, transaction);
    // A fake timer: it rings only as later moves let time pass, perhaps after the page is left.
    setTimeout(() => settle('SUCCESS', transaction), 8000);
  }),
  'page: paid, and then a missing page': onPage(2, async () => {
    // Nothing is noted as seen, since the page doesn't tell of the success. The app can learn of
    // it only from a reply.
    settle('SUCCESS');
    await visitUrl('404');
  }),
  'page: declined': onPage(2, async () => {
    settle('FAILURE');
    await visitUrl('payment/failure');
  }),
  'page: paid and left': onPage(3, async () => {
    settle('SUCCESS');
    await leavePage();
  }),
  'page: left': onPage(3, leavePage),

  // Every way back from a success loads what is due again.
  'the payment is given back': {
    when: () =>
      currentRoute().name === 'PaymentSuccess' && openRouteNames()?.includes('PaymentSummary') === true,
    kind: 'other',
    weight: 3,
    async run({ seenPaid, params }) {
      const { itineraryId } = params as { itineraryId: string };
      const paid = world.transactions.latest(world.people.meera, itineraryId);
      if (paid?.outcome !== 'SUCCESS') return;
      world.transactions.giveBack(paid);
      // Otherwise paying the same option again, which is now right, would count as paid twice.
      seenPaid.delete(`${itineraryId} ${paid.paymentOptionType}`);
    },
  },

  'other offer by a link': {
    when: () => BOOKING_ROUTES.includes(currentRoute().name ?? ''),
    run: changeOfferByLink,
    kind: 'other',
    weight: 3,
  },
  'pick coupon': offer(() => tap(/^Apply HOLIDAY5000/)),
  'type coupon': offer(
    async () => (await tap(/^Enter coupon code/, { typed: 'PEACOCK1500' })) && tap(/^Apply$/),
  ),
  'use coins': offer(() => taps(/^Use coins/, /^Apply coins/)),
  'remove offer': press(/^(Coupon applied|\d+ coins applied)/, { weight: 2 }),
  'dates 15-17': inWizard([15, 17]),
  'dates 20-23': inWizard([20, 23]),
  'other travellers': inWizard([], true),
  'toggle visa': onItineraryPage(/^(Add|Delete) Visa/),
  'toggle insurance': onItineraryPage(/^(Add|Delete) (?!Visa|activity).*(insur|cover)/i),
  'other ride': onItineraryPage(/^Travel type/),
  'first other room': otherRoom(0),
  'last other room': otherRoom(-1),
  'other transfer': press(/^Change Transfers/, { run: () => taps(/^Change Transfers/, /^Select transfer/) }),
  'deal on the 7th (sold out)': { ...dealDay(7), weight: 0.3 },
  'deal on the 11th': dealDay(11),
  'deal on the 14th': dealDay(14),

  'try again': press(/^Try again/, { kind: 'on', weight: 4 }),
  'fill in passengers': press(/^Saved contacts/, { run: fillPassengers, kind: 'on', weight: 8 }),
  proceed: {
    // On the passengers' form Continue belongs to the move that fills it in.
    when: () => has(PROCEED) && !has(/^Saved contacts/),
    kind: 'on',
    weight: 4,
    run(visit) {
      if (shows('Transfer for Room')) visit.page = look().text;
      return tap(PROCEED);
    },
  },
  pay: pay(PAY, { option: 0 }),
  'pay 100%': pay(PAY, { option: -1, when: () => has(/100% payment/), weight: 1 }),
  'pay instalment': pay(/Pay Now$/),
  'pay balance': pay(/^Amount \|/, { weight: 1 }),

  'bank accepts': press(/^Pay INR/, { kind: 'other', weight: 4 }),
  'bank declines': press(/^Let the bank decline/, { kind: 'other' }),
  'close checkout': press(/^Close checkout/, { kind: 'other', weight: 4 }),
  'leave the wait': press(/^Go back/, { kind: 'back', weight: 4 }),
  back: { when: isOnRoad, run: pressBack, kind: 'back' },
  reopen: { when: () => !isOnRoad(), run: (visit) => visit.reopen(), kind: 'on', weight: 9 },
  'wait 3 s': { ...wait(3, 0.8), kind: 'other' },
  'wait 12 s': { ...wait(12, 0.6), kind: 'other' },
  'wait 40 s': { ...wait(40, 0.2), kind: 'other' },
};
