import { buildSettings } from '#/platform/buildSettings';
import type { ItineraryHeader } from '#/stores/records/Itinerary';

export interface Owner {
  readonly name: string;
  readonly imageUrl?: string;
  readonly tripsPlanned?: number | null;
}

/** Who looks after a trip. */
export interface TripOwners {
  readonly salesOwner: Owner;
  readonly accountOwner: Owner;
  /** Only for trips that need a visa. */
  readonly visaOwner?: Owner;
}

export interface PhaseItem {
  title: string;
  responsibilities: readonly string[];
  /** Follows the number of trips that the owner has planned. For the support chat, it stands alone. */
  label: string;
  owner?: Owner;
}

export interface TripPhase {
  name: string;
  state: 'Completed' | 'In Progress' | 'Yet to Begin' | 'Cancelled';
  items: readonly PhaseItem[];
}

type Progress = Partial<Pick<ItineraryHeader, 'stage' | 'cancelled'>>;

const supportChat: Owner = { name: 'Support Chat', imageUrl: buildSettings.supportTeamPicture };

/** What happens with a trip from the plan to the way home, and who sees to it. */
export function tripPhases(
  { stage, cancelled }: Progress,
  owners: Partial<TripOwners>,
): readonly TripPhase[] {
  const booking = stage === 'PRETRIP' ? 'In Progress' : 'Completed';
  const vacation = stage === 'PRETRIP' ? 'Yet to Begin' : stage === 'ONTRIP' ? 'In Progress' : 'Completed';
  return [
    {
      name: 'Plan Confirmation',
      state: 'Completed',
      items: [
        {
          title: 'TRAVEL EXPERT',
          responsibilities: ['Itinerary Planning', 'First payment related queries', 'App walkthrough'],
          label: 'trips arranged ',
          owner: owners.salesOwner,
        },
      ],
    },
    {
      name: 'Booking Process',
      state: cancelled ? 'Cancelled' : booking,
      items: bookingItems(owners),
    },
    {
      name: 'On Vacation',
      state: cancelled ? 'Cancelled' : vacation,
      items: [
        {
          title: 'ON TRIP SUPPORT',
          responsibilities: ['On-trip concierge', 'Other queries during vacation'],
          label: 'Instant expert support ',
          owner: supportChat,
        },
      ],
    },
  ];
}

function bookingItems({ accountOwner, visaOwner }: Partial<TripOwners>): PhaseItem[] {
  if (!visaOwner) {
    return [
      {
        title: 'YOUR TRIP CUSTODIAN',
        responsibilities: [
          'Changes in planned itinerary',
          'Booking related queries',
          'Trip Cancel / Reschedule',
        ],
        label: 'trip Handled ',
        owner: accountOwner,
      },
    ];
  }
  return [
    {
      title: 'TRIP CUSTODIAN',
      responsibilities: [
        'Changes in Planned itinerary',
        'Booking related queries',
        'Trip cancel / Reschedule',
      ],
      label: 'trips Handled ',
      owner: accountOwner,
    },
    {
      title: 'VISA EXPERT',
      responsibilities: ['Documents verification', 'Slot booking appointment', 'Other visa related queries'],
      label: 'visas processed ',
      owner: visaOwner,
    },
  ];
}
