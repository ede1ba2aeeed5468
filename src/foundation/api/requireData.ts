import type { ApiResponse } from './ApiResponse';
import { expectSuccess } from './expectSuccess';

/** The `data` of a successful reply. Throws for a refusal, and for a reply without any. */
export function requireData<Data>(reply: ApiResponse<Data>): NonNullable<Data> {
  const { data } = expectSuccess(reply);
  if (data === undefined || data === null) throw new Error('The reply has no data to use');
  return data;
}
