import { apiCall } from '#/foundation/api/apiCall';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_retrieveGlobalData } from '#/foundation/constants/endpoints';

/** The content of a page that the back end lays out, or `empty` when it has none. Rejects for a refusal. */
export async function fetchServerPage<Value>(pageName: string, empty: Value): Promise<Value> {
  const path = withQuery(CONSTANT_retrieveGlobalData, { pageName });
  const { data } = expectSuccess(await apiCall<readonly { value?: Value }[]>(path, {}, 'GET'));
  return data?.[0]?.value ?? empty;
}
