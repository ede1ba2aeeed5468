import type { RefundRequest, StoredBankDetails } from '#/features/payments/requests';
import type { ChecklistItem, DueInstalment } from '#/stores/records/Checklist';
import type { ForexStatus } from '#/stores/records/Forex';
import type { OwnPackingList, PackedMarks } from '#/stores/records/Packing';
import type { FeedbackType } from '#/stores/records/TripOwner';
import type { VisaDocsMetaDetails } from '#/stores/records/Visa';
import type { Plan } from '#sandbox/world/itinerary/Plan';

/** How far the application for a visa has come. */
export type VisaStep = 'WINDOW' | 'PAPERS' | 'EMBASSY' | 'GRANTED' | 'REJECTED';

export interface Payment {
  transactionId: string;
  /** Such as "Credit card". */
  mode: string;
  paidAt: number;
}

/** What all the rest of a booked trip (its days, vouchers, payments, feed …) is made from. */
export interface Trip {
  itineraryId: string;
  plan: Plan;
  /** Days from today to the departure; negative when it has begun. */
  startsIn: number;
  bookedDaysAgo: number;
  /** Ids of the travellers, room by room. */
  rooms: string[][];
  /** The price's parts in percent, and how many of them are paid. */
  instalments: number[];
  paidInstalments: number;
  /** The payments made while the sandbox was running, keyed by the instalment's number. */
  payments?: Record<number, Payment>;
  /** The back office keeps the instalments and collects the tax on them. Other trips are paid in the app. */
  isBilledByOffice?: boolean;
  /** Days before the departure on which the last instalment is due, if not the usual number. */
  lastDueBefore?: number;
  /** The vouchers are there however far off the trip is. */
  isConfirmed?: boolean;
  /** The state of vouchers that differ from the trip's others, keyed by the item's reference. */
  voucherStates?: Record<string, 'CONFIRMED' | 'PENDING' | 'SKIPPED'>;
  /** Names of the tasks that are ticked off. */
  doneTasks?: string[];
  /** The tickets of flights that the travellers have booked themselves. */
  tickets?: Pick<ChecklistItem, 'onwardAirlines' | 'returnAirlines' | 'files'>;
  /** Where an instalment can be paid, by its id, once the page was asked for. */
  paymentPages?: Record<string, Pick<DueInstalment, 'paymentUrl' | 'paymentUrlNB'>>;
  /** Days, cards and items on which the travellers have given their opinion, by the name of the question. */
  answered?: string[];
  hasStartedVisas?: boolean;
  /** How far each visa is, keyed by the country's id. */
  visaSteps?: Record<number, VisaStep>;
  /** Ids of the visa documents that are ticked off. */
  visaPapers?: string[];
  /** For whom the documents were last ticked. */
  visaApplicant?: Pick<VisaDocsMetaDetails, 'selectedMaritialStatus' | 'selectedEmploymentType'>;
  /** A visa was granted, and the app hasn't celebrated it yet. */
  hasNewVisa?: boolean;
  packing?: { marks: PackedMarks; own: OwnPackingList };
  /** What the travellers have asked for in foreign money. */
  forex?: ForexStatus;
  /** What the travellers have been shown. A missing field counts as shown. */
  introductions?: { seenPostBookingIntro?: boolean; seenOpsIntro?: boolean; completedSOFeedback?: boolean };
  /** Whom the travellers have rated. Nobody is asked for a rating while it is missing. */
  feedbacks?: FeedbackType[];
  isCancelled?: boolean;
  refundAccount?: StoredBankDetails;
  refundRequest?: RefundRequest;
  /** Only for a trip that was paid through a partner. */
  orderId?: string;
  /** The dates aren't fixed yet. */
  openDate?: boolean;
  /** Key of the file that takes the place of the feed. */
  revisedItineraryKey?: string;
}
