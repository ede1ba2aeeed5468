import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { Refusal } from '#sandbox/frame/reply';
import type { Ids } from '#sandbox/world/createIds';
import type { SavedItineraries } from '#sandbox/world/drafts/createSavedItineraries';
import type { Draft } from '#sandbox/world/drafts/Draft';
import { found } from '#sandbox/world/itinerary/changes/checks';
import { isSoldOut } from '#sandbox/world/itinerary/quoteItem';
import type { Coins } from '#sandbox/world/offers/createCoins';
import type { Person } from '#sandbox/world/people';
import type { Trips } from '#sandbox/world/trips/createTrips';

export type PaymentOutcome = 'SUCCESS' | 'FAILURE' | 'CANCEL';

export interface Transaction {
  transactionId: string;
  user: Person;
  itineraryId: string;
  paymentOptionType: string;
  /** In rupees. */
  amount: number;
  /** Numbers of the instalments that it pays. */
  instalments: readonly number[];
  /** Only for an unbooked itinerary, as it was when the payment began: this is what gets booked. */
  draft?: Draft;
  outcome?: PaymentOutcome;
  /** How often it still answers "PENDING" once it has an outcome. */
  pollsLeft: number;
}

const openOptions = ({ paymentSchedule }: ItineraryDetail) =>
  paymentSchedule?.paymentOptions.filter(({ paidOnTs }) => !paidOnTs) ?? [];

function checkBookable(draft: Draft, details: ItineraryDetail) {
  // A flight that is sold out does not stand in the way.
  const items = [details.hotelCostings, details.activityCostings, details.trainCostings].flatMap((costings) =>
    Object.values(costings?.costingById ?? {}),
  );
  if (details.itinerary.staleCost) throw new Refusal('ERROR', 'This price is out of date.');
  if (items.some(isSoldOut)) throw new Refusal('ERROR', 'Something in this itinerary is sold out.');
  if (!draft.rooms) throw new Refusal('ERROR', 'Tell us first who travels.');
}

/** Payments under way, for itineraries and for the later instalments of trips. */
export function createTransactions(ids: Ids, savedItineraries: SavedItineraries, trips: Trips, coins: Coins) {
  const transactions: Transaction[] = [];
  /** The amount of an itinerary's next "CUSTOM" payment, keyed by the itinerary's id. */
  const mergedAmounts = new Map<string, number>();
  let waitingPolls = 1;

  const byId = (transactionId: string | undefined) =>
    transactions.find((one) => one.transactionId === transactionId);

  const latest = (user: Person, itineraryId: string | undefined) =>
    transactions.findLast((one) => one.user === user && one.itineraryId === itineraryId);

  /** False if another payment has settled its instalments meanwhile. */
  function pay({ user, itineraryId, draft, instalments, transactionId }: Transaction, mode: string) {
    const booked = trips.of(user).find((trip) => trip.itineraryId === itineraryId);
    const isDue = draft ? !booked : booked?.paidInstalments === (instalments[0] ?? 0) - 1;
    const trip = isDue && (draft ? savedItineraries.book(user, draft) : booked);
    if (!trip) return false;
    if (draft) coins.creditBooking(user, trips.detailsOf(trip).itinerary);

    const isAllAtOnce = instalments.length === trip.instalments.length;
    if (isAllAtOnce) trip.instalments = [100];
    for (let left = isAllAtOnce ? 1 : instalments.length; left > 0; left -= 1) {
      trips.payInstalment(trip, { transactionId, mode });
    }
    return true;
  }

  return {
    /** For the payment's own pages, which have no session. */
    byId,
    latest,
    setWaitingPolls: (polls: number) => void (waitingPolls = polls),

    /** Lets the next "CUSTOM" payment settle all that is open. */
    merge(user: Person, itineraryId: string, value: number) {
      const { paymentSchedule } = savedItineraries.show(user, itineraryId);
      if (value !== paymentSchedule?.totalPending) throw new Refusal('ERROR', 'That is not the open amount.');
      mergedAmounts.set(itineraryId, value);
    },

    /** "FULL" and "CUSTOM" are for all that is open, but a deal's "FULL" for its first instalment. */
    start(user: Person, itineraryId: string, paymentOptionType: string): Transaction {
      const details = savedItineraries.show(user, itineraryId);
      const draft = savedItineraries.find(user, itineraryId);
      if (draft) checkBookable(draft, details);
      if (details.itinerary.cancelled) throw new Refusal('ERROR', 'This trip is cancelled.');

      const open = openOptions(details);
      const isFull = paymentOptionType === 'FULL';
      const isAll = paymentOptionType === 'CUSTOM' || (isFull && !draft?.deal);
      const isNext = isFull || paymentOptionType === open[0]?.paymentOptionType;
      const options = isAll ? open : open.slice(0, isNext ? 1 : 0);
      const amount = options.reduce((sum, option) => sum + option.amount, 0);
      if (!options.length || (paymentOptionType === 'CUSTOM' && mergedAmounts.get(itineraryId) !== amount)) {
        throw new Refusal('ERROR', 'This payment is not due.');
      }

      const transaction: Transaction = {
        transactionId: ids.next('transaction'),
        user,
        itineraryId,
        paymentOptionType,
        amount,
        instalments: options.map(({ installment = 1 }) => installment),
        draft: structuredClone(draft),
        pollsLeft: waitingPolls,
      };
      transactions.push(transaction);
      return transaction;
    },

    /** A success books the itinerary or pays the trip's instalment. Only the first outcome counts. */
    settle(transactionId: string | undefined, outcome: PaymentOutcome, mode = 'Credit card') {
      const transaction = found(byId(transactionId), 'transaction');
      transaction.outcome ??= outcome === 'SUCCESS' && !pay(transaction, mode) ? 'FAILURE' : outcome;
      return transaction;
    },

    /** The back office returns the money of a payment that has succeeded, so that it is due again. */
    giveBack(transaction: Transaction) {
      transaction.outcome = 'CANCEL';
      trips.one(transaction.user, transaction.itineraryId).paidInstalments =
        (transaction.instalments[0] ?? 1) - 1;
    },

    /** The state of the itinerary's latest transaction. */
    poll(user: Person, itineraryId: string | undefined): PaymentOutcome | 'PENDING' {
      const transaction = found(latest(user, itineraryId), 'transaction');
      if (!transaction.outcome) return 'PENDING';
      if (transaction.pollsLeft === 0) return transaction.outcome;
      transaction.pollsLeft -= 1;
      return 'PENDING';
    },
  };
}
