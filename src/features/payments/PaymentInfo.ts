import type { DueInstalment } from '#/stores/records/Checklist';

/** A trip's payments in short. */
export interface PaymentMeta {
  /** "SUCCESS" once all is paid, "PENDING", or "EXPIRED" when a payment was missed. */
  readonly paymentStatus: string;
  readonly paymentDue: number;
  readonly nextPendingDate?: number;
  readonly totalAmountPaid: number;
  readonly displayCurrency?: string;
}

/** An option of the booking's online schedule. */
export interface ProductPayment {
  readonly paymentType: string;
  readonly paymentAmount: number;
  /** The percentage of the trip's price that is paid after this payment. */
  readonly percent: number;
  readonly paymentAllowed: boolean;
  readonly paymentStatus: string;
  readonly nextInstallmentAmount?: number;
  readonly nextInstallmentDate?: number;
  readonly transactionId?: string;
  readonly mode?: string;
  /** A date that the back end has formatted. */
  readonly paidOn?: string;
  readonly salesReceipt?: string;
}

export interface PaidInstallment {
  readonly amount: number;
  readonly referenceNumber?: string;
  readonly paymentMode?: string;
  readonly paymentTime?: number;
  readonly salesReceipt?: string;
}

/** Tax collected at source. */
export interface TcsDetail {
  readonly tcsPending: number;
  readonly tcsPaid: number;
  readonly tcsReceipt?: string;
}

export interface PaymentInfo {
  readonly metaInfo: { readonly paymentStatus: string; readonly nextPendingDate?: number | string };
  readonly productPayments?: readonly ProductPayment[];
  /** The instalments that the back office keeps. They take the place of the online schedule. */
  readonly pelmarPayements?: {
    readonly paidInstallments?: readonly PaidInstallment[];
    readonly pendingInstallments?: readonly DueInstalment[];
    readonly tcsDetails?: readonly TcsDetail[];
  };
  /** The account to which the traveller can transfer money. */
  readonly accountInfo?: Readonly<
    Partial<Record<'van' | 'bank' | 'cname' | 'branch' | 'ifsc' | 'swiftId', string>>
  > | null;
  readonly contactNumber?: string;
  readonly gstReceipt?: string;
  /** Present when the trip was paid through a partner. */
  readonly affliatePayments?: { readonly paymentMode?: string };
  /** The currency of all amounts. The reply has it beside `data`. */
  readonly displayCurrency?: string;
}
