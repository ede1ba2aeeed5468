/** What the app reads of every reply. Further members stand beside `data`, such as `displayCurrency`. */
export interface Reply {
  status: string;
  data?: unknown;
  message?: string;
  [beside: string]: unknown;
}

export const success = (data?: unknown, beside?: Record<string, unknown>): Reply => ({
  status: 'SUCCESS',
  data,
  ...beside,
});

/** Stands beside the data of replies with prices. */
export const INR = { displayCurrency: 'INR' };

/** Thrown from anywhere below a route to refuse the request with this reply. */
export class Refusal extends Error {
  constructor(
    readonly status: string,
    message: string,
  ) {
    super(message);
  }
}
