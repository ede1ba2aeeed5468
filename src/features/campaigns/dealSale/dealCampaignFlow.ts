import { createFlow } from '#/foundation/flow/createFlow';

import { noCampaign } from './DealCampaignState';

/** Read once when the campaign opens; its screens change nothing. */
export const { Provider: DealCampaignProvider, useFlow: useDealCampaignContext } = createFlow(
  'deal campaign',
  noCampaign,
  () => ({}),
);
