import { useState } from 'react';

import { useSubmit } from '#/foundation/api/useSubmit';
import { envConfig } from '#/foundation/config/envConfig';
import { SCREEN_DEAL_CAMPAIGN } from '#/foundation/constants/routeNames';
import { generateFirebaseDynamicLink } from '#/foundation/links/dynamicLinks';
import { share } from '#/foundation/links/share';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { ShareButton } from '#/ui/common/buttons/ShareButton';

import { CountdownTimer } from './CountdownTimer';
import { DealCampaignEnded } from './DealCampaignEnded';
import { useDealCampaignContext } from './dealCampaignFlow';
import { DealCampaignLayout } from './DealCampaignLayout';
import { DealCampaignListing } from './DealCampaignListing';
import { DealCampaignLineSeparator, DealCampaignSuccessIcon, TextLine } from './ornaments';
import { stageOf } from './saleStages';

const INVITATION =
  'Get unbelievable deals on select Maldives resorts that will appear & disappear in no time. Our app-only offers are waiting for you! Download our app and book now. ';

/** The countdown, the deals or the sale's end: whichever was due when the screen opened. */
export function DealCampaignWaiting({ route }: ScreenProps<'DealCampaignWaiting'>) {
  const [campaign] = useDealCampaignContext();
  const currentUserDetail = campaign.currentUserDetail ?? route.params?.currentUserDetail;
  const [stage] = useState(() => stageOf({ ...campaign, currentUserDetail }, Date.now()));

  if (stage.view === 'countdown') return <Countdown until={stage.until} />;
  return stage.view === 'deals' ? (
    <DealCampaignListing />
  ) : (
    <DealCampaignEnded saleBlocked={stage.view === 'blocked'} />
  );
}

function Countdown({ until }: { until: number }) {
  const [invite] = useSubmit(async () => {
    const link = await generateFirebaseDynamicLink({
      link: `${envConfig.appHost}/?screen=${SCREEN_DEAL_CAMPAIGN}`,
    });
    await share({ message: `${INVITATION} ${link}` });
  });

  return (
    <DealCampaignLayout hideBottomStroke={false}>
      <DealCampaignSuccessIcon />
      <TextLine role="heading" variant="title">
        You’ve successfully entered the waitlist
      </TextLine>
      <DealCampaignLineSeparator />
      <TextLine>Deals will start appearing to you in</TextLine>
      <CountdownTimer until={until} fontSize={38} timeDesc />
      <TextLine marginTop={32}>Share this good news before it disappears</TextLine>
      <ShareButton onPress={() => void invite()} />
    </DealCampaignLayout>
  );
}
