import { useNavigation } from '@react-navigation/native';

import { SCREEN_DEAL_CAMPAIGN_FORM, SCREEN_DEAL_CAMPAIGN_STATIC } from '#/foundation/constants/routeNames';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { useIsLoggedIn } from '#/ui/common/login/useIsLoggedIn';
import { Column } from '#/ui/primitives/Column';
import { CONSTANT_dealCampaignBlocked, CONSTANT_dealCampaignDisappeared } from '#/ui/tokens/images';

import { useDealCampaignContext } from './dealCampaignFlow';
import { DealCampaignLayout } from './DealCampaignLayout';
import { DealCampaignLineSeparator, DealsLogo, GradientText, Lettering, TextLine } from './ornaments';

/** For those who see no deals: the sale is over, or `saleBlocked` because they are not on the list. */
export function DealCampaignEnded({ saleBlocked }: { saleBlocked: boolean }) {
  const navigation = useNavigation<Navigation>();
  const isLoggedIn = useIsLoggedIn();

  function notifyMe() {
    if (isLoggedIn) navigation.navigate(SCREEN_DEAL_CAMPAIGN_STATIC);
    else navigation.navigate(SCREEN_DEAL_CAMPAIGN_FORM, { loginOnlyForm: true });
  }

  return (
    <DealCampaignLayout>
      <DealsLogo />
      {saleBlocked ? <Blocked /> : <Result />}
      <GradientButton text="Notify Me" alignSelf="stretch" marginTop={24} onPress={notifyMe} />
    </DealCampaignLayout>
  );
}

function Blocked() {
  return (
    <>
      <DealCampaignLineSeparator />
      <Lettering source={CONSTANT_dealCampaignBlocked} text="Oh no!" width={275} height={52} />
      <TextLine variant="heading">Our Maldives deals are only visible for those in our waitlist.</TextLine>
      <TextLine>Stay tuned until we open access again.</TextLine>
    </>
  );
}

function Result() {
  const [{ userListCount, savedAmount, nextDealCampaignDateImgUrl: nextDate }] = useDealCampaignContext();
  return (
    <>
      <Lettering source={CONSTANT_dealCampaignDisappeared} text="Disappeared!" width={220} height={24} />
      <DealCampaignLineSeparator />
      <TextLine>{`${userListCount ?? 0} people availed deals on the last Maldives Sale & saved a whooping`}</TextLine>
      <GradientText>{savedAmount}</GradientText>
      {nextDate ? (
        <Column alignItems="center" gap={4} marginTop={12}>
          <TextLine>But don’t feel bad,</TextLine>
          <TextLine marginBottom={8}>our deals will appear again on</TextLine>
          <Lettering
            source={getImgixUrl({ src: nextDate })}
            text="The date of the next sale"
            width={242}
            height={33}
          />
        </Column>
      ) : null}
    </>
  );
}
