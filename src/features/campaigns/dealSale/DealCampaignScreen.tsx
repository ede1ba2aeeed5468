import { useState } from 'react';

import { FloatingBack } from '#/features/campaigns/FloatingBack';
import { dealCampaignStack } from '#/features/campaigns/routes';
import { useLoad } from '#/foundation/api/useLoad';
import { SCREEN_DEAL_CAMPAIGN_LANDING, SCREEN_DEAL_CAMPAIGN_STATIC } from '#/foundation/constants/routeNames';
import { Animation } from '#/ui/animations/Animation';
import { createStack } from '#/ui/navigation/createStack';
import { Box } from '#/ui/primitives/Box';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_visaSuccessAnimation } from '#/ui/tokens/animations';

import { DealCampaignProvider } from './dealCampaignFlow';
import { PAGE_COLOR } from './DealCampaignLayout';
import type { DealCampaignState } from './DealCampaignState';
import { fetchDealCampaign } from './requests';
import { firstScreenOf } from './saleStages';

const Stack = createStack(dealCampaignStack);

/** A flash sale whose deals only those see who have joined its waitlist. */
export function DealCampaignScreen() {
  const { data: campaign, hasFailed, reload } = useLoad(fetchDealCampaign, []);
  if (campaign) return <OpenCampaign campaign={campaign} />;

  return (
    <Screen backgroundColor={PAGE_COLOR}>
      <FloatingBack />
      {hasFailed ? (
        <LoadFailed isOnDark onRetry={reload} />
      ) : (
        <Box accessible role="progressbar" aria-label="Loading" flex={1} justifyContent="center">
          <Animation source={CONSTANT_visaSuccessAnimation} autoPlay speed={0.4} style={{ height: 200 }} />
        </Box>
      )}
    </Screen>
  );
}

function OpenCampaign({ campaign }: { campaign: DealCampaignState }) {
  const [firstScreen] = useState<ReturnType<typeof firstScreenOf>>(() => firstScreenOf(campaign, Date.now()));
  const nextScreen = firstScreen === SCREEN_DEAL_CAMPAIGN_LANDING ? undefined : SCREEN_DEAL_CAMPAIGN_STATIC;
  return (
    <DealCampaignProvider initialState={campaign}>
      <Stack initialRouteName={firstScreen} initialParams={{ DealCampaignForm: { nextScreen } }} />
    </DealCampaignProvider>
  );
}
