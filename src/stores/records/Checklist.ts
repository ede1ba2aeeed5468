export interface DueInstalment {
  readonly paymentId: string;
  readonly amount: number;
  readonly paymentDueTime?: number;
  /** Pages on which it can be paid by credit card, and through a bank. */
  readonly paymentUrl?: string;
  readonly paymentUrlNB?: string;
}

export interface PaidInstalment {
  readonly amount: number;
  readonly paymentDueTime: number;
  readonly paymentTime?: number;
  readonly paidOn?: number;
}

/**
 * A file that the back end has: of a passenger, with the side it shows, or a flight ticket, with the key of
 * the file.
 */
export interface StoredDocument {
  readonly name: string;
  readonly subType?: 'FRONT' | 'BACK';
  readonly uploadId?: string;
  readonly url?: string;
}

/** Something to hand in, to pay or to do for a trip. Which fields it has depends on its `type`. */
export interface ChecklistItem {
  readonly type: 'TICKETS' | 'PASSPORT' | 'PANCARD' | 'PAYMENT' | 'PRE_TRIP' | 'ON_TRIP';
  readonly name?: string;
  readonly desc?: string;
  readonly ctas?: readonly { readonly link: string }[];
  readonly displayCurrency?: string;

  /** Only for instalments, which are numbered from 1. */
  readonly instalment?: number;
  readonly pelmarPaymentPendingInfo?: DueInstalment | null;
  readonly pelmarPaymentInstallmentInfo?: PaidInstalment;
  readonly paymentOption?: PaidInstalment;
  readonly tcsDetails?: { readonly tcsPaid: number; readonly tcsPending: number };

  /** Only for a passenger's documents. */
  readonly salutation?: string;
  readonly firstName?: string;
  readonly lastName?: string;
  readonly passengerId?: string;
  readonly passportNumber?: string;
  readonly pancardNumber?: string;

  /** Only for flight tickets. The airlines are names. */
  readonly onwardAirlines?: string;
  readonly returnAirlines?: string;
  readonly files?: readonly StoredDocument[];
}

export interface TripChecklist {
  readonly pending: readonly ChecklistItem[];
  readonly completed: readonly ChecklistItem[];
  readonly displayCurrency?: string;
}
