import { SCREEN_EXPLORE_TAB } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { CONSTANT_dealDone, CONSTANT_dealStayTuned } from '#/ui/tokens/images';

import { DealCampaignLayout } from './DealCampaignLayout';
import { DealCampaignLineSeparator, DealCampaignSuccessIcon, Lettering, TextLine } from './ornaments';

export function DealCampaignStatic() {
  return (
    <DealCampaignLayout hideBottomStroke={false}>
      <DealCampaignSuccessIcon />
      <DealCampaignLineSeparator />
      <Lettering source={CONSTANT_dealDone} text="Done!" width={82} height={33} />
      <TextLine>We’ll remind you when we open our deals next.</TextLine>
      <Lettering source={CONSTANT_dealStayTuned} text="Stay tuned!" width={182} height={33} />
      <GradientButton text="Back to home" marginTop={24} onPress={() => navigateTo(SCREEN_EXPLORE_TAB)} />
    </DealCampaignLayout>
  );
}
