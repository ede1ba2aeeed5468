import type { ApiResponse } from './ApiResponse';

/** The `data` of a successful reply. Throws for a refusal, and for a reply without any. */
export function requireData<Data>({ status, data }: ApiResponse<Data>): NonNullable<Data> {
  if (status !== 'SUCCESS' || data === undefined || data === null) {
    throw new Error(`The reply has no data to use. Its status is ${status}.`);
  }
  return data;
}
