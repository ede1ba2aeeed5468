import type { ApiResponse } from './ApiResponse';

/** The back end answered, and said no. */
export class RefusalError extends Error {
  readonly reply: ApiResponse;

  constructor(reply: ApiResponse) {
    super(`The back end refused with the status ${reply.status}`);
    this.reply = reply;
  }
}

/** For callers to whom a refusal is a failure: `apiCall(…).then(expectSuccess)`. */
export function expectSuccess<Data>(reply: ApiResponse<Data>): ApiResponse<Data> {
  if (reply.status !== 'SUCCESS') throw new RefusalError(reply);
  return reply;
}
