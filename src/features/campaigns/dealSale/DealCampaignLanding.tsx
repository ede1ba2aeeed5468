import { FloatingBack } from '#/features/campaigns/FloatingBack';
import { PicturePage } from '#/features/campaigns/PicturePage';
import { TallPicture } from '#/features/campaigns/TallPicture';
import { SCREEN_DEAL_CAMPAIGN_FORM } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Screen } from '#/ui/screen/Screen';

import { useDealCampaignContext } from './dealCampaignFlow';
import { PAGE_COLOR } from './DealCampaignLayout';

export function DealCampaignLanding({ navigation }: ScreenProps) {
  const [{ landingImgUrl }] = useDealCampaignContext();
  const { bottom } = useEdgeInsets();
  return (
    <Screen edges={[]} backgroundColor={PAGE_COLOR}>
      <PicturePage>
        {(onError) =>
          landingImgUrl ? <TallPicture src={landingImgUrl} height={730} onError={onError} /> : null
        }
      </PicturePage>
      <GradientButton
        text="Join the Waitlist"
        position="absolute"
        left={24}
        right={24}
        bottom={bottom + 24}
        onPress={() => navigation.navigate(SCREEN_DEAL_CAMPAIGN_FORM)}
      />
      <FloatingBack />
    </Screen>
  );
}
