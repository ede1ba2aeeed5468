/** Foreign money that a traveller wants for a trip. */
export interface ForexRequest {
  readonly itineraryId: string;
  readonly name: string;
  readonly email: string;
  readonly mobileNumber: string;
  readonly forexType: string;
  readonly amount: string;
  readonly requiredCurrency: string;
}

/** The request that the back end holds for a trip. */
export interface ForexStatus extends Partial<ForexRequest> {
  readonly opportunityId?: string;
}

export interface ForexAnswer {
  /** 0 when the request was accepted, -1 when there is one already. */
  readonly messageCode: number;
  readonly opportunityId?: string;
}

/** What to know about money at the destination, by section. */
export type ForexGuide = Readonly<Record<string, readonly { readonly pointContent: string }[]>>;
