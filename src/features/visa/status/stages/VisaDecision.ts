export type VisaDecision = 'visaGranted' | 'visaRejected';

/** Tells the back end what the embassy has decided. `url` comes with the stage that asks. */
export type ReportDecision = (decision: VisaDecision, url: string) => Promise<unknown>;
