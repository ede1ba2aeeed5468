import type { ChecklistItem, TripChecklist } from '#/stores/records/Checklist';
import { ORIGIN } from '#sandbox/frame/origin';
import type { Traveller } from '#sandbox/world/travellers';

import type { Instalment } from './payments';
import type { Trip } from './Trip';

interface Task {
  type: 'PRE_TRIP' | 'ON_TRIP';
  name: string;
  desc: string;
  link?: string;
  /** Only when a border is crossed. */
  isForAbroad?: boolean;
  /** Left out when only a hotel is booked. */
  isForFlyers?: boolean;
}

const tasks: readonly Task[] = [
  {
    type: 'PRE_TRIP',
    name: 'Exchange money',
    desc: 'A little cash for the first taxi and the first coffee.',
    isForAbroad: true,
  },
  {
    type: 'PRE_TRIP',
    name: 'Switch on roaming',
    desc: 'Or order a card for the countries you visit.',
    isForAbroad: true,
  },
  {
    type: 'PRE_TRIP',
    name: 'Check in online',
    desc: 'Opens two days before you fly.',
    link: `${ORIGIN}/web-check-in`,
    isForFlyers: true,
  },
  { type: 'PRE_TRIP', name: 'Pack your bags', desc: 'The packing list knows your destination.' },
  {
    type: 'ON_TRIP',
    name: 'Save the emergency numbers',
    desc: 'You will hardly need them. Have them anyway.',
  },
  { type: 'ON_TRIP', name: 'Write home', desc: 'A postcard still makes people smile.' },
];

const toTask = ({ type, name, desc, link }: Task): ChecklistItem => ({
  type,
  name,
  desc,
  ctas: link ? [{ link }] : [],
});

function toDocument(traveller: Traveller, type: 'PASSPORT' | 'PANCARD'): ChecklistItem {
  const { salutation, firstName, lastName, passengerId, passportNumber, panCard, documents } = traveller;
  return {
    type,
    name: `${type === 'PASSPORT' ? 'Passport' : 'PAN card'} of ${firstName}`,
    salutation,
    firstName,
    lastName,
    passengerId,
    ...(type === 'PASSPORT' ? { passportNumber } : { pancardNumber: panCard }),
    files: documents
      .filter((document) => document.type === type)
      .map(({ subType, urlKey }) => ({ subType, name: urlKey.split('/').pop() ?? '' })),
  };
}

function toPayment({ paymentId, number, amount, dueAt, paidAt }: Instalment, trip: Trip): ChecklistItem {
  const common = { type: 'PAYMENT', instalment: number, displayCurrency: 'INR' } as const;
  return paidAt
    ? {
        ...common,
        pelmarPaymentInstallmentInfo: { amount, paymentDueTime: dueAt, paymentTime: paidAt },
      }
    : {
        ...common,
        pelmarPaymentPendingInfo: {
          paymentId,
          amount,
          paymentDueTime: dueAt,
          ...trip.paymentPages?.[paymentId],
        },
      };
}

/** What is still to be handed in, paid and done for the trip, and what is done already. */
export function composeChecklist(
  trip: Trip,
  party: readonly Traveller[],
  instalments: readonly Instalment[],
  isAbroad: boolean,
): TripChecklist {
  const adults = party.filter(({ salutation }) => salutation === 'Mr' || salutation === 'Ms');
  const documents = isAbroad
    ? [
        ...party.map((traveller) => toDocument(traveller, 'PASSPORT')),
        ...adults.map((traveller) => toDocument(traveller, 'PANCARD')),
      ]
    : [];
  const isHotelOnly = trip.plan.version === 'OTA' || trip.plan.version === 'DEAL';
  // Who has booked the flights elsewhere sends the tickets, so that the transfers wait at the right time.
  const tickets: ChecklistItem = { type: 'TICKETS', name: 'Flight tickets', files: [], ...trip.tickets };

  const items: readonly (readonly [item: ChecklistItem, isDone: boolean])[] = [
    ...[...(trip.plan.flight || isHotelOnly ? [] : [tickets]), ...documents].map(
      (item) => [item, !!item.files?.length] as const,
    ),
    ...instalments.map((instalment) => [toPayment(instalment, trip), !!instalment.paidAt] as const),
    ...tasks
      .filter(({ isForAbroad, isForFlyers }) => (isAbroad || !isForAbroad) && !(isHotelOnly && isForFlyers))
      .map((task) => [toTask(task), !!trip.doneTasks?.includes(task.name)] as const),
  ];
  return {
    pending: trip.isCancelled ? [] : items.filter(([, isDone]) => !isDone).map(([item]) => item),
    completed: items.filter(([, isDone]) => isDone).map(([item]) => item),
    displayCurrency: 'INR',
  };
}
